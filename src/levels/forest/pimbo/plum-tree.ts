import { act } from '../../../characters/act.ts';
import { mood, moods } from '../../../characters/mood.ts';
import { afterPasses } from '../../../characters/passes.ts';
import { PIMBO_WITH_CAMERA } from '../../../characters/pimbo/front/legs.ts';
import { HAND, LIPS, PIMBO_FRONT } from '../../../characters/pimbo/front/rig.ts';
import { hearts } from '../../../characters/pimbo/hearts.ts';
import { cues, goes, stops } from '../../../characters/scripts.ts';
import type { Symbols } from '../../../library/library.ts';
import { countAnew } from '../../shared/story.ts';

const AT_THE_PLUMS = { stands: { eyes: 'Pimbo1Eyeupblink_01' } };

const FINGER_AT_CHEEK = { to: [-44, 26], elbow: [-58, 68], turn: -150 } as const;

const BRACED = {
  body: { lean: -9, height: 0.97 },
  head: -11,
  right: { to: [62, -14], elbow: [72, 34], turn: -205 },
  left: { arm: 38, forearm: 22 },
} as const;

/** By its thick end. Behind her head, and aslant however her hand turns, it comes before no face. */
const HELD = { in: 'right', hangs: true, scale: 0.67, under: 'head' } as const;
const TWIG = { child: '_300a', pivot: [48, 99], turn: -78 } as const;
export const UPRIGHT_TWIG = { ...TWIG, ...HELD } as const;

/** What she does across the stream, on the ground. */
export const underPlumTree: Symbols = {
  ...moods(
    PIMBO_FRONT,
    {},
    {
      Baby_normal_lookplumfruit: ['normal', AT_THE_PLUMS],
      // Kirro's thinking has left the count high, so in the story one look is enough.
      Baby_normal_lookplumfruitcopy: [
        'normal',
        { ...AT_THE_PLUMS, scripts: { 24: afterPasses(2, 'loopCnt', cues('pimboTrying')) } },
      ],
      Baby_lookattwig: [
        'normal',
        {
          stands: { head: [-9, 0, -5.7], eyes: { child: 'Pimbo1Eyedownside_03', frame: 0 } },
          peak: { head: [-5, 0.8, -3.6] },
          ends: [countAnew, goes('thinking')],
        },
      ],
      Baby_normalcopy9: ['normal', { stands: { eyes: 'Pimbo1Eyesideblink_kirro' } }],
      Baby_laughend_cam: ['laugh', { backdrop: hearts('Heart001') }],
    },
  ),

  /** She taps her cheek: would the twig be long enough? */
  Baby_thing_cam: mood(PIMBO_FRONT, 'normal', {
    front: ['leftArm', 'leftForearm', 'leftHand'],
    stands: { eyes: 'Pimbo1Eyedownside_01', left: FINGER_AT_CHEEK, leftHand: HAND.pointing },
    peak: { head: [5.3, 0, 3.2], left: { ...FINGER_AT_CHEEK, to: [-46, 27], turn: -172 } },
    scripts: { 24: afterPasses(2, 'loopCnt', cues('pimboAskForTwig')) },
  }),

  /** Uh-oh, too short! Kirro giggles, and she sees the fun of it: nobody is laughed at. */
  Baby_sad_twig: mood(PIMBO_FRONT, 'tense', {
    stands: {
      eyes: 'Pimbo1Eyesideblink_kirro',
      mouth: 'uhOhAndSmile',
      right: { arm: -4, forearm: -12, hand: -12 },
    },
    things: [{ child: 'sinkingTwig', ...HELD }],
  }),
  /** She smiles again when the voice has ended. */
  uhOhAndSmile: {
    layers: [
      {
        child: 'Babymouth01_1',
        frame: LIPS.awe,
        keys: { 5: { frame: LIPS.round }, 17: { frame: LIPS.smile } },
      },
    ],
    scripts: { 17: stops },
  },
  /** Once her hand is down, it sinks to the ground. */
  sinkingTwig: {
    layers: [{ ...TWIG, keys: { 4: {}, 14: { turn: 37, ease: -0.5 } } }],
    scripts: { 14: stops },
  },

  /** The gust comes from the right. She bends with it, and shields her face. */
  Baby_protectingwind: act(PIMBO_WITH_CAMERA, {
    frames: 25,
    front: ['rightArm', 'rightForearm', 'rightHand'],
    parts: {
      body: { name: 'cloth' },
      leftArm: { name: 'a1' },
      rightArm: { name: 'a2' },
      leftLeg: { name: 'l1' },
      rightLeg: { name: 'l2' },
    },
    keys: {
      0: {
        ...BRACED,
        eyes: { child: 'Pimbo4st4tense', frame: 7 },
        mouth: LIPS.pressed,
        leftHand: HAND.open,
        rightHand: HAND.open,
      },
      12: {
        body: { lean: -11, height: 0.96 },
        head: -16,
        right: { to: [46, -20], elbow: [64, 28], turn: -222 },
        left: { arm: 58, forearm: 26 },
        ease: 1,
      },
      24: { ...BRACED, ease: -1 },
    },
    scripts: { 24: [] },
  }),

  /** She takes the checklist out of her pocket, and it unfolds. */
  Baby_removechacklest: act(PIMBO_FRONT, {
    frames: 30,
    keys: {
      11: { eyes: 'shut' },
      15: {
        head: [11.5, 8, 8],
        body: { height: 0.985 },
        right: { to: [40, 112], turn: 14 },
        left: { arm: 6, forearm: 4 },
        eyes: 'Pimbo1Eyedownside_02',
        ease: 0.4,
      },
      20: { right: { arm: -10, forearm: -8 } },
      // A flick of the wrist shakes it open.
      21: { rightHand: HAND.list },
      24: {
        head: [6, 2, 5],
        body: 'rest',
        right: { arm: -24, forearm: -44 },
        mouth: LIPS.joy,
        ease: 1,
      },
      29: { all: 'rest', eyes: 'open', mouth: 'rest' },
    },
    things: [
      {
        child: 'LISTAPPER',
        in: 'right',
        on: [15, 20],
        seenOn: 29,
        at: [60, 132],
        scale: 0.502,
        turn: -58,
        keys: { 15: {}, 20: { at: [72, 120], scale: [1.5, 1.7] } },
      },
    ],
    ends: cues('clickOnPimbo'),
  }),
  Baby_normalwithpaper: mood(PIMBO_FRONT, 'normal', {
    parts: { leftArm: { name: 'a1' }, rightArm: { name: 'a2' } },
    stands: { rightHand: HAND.list },
  }),

  /** The story does not come to it. */
  Baby_lookatlongtree: act(PIMBO_FRONT, {
    frames: 15,
    keys: {
      3: { eyes: 'shut' },
      7: {
        head: [7, 10.8, 4.2],
        body: { height: 0.97 },
        eyes: 'Pimbo1Eyeupblink',
        mouth: LIPS.awe,
      },
      14: { head: [4.7, -0.5, 3.2], body: 'rest' },
    },
  }),
};
