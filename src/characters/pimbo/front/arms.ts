import { hinged, inside, moved } from '../../../library/places.ts';
import type { Pose } from '../../../stage/symbol.ts';
import type { Point } from '../../geometry.ts';
import type { Turns as Angles } from '../../rig.ts';
import {
  LEFT_ARM,
  LEFT_FOREARM,
  LEFT_HAND,
  RIGHT_ARM,
  RIGHT_FOREARM,
  RIGHT_HAND,
} from './places.ts';

/** For the gestures that are keyed part by part. `palm` turns the hand over. */
export type Turns = Angles & { palm?: boolean };

/** Where a part's own point lies in the figure, and the other way round. */
const seen = (part: Pose, point: Point): Point => hinged(part, point).at as Point;
const local = (part: Pose, point: Point): Point => inside(part, { at: point }).at as Point;

/** A part longer or shorter than it is, from the joint at which it hangs. */
function lengthened(part: Pose, times = 1): Pose {
  const [across, along] = part.scale as Point;
  return { ...part, scale: [across, along * times] };
}

/** In the picture of the forearm. */
const ELBOW: Point = [1.5, -20];

/** The hand seen from its other side is the other hand's picture, at this angle to the forearm. */
const PALM = 14;

function jointed(arm: Pose, forearm: Pose, fingers: Pose, palm: Pose, side: 1 | -1) {
  const elbow = local(arm, seen(forearm, ELBOW));
  const wrist = local(forearm, fingers.at as Point);
  return ({ arm: atShoulder = 0, forearm: atElbow = 0, hand = 0, by = [0, 0], ...more }: Turns) => {
    const upper = lengthened(moved(arm, ...by, atShoulder), more.reach);
    const turn = atShoulder + atElbow;
    const hung = { ...moved(hinged(forearm, ELBOW), 0, 0, turn), at: seen(upper, elbow) };
    const lower = lengthened(hung, more.forearmReach);
    const angle = turn + hand + PALM * side;
    const shown: Pose = more.palm
      ? { ...palm, skew: [angle, side === 1 ? angle : angle - 180] }
      : moved(fingers, 0, 0, turn + hand);
    return [upper, hinged(lower, [0, 0]), { ...shown, at: seen(lower, wrist) }] as const;
  };
}

const left = jointed(LEFT_ARM, LEFT_FOREARM, LEFT_HAND, RIGHT_HAND, 1);
const right = jointed(RIGHT_ARM, RIGHT_FOREARM, RIGHT_HAND, LEFT_HAND, -1);

/** The viewer's left arm of a front-view figure, turned in its joints so that nothing comes off. */
export function leftArm(turns: Turns) {
  const [leftArm, leftForearm, leftHand] = left(turns);
  return { leftArm, leftForearm, leftHand };
}

export function rightArm(turns: Turns) {
  const [rightArm, rightForearm, rightHand] = right(turns);
  return { rightArm, rightForearm, rightHand };
}

export { opposite } from '../../arm.ts';
