import { seat } from '../../../library/places.ts';
import type { Layer } from '../../../stage/symbol.ts';
import type { Figure } from '../../rig.ts';
import { LIPS } from './mouths.ts';
import {
  BASKET,
  BODY,
  EYES,
  HEAD,
  LEFT_ARM,
  LEFT_FOREARM,
  LEFT_HAND,
  MOUTH,
  RIGHT_ARM,
  RIGHT_FOREARM,
  RIGHT_HAND,
} from './places.ts';

/** Pimbo from the front, at rest. Left and right are the viewer's. */

const FACE = {
  mouth: { child: 'Babymouth01_1', frame: LIPS.smile, ...MOUTH },
  eyes: { child: 'Pimbo1Eyefrontblink', ...EYES },
} satisfies Figure;

/** At home, in whatever she wears: each part dresses itself. */
export const AT_HOME = {
  leftLeg: { child: 'legfull01', ...seat('p6') },
  rightLeg: { child: 'legfull01', ...seat('p6', 1) },
  rightFoot: { child: 'B_leg3_1', ...seat('p9', 1) },
  leftFoot: { child: 'B_leg3_1', ...seat('p9') },
  leftArm: { child: 'gr_towel_arm_l', ...LEFT_ARM },
  rightArm: { child: 'gr_towel_arm_l', ...RIGHT_ARM },
  body: { child: 'c_body', ...BODY },
  head: { child: 'Babyface1copy3', ...HEAD },
  ...FACE,
  rightForearm: { child: 'Lhandbaby', ...RIGHT_FOREARM },
  rightHand: { child: 'c_finger_3', frame: 0, ...RIGHT_HAND },
  leftForearm: { child: 'Lhandbaby', ...LEFT_FOREARM },
  leftHand: { child: 'c_finger_3', frame: 0, ...LEFT_HAND },
} satisfies Figure;

/** In the walking outfit, with the basket. */
export const ON_THE_WALK = {
  leftArm: { child: 'gr_2nddress_arm_l', ...LEFT_ARM },
  rightArm: { child: 'gr_2nddress_arm_l', ...RIGHT_ARM },
  /** One picture, hinged at the soles. */
  bodyAndLegs: { child: 'Symbol92', at: [1.4, 262], scale: 1.01, pivot: [0.1, 131.1] },
  head: { child: 'Babyface1_withpony', ...HEAD },
  ...FACE,
  rightForearm: { child: 'Lhandbaby_2nddress', frame: 0, ...RIGHT_FOREARM },
  basket: { child: 'pembobasket', ...BASKET },
  rightHand: { child: 'c_finger_3', frame: 0, ...RIGHT_HAND },
  leftForearm: { child: 'Lhandbaby_2nddress', frame: 0, ...LEFT_FOREARM },
  leftHand: { child: 'c_finger_3', frame: 0, ...LEFT_HAND },
} satisfies Figure;

/** A part in the same place, for a picture that is drawn the other way round. */
export function turnedOver(part: Layer): Layer {
  const { skew: [x, y] = [0, 0], pivot: [across, down] = [0, 0] } = part;
  return { ...part, skew: [x, y + 180], pivot: [-across, down] };
}
