import { state } from '../../controller/state.ts';
import { cue } from '../../controller/story.ts';
import type { Symbols } from '../../library/library.ts';
import { afterPasses } from '../passes.ts';
import { swaying } from '../sway.ts';
import { figure, OUTDOORS, type Part } from './figure.ts';
import { HAND } from './hands.ts';
import { headTurned, raisedForearm } from './joints.ts';
import { BREATH } from './standing.ts';

/** Small scenes that she plays twice before the story goes on. */

const NO: readonly Part[] = [
  'legs',
  'backHair',
  'leftArm',
  'dress',
  'face',
  'hair',
  'rightArm',
  'rightHand',
  'rightForearm',
  'mouth',
  'leftHand',
  'leftForearm',
  'eyes',
];

const wag = swaying(7, 14);
const sway = swaying(13, 29);

export const repeatingClips: Symbols = {
  /** No, no: she wags her hand beside her face. */
  Kirro_talk_no: {
    layers: figure(
      NO,
      {
        mouth: { child: 'Kirsylipsing', frame: 23 },
        eyes: { child: 'Kirsyeyeside', frame: 3 },
        leftHand: { frame: HAND.refusing },
      },
      raisedForearm([-53.9, -5.9], 144.8, { skew: [133.2, -46.1] }),
      wag({
        ...headTurned(-5.7),
        ...raisedForearm([-48.4, -10.1], 165, { skew: [203.1, 23.8] }),
      }),
    ),
    scripts: {
      14: afterPasses(2, 'loopCnt', (clip) => {
        state.loopCnt = 0;
        clip.container.goTo('youAreTooYoung');
      }),
    },
  },
  Kirrolookatpine_withbasket: {
    layers: figure(
      OUTDOORS,
      { eyes: { child: 'Kirsyeyedown_03' } },
      headTurned(-6.4, { face: [-3.4, -84.6] }),
      sway({ ...BREATH, ...headTurned(-3) }),
    ),
    scripts: { 29: afterPasses(2, 'loopCnt', () => cue('kirroAskForPineTree')) },
  },
};
