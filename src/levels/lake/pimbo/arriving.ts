/*
 * Holds two clips that each play once and hand over: Pimbo sees the lotus from the path, and later
 * steps into the shallows to reach for it. They use different rigs, since she faces front in the
 * first and is seen from the side in the second. The first ends with a cue to the story, while the
 * second also directs Kirro before it moves on to 'tense'.
 */
import { act } from '../../../characters/act.ts';
import { bothArms } from '../../../characters/arm.ts';
import { LIPS as FRONT_LIPS, PIMBO_FRONT } from '../../../characters/pimbo/front/rig.ts';
import { PIMBO_BENDING } from '../../../characters/pimbo/side/legs.ts';
import { GAZE, LIPS } from '../../../characters/pimbo/side/rig.ts';
import { cues, goes, plays, sends } from '../../../characters/scripts.ts';
import type { Symbols } from '../../../library/library.ts';
import { water } from '../shallows.ts';

/**
 * In the shallows she bows to -11 by 15, stays there until 17, and is half up again at 21, the
 * frame in which the fright shows and sounds. Kirro must look at 16 before she is told to wait at
 * 27. The last key rests everything but the mouth, which stays sad for the tense row that follows.
 */
export const arriving: Symbols = {
  /** From the path she sees the lotus. */
  Baby_normal_lookatwithbasket: act(PIMBO_FRONT, {
    frames: 38,
    keys: {
      6: { head: [0, 10.8, 0], body: { height: 0.968 }, left: 'rest', right: 'rest', eyes: 'shut' },
      12: {
        head: -6.5,
        body: 'rest',
        ...bothArms({ arm: 10, forearm: 16, hand: 30 }),
        eyes: 'Pimbo1Eyedownside_02',
        mouth: FRONT_LIPS.joy,
        ease: 0.6,
      },
      32: 'hold',
      37: 'rest',
    },
    ends: cues('pimboAskForLotus'),
  }),

  /** Set down in the shallows, she bends for the lotus, and sees her wet shoes: "Uh-oh." Then Kirro calls. */
  Baby_waterentry: act(PIMBO_BENDING, {
    frames: 41,
    keys: {
      9: {
        head: 1,
        body: { lean: -2, bow: -6, height: 0.98 },
        near: { arm: -22, forearm: 4 },
        far: { arm: 26, forearm: 8 },
        eyes: GAZE.downLeft,
      },
      15: {
        head: 3,
        body: { lean: -2.5, bow: -11, height: 0.95 },
        near: { arm: -30, forearm: 6 },
        far: { arm: 40, forearm: 4 },
        ease: 0.5,
      },
      17: { all: 'hold', eyes: 'shut' },
      21: {
        head: -3,
        body: { lean: -2, bow: -6, height: 0.97 },
        eyes: GAZE.worriedDown,
        mouth: LIPS.scared,
        ease: 0.6,
      },
      26: { mouth: LIPS.sad },
      28: { mouth: LIPS.round },
      33: 'hold',
      40: { all: 'rest', mouth: LIPS.sad },
    },
    scripts: {
      0: water('splash'),
      16: sends('kirro1', 'lookAtPimbo'),
      21: plays('tensedSND', 'tensedSound'),
      // Kirro draws breath for so long that she speaks just when Pimbo has done.
      27: sends('kirro1', 'wait'),
    },
    ends: goes('tense'),
  }),
};
