import { hinged, inside, moved } from '../../library/places.ts';
import type { Pose } from '../../stage/symbol.ts';
import {
  LEFT_ARM,
  LEFT_FINGERS,
  LEFT_HAND,
  RIGHT_ARM,
  RIGHT_FINGERS,
  RIGHT_HAND,
} from './places.ts';

/** Degrees, clockwise, from the arm that hangs down. */
export interface Turns {
  /** The whole arm, about the shoulder. */
  arm?: number;
  /** Forearm and hand, about the elbow. */
  forearm?: number;
  /** About the wrist. */
  hand?: number;
  /** The hand turned over: the thumb points up when the arm is held out. */
  palm?: boolean;
  /** Where the shoulder goes. A raised arm needs it some points further in. */
  by?: Point;
  /** How long upper arm and forearm look: shorter where they point at us. */
  reach?: number;
  forearmReach?: number;
}

type Point = readonly [x: number, y: number];

/** Where a part's own point lies in the figure, and the other way round. */
const seen = (part: Pose, point: Point): Point => hinged(part, point).at as Point;
const local = (part: Pose, point: Point): Point => inside(part, { at: point }).at as Point;

/** A part longer or shorter than it is, from the joint at which it hangs. */
function lengthened(part: Pose, times = 1): Pose {
  const [across, along] = part.scale as Point;
  return { ...part, scale: [across, along * times] };
}

/** In the picture of the forearm. */
const ELBOW: Point = [0, -20];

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

const left = jointed(LEFT_ARM, LEFT_HAND, LEFT_FINGERS, RIGHT_FINGERS, 1);
const right = jointed(RIGHT_ARM, RIGHT_HAND, RIGHT_FINGERS, LEFT_FINGERS, -1);

/** The viewer's left arm of a front-view figure, turned in its joints so that nothing comes off. */
export function leftArm(turns: Turns) {
  const [leftArm, leftHand, leftFingers] = left(turns);
  return { leftArm, leftHand, leftFingers };
}

export function rightArm(turns: Turns) {
  const [rightArm, rightHand, rightFingers] = right(turns);
  return { rightArm, rightHand, rightFingers };
}

/** What the right arm does when it does the same as the left one, and the other way round. */
export const opposite = (turns: Turns): Turns => ({
  ...turns,
  arm: -(turns.arm ?? 0),
  forearm: -(turns.forearm ?? 0),
  hand: -(turns.hand ?? 0),
  ...(turns.by && { by: [-turns.by[0], turns.by[1]] }),
});
