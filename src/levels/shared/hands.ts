import { inTurn, letsPressesThrough, stops } from '../../characters/scripts.ts';
import type { Symbols } from '../../library/library.ts';
import { picture, still } from '../../library/picture.ts';
import { touchable } from '../../library/shape.ts';
import { asOne } from '../../library/whole.ts';
import type { Layer, Pose, SymbolData } from '../../stage/symbol.ts';

/**
 * The hand that shows where to press. Each frame is one step of the level, and frame 0 none; the
 * controller reads the frame to know how far the player has got.
 */
export const handHint = (poses: readonly (Pose | null)[]): SymbolData => ({
  frames: poses.length,
  layers: [
    {
      child: 'handCursor11',
      name: 'hand1',
      scale: 0.861,
      ...(poses[0] ?? {}),
      on: poses.flatMap((pose, frame) => (pose ? [[frame, frame] as const] : [])),
      keys: Object.fromEntries(
        poses.flatMap((pose, frame) =>
          pose && frame > 0 ? [[frame, { ...pose, cut: true }]] : [],
        ),
      ),
    },
  ],
  scripts: { 0: stops },
});

const eyes: Layer = { child: 'Kirsyeye', at: [-6.6, -66.4], scale: 0.88, turn: -1.5 };

export const hands: Symbols = {
  /** Follows a mouse in place of its cursor. */
  handcursorcopy: {
    graphic: true,
    bounds: [-51.2, -47.2, 102.3, 94.1],
    layers: [{ child: 'Bitmap118', at: [-51.2, -47.2], scale: 0.33 }],
    scripts: { 0: inTurn(stops, letsPressesThrough) },
  },
  /** A tapping finger; rings spread from its tip. */
  handCursor11: {
    frames: 20,
    layers: [
      {
        child: 'mc_wave_handcursor',
        on: [7, 19],
        at: [16.2, -8.3],
        scale: 0.576,
        turn: 138.3,
        keys: { 7: {}, 14: { scale: 1.04, alpha: 0 } },
      },
      {
        child: 'mc_wave_2_handcursor',
        on: [9, 15],
        at: [16.2, -8.3],
        scale: 0.369,
        turn: 138.3,
        keys: { 9: {}, 16: { scale: 0.66, alpha: 0 } },
      },
      {
        child: 'mc_finger',
        at: [-5.2, 6.5],
        scale: 0.72,
        turn: 138.3,
        pivot: [18.8, 9.8],
        keys: { 1: {}, 7: { at: [-4.2, 5.2], turn: 118, pivot: [18.9, 10] }, 13: 'rest', 19: {} },
      },
      {
        child: 'mc_hand',
        at: [-19.9, 1.1],
        scale: 0.72,
        turn: 138.3,
        pivot: [20, -4.8],
        keys: {
          1: {},
          7: { at: [-19.8, 1.1], turn: 133.8, pivot: [19.9, -4.8] },
          13: 'rest',
          19: {},
        },
      },
    ],
    scripts: { 0: letsPressesThrough },
  },
  /** Levels 2 and 5. */
  Step2hand1: handHint([
    { at: [2.7, 0.3], skew: [-160.3, 19.7] },
    { at: [847, 55.4], skew: [-140.5, 39.5] },
    { at: [765.1, 289.6], turn: 140.5 },
    { at: [1062.2, 348.4], turn: 81.8 },
    { at: [728.6, 289], turn: 81.8 },
    { at: [833.6, 321.1], skew: [-125.5, 54.5] },
    { at: [746.1, 358.2], skew: [-125.5, 54.5] },
  ]),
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
