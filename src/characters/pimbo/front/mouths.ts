/*
 * Builds sheets with one mouth picture per frame, and a speaking clip that steps through the
 * larger sheet. Both sheets carry a frown for the smile and joy pictures.
 */
import type { Symbols } from '../../../library/library.ts';
import { type PictureId, within } from '../../../library/places.ts';
import type { Key } from '../../../stage/symbol.ts';
import { poseSheet } from '../../pose-sheet.ts';
import { mild, mindfulLips } from '../../sympathy.ts';
import { MOUTH } from './places.ts';

/** Mouth shapes, and the loops that run through them while she speaks. */

/** Frames of `Babymouth01_1`. */
export const LIPS = {
  sad: 0,
  smile: 1,
  open: 3,
  joy: 7,
  awe: 8,
  shout: 9,
  pressed: 10,
  round: 15,
} as const;

/**
 * Sheets and `FROWN` are both placed through this, so the frown follows the same rule as the lips
 * it belongs to.
 */
const front = (shape: PictureId) => within(MOUTH, shape);

/** A sixth of a second for each shape. */
const SPEECH: readonly [frame: number, shape: number, scale: Key['scale']][] = [
  [0, LIPS.smile, 0.966],
  [4, LIPS.open, 0.966],
  [8, LIPS.awe, [1.1, 0.87]],
  [12, LIPS.smile, 0.97],
  [16, LIPS.awe, 0.97],
  [20, LIPS.smile, 0.97],
];

const SAD = '_121a';
/**
 * `SMILE` and `JOY` are also the keys by which `sheet` assigns the frown, so picture and key can't
 * drift apart.
 */
const SMILE = '_105a';
const JOY = '_118a';

/** For an unhappy Kirro. */
const FROWN = mild({ child: SAD, ...front(SAD) });

/**
 * 16 frames, because the highest index, `LIPS.round`, is 15; a higher one needs a larger count.
 */
const sheet = (pictures: Readonly<Record<number, PictureId>>) =>
  mindfulLips('H', poseSheet(16, pictures, front), { [SMILE]: FROWN, [JOY]: FROWN });

/**
 * In the speaking clip, clip frame and sheet frame differ: from frame 4 it shows sheet frame 3,
 * `LIPS.open`.
 */
export const mouths: Symbols = {
  Babymouth01_1: sheet({
    [LIPS.sad]: SAD,
    [LIPS.smile]: SMILE,
    [LIPS.open]: '_133a',
    [LIPS.joy]: JOY,
    [LIPS.awe]: '_134a',
    [LIPS.shout]: 'Bitmap74',
    [LIPS.pressed]: '_532a',
    [LIPS.round]: '_131a',
  }),
  /** The clap's: laughing, and nothing else. */
  Babymouth01: sheet({ [LIPS.joy]: JOY }),
  Babymouth01lipsyn: {
    frames: 21,
    layers: [
      {
        child: 'Babymouth01_1',
        frame: LIPS.smile,
        at: [-0.3, 0.3],
        keys: Object.fromEntries(
          SPEECH.map(([frame, shape, scale]) => [frame, { frame: shape, scale, cut: true } as Key]),
        ),
      },
    ],
  },
};
