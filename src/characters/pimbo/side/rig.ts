/*
 * Gives the side figure its joints, eyes, lip rhythm, way of speaking and moods, and joins them to
 * `PARTS` as one rig. The description is kept apart from the parts, so `madeOf` can lay other
 * parts over the finished rig, as the bending figures do. The upset rig differs in its lip rhythm
 * alone, a round of 14 frames instead of 30; a change to a joint or mood reaches both.
 */
import { madeOf, type Rig } from '../../rig.ts';
import { GAZE } from './eyes.ts';
import { PARTS } from './figure.ts';
import { HAND, wristOf } from './hands.ts';
import { LIPS } from './mouths.ts';

/**
 * Passed on so that clips can take their eyes, hands and lips from the same place as the rig.
 */
export { GAZE, HAND, LIPS };

/**
 * Feet, head, shoulders and wrists are read from `PARTS` and follow when a part is moved; hips,
 * neck and elbows are plain numbers and have to be adjusted by hand. In a mood, `beat` holds frame
 * numbers: [11, 23] peaks on frame 11 and ends on 23, a loop of 24 frames. When she says a line,
 * she has ducked on frame 4, stands on 9 and is heard from 14, with her lips starting together
 * with the voice.
 */
const FROM_THE_SIDE: Omit<Rig<'near' | 'far'>, 'parts'> = {
  view: 'Pimbo from the side',
  feet: PARTS.body.at,
  hips: [-5, 120],
  neck: [-2, 16],
  head: { at: PARTS.head.at, parts: ['head', 'mouth', 'nearEye', 'farEye'] },
  arms: {
    near: {
      shoulder: PARTS.nearArm.at,
      elbow: [56.2, 77.2],
      wrist: PARTS.nearHand.at,
      points: [0.7, 0.7],
    },
    far: {
      shoulder: PARTS.farArm.at,
      elbow: [-46.1, 79.6],
      wrist: PARTS.farHand.at,
      points: [-0.2, 0.9],
    },
  },
  wristOf,
  eyes: { parts: ['farEye', 'nearEye'], open: 0, shut: 7, worried: GAZE.tense },
  speech: [
    [LIPS.open, 4],
    [LIPS.smile, 5],
    [LIPS.round, 4],
    [LIPS.joy, 3],
    [LIPS.laugh, 3],
    [LIPS.smile, 3],
    [LIPS.open, 4],
    [LIPS.laugh, 4],
  ],
  /** A nod, and the far hand held out. */
  manner: {
    beat: [4, 9, 8],
    heard: 14,
    lead: 0,
    blinks: 'before',
    ducked: {
      head: [-6.8, 14.1, 0],
      body: { height: 0.975 },
      far: { arm: 11, forearm: 21, hand: 5 },
    },
    gesture: { head: [5.9, 4.3, 6.4], body: 'rest', far: { arm: 18, forearm: 42, hand: 22 } },
  },
  moods: {
    normal: { beat: [11, 23], peak: { head: [3.5, 0.7, 2.8], body: { height: 1.006 } } },
    watch: {
      beat: [12, 24],
      stands: { eyes: GAZE.watching, mouth: LIPS.laugh },
      peak: { head: [3, -1.5, 2.5], body: { height: 1.01 } },
    },
    tense: {
      beat: [12, 24],
      stands: { eyes: GAZE.tense, mouth: LIPS.sad },
      peak: { head: [2.4, 0.4, 2.5], body: { height: 1.01, shrug: 0.5 } },
    },
    sobbing: {
      beat: [9, 19],
      stands: { eyes: GAZE.sobbing, mouth: LIPS.sad },
      lips: [{ scale: [1.455, 1.278] }, { scale: [1.455, 1.09] }],
      peak: { head: [4.5, -3, 3.8], body: { height: 1.012, shrug: 1.2 } },
    },
    laugh: {
      beat: [6, 12],
      stands: { mouth: LIPS.laugh },
      peak: { head: [4, -2, 3.2], body: { height: 1.01 } },
    },
    clap: {
      beat: [5, 10],
      stands: {
        mouth: LIPS.laugh,
        near: { to: [14, 62], elbow: [46, 84], turn: 140 },
        far: { to: [-46, 60], elbow: [-56, 84], turn: -185 },
        nearHand: HAND.clapping,
        farHand: HAND.clappingFar,
      },
      peak: {
        head: [3.3, -1.1, 2.4],
        body: { height: 1.01 },
        near: { to: [-4, 66], elbow: [34, 84], turn: 132 },
        far: { to: [-30, 66], elbow: [-52, 84], turn: -165 },
      },
      front: ['farForearm', 'farHand', 'nearForearm', 'nearHand'],
    },
  },
};

/** Pimbo in the three-quarter view. */
export const PIMBO_SIDE = madeOf(FROM_THE_SIDE, PARTS);

/** As a rule she laughs between her words; not so when she is upset. */
export const PIMBO_UPSET: typeof PIMBO_SIDE = {
  ...PIMBO_SIDE,
  speech: [
    [LIPS.round, 4],
    [LIPS.scared, 3],
    [LIPS.open, 4],
    [LIPS.sad, 3],
  ],
};
