import { stops } from '../../characters/scripts.ts';
import type { Symbols } from '../../library/library.ts';
import { asDrawn } from '../../library/picture.ts';
import type { Layer } from '../../stage/symbol.ts';

/** The big leaf as it lies on the box, in the box's own points. */
const leafOnBox = asDrawn('_461a');

/** The peeled bites on the leaf: x, y, turn, and how far each has fallen and turned to get there. */
const BITES = [
  [60, 6, -60, 35, 35],
  [33, 7, 110, 42, -52],
  [45, 2, -38.5, 55, 67],
  [47, 11, -175.1, 48, -44],
] as const;

const bite = (child: string, x: number, y: number, turn: number): Layer => ({
  child,
  at: [x, y],
  scale: [1, 0.824],
  turn,
  pivot: [6.4, 8.5],
});

/** The pieces of a chopped stalk: x, y, turn, and the two stretches of their fall. */
const CHOPPED = [
  [4, 4, -20, 39, 36],
  [20, 17, 10, 33, 30],
  [37, 30, -35, 26, 24],
  [54, 43, 20, 20, 18],
] as const;

/** The farmer's box, and what drops into it. */
export const box: Symbols = {
  /** Bare, lined with the leaf, and with Pimbo's bites on the leaf. She takes `s1`. */
  sugarcancon: {
    layers: [
      asDrawn('_460a'),
      asDrawn('_459a'),
      asDrawn('_458a'),
      { ...leafOnBox, on: [1, 2] },
      ...BITES.map(([x, y, turn], i) => ({
        ...bite('sugarcanpiss_1', x, y, turn),
        on: 2,
        ...(i === BITES.length - 1 && { name: 's1' }),
      })),
    ],
    scripts: { 0: stops },
  },
  /** Placed like the box, it leaves the bites where the box then shows them. */
  sugercanpissflowdown: {
    layers: BITES.map(([x, y, turn, fall, spin]) => ({
      ...bite('sugarcanpiss', x + (56 - x) * 0.6, y - fall, turn - spin),
      keys: {
        9: { at: [x, y], turn: turn - spin / 4, ease: -1 },
        11: { at: [x, y - 3], ease: 1 },
        14: { at: [x, y], turn, ease: -1 },
      },
    })),
  },
  sugarcaninbox: {
    layers: CHOPPED.map(([x, y, turn, first, second]) => ({
      child: 'sugarcanpart1',
      at: [x, y],
      scale: 0.7,
      turn: turn - 60,
      pivot: [17, 19.5],
      keys: {
        9: { at: [x + (29 - x) * 0.3, y + first], turn: turn * 2 - 60, ease: -1 },
        14: { at: [x + (29 - x) * 0.5, y + first + second], turn: turn * 3 - 60, alpha: 0.05 },
      },
    })),
  },
};
