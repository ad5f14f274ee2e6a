import { moved, seat } from '../../library/places.ts';
import type { Key, Layer, Pose } from '../../stage/symbol.ts';
import { SMILE } from './mouths.ts';
import {
  BASKET,
  BODY,
  EYES,
  HEAD,
  LEFT_ARM,
  LEFT_FINGERS,
  LEFT_HAND,
  MOUTH,
  RIGHT_ARM,
  RIGHT_FINGERS,
  RIGHT_HAND,
} from './places.ts';

/** The parts of a front-view figure at rest, from back to front. Left and right are the viewer's. */
export type Figure = Readonly<Record<string, Layer>>;

const FACE = {
  mouth: { child: 'Babymouth01_1', frame: SMILE, ...MOUTH },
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
  rightHand: { child: 'Lhandbaby', ...RIGHT_HAND },
  rightFingers: { child: 'c_finger_3', frame: 0, ...RIGHT_FINGERS },
  leftHand: { child: 'Lhandbaby', ...LEFT_HAND },
  leftFingers: { child: 'c_finger_3', frame: 0, ...LEFT_FINGERS },
} satisfies Figure;

/** In the walking outfit, with the basket. */
export const ON_THE_WALK = {
  leftArm: { child: 'gr_2nddress_arm_l', ...LEFT_ARM },
  rightArm: { child: 'gr_2nddress_arm_l', ...RIGHT_ARM },
  /** One picture, hinged at the soles. */
  bodyAndLegs: { child: 'Symbol92', at: [1.4, 262], scale: 1.01, pivot: [0.1, 131.1] },
  head: { child: 'Babyface1_withpony', ...HEAD },
  ...FACE,
  rightHand: { child: 'Lhandbaby_2nddress', frame: 0, ...RIGHT_HAND },
  basket: { child: 'pembobasket', ...BASKET },
  rightFingers: { child: 'c_finger_3', frame: 0, ...RIGHT_FINGERS },
  leftHand: { child: 'Lhandbaby_2nddress', frame: 0, ...LEFT_HAND },
  leftFingers: { child: 'c_finger_3', frame: 0, ...LEFT_FINGERS },
} satisfies Figure;

export type Changes<F extends Figure> = { readonly [part in keyof F]?: Partial<Layer> };

/** The figure's layers, with what a clip changes in some parts: their keys, another child, a name. */
export const layersOf = <F extends Figure>(figure: F, ...changes: readonly Changes<F>[]): Layer[] =>
  Object.entries(figure).map(([part, layer]) =>
    Object.assign({}, layer, ...changes.map((change) => change[part])),
  );

/** A key that moves a part by some points and degrees from its rest. */
export function by(rest: Pose, x: number, y: number, turn = 0): Key {
  const { at = [x, y], skew = [turn, turn] } = moved(rest, x, y, turn);
  return { at, skew };
}
