import { inTurn, letsPressesThrough, stops } from '../../characters/scripts.ts';
import type { Symbols } from '../../library/library.ts';
import { picture, still } from '../../library/picture.ts';
import { touchable } from '../../library/shape.ts';
import { asOne } from '../../library/whole.ts';
import type { Drawing, Layer } from '../../stage/symbol.ts';

/** Of `handCursor11`, where its rings spread: just before the fingertip, which hides nothing small. */
const RINGS = [27, -5] as const;

/** The hand comes from above and the left; or from below, where it would hide a face. */
const FROM_ABOVE = [70, 70] as const;
const FROM_BELOW = [50, 230] as const;

/** Its frame, the point of the stage round which its rings spread, and where it comes from. */
type Spot = readonly [frame: number, x?: number, y?: number, from?: 'below'];

/**
 * The hand that shows a level's player where to press, as a table of all that it points at. `on`
 * has its frames by these names, for `hand(on.iris)`: the frame also tells the story how far the
 * player has got. Frame 0 is no hand; a row without a point is a step that only the bubble shows.
 */
export function pointing<Name extends string>(
  symbol: string,
  frames: number,
  spots: Readonly<Record<Name, Spot>>,
): { on: Readonly<Record<Name, number>>; hand: Symbols } {
  const rows = Object.entries<Spot>(spots);
  const seen = rows.flatMap(([, [frame, x, y, from]]) =>
    x === undefined || y === undefined
      ? []
      : [{ frame, pose: { at: [x, y], skew: from ? FROM_BELOW : FROM_ABOVE, cut: true } as const }],
  );
  return {
    on: Object.fromEntries(rows.map(([name, [frame]]) => [name, frame])) as Record<Name, number>,
    hand: {
      [symbol]: {
        frames,
        layers: [
          {
            child: 'handCursor11',
            name: 'hand1',
            scale: 1.15,
            pivot: RINGS,
            on: seen.map(({ frame }) => frame),
            keys: Object.fromEntries(seen.map(({ frame, pose }) => [frame, pose])),
          },
        ],
        scripts: { 0: stops },
      },
    },
  };
}

const eyes: Layer = { child: 'Kirsyeye', at: [-6.6, -66.4], scale: 0.88, turn: -1.5 };

/** Behind the hand, so that it stands out from what it lies on. */
const rim = (path: string, width: number): Drawing => ({
  outlines: [{ path, fill: '#FFFDF4', stroke: '#FFFDF4', width }],
});
const FIST = rim(
  'M6.2 -18.0L18.6 -9.5L21.3 -2.8L23.3 2.2L12.6 17.9L8.3 16.2L-1.6 16.6L-11.0 12.6L-12.6 7.9L-9.5 -2.1L-4.1 -11.7Z',
  14,
);
const FINGER = rim('M-10.1 -1.4L12.2 13.8', 22);

/** How fist and finger move as they tap. */
const fist = (child: string | Drawing): Layer => ({
  child,
  at: [-19.9, 1.1],
  scale: 0.72,
  turn: 138.3,
  pivot: [20, -4.8],
  keys: { 1: {}, 7: { at: [-19.8, 1.1], turn: 133.8, pivot: [19.9, -4.8] }, 13: 'rest', 19: {} },
});
const finger = (child: string | Drawing): Layer => ({
  child,
  at: [-5.2, 6.5],
  scale: 0.72,
  turn: 138.3,
  pivot: [18.8, 9.8],
  keys: { 1: {}, 7: { at: [-4.2, 5.2], turn: 118, pivot: [18.9, 10] }, 13: 'rest', 19: {} },
});

export const hands: Symbols = {
  /** Follows a mouse in place of its cursor. */
  handcursorcopy: {
    graphic: true,
    bounds: [-51.2, -47.2, 102.3, 94.1],
    layers: [{ child: 'Bitmap118', at: [-51.2, -47.2], scale: 0.33 }],
    scripts: { 0: inTurn(stops, letsPressesThrough) },
  },
  /** A tapping finger, and the rings that spread from there. */
  handCursor11: {
    frames: 20,
    layers: [
      fist(FIST),
      finger(FINGER),
      {
        child: 'mc_wave_handcursor',
        on: [7, 19],
        at: RINGS,
        scale: 0.8,
        turn: 138.3,
        keys: { 7: {}, 14: { scale: 2, alpha: 0 } },
      },
      {
        child: 'mc_wave_2_handcursor',
        on: [9, 15],
        at: RINGS,
        scale: 0.6,
        turn: 138.3,
        keys: { 9: {}, 16: { scale: 1.4, alpha: 0 } },
      },
      finger('mc_finger'),
      fist('mc_hand'),
    ],
    scripts: { 0: letsPressesThrough },
  },
  hitar: {
    graphic: true,
    bounds: [-17.7, -50.5, 35.5, 101],
    layers: [{ child: touchable(-17.6, -50.4, 17.7, 50.5) }],
    scripts: { 0: asOne },
  },
  /** Kirro on the pointer. */
  Symbol16: still(picture('_172a', 0.5, -50.5, -117.8), eyes),
  Symbol16copy: still(picture('_283a', 0.5, -50.5, -117.8), eyes),
};
