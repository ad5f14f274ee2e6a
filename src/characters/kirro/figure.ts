import { mirrored } from '../../library/wrap.ts';
import type { Carried } from '../rig.ts';
import { HAND } from './hands.ts';
import { LIPS } from './mouths.ts';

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
  basket: {
    child: 'kirelbasketemptycopyhhhh',
    at: [39.9, 80.6],
    ...mirrored,
    in: 'right',
    hangs: true,
  },

  backHair: { child: 'Kirrybackhair', at: [-0.5, -82.1], scale: 1.1, pivot: [-0.1, -0.1] },
  face: { child: 'Kirryface_01', at: [1.6, -84.7], scale: 1.1 },
  mouth: { child: 'Kirsylips', frame: LIPS.resting, at: [-5.8, -48.3], scale: 1.1, turn: -1.3 },
  eyes: { child: 'Kirsyeye', at: [-3.1, -82.7], scale: 1.1, turn: -1.5 },
  hair: {
    child: 'aslkirair',
    frame: 0,
    at: [-12.1, -126.9],
    scale: 1.1,
    turn: 0.3,
    pivot: [-11.8, -38.4],
  },
} satisfies Record<string, Carried<'right'>>;
