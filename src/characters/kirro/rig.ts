import { angleOf, minus, type Point, pointOf, turned } from '../geometry.ts';
import { type Joints, type Moment, type Mood, madeOf, type Rig } from '../rig.ts';
import { PARTS } from './figure.ts';
import { HAND } from './hands.ts';
import { LIPS } from './mouths.ts';

export { HAND, LIPS };

type Arm = 'left' | 'right';

/** In the pictures of upper arm and forearm. */
const SHOULDER: Point = [-4.4, -19.6];
const ELBOW: Point = [-1.45, -18.45];

const joints = (arm: Arm, out: number): Joints => ({
  shoulder: pointOf(PARTS[`${arm}Arm`], SHOULDER),
  elbow: pointOf(PARTS[`${arm}Forearm`], ELBOW),
  wrist: PARTS[`${arm}Hand`].at,
  points: [0.7 * out, 0.6],
});

/** Her other gesture while she speaks: the open left hand shows the way. */
export const SHOWS_THE_WAY = {
  head: [-4.6, -2.1, 3.5],
  body: { height: 1.02, lean: -1.6 },
  left: { arm: 4, forearm: 59, hand: 22 },
  right: { arm: -9, forearm: 16.5, hand: -16 },
  leftHand: HAND.open,
} as const satisfies Moment<Arm>;

/** Her left hand is lifted open beside her: it goes with her words, and shows no place. */
export const LIFTS_HER_HAND = {
  left: { arm: -16, forearm: 138, hand: 8, forearmReach: 0.55 },
  leftHand: HAND.open,
} as const satisfies Moment<Arm>;

/** Her shoulders rise, and her head sinks into one of them. */
const worried = (eyes: string): Mood<Arm> => ({
  beat: [8, 17],
  stands: { eyes, mouth: LIPS.tense },
  lips: [{}, { scale: [1.1, 0.98] }],
  peak: {
    head: [6.1, -0.9, 5.5],
    body: { height: 1.006 },
    left: { reach: 0.96, forearmReach: 0.96 },
    right: { reach: 0.96, forearmReach: 0.96 },
  },
});

const NECK: Point = [1.6, -41.2];
/** From there to the middle of her camera, while she does not use it. */
const STRAP: Point = [-0.6, 74.2];

/** With the middle of her camera at this point. Its strap still comes from her neck. */
export function cameraAt(point: Point): Pick<Moment<Arm>, 'camera'> {
  const strap = minus(point, NECK);
  const turn = angleOf(strap) - angleOf(STRAP);
  const [x, y] = minus(strap, turned(STRAP, turn));
  return { camera: [x, y, turn] };
}

/** Both hands alike, as far apart as their wrists are from her middle. */
export const bothHands = (apart: number, y: number, turn: number): Moment<Arm> => ({
  left: { to: [-apart - 0.4, y], turn: -turn },
  right: { to: [apart - 0.4, y], turn },
});

/** Her elbows stay at her sides. */
const clapping = (apart: number, y: number, turn: number): Moment<Arm> => ({
  left: { to: [-apart - 0.4, y], elbow: [-apart * 0.4 - 33, 9], turn: -turn },
  right: { to: [apart - 0.4, y], elbow: [apart * 0.4 + 32, 9], turn },
});

const FROM_THE_FRONT: Omit<Rig<Arm>, 'parts'> = {
  view: 'Kirro',
  feet: PARTS.body.at,
  hips: [1.3, 45],
  neck: NECK,
  head: { at: PARTS.face.at, parts: ['backHair', 'face', 'mouth', 'eyes', 'hair'] },
  arms: { left: joints('left', -1), right: joints('right', 1) },
  wristOf: () => [4, -9.3, 0],
  eyes: { parts: ['eyes'], open: 3, shut: 9, worried: ['Kirsyeyetense'] },
  speech: [[{ child: 'Kirsylipsing', mode: 'step', frame: 0 }, Number.POSITIVE_INFINITY]],
  /** She turns to the other, and her hand comes up before her while she explains. */
  manner: {
    beat: [7, 7, 7],
    heard: 13,
    lead: 6,
    blinks: 'after',
    gesture: { head: [-7.6, -0.5, -8.9], right: { arm: -8, forearm: 46.5 } },
  },
  moods: {
    normal: {
      beat: [13, 29],
      peak: { head: -5.4, body: { height: 1.005 }, left: { arm: -2.2 }, right: { arm: 2.4 } },
    },
    tense: worried('Kirsyeyetense'),
    sobbing: worried('Kirsyeyesob'),
    laugh: {
      beat: [8, 16],
      stands: { mouth: LIPS.smiling },
      lips: [{}, { scale: [1.18, 1.1] }],
      peak: {
        head: [3.9, 1.1, 4.5],
        body: { height: 0.996 },
        left: { arm: 2.2 },
        right: { arm: -2.4 },
      },
    },
    /** Before her chest, palm to palm. */
    clap: {
      beat: [7, 14],
      stands: {
        ...clapping(21, -9, 186),
        leftHand: HAND.flat,
        rightHand: HAND.flat,
        mouth: LIPS.smiling,
      },
      peak: { head: [6.1, 0.7, 5.7], body: { height: 1.006 }, ...clapping(7, -7, 164) },
      front: ['leftForearm', 'leftHand', 'rightForearm', 'rightHand'],
    },
  },
};

const { legs, dress, body, basket, backHair, face, mouth, eyes, hair } = PARTS;
const { leftArm, leftHand, leftForearm, rightArm, rightHand, rightForearm } = PARTS;
const BEHIND = { backHair, leftArm, leftHand, leftForearm };
const ABOVE = { rightHand, rightForearm, mouth, eyes, hair };

/** In her walking clothes, with the camera. Left is the viewer's; that arm lies behind the dress. */
export const KIRRO = madeOf(FROM_THE_FRONT, { legs, ...BEHIND, dress, face, rightArm, ...ABOVE });

/** Her voice warns: no smile between the words. */
export const KIRRO_WARNING: typeof KIRRO = {
  ...KIRRO,
  speech: [[{ child: 'kirroLipsWarning', mode: 'step', frame: 0 }, Number.POSITIVE_INFINITY]],
};

/** The basket hangs from her right hand. */
export const KIRRO_WITH_BASKET = madeOf(FROM_THE_FRONT, {
  ...{ legs, ...BEHIND, dress, face, rightArm, basket, ...ABOVE },
  rightHand: { ...rightHand, frame: HAND.carrying },
});

export const KIRRO_AT_HOME = madeOf(FROM_THE_FRONT, { ...BEHIND, body, face, rightArm, ...ABOVE });

/** For the `things` of a clip at home, once she wears it. */
export const CAMERA = { ...PARTS.camera, in: 'body', over: 'body' } as const;
