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

type Point = readonly [x: number, y: number];

/** Where a part's own point lies in the figure, and the other way round. */
const seen = (part: Pose, point: Point): Point => hinged(part, point).at as Point;
const local = (part: Pose, point: Point): Point => inside(part, { at: point }).at as Point;

/** In the picture of the forearm. */
const ELBOW: Point = [0, -20];

/** Degrees, clockwise: the whole arm about the shoulder, then forearm and hand about their joints. */
export interface Turns {
  arm?: number;
  forearm?: number;
  hand?: number;
  /** Where the shoulder goes, from its rest. */
  by?: Point;
}

const joint = (arm: Pose, forearm: Pose, hand: Pose) => {
  const elbow = local(arm, seen(forearm, ELBOW));
  const wrist = local(forearm, hand.at as Point);
  return (turns: Turns): readonly [arm: Pose, forearm: Pose, hand: Pose] => {
    const [x, y] = turns.by ?? [0, 0];
    const upper = moved(arm, x, y, turns.arm);
    const lower = moved(hinged(forearm, ELBOW), 0, 0, (turns.arm ?? 0) + (turns.forearm ?? 0));
    const held = hinged({ ...lower, at: seen(upper, elbow) }, [0, 0]);
    const turn = (turns.arm ?? 0) + (turns.forearm ?? 0) + (turns.hand ?? 0);
    return [upper, held, { ...moved(hand, 0, 0, turn), at: seen(held, wrist) }];
  };
};

const left = joint(LEFT_ARM, LEFT_HAND, LEFT_FINGERS);
const right = joint(RIGHT_ARM, RIGHT_HAND, RIGHT_FINGERS);

/** The viewer's left arm of a front-view figure, turned in its joints: nothing comes off. */
export function leftArm(turns: Turns) {
  const [arm, hand, fingers] = left(turns);
  return { leftArm: arm, leftHand: hand, leftFingers: fingers };
}

export function rightArm(turns: Turns) {
  const [arm, hand, fingers] = right(turns);
  return { rightArm: arm, rightHand: hand, rightFingers: fingers };
}
