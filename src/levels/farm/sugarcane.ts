import { plays } from '../../characters/scripts.ts';
import type { Symbols } from '../../library/library.ts';
import { picture, still } from '../../library/picture.ts';
import { shape } from '../../library/shape.ts';
import { mirrored } from '../../library/wrap.ts';
import type { Layer } from '../../stage/symbol.ts';

/** The tufts of leaves on a stalk, from the lowest up: x, y, scale, turn, and how far each falls. */
const TUFTS = [
  [-13, -22, 0.34, -34, 45],
  [1, -34, 0.38, 32, 58],
  [-13, -48, 0.46, -22, 72],
  [0, -56, 0.48, 20, 86],
  [-8, -65, 0.58, -8, 100],
  [-5, -71, 0.44, 4, 115],
] as const;

const tufts = TUFTS.map(
  ([x, y, scale, turn]): Layer => ({ child: 'CornTreeLeavesj', at: [x, y], scale, turn }),
);

/** The middle of the piece that is being peeled. */
export const PIECE = [26.7, 13.5] as const;

export const crunch = plays('sugarcaneEatSND', 'sugarcaneEatSound');

/** For the `things` of somebody who chews: flecks fall from the mouth, which is `at` this point. */
export const pulp = (at: readonly [number, number], scale: number) =>
  ({ child: 'sugarcanpill', in: 'head', at, pivot: [12.8, 5.3], scale }) as const;

/** A strip of skin lifts from its right end and fades; the lower one is the upper one turned over. */
const strip = (first: number, over: 0 | 180, x: number, y: number): Layer => ({
  child: 'sugarcanskin',
  on: [first, first + 13],
  at: PIECE,
  turn: over,
  keys: {
    [first]: {},
    [first + 8]: { at: [PIECE[0] + x, PIECE[1] + y], turn: over + 33.4, ease: 1 },
    [first + 13]: { at: [PIECE[0] + x * 1.4, PIECE[1] + y + 4], alpha: 0 },
  },
});

/** Stalks, and what comes off them under the knife and between the teeth. */
export const sugarcane: Symbols = {
  sugarcanej: still(picture('_447a', 0.25, -24.3, -90.5), ...tufts),
  /** The stalk that the farmer pulls from the field. */
  sugarcanejcut: still(
    { child: 'CornTreegg', at: [-6.1, -17.4], scale: 0.32 },
    picture('Bitmap82', 0.5, -10.5, -91),
    picture('_485a', [0.34, 0.27], -10.2, -82),
    picture('Bitmap82', 0.5, -2.5, -93.4, mirrored),
    ...tufts,
  ),
  /** Lies on the stalk's own tufts when both stand at the same place. */
  leffall_000001: {
    frames: 7,
    layers: TUFTS.map(([x, y, scale, turn, fall]) => ({
      child: 'CornTreeLeavesj',
      on: [0, 5],
      at: [x, y],
      scale,
      turn,
      keys: {
        2: {
          at: [x + turn * 0.4, y + fall * 0.35],
          scale: [scale, scale * 0.7],
          turn: turn * 1.5,
        },
        4: { at: [x + turn * 0.9, y + fall], turn: turn * 2.2, alpha: 0.72 },
      },
    })),
  },
  sugarcanskinremove: {
    layers: [
      { child: '_454a', on: 29, at: PIECE, scale: 0.3, pivot: [81.5, 44] },
      { child: 'Tween29', on: [0, 28], at: PIECE },
      { child: 'sugarcan01', on: [1, 28], at: PIECE },
      { child: 'sugarcan01', on: [15, 28], at: PIECE, turn: 180 },
      strip(1, 0, 10, -15),
      strip(15, 180, 14, -9),
    ],
  },
  /** Chewed pulp, spat out. */
  sugarcanpill: {
    frames: 18,
    layers: [
      {
        child: 'pill',
        on: [4, 10],
        at: [12.8, 5.3],
        ...mirrored,
        keys: { 4: {}, 10: { at: [5, 24], alpha: 0, ease: -1 } },
      },
      {
        child: 'Tween1',
        on: [0, 6],
        at: [12.8, 5.3],
        keys: { 6: { at: [19, 20], turn: 15, alpha: 0, ease: -1 } },
      },
    ],
  },
  Tween1: { layers: [{ child: 'pill' }, { child: 'pill' }] },
  pill: still({
    child: shape(
      'M-5 -1Q-4 -5 0 -3.6Q3 -6.4 4 -2Q6.6 1 3 2.6Q1 6.6 -1.6 3.4Q-5.6 3.6 -5 -1Z',
      '#FFFFCC',
    ),
  }),
};
