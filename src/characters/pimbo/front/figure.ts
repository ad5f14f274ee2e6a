import { moved, seat } from '../../../library/places.ts';
import type { Key, Pose as Place } from '../../../stage/symbol.ts';
import type { Changes, Figure } from '../../figure.ts';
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

/** A key that moves a part by some points and degrees from its rest. */
export function by(rest: Place, x: number, y: number, turn = 0): Key {
  const { at = [x, y], skew = [turn, turn] } = moved(rest, x, y, turn);
  return { at, skew };
}

const FACE_PARTS = ['head', 'mouth', 'eyes', 'nearEye', 'farEye'];

/** Keys for a head that moves by some points and turns by some degrees, with the face on it. */
export function headBy(figure: Figure, x: number, y: number, turn: number): Record<string, Key> {
  const [headX, headY] = figure.head?.at ?? [0, 0];
  const [cos, sin] = [Math.cos((turn * Math.PI) / 180), Math.sin((turn * Math.PI) / 180)];
  const keys: Record<string, Key> = {};
  for (const part of FACE_PARTS) {
    const rest = figure[part];
    if (!rest) continue;
    const [dx, dy] = [(rest.at?.[0] ?? 0) - headX, (rest.at?.[1] ?? 0) - headY];
    const { skew } = by(rest, 0, 0, turn);
    keys[part] = {
      at: [headX + x + dx * cos - dy * sin, headY + y + dx * sin + dy * cos],
      ...(skew && { skew }),
    };
  }
  return keys;
}

/** A pose of the whole figure, part by part. What it leaves out is at rest. */
export type Pose = Readonly<Record<string, Key>>;

/** The keys that take a figure through its poses: each on its frame. */
export const posed = <F extends Figure>(figure: F, poses: Readonly<Record<number, Pose>>) =>
  Object.fromEntries(
    Object.keys(figure).map((part) => {
      const keys = Object.entries(poses).map(([frame, pose]) => [frame, pose[part] ?? 'rest']);
      return [part, { keys: Object.fromEntries(keys) }];
    }),
  ) as Changes<F>;

/** The pose with another mouth from its frame on. */
export const mouthing = (pose: Pose, mouth: Key): Pose => ({
  ...pose,
  mouth: { ...pose.mouth, ...mouth },
});

/** The pose with eyes that stay shut, or blink again, from its frame on. */
export const looking = (pose: Pose, eyes: Key): Pose => ({
  ...pose,
  eyes: { ...pose.eyes, ...eyes },
});
