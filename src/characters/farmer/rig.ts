import { corner, seat } from '../../library/places.ts';
import type { Layer } from '../../stage/symbol.ts';
import { type Point, pointOf } from '../geometry.ts';
import { type Joints, type Moment, madeOf, type Rig } from '../rig.ts';
import { HAND, LIPS } from './parts.ts';

export { HAND, LIPS };

type Arm = 'left' | 'right';

/** At rest, from back to front. The left arm is the right one, mirrored, smaller and behind him. */
const PARTS = {
  leftArm: { child: 'FARMARHAND', ...seat('_469a', 1) },
  leftForearm: { child: 'FARMARHAND_01', ...seat('_470a', 1) },
  leftHand: {
    child: 'FARMARPAM',
    frame: HAND.empty,
    at: [-31.2, 40.25],
    scale: 0.9,
    skew: [-6, 174],
  },
  body: { child: 'Tween40', at: [-0.1, 38] },
  head: { child: 'FARMARHEAD', at: corner('_464a') },
  eyes: { child: 'man_eye' },
  mouth: { child: 'FARAARMOUTH', frame: LIPS.smile },
  rightArm: { child: 'FARMARHAND', ...seat('_469a') },
  rightForearm: { child: 'FARMARHAND_01', ...seat('_470a') },
  rightHand: { child: 'FARMARPAM', frame: HAND.knife, at: [28, 47.5], turn: 6 },
} satisfies Record<string, Layer>;

/** In the pictures of upper arm and forearm. */
const SHOULDER: Point = [12, 13];
const ELBOW: Point = [9.75, -1];

const joints = (arm: Arm, points: Point): Joints => ({
  shoulder: pointOf(PARTS[`${arm}Arm`], SHOULDER),
  elbow: pointOf(PARTS[`${arm}Forearm`], ELBOW),
  wrist: PARTS[`${arm}Hand`].at,
  points,
});

/** Whenever he is not cutting, the blade points at the ground beside him. */
export const KNIFE_DOWN = { arm: -10, forearm: -15, hand: -44 } as const;

const BREATH = {
  head: -4.7,
  body: { height: 1.01 },
  left: { arm: 3 },
  right: { arm: -3 },
} as const satisfies Moment<Arm>;

const STANDING: Omit<Rig<Arm>, 'parts'> = {
  view: 'the farmer',
  feet: [-2, 106],
  hips: [-1, 45],
  neck: [-2, -28],
  head: { at: [-4, -60], parts: ['head', 'eyes', 'mouth'] },
  arms: { left: joints('left', [-0.1, 0.9]), right: joints('right', [0.8, 0.5]) },
  wristOf: () => [0, 0, 0],
  eyes: { parts: ['eyes'], open: 0, shut: 12, worried: ['man_eye_tence'] },
  speech: [
    [LIPS.ajar, 2],
    [LIPS.laugh, 3],
    [LIPS.ajar, 2],
    [LIPS.smile, 2],
    [LIPS.ajar, 4],
    [LIPS.smile, 2],
  ],
  /** He inclines to the children, and holds his open hand out to them. */
  manner: {
    beat: [6, 6, 6],
    heard: 6,
    lead: 0,
    blinks: false,
    gesture: {
      head: -4,
      body: { height: 1.01, lean: -2 },
      left: { arm: 16, forearm: 52, hand: 14 },
      right: { arm: -10, hand: -12 },
      leftHand: HAND.open,
    },
  },
  moods: {
    normal: { beat: [9, 19], peak: BREATH },
    tense: { beat: [9, 19], stands: { eyes: 'man_eye_tence', mouth: LIPS.pressed }, peak: BREATH },
    laugh: {
      beat: [7, 14],
      stands: { mouth: LIPS.laugh },
      peak: { ...BREATH, head: 14, body: { height: 1.01, lean: 1, shrug: 1.5 } },
    },
  },
};

/** The farmer, knife in hand, turned a little to the left. Left is the viewer's. */
export const FARMER = madeOf(STANDING, PARTS);

/** His trunk alone can `bow`. It stands on `legs()`, which go among the `things` of the clip. */
export const FARMER_BENDING = madeOf(STANDING, {
  ...PARTS,
  body: { child: 'farmarbodycopyfgfgffg', at: corner('_480a') },
});
