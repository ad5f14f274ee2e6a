import type { Symbols } from '../../library/library.ts';
import { within } from '../../library/places.ts';
import type { Key } from '../../stage/symbol.ts';
import { picture, poseSheet } from '../pose-sheet.ts';
import { MOUTH } from './places.ts';

/** Mouth shapes, and the loops that run through them while she speaks. */

/** Frames of `Babymouth01_1`, the front view's mouths. */
export const SAD = 0;
export const SMILE = 1;
export const JOY = 7;
export const AWE = 8;

/** Frames of `leaps34`, the mouths of the three-quarter view. */
const SIDE = ['_209a', '_215a', '_225a', '_216a', '_224a', '_221a', '_307a'];

const front = (shape: string) => within(MOUTH, shape);

/** A sixth of a second for each shape. */
const SPEECH: readonly [frame: number, shape: number, scale: Key['scale']][] = [
  [0, SMILE, 0.966],
  [4, 3, 0.966],
  [8, AWE, [1.1, 0.87]],
  [12, SMILE, 0.97],
  [16, AWE, 0.97],
  [20, SMILE, 0.97],
];

/** Three frames for each shape, then a pause with the mouth at rest. */
const MURMUR = [0, 4, 5, 2, 3, 1, 4];

export const mouths: Symbols = {
  Babymouth01_1: poseSheet(
    16,
    {
      [SAD]: '_121a',
      [SMILE]: '_105a',
      3: '_133a',
      [JOY]: '_118a',
      [AWE]: '_134a',
      9: 'Bitmap74',
      10: '_532a',
      15: '_131a',
    },
    front,
  ),
  /** The clap's: laughing, and nothing else. */
  Babymouth01: poseSheet(16, { [JOY]: '_118a' }, front),
  Babymouth01lipsyn: {
    frames: 21,
    layers: [
      {
        child: 'Babymouth01_1',
        frame: SMILE,
        at: [-0.3, 0.3],
        keys: Object.fromEntries(
          SPEECH.map(([frame, shape, scale]) => [frame, { frame: shape, scale, cut: true } as Key]),
        ),
      },
    ],
  },
  leaps34: poseSheet(SIDE.length, { ...SIDE }),
  leaps34lipesink: {
    frames: 36,
    layers: [
      ...MURMUR.map((shape, i) => picture(SIDE[shape] as string, [i * 3, i * 3 + 2])),
      picture('_209a', [21, 35]),
    ],
  },
};
