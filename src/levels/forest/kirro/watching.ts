import { act } from '../../../characters/act.ts';
import { eyes, followingEyes } from '../../../characters/kirro/eyes.ts';
import { HAND, KIRRO, LIPS } from '../../../characters/kirro/rig.ts';
import { mood } from '../../../characters/mood.ts';
import { afterPasses, onPass } from '../../../characters/passes.ts';
import { cues, goes, reveals } from '../../../characters/scripts.ts';
import { quiet } from '../../../controller/steps.ts';
import type { Symbols } from '../../../library/library.ts';
import { still } from '../../../library/picture.ts';
import { WITH_CONE } from './cone.ts';

const ladybirdLands = [quiet('insect1SND'), reveals('insect1')];

/** What she sees from behind the pine. */
export const watching: Symbols = {
  /** A ladybird flies past her nose. She ducks, and follows it to the thistle. */
  Kirro_look_bug: act(KIRRO, {
    frames: 123,
    front: ['leftHand', 'leftForearm'],
    keys: {
      0: { ...WITH_CONE, mouth: LIPS.smiling },
      8: { eyes: 'still' },
      17: { all: 'hold', mouth: LIPS.resting },
      20: { head: -3, body: { height: 1.01 } },
      27: {
        head: -9,
        body: { height: 0.955, shrug: 4, lean: -1.5 },
        left: { arm: 8, forearm: 148, hand: 10, forearmReach: 0.85 },
        eyes: { child: 'Kirsyeyetense', frame: 9 },
        mouth: LIPS.tense,
        ease: 1,
      },
      38: 'hold',
      54: {
        head: 6,
        body: 'rest',
        left: 'rest',
        eyes: 'Kirsyeye_sideflowthrow',
        mouth: LIPS.resting,
        ease: 0.5,
      },
      84: { head: 1.5, body: { lean: -1 } },
      108: { eyes: 'Kirsyeyedown' },
      122: { head: -5.5, body: 'rest' },
    },
    things: [
      {
        child: 'bugentry',
        mode: 'step',
        frame: 0,
        at: [-2308.6, 840],
        scale: 0.88,
        pivot: [197.7, 209.8],
      },
    ],
    ends: [...ladybirdLands, goes('seeAndSmile')],
  }),
  Kirsyeye_sideflowthrow: eyes([13.2, 6.2, -21.5, 6.4]),

  /** The leaves in Pimbo's hand. */
  Kirronormalcopy2: mood(KIRRO, 'normal', {
    stands: { eyes: 'Kirsyeyedown' },
    scripts: { 29: onPass('loopCnt', { 2: cues('seeMaple') }) },
  }),

  /** The chameleon on its way back: down the trunk, over the stream, and past her feet. */
  Kirronormal_withcam_lookcham_flow: mood(KIRRO, 'normal', {
    stands: { eyes: 'Kirsyeye_cham_flow', mouth: LIPS.smiling },
  }),
  Kirsyeye_cham_flow: followingEyes(190, {
    child: 'Symbol49',
    at: [-4.1, 3.7],
    keys: {
      40: { at: [-5.1, 6.7] },
      79: {},
      94: { at: [-2.7, 8.2] },
      129: {},
      140: { at: [0.7, 8.4] },
    },
  }),
  Symbol49: still(
    { child: 'Symbol43copy', at: [17.3, 0] },
    { child: 'Symbol43copy', at: [-17.3, 0] },
  ),

  /** How will they get over the stream? She taps her cheek. */
  Kirrothinking: mood(KIRRO, 'normal', {
    beat: [9, 19],
    front: ['rightHand', 'rightForearm'],
    stands: {
      head: 5,
      eyes: 'Kirsyeyeside',
      right: { to: [27, -24], elbow: [42, 10], turn: 150 },
      rightHand: HAND.atChin,
    },
    peak: { head: 8, right: { to: [29, -23], elbow: [43, 10], turn: 164 } },
    scripts: { 19: afterPasses(4, 'loopCnt', cues('kirroAskForWood'), { leavesCount: true }) },
  }),
};
