import { moods } from '../../../characters/mood.ts';
import { afterPasses } from '../../../characters/passes.ts';
import { PIMBO_FRONT } from '../../../characters/pimbo/front/rig.ts';
import { cues } from '../../../characters/scripts.ts';
import type { Symbols } from '../../../library/library.ts';

export const standingAtBoard: Symbols = moods(
  PIMBO_FRONT,
  {},
  {
    Baby_normalwithcam: 'normal',
    /** The list is made: they go home for their things. */
    Baby_normalwithcamcopy: [
      'normal',
      { scripts: { 24: afterPasses(2, 'loopCnt', cues('goBackToRoom')) } },
    ],
    /** At Kirro: her head leans back, and comes up. */
    Babylookatkirro_2nddress: [
      'normal',
      {
        stands: { head: [0, 0, -4.5], eyes: 'Pimbo1Eyesideblink_kirro' },
        peak: { head: [4, 0, -1.8] },
      },
    ],
  },
);
