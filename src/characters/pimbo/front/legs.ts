import { type Figure, madeOf } from '../../rig.ts';
import { ON_THE_WALK } from './figure.ts';
import { BODY, TURNING_HEAD } from './places.ts';
import { FROM_THE_FRONT } from './rig.ts';

const { leftArm, rightArm, mouth, eyes, rightForearm, rightHand, leftForearm, leftHand } =
  ON_THE_WALK;

/** Pimbo in her walking outfit, with legs that move and empty hands; her hair follows what she has done. */
export const ON_LEGS = {
  leftLeg: { child: 'legfull01_2nddress', at: [-23.4, 174], scale: [1, 1.001], skew: [2.8, 0] },
  rightLeg: { child: 'legfull01_2nddress', at: [26, 173.3], scale: [1, 1.001], skew: [-2.8, 180] },
  rightFoot: { child: 'B_leg3_withshooe_1', at: [40, 218], scale: 1.255, skew: [-22, 158] },
  leftFoot: { child: 'B_leg3_withshooe_1', at: [-37.4, 218.8], scale: 1.255, turn: 22 },
  leftArm,
  rightArm,
  body: { child: 'c_body_2nddress_1', ...BODY },
  head: { child: 'Babyface1copy3', ...TURNING_HEAD },
  mouth,
  eyes,
  rightForearm,
  rightHand,
  leftForearm,
  leftHand,
} satisfies Figure;

export const PIMBO_ON_LEGS = madeOf(FROM_THE_FRONT, ON_LEGS);

/** Ready to go: the camera round her neck, the pony tail with its clip. */
export const PIMBO_WITH_CAMERA = madeOf(FROM_THE_FRONT, {
  ...ON_LEGS,
  body: { ...ON_LEGS.body, child: 'c_body_2nddress_withcam' },
  head: { ...ON_LEGS.head, child: 'Babyface1_withpony' },
});
