import type { Symbols } from '../../library/library.ts';
import type { SymbolData } from '../../stage/symbol.ts';
import { swaying } from '../sway.ts';
import { type Changes, figure, forearm, headTurned, OUTDOORS, type Poses } from './figure.ts';
import { SMILING } from './mouths.ts';

const laugh = swaying(8, 16);

/** Her head bobs to the side and her arms swing out. */
const LAUGH: Poses = {
  ...headTurned(4.5, { face: [5.5, -83.6] }),
  mouth: { at: [-3.9, -47.4], scale: [1.18, 1.1], turn: 3.1 },
  leftArm: { at: [-34.6, -5.8], skew: [1.7, 181.7] },
  ...forearm('left', [-42.5, 27.3], 1.7),
};

const laughing = (eyes: string, arm: Changes, peaks: Poses): SymbolData => ({
  layers: figure(
    OUTDOORS,
    { eyes: { child: eyes }, mouth: { frame: SMILING }, ...arm },
    laugh({ ...LAUGH, ...peaks }),
  ),
});

export const happyClips: Symbols = {
  KirroHappy: laughing(
    'Kirsyeye',
    {
      rightArm: { at: [33.8, -6.8] },
      rightForearm: { at: [40.6, 26.3] },
      rightHand: { at: [46.6, 46.1] },
    },
    {
      dress: { at: [3.5, 21.6] },
      rightArm: { at: [35.3, -6.8], turn: -1.7 },
      ...forearm('right', [43.2, 26.3], -1.7),
    },
  ),
  /** She laughs at Pimbo, and bends her knees. */
  KirroHappycopy2: laughing(
    'Kirsyeyeside',
    {},
    {
      dress: { at: [3.2, 23.9] },
      rightArm: { at: [33, -6.1], turn: -1.7 },
      ...forearm('right', [40.8, 27.2], -1.7),
    },
  ),
};
