import { act } from '../../../characters/act.ts';
import { mood, moods } from '../../../characters/mood.ts';
import { staring } from '../../../characters/pimbo/side/eyes.ts';
import { GAZE, HAND, LIPS, PIMBO_SIDE } from '../../../characters/pimbo/side/rig.ts';
import { cues, goes, growsHappy, hides, plays, sends } from '../../../characters/scripts.ts';
import { hold } from '../../../controller/steps.ts';
import type { Symbols } from '../../../library/library.ts';
import { mirrored } from '../../../library/wrap.ts';
import { countAnew } from '../../shared/story.ts';
import { echo } from '../echo.ts';

const WITH_LEAVES = { farHand: HAND.leaves };

/** What she does under the maple, seen from the side. */
export const underMaple: Symbols = {
  /** She stretches up to the low bough, takes hold of its leaves, and tugs them off. */
  Baby_takemapalleaves: act(PIMBO_SIDE, {
    frames: 30,
    keys: {
      0: { eyes: GAZE.upLeft },
      10: {
        head: 1,
        body: { lean: -6.5 },
        far: { to: [-124, 56] },
        near: { arm: -17, forearm: -15 },
        farHand: HAND.spread,
      },
      17: {
        head: 4,
        body: { lean: -9, height: 1.01 },
        far: { to: [-146, 6], turn: 100 },
        near: { arm: -30, forearm: -15 },
        ease: 0.7,
      },
      19: { all: 'hold', farHand: HAND.restingFar },
      20: { far: { to: [-144, 12], turn: 90 }, farHand: HAND.leaves, mouth: LIPS.joy },
      24: { far: { to: [-112, 62], turn: 40 }, ease: 0.5 },
      29: { all: 'rest', eyes: GAZE.ahead, mouth: 'rest' },
    },
    scripts: { 20: hides('sprig') },
    ends: [hold('H'), countAnew, sends('kirro2', 'sayPimbo'), goes('ExpNormalLeaf')],
  }),

  /** Kirro's echo: she ducks, and starts up with her arms thrown out. Kirro laughs at her. */
  Baby_superices: act(PIMBO_SIDE, {
    frames: 20,
    keys: {
      0: WITH_LEAVES,
      4: {
        head: [-5.5, 13, -2.2],
        body: { height: 0.97 },
        near: 'rest',
        far: 'rest',
        eyes: 'squeezed',
        mouth: LIPS.sad,
      },
      8: {
        head: 4,
        body: { height: 1.03, lean: 2.5, shrug: 4 },
        near: { arm: -34, forearm: -36 },
        far: { arm: 32, forearm: 10 },
        nearHand: HAND.spread,
        eyes: staring(GAZE.up),
        mouth: LIPS.scared,
        ease: 1,
      },
      15: 'hold',
      19: { all: 'rest', nearHand: 'rest' },
    },
    scripts: {
      9: [
        plays('kirroLaughSND', 'kirroLaughSound'),
        growsHappy,
        sends('kirro2', 'laughWithPine'),
        plays('shockSND', 'shockSound'),
      ],
      19: goes('ExpNormalLeaf'),
    },
  }),

  /** She calls Kirro's name, her hand beside her mouth, and listens after it. */
  Baby_ecosound: act(PIMBO_SIDE, {
    frames: 79,
    front: ['nearArm', 'nearForearm', 'nearHand'],
    keys: {
      0: WITH_LEAVES,
      3: { head: [3, 4, -1], body: { height: 0.985 }, nearHand: HAND.flat },
      9: {
        head: 4.5,
        body: { height: 1.02, lean: -2.4 },
        near: { to: [22, 24], elbow: [44, 66], turn: 150 },
        far: { arm: 6, forearm: 4 },
        mouth: LIPS.laugh,
        ease: 0.6,
      },
      13: { mouth: LIPS.open },
      17: { mouth: LIPS.scared },
      21: { mouth: LIPS.round },
      29: { all: 'hold', mouth: 'rest' },
      38: { all: 'rest', nearHand: 'rest', eyes: GAZE.right, mouth: LIPS.joy },
      55: { head: [9, -1, 5.5], ease: 0.5 },
      69: { head: 'rest', eyes: GAZE.ahead },
    },
    // Mirrored here, so that it reads the right way round in the scene.
    things: [
      {
        ...echo(
          'echoOfKirro',
          [
            [9, -20, 10],
            [15, 270, -40],
            [77, 520, -260],
          ],
          1.6,
        ),
        ...mirrored,
      },
    ],
    scripts: {
      9: [sends('kirro2', 'lookAtPimbo5'), plays('pimboEcho1SND', 'pimboEchoSound1')],
      78: cues('bothHappy'),
    },
  }),

  ...moods(
    PIMBO_SIDE,
    { stands: WITH_LEAVES },
    {
      Babystnd34normalwithleaf: 'normal',
      Babystnd34lookkir_withlives: ['normal', { stands: { eyes: GAZE.downLeft } }],
      Babystnd34watchwithleaf: 'watch',
      Babystnd34tensewithleaf: 'tense',
      Babystnd34sobingwithleaf: 'sobbing',
      Babystnd34laughwithleaf: ['laugh', { beat: [12, 24] }],
      Babystnd34clapingwithleaf: ['clap', { stands: { farHand: HAND.clappingLeaves } }],
    },
  ),
  /** The story does not come to it. */
  Babystnd34normalicelook: mood(PIMBO_SIDE, 'normal', { stands: { eyes: GAZE.left } }),
};
