import { type Point, pointOf } from '../../geometry.ts';
import { type Joints, madeOf, type Rig } from '../../rig.ts';
import { ON_THE_WALK } from './figure.ts';
import { HAND } from './hands.ts';
import { LIPS } from './mouths.ts';
import { TURNING_HEAD } from './places.ts';

export { HAND, LIPS };

type Arm = 'left' | 'right';

/** In the picture of a hand. */
const WRIST = [11.3, -14] as const;

const joints = (arm: Arm, out: number): Joints => ({
  shoulder: ON_THE_WALK[`${arm}Arm`].at as Point,
  elbow: pointOf(ON_THE_WALK[`${arm}Forearm`], [1.5, -20]),
  wrist: pointOf(ON_THE_WALK[`${arm}Hand`], WRIST),
  points: [0.7 * out, 0.6],
});

/** A hand that opens towards the other, its thumb up when the arm is held out. */
export const OPEN_HAND = { frame: HAND.open, palm: true } as const;

/** Her left arm, its open hand lifted beside her: it goes with her words, and shows no place. */
export const RAISED = { arm: 38, forearm: 128, hand: 8 } as const;

const BREATH = { height: 1.005 };

/** How she moves when she is seen from the front, whatever she is made of. Left is the viewer's. */
export const FROM_THE_FRONT: Omit<Rig<Arm>, 'parts'> = {
  view: 'Pimbo from the front',
  feet: [1.4, 250],
  hips: [1.4, 130],
  neck: [0, 24],
  head: { at: TURNING_HEAD.at as Point, parts: ['head', 'mouth', 'eyes'] },
  arms: { left: joints('left', -1), right: joints('right', 1) },
  wristOf: () => [...WRIST, 20],
  eyes: { parts: ['eyes'], open: 0, shut: 7, worried: ['Pimbo4st4tense'] },
  speech: [[{ child: 'Babymouth01lipsyn', mode: 'step', frame: 1 }, Number.POSITIVE_INFINITY]],
  /** She ducks and swings her left hand in, then stands up straight and holds it out. */
  manner: {
    beat: [6, 14, 8],
    heard: 17,
    lead: 3,
    blinks: 'before',
    ducked: {
      head: [0, 8, 0],
      body: { height: 0.995 },
      left: { arm: -9, forearm: -12, hand: 30 },
      right: 'rest',
      leftHand: OPEN_HAND,
    },
    gesture: {
      head: [10.4, -3.6, 6.7],
      body: { height: 1.012 },
      left: { arm: 30, forearm: 32, hand: 30 },
      right: { forearm: -7, reach: 0.91 },
      leftHand: OPEN_HAND,
    },
  },
  moods: {
    normal: { beat: [12, 24], peak: { head: [4.6, -0.6, 2.6], body: BREATH } },
    watch: {
      beat: [12, 24],
      stands: { eyes: 'Pimbo3st4happy', mouth: LIPS.joy },
      peak: { head: [0, -1.2, 0], body: BREATH },
    },
    tense: {
      beat: [12, 24],
      stands: { eyes: 'Pimbo4st4tense', mouth: LIPS.sad },
      peak: { head: [0, -1.2, 0], body: { ...BREATH, shrug: 0.8 } },
    },
    sobbing: {
      beat: [9, 18],
      stands: { eyes: 'Pimbo5crysobing', mouth: LIPS.sad },
      lips: [
        { at: [-1.9, -2.5], scale: [1.014, 1.036] },
        { at: [-1.9, -5.6], scale: [1.014, 0.87] },
      ],
      peak: { head: [-2, -5.1, 0], body: { height: 1.019 } },
    },
    laugh: {
      beat: [5, 10],
      stands: { mouth: LIPS.joy },
      lips: [
        { at: [-2.1, -5], scale: [0.95, 0.906] },
        { at: [-1.4, -4], scale: [0.95, 1.01] },
      ],
      peak: { head: [2.6, -2.8, 1.8], body: BREATH },
    },
  },
};

const { bodyAndLegs, basket, leftArm, rightArm, ...above } = ON_THE_WALK;
const { head, mouth, eyes, rightForearm, ...hands } = above;

/** The basket hangs from her right hand, behind its fingers. */
export const BASKET_IN_HAND = { ...basket, in: 'right', hangs: true } as const;

/** In the walking outfit, with the camera, and empty hands. */
export const PIMBO_FRONT = madeOf(FROM_THE_FRONT, {
  leftArm,
  rightArm,
  body: { child: 'Symbol90', at: [1.4, 159.7], scale: 1.01, pivot: [0.1, 29.8] },
  ...above,
});

/** The same with bag and basket. */
export const PIMBO_FRONT_WITH_BASKET = madeOf(FROM_THE_FRONT, {
  ...{ leftArm, rightArm, body: bodyAndLegs, head, mouth, eyes, rightForearm },
  basket: BASKET_IN_HAND,
  ...hands,
});
