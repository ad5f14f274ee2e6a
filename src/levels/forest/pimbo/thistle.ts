import { act } from '../../../characters/act.ts';
import { bothArms } from '../../../characters/arm.ts';
import { moods } from '../../../characters/mood.ts';
import { followingEyes } from '../../../characters/pimbo/front/eyes.ts';
import { HAND, LIPS, PIMBO_FRONT } from '../../../characters/pimbo/front/rig.ts';
import { cues, goes, plays, sends } from '../../../characters/scripts.ts';
import type { Symbols } from '../../../library/library.ts';
import { echo } from '../echo.ts';

export const WITH_LEAVES = { rightHand: HAND.leaves };

/** The thistle grows at her feet, to the left. */
const AT_THE_THISTLE = {
  head: [-11.7, 0, -8],
  ...bothArms({ arm: 3, forearm: 12 }),
  eyes: 'Pimbo1Eyedownside_01',
} as const;

const AT_KIRRO = {
  stands: { head: [-9.5, 0, -5.9], eyes: { child: 'Pimbo1Eyesideblink_kirro', frame: 0 } },
  peak: { head: [-4.5, 0, -2.6] },
} as const;

/** To Kirro, and then where she points. */
const WHERE_KIRRO_POINTS = {
  ...AT_KIRRO,
  stands: { ...AT_KIRRO.stands, eyes: 'pimboLooksWhereKirroPoints' },
} as const;

const AT_THE_CHAMELEON = 'Pimbo1Eyedownside_02';

/** What she does between the thistle and the young pine. */
export const atThistle: Symbols = {
  Baby_watchafloor: act(PIMBO_FRONT, {
    frames: 20,
    keys: {
      0: WITH_LEAVES,
      6: { all: 'rest', head: [-8.1, 11, -6], body: { height: 0.98 }, eyes: 'shut' },
      12: { ...AT_THE_THISTLE, body: 'rest', mouth: LIPS.joy, ease: 0.6 },
    },
    ends: goes('suchANice'),
  }),

  /** She calls "Maple leaf!" into the forest, and sways to its echo. */
  Baby_talkl_mapleleaf_ecocopy: act(PIMBO_FRONT, {
    frames: 85,
    front: ['leftArm', 'leftForearm', 'leftHand'],
    keys: {
      0: WITH_LEAVES,
      9: {
        head: [0, 9, -1],
        body: { height: 0.985 },
        right: 'rest',
        eyes: 'shut',
        leftHand: HAND.open,
      },
      13: { mouth: LIPS.shout },
      16: {
        head: [0, -6.9, 0],
        body: { height: 1.02 },
        left: { to: [-52, 26], elbow: [-62, 68], turn: -190 },
        right: { arm: -14, forearm: -18 },
        eyes: 'open',
        mouth: 'talks',
        ease: 0.6,
      },
      28: 'hold',
      34: { mouth: 'rest' },
      38: { all: 'rest', leftHand: 'rest', eyes: 'Pimbo1Eyeupblink' },
      47: { head: 3.2 },
      61: { head: -1 },
      72: { head: 3.2, eyes: 'open' },
      83: { head: 'rest' },
    },
    things: [
      echo(
        'pimboecotext_01',
        [
          [13, -20, 0],
          [21, -250, -170],
          [83, -400, -340],
        ],
        1.2,
      ),
    ],
    scripts: { 13: plays('pimboEcho2SND', 'pimboEchoSound2') },
    ends: cues('bothHappy2'),
  }),
  /** A plain oval shadow. Nobody shows it. */
  Tween3: {
    layers: [
      {
        child: {
          outlines: [
            {
              path: 'M-56.7 0C-56.7-21.2 56.8-21.2 56.8 0C56.8 21.2-56.7 21.2-56.7 0Z',
              fill: 'rgba(0,0,0,0.2)',
            },
          ],
        },
      },
    ],
  },

  /** Something moves beside her foot: she crouches, and springs up with her arms out. */
  Baby_shockedcopy: act(PIMBO_FRONT, {
    frames: 25,
    parts: { leftArm: { name: 'a1' }, rightArm: { name: 'a2' } },
    keys: {
      0: { eyes: AT_THE_CHAMELEON },
      8: {
        head: [4.6, 22, 2.7],
        body: { height: 0.94 },
        ...bothArms({ arm: -3, forearm: -10 }),
        eyes: 'squeezed',
        mouth: LIPS.awe,
      },
      14: {
        head: -4,
        body: { height: 1.025, lean: -2, shrug: 3 },
        ...bothArms({ arm: 24, forearm: 40, hand: 20 }),
        leftHand: HAND.spread,
        rightHand: HAND.spread,
        eyes: AT_THE_CHAMELEON,
        ease: 1,
      },
      19: 'hold',
      24: { all: 'rest', leftHand: 'rest', rightHand: 'rest' },
    },
    scripts: { 8: plays('shockSND', 'shockSound') },
    ends: cues('clickOnInsect'),
  }),

  ...moods(
    PIMBO_FRONT,
    { stands: WITH_LEAVES },
    {
      Baby_normalwithmapleleaf: 'normal',
      Baby_watchmapleleaf: 'watch',
      Baby_tensemapleleaf: 'tense',
      Baby_sobingmapleleaf: 'sobbing',
      Baby_laughmapleleaf: 'laugh',
      Baby_lookatkirrowithmapleleaf: ['normal', AT_KIRRO],
    },
  ),
  ...moods(
    PIMBO_FRONT,
    {},
    {
      Baby_lookatkirrowithmapleleafcopy: ['normal', WHERE_KIRRO_POINTS],
      Baby_normal_withoutbasketcopy: ['normal', { stands: { eyes: AT_THE_CHAMELEON } }],
      Baby_normal_lookcham_back: [
        'normal',
        { stands: { eyes: 'Pimbo1Eyefrontblinkflowcham', mouth: LIPS.joy, head: -5 } },
      ],
    },
  ),
  /** After the chameleon on its way back: down the trunk, over the stream, and past her feet. */
  Pimbo1Eyefrontblinkflowcham: followingEyes(215, {
    child: 'Symbol76',
    at: [-9.6, 6.5],
    keys: {
      14: { at: [-8.9, 11.4] },
      79: {},
      94: { at: [-5.7, 12.7] },
      129: {},
      139: { at: [-0.1, 12.3] },
    },
  }),

  pimboLooksWhereKirroPoints: followingEyes(140, {
    child: 'Symbol76',
    at: [2, 7.4],
    keys: { 14: {}, 18: { at: [-8.4, 8.6] }, 42: {}, 64: { at: [-8.4, 5.2] } },
  }),

  /** The story does not come to it. */
  Baby_askfloor: act(PIMBO_FRONT, {
    frames: 55,
    keys: { 0: { ...AT_THE_THISTLE, ...WITH_LEAVES } },
    ends: [sends('kirro2', 'sayThistle'), goes('ExpNormalLeaf')],
  }),
};
