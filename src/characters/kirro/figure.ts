import { mirrored } from '../../library/wrap.ts';
import type { Layer, Pose } from '../../stage/symbol.ts';
import { layersOf } from '../figure.ts';
import { HAND } from './hands.ts';
import { RESTING } from './mouths.ts';

/**
 * Kirro from the front, standing at rest. Left and right are the viewer's. The origin is the middle
 * of the figure; her hair reaches up to -147, her soles down to 148.
 */
export const PARTS = {
  legs: { child: '_183a', at: [-34.5, 41.6], scale: 0.25 },
  dress: { child: 'Kirrydress', at: [3.5, 22.5], scale: 1.1 },
  /** At home: dress and legs in one, without the camera. It stands on its soles. */
  body: { child: 'Tween2', at: [1.3, 146.9], pivot: [-0.3, 97.7] },
  /** Her camera over the body. */
  camera: { child: 'Kirrydresscopy4', at: [3.5, 22.5], scale: 1.1 },

  leftArm: { child: 'Kirryarm', at: [-33.7, -6.8], scale: 1.1, ...mirrored, pivot: [0, -0.4] },
  leftForearm: { child: 'Kirryhand', at: [-40.5, 26.3], scale: 1.1, ...mirrored },
  leftHand: {
    child: 'jhandcopy',
    frame: HAND.resting,
    at: [-46.5, 46.1],
    scale: [0.97, 1.121],
    skew: [-10.5, 170.2],
    pivot: [4, -9.3],
  },
  rightArm: { child: 'Kirryarm', at: [32.8, -6.8], scale: 1.1, pivot: [0, -0.4] },
  rightForearm: { child: 'Kirryhand', at: [39.6, 26.3], scale: 1.1 },
  rightHand: {
    child: 'jhandcopy',
    frame: HAND.resting,
    at: [45.6, 46.1],
    scale: [0.97, 1.121],
    skew: [10.5, 9.8],
    pivot: [4, -9.3],
  },
  basket: { child: 'kirelbasketemptycopyhhhh', at: [39.9, 80.6], ...mirrored },

  backHair: { child: 'Kirrybackhair', at: [-0.5, -82.1], scale: 1.1, pivot: [-0.1, -0.1] },
  face: { child: 'Kirryface_01', at: [1.6, -84.7], scale: 1.1 },
  mouth: { child: 'Kirsylips', frame: RESTING, at: [-5.8, -48.3], scale: 1.1, turn: -1.3 },
  eyes: { child: 'Kirsyeye', at: [-3.1, -82.7], scale: 1.1, turn: -1.5 },
  hair: {
    child: 'aslkirair',
    frame: 0,
    at: [-12.1, -126.9],
    scale: 1.1,
    turn: 0.3,
    pivot: [-11.8, -38.4],
  },
} satisfies Record<string, Layer>;

export type Part = keyof typeof PARTS;
export type Poses = Partial<Record<Part, Pose>>;
export type Changes = Partial<Record<Part, Partial<Layer>>>;

const UPPER_BODY: readonly Part[] = [
  'face',
  'rightArm',
  'rightHand',
  'rightForearm',
  'mouth',
  'eyes',
  'hair',
];
/** The parts that she stands in, from back to front. */
export const OUTDOORS: readonly Part[] = [
  'legs',
  'backHair',
  'leftArm',
  'leftHand',
  'leftForearm',
  'dress',
  ...UPPER_BODY,
];
export const AT_HOME: readonly Part[] = [
  'backHair',
  'leftArm',
  'leftHand',
  'leftForearm',
  'body',
  ...UPPER_BODY,
];

/** The same parts with another one in front of one of them. */
export const inserted = (parts: readonly Part[], part: Part, over: Part): Part[] =>
  parts.flatMap((each) => (each === over ? [each, part] : [each]));

export const without = (parts: readonly Part[], part: Part): Part[] =>
  parts.filter((each) => each !== part);

export const withBasket = (parts: readonly Part[]) => inserted(parts, 'basket', 'rightArm');

/**
 * Her parts from back to front, with what a clip changes in some of them:
 *
 *     layers: figure(OUTDOORS, { eyes: { child: 'Kirsyeyeup' } }, breath(headTurned(-5)))
 */
export const figure = (parts: readonly Part[], ...changes: readonly Changes[]): Layer[] =>
  layersOf(Object.fromEntries(parts.map((part) => [part, PARTS[part]])), ...changes);
