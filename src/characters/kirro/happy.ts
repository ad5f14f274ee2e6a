import type { Symbols } from '../../library/library.ts';
import { swaying } from '../sway.ts';
import type { Poses } from './figure.ts';
import { forearm, headTurned } from './joints.ts';
import { type Look, mood } from './mood.ts';
import { SMILING } from './mouths.ts';

/** Her head bobs to the side, her arms swing out and she stretches. */
const LAUGH: Poses = {
  ...headTurned(4.5, { face: [5.5, -83.6] }),
  mouth: { at: [-3.9, -47.4], scale: [1.18, 1.1], turn: 3.1 },
  leftArm: { at: [-34.6, -5.8], skew: [1.7, 181.7] },
  ...forearm('left', [-42.5, 27.3], 1.7),
  dress: { at: [3.5, 21.6] },
  body: { scale: [1, 0.99] },
  rightArm: { at: [34.3, -6.8], turn: -1.7 },
  ...forearm('right', [42.2, 26.3], -1.7),
};

const laugh = swaying(8, 16);

export const laughing = (look: Look = {}) =>
  mood(look, laugh, LAUGH, { mouth: { frame: SMILING } });

export const happyClips: Symbols = {
  KirroHappy: laughing(),
  /** She laughs at Pimbo, and bends her knees. */
  KirroHappycopy2: laughing({
    eyes: 'Kirsyeyeside',
    peaks: {
      dress: { at: [3.2, 23.9] },
      rightArm: { at: [33, -6.1], turn: -1.7 },
      ...forearm('right', [40.8, 27.2], -1.7),
    },
  }),
};
