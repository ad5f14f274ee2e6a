/*
 * Builds the loops in which Kirro is tense or sobs. Both go through one helper, which lays the
 * head's poses over the raised shoulders, holds the mouth on its tense frame and leaves the rest
 * to mood. The two moods differ in the eyes alone; a single clip may change the head or the
 * basket.
 */
import type { Symbols } from '../../library/library.ts';
import { swaying } from '../sway.ts';
import type { Poses } from './figure.ts';
import { headTurned } from './joints.ts';
import { type Look, mood } from './mood.ts';
import { TENSE } from './mouths.ts';

/** Her shoulders rise to her ears. */
const SHRUG: Poses = {
  leftArm: { at: [-33.7, -8.8], scale: [1.1, 1.06], skew: [0.4, 180.4] },
  leftForearm: { at: [-40.5, 23], scale: [1.1, 1.06], skew: [0.4, 180.4] },
  leftHand: { at: [-46.5, 42.1], scale: [0.97, 1.08], skew: [-10.4, 171] },
  dress: { at: [3.5, 21.2], turn: 0.4 },
  body: { skew: [0.3, 0] },
  rightArm: { at: [32.8, -8.3], scale: [1.1, 1.06], turn: 0.4 },
  basket: { at: [39.9, 76.8] },
  rightHand: { at: [45.6, 42.8], scale: [0.97, 1.08], skew: [11.3, 9.9] },
  rightForearm: { at: [39.6, 23.8], scale: [1.1, 1.06], turn: 0.4 },
};

/** Her head sinks into her shoulder. */
const SUNK: Poses = {
  ...headTurned(5.5, { face: [7.7, -85.6], size: 0.99 }),
  mouth: { at: [-1.3, -50.9], scale: [1.09, 0.97], turn: 4.1 },
};

interface Worried extends Look {
  /** Where her head goes with the shoulders. */
  head?: Poses;
  /** How fast she shrugs. */
  sway?: ReturnType<typeof swaying>;
}

/**
 * A head that is passed in replaces SUNK whole, its mouth pose included; the two are not merged.
 * Eyes named in the look win over the mood's own, because the look is spread after them.
 */
const worried = (eyes: string, { head = SUNK, sway = swaying(8, 17), ...look }: Worried) =>
  mood({ eyes, ...look }, sway, { ...SHRUG, ...head }, { mouth: { frame: TENSE } });

/** She waits and nobody comes ... */
export const tense = (look: Worried = {}) => worried('Kirsyeyetense', look);
/** ... until she cries. */
export const sobbing = (look: Worried = {}) => worried('Kirsyeyesob', look);

/**
 * Rows that name only a basket keep the sunken head.
 */
export const worriedClips: Symbols = {
  Kirrotense_withoutbasket: tense(),
  Kirrotense_withcam: tense({ head: headTurned(3) }),
  Kirrotense_withbasket: tense({ basket: 'kirelbasketemptycopyhhhh' }),
  Kirrosob_withoutbasket: sobbing(),
  Kirrosob: sobbing({ head: headTurned(4) }),
  Kirrosob_withbasket: sobbing({ basket: 'kirelbasketemptycopyhhhh' }),
};
