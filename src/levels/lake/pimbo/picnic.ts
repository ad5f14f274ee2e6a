/*
 * Covers Pimbo's hunger, her plum and her drink of water. She rubs her tummy for two passes, then
 * goes to `iamhungry`, where she says so, sets Kirro thinking and returns to `normal`. Eating is
 * built from one bite repeated at different frames, and it loops without an end of its own.
 * Drinking works out both hands from the place of the bottle's spout and its tip, so that hands
 * and bottle stay together.
 */
import { act } from '../../../characters/act.ts';
import { type Point, plus, turned } from '../../../characters/geometry.ts';
import { afterPasses, onPass } from '../../../characters/passes.ts';
import {
  HUNGRY,
  ON_AN_EMPTY_TUMMY,
  RUBBED,
  RUBBING,
} from '../../../characters/pimbo/side/hungry.ts';
import { lowersCamera } from '../../../characters/pimbo/side/looks.ts';
import { GAZE, HAND, LIPS, PIMBO_SIDE, PIMBO_UPSET } from '../../../characters/pimbo/side/rig.ts';
import type { Moments } from '../../../characters/rig.ts';
import { cues, goes, plays, sends } from '../../../characters/scripts.ts';
import { talk } from '../../../characters/talk.ts';
import type { Symbols } from '../../../library/library.ts';
import { countAnew } from '../../shared/story.ts';
import { TURNED } from './spot.ts';

/**
 * Each bite starts and ends in this pose, so bites can follow one another at any distance of more
 * than 11 frames without a jerk.
 */
const HOLDS_PLUM = {
  head: 0,
  body: 'rest',
  far: { to: [-76, 50], elbow: [-54, 80], turn: 165 },
} as const;

/** The plum comes up to her open mouth, she bites with her eyes shut, and chews. */
const bite = (on: number): Moments<'far'> => ({
  [on]: { ...HOLDS_PLUM, mouth: LIPS.joy },
  [on + 5]: {
    head: -2,
    body: { height: 0.985, lean: -1 },
    far: { to: [-52, 16], elbow: [-57, 62], turn: 215 },
    eyes: 'shut',
    ease: 0.5,
  },
  [on + 6]: { mouth: LIPS.smile, farHand: HAND.bittenPlum },
  [on + 7]: 'hold',
  [on + 11]: { ...HOLDS_PLUM, eyes: 'open', mouth: { child: 'leapseatanime', mode: 'step' } },
});

/** Both hands on the bottle, by where its spout is and how far it is tipped. */
const bottle = (spout: Point, tip: number, farElbow: Point) =>
  ({
    near: { to: plus(spout, turned([-20, 22], tip)), turn: 105 + tip },
    far: { to: plus(spout, turned([-62, 14], tip)), elbow: farElbow, turn: 175 + tip },
  }) as const;

/**
 * Both the hands and the bottle itself are placed by this point. Change it here, and they move
 * together.
 */
const AT_HER_LIPS: Point = [-15, -11];
/**
 * With no tip the near hand comes to [-35, 11] and the far hand to [-77, 3]. Frame 41 repeats this
 * pose from frame 0, so that another pass starts without a jolt.
 */
const DRINKS = { head: 11, ...bottle(AT_HER_LIPS, 0, [-68, 48]) };

/** How wide her lips are round the bottle: three gulps in a pass. */
const GULPS = { 7: 0.7, 13: 1, 20: 0.7, 27: 1, 34: 0.7, 41: 1, 54: 1.44 };

/**
 * In the eating clip the written-out key 0 replaces the one from `bite(0)` whole and is not merged
 * with it, which is why it names `HOLDS_PLUM` and the mouth again. In the drinking clip each gulp
 * multiplies both scales of the mouth: 0.7 makes [0.974, 0.855] about [0.682, 0.599].
 */
export const picnic: Symbols = {
  Babystnd34_hungaryanime_flip: act(PIMBO_SIDE, {
    ...RUBBING,
    ...TURNED,
    scripts: { 14: afterPasses(2, 'loopCnt', goes('iamhungry')) },
  }),
  Babystnd34_hungarytalk_flip: talk(PIMBO_UPSET, {
    ...ON_AN_EMPTY_TUMMY,
    frames: 90,
    ...TURNED,
    voice: ['hungrySND', 'hungrySound'],
    heard: 11,
    there: 8,
    stands: HUNGRY,
    eyes: GAZE.worriedLeft,
    keys: { 4: { near: RUBBED.near }, 8: { near: HUNGRY.near }, ...lowersCamera(89) },
    nods: [24, 56],
    ends: [countAnew, sends('kirro2', 'think'), goes('normal')],
  }),

  /** She eats on until Kirro has her plum too. */
  Babystnd34_eatplumfruits: act(PIMBO_SIDE, {
    frames: 115,
    ...TURNED,
    labels: { ani1: 27 },
    front: ['farForearm', 'farHand'],
    putsAway: 'far',
    keys: {
      ...bite(0),
      0: { ...HOLDS_PLUM, mouth: LIPS.joy, eyes: GAZE.left, farHand: HAND.plums },
      ...bite(35),
      ...bite(75),
    },
    nods: [20, 58, 98],
    scripts: {
      12: onPass('loopCntD1', { 1: plays('eatSND', 'eatSound', true) }),
      // The last frame jumps back to frame 27, after the first bite. From then on only the bites
      // at 35 and 75 come round, and the whole plums of frame 0 are not seen again.
      114: (clip) => clip.playFrom('ani1'),
    },
  }),
  leapseatanime: {
    frames: 10,
    layers: [{ child: 'leaps34', frame: LIPS.smile, keys: { 5: { frame: LIPS.open } } }],
  },

  Babystnd34drinkwater: act(PIMBO_SIDE, {
    frames: 55,
    front: ['farForearm', 'farHand', 'nearArm', 'nearForearm', 'nearHand'],
    parts: {
      ...TURNED.parts,
      mouth: {
        scale: [0.974, 0.855],
        keys: Object.fromEntries(
          Object.entries(GULPS).map(([on, size]) => [
            on,
            { scale: [0.974 * size, 0.855 * size] as const },
          ]),
        ),
      },
    },
    keys: {
      0: { ...DRINKS, mouth: LIPS.round, nearHand: HAND.gripping, farHand: HAND.spread },
      8: { eyes: 'shut' },
      20: { head: 8, ...bottle(AT_HER_LIPS, 7, [-68, 44]) },
      33: { eyes: 'open' },
      41: DRINKS,
      47: { mouth: LIPS.smile },
      54: { head: 0, ...bottle([-34, 46], -42, [-54, 82]), ease: 0.6 },
    },
    things: [
      {
        child: 'waterbottle2',
        frame: 1,
        in: 'near',
        under: 'farForearm',
        at: AT_HER_LIPS,
        pivot: [20, 15],
        scale: 0.95,
      },
    ],
    putsAway: 'near',
    scripts: { 41: afterPasses(2, 'loopCnt') },
    ends: cues('kirroAskForWater'),
  }),
};
