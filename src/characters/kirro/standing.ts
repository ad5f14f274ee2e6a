import type { Symbols } from '../../library/library.ts';
import { swaying } from '../sway.ts';
import { AT_HOME, inserted, type Poses } from './figure.ts';
import { forearm, headTurned } from './joints.ts';
import { type Look, mood } from './mood.ts';

/** Breathing in: her shoulders rise and her arms swing towards her. */
export const BREATH: Poses = {
  leftArm: { at: [-33.1, -7.9], skew: [-2.2, 177.8] },
  ...forearm('left', [-38.6, 26.7], -2.2),
  dress: { at: [3.5, 21.3] },
  body: { at: [1.3, 147], scale: [1, 1.01], pivot: [-0.3, 97.8] },
  camera: { at: [3.5, 21.3] },
  rightArm: { at: [31.9, -7.8], turn: 2.4 },
  basket: { at: [36.3, 81.1] },
  ...forearm('right', [37.4, 26.8], 2.4),
};

const breath = swaying(13, 29);

interface Standing extends Look {
  /** How far her head leans to the left with each breath. */
  tilt?: number;
  /** The mouth's own turn at that moment, where it does not go all the way with the head. */
  mouth?: number;
}

/** Kirro stands and breathes; her eyes blink on their own. */
export const standing = ({ tilt = -5.4, mouth, ...look }: Standing = {}) =>
  mood(look, breath, { ...BREATH, ...headTurned(tilt, { mouth }) });

/** The mouth holds back a little, or runs ahead of the head. */
const SLOW = -4.8;
const FAST = -11;

export const standingClips: Symbols = {
  Kirronormal: standing({ parts: AT_HOME, tilt: -2.9 }),
  Kirronormalcopy6: standing({
    parts: inserted(AT_HOME, 'camera', 'body'),
    eyes: 'Kirsyeyeside',
    mouth: FAST,
  }),

  Kirronormal_withoutbasket: standing({ mouth: SLOW }),
  Kirronormal_withcam: standing({ tilt: -5.7 }),
  Kirronormalwithcam: standing({ tilt: -3.7 }),
  Kirronormalwithcamcopy: standing({ eyes: 'Kirsyeyeside', mouth: FAST }),
  Kirronormal_lookpimbocopy: standing({ eyes: 'Kirsyeyeside', mouth: SLOW }),
  Kirronormal_lookfarmar: standing({ eyes: 'Kirsyeyeside', tilt: -3.9 }),
  Kirronormal_withbasketcopy5: standing({ eyes: 'Kirsyeyeup', mouth: SLOW }),
  Kirronormalwithcam_lookZWcraft: standing({ eyes: 'Kirsyeyedown', tilt: -4.7 }),
  Kirronormal_withcamlookatfrog: standing({ eyes: 'Kirsyeyedownfrog', tilt: -3.9 }),

  Kirronormal_withbasket: standing({ basket: 'kirelbasketemptycopyhhhh', mouth: SLOW }),
  Kirronormal_withbasketcopy4: standing({
    basket: 'kirelbasketemptycopyhhhh',
    eyes: 'Kirsyeyeside',
    mouth: SLOW,
    peaks: { basket: { at: [38.6, 79.9] } },
  }),
  Kirronormal_withbasketfarm: standing({ basket: 'kirelbasketemptycopy3', mouth: SLOW }),
};
