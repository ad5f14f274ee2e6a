/*
 * Gives Pimbo her part while the grasshopper, frog and heron appear: waiting moods, two frights, a
 * spoken okay and two spare clips. Both frights come from one 20-frame builder and differ only in
 * the cue they end on, which tells the story which scare is over. `RECOILS` is the last pose of a
 * fright and the first of `Babystnd34sacredtalk_01`, so a change to it moves both. Most of the
 * clips spread `TURNED` to give her the head that faces Kirro.
 */
import { act } from '../../../characters/act.ts';
import { moods } from '../../../characters/mood.ts';
import { onPass } from '../../../characters/passes.ts';
import { THINKING } from '../../../characters/pimbo/side/acts.ts';
import { staring } from '../../../characters/pimbo/side/eyes.ts';
import { GAZE, HAND, LIPS, PIMBO_SIDE } from '../../../characters/pimbo/side/rig.ts';
import type { Moment } from '../../../characters/rig.ts';
import { cues, plays } from '../../../characters/scripts.ts';
import { framesOf } from '../../../characters/voice.ts';
import type { Cue } from '../../../controller/cues.ts';
import type { Symbols } from '../../../library/library.ts';
import { TURNED } from './spot.ts';

/** The grasshopper is at Kirro's feet before her; frog and heron come from behind her back. */

/** How a fright ends, and how Kirro takes hold of her. */
export const RECOILS: Moment<'near' | 'far'> = {
  head: [-17, 0, -5],
  body: { lean: -2.5 },
  far: { to: [-106, 36] },
  near: { to: [72, 106] },
  mouth: LIPS.scared,
};

/** She flinches, starts up with her hands in the air, and shrinks away towards Kirro. */
const fright = (then: Cue) =>
  act(PIMBO_SIDE, {
    frames: 20,
    ...TURNED,
    keys: {
      0: { eyes: GAZE.downRight },
      3: {
        head: [0, 14, 2],
        body: { height: 0.955, shrug: 3 },
        near: { forearm: -14 },
        far: { forearm: 14 },
        whole: [0, 0],
        eyes: 'squeezed',
        mouth: LIPS.scared,
      },
      5: { nearHand: HAND.spread, farHand: HAND.spread },
      6: { eyes: staring(GAZE.worriedDown) },
      7: { whole: [-2, -18], ease: 0.8 },
      9: {
        head: 3,
        body: { height: 1.02, shrug: 3 },
        near: { to: [98, 44], elbow: [72, 68] },
        far: { to: [-92, 34], elbow: [-68, 66] },
        ease: 0.7,
      },
      11: { whole: [0, 0], ease: -0.8 },
      14: { near: { to: [96, 52], elbow: [68, 72] } },
      17: { nearHand: HAND.resting, farHand: HAND.restingFar },
      19: RECOILS,
    },
    scripts: { 3: plays('scareSND', 'scareSound') },
    ends: cues(then),
  });

/**
 * Frame 23 of `Babystnd34normal_flip1` counts its passes in `loopCnt2` and cues `birdCome` on pass
 * 2, so she idles a while before the bird. In `Babystnd34normalokLake` the smile is keyed at 8
 * plus the length of `okSound`, as the sound starts on frame 8. A longer recording moves the smile
 * by itself, but it must still fall within the 39 frames. The empty `ends` of the thinking clip
 * stands after `THINKING`, and so replaces any ends that come with it.
 */
export const foodChain: Symbols = {
  ...moods(PIMBO_SIDE, TURNED, {
    Babystnd34normal_flip_1: 'normal',
    Babystnd34claping_fliplookgrass: ['clap', { stands: { eyes: GAZE.downLeft } }],
    Babystnd34normal_flipsacopy: ['normal', { stands: { eyes: GAZE.downRight } }],
    Babystnd34normal_flip1: [
      'normal',
      { scripts: { 23: onPass('loopCnt2', { 2: cues('birdCome') }) } },
    ],
  }),
  Babystnd34sacredandhug_flip: fright('pimboGotScared'),
  Babystnd34sacredandhug_flipq: fright('pimboGotScared2'),
  Babystnd34normalokLake: act(PIMBO_SIDE, {
    frames: 39,
    ...TURNED,
    keys: {
      0: { eyes: GAZE.left },
      8: { mouth: LIPS.round },
      12: { mouth: LIPS.open },
      [8 + framesOf('okSound')]: { mouth: LIPS.smile },
    },
    nods: [9, 27],
    scripts: { 8: plays('okSND', 'okSound') },
    ends: cues('clickOnPimbo'),
  }),

  // No step of the story leads to these two.
  Babystnd34normal_think_flip: act(PIMBO_SIDE, { ...THINKING, ...TURNED, ends: [] }),
  Babystnd34sacredtalk_01: act(PIMBO_SIDE, {
    frames: 65,
    keys: {
      0: RECOILS,
      5: { head: [-17, 6, -5], body: { lean: -2.5, height: 0.98 }, eyes: 'shut' },
      10: { head: [-7, 0, 4.2], body: { lean: -2.5 }, eyes: GAZE.downRight },
      14: { mouth: 'talks' },
      57: { all: 'hold', mouth: LIPS.scared },
      64: { ...RECOILS, body: 'rest' },
    },
  }),
};
