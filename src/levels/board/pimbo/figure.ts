import type { Figure } from '../../../characters/figure.ts';
import { ON_THE_WALK } from '../../../characters/pimbo/figure.ts';
import { BODY } from '../../../characters/pimbo/places.ts';
import { TURNING_HEAD } from '../../../characters/pimbo/walk-moods.ts';

const { leftArm, rightArm, mouth, eyes, rightHand, rightFingers, leftHand, leftFingers } =
  ON_THE_WALK;

/** Pimbo in her walking outfit, with joints and empty hands; her hair follows what she has done. */
export const PIMBO = {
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
  rightHand,
  rightFingers,
  leftHand,
  leftFingers,
} satisfies Figure;

/** Ready to go: the camera round her neck, the pony tail with its clip. */
export const PIMBO_WITH_CAMERA = {
  ...PIMBO,
  body: { ...PIMBO.body, child: 'c_body_2nddress_withcam' },
  head: { ...PIMBO.head, child: 'Babyface1_withpony' },
} satisfies Figure;
