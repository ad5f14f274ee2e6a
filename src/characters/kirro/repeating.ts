import type { Symbols } from '../../library/library.ts';
import { act } from '../act.ts';
import { mood } from '../mood.ts';
import { afterPasses } from '../passes.ts';
import { cues, goes } from '../scripts.ts';
import { HAND, KIRRO, KIRRO_WARNING } from './rig.ts';

const RAISED = { to: [-70.2, -18.6], elbow: [-41, 8], turn: 144 } as const;

/** Small scenes that she plays twice before the story goes on. */
export const repeatingClips: Symbols = {
  /** No, no: she wags her hand beside her face. */
  Kirro_talk_no: act(KIRRO_WARNING, {
    frames: 15,
    front: ['leftHand', 'leftForearm'],
    keys: {
      0: {
        left: RAISED,
        leftHand: HAND.refusing,
        mouth: 'talks',
        eyes: { child: 'Kirsyeyeside', frame: 3 },
      },
      7: { head: -5.7, left: { ...RAISED, to: [-59.3, -27.7], turn: 205 } },
      14: { head: 'rest', left: RAISED },
    },
    scripts: { 14: afterPasses(2, 'loopCnt', goes('youAreTooYoung')) },
  }),
  Kirrolookatpine_withbasket: mood(KIRRO, 'normal', {
    stands: { head: -6.4, eyes: 'Kirsyeyedown_03' },
    peak: { head: -3 },
    scripts: { 29: afterPasses(2, 'loopCnt', cues('kirroAskForPineTree'), { leavesCount: true }) },
  }),
};
