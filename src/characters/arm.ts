import {
  angleOf,
  between,
  lengthOf,
  minus,
  mix,
  nearest,
  type Point,
  plus,
  times,
  turned,
} from './geometry.ts';
import type { ArmPose, Joints, Reach, Turns } from './rig.ts';

/** An arm is a chain from shoulder to wrist: whatever its pose, no joint can open. */

/** Where the body has put an arm's shoulder, and how far it has turned the arm. */
export interface Socket {
  at: Point;
  turn: number;
}

interface Limb {
  shoulder: Point;
  elbow: Point;
  wrist: Point;
  /** The hand's turn from its rest, and that of the forearm. */
  turn: number;
  forearm: number;
}

const NONE: Point = [0, 0];

const isReach = (pose: ArmPose): pose is Reach => 'to' in pose;
const bones = ({ shoulder, elbow, wrist }: Joints) =>
  [minus(elbow, shoulder), minus(wrist, elbow)] as const;

const forearmTurn = (joints: Joints, elbow: Point, wrist: Point) =>
  nearest(angleOf(minus(wrist, elbow)) - angleOf(bones(joints)[1]), 0);

/** How much an elbow likes to come towards us, beside the way that it `points`. */
const TOWARDS_US = 0.39;

/**
 * The elbow swings round the line from shoulder to wrist to its side, and so never snaps over; what
 * comes towards us looks shorter. Reaching further than it is long, the arm stretches.
 */
function elbowFor(joints: Joints, shoulder: Point, wrist: Point): Point {
  const [upper, lower] = bones(joints).map(lengthOf) as [number, number];
  const [dx, dy] = minus(wrist, shoulder);
  // A hand that is seen near its shoulder is held before the body: the elbow need not stick out.
  const folded = Math.max(0, 1 - (Math.hypot(dx, dy) / (0.8 * (upper + lower))) ** 2);
  const dz = 0.55 * (upper + lower) * folded;
  const distance = Math.hypot(dx, dy, dz);
  const [x, y, z] = [dx / distance, dy / distance, dz / distance];
  const stretch = Math.max(1, distance / (upper + lower));
  const [a, b] = [upper * stretch, lower * stretch];
  const far = Math.min(a, (a * a - b * b + distance * distance) / (2 * distance));
  const [px, py] = joints.points;
  const along = px * x + py * y + TOWARDS_US * z;
  const aside = [px - along * x, py - along * y, TOWARDS_US - along * z] as const;
  const out = Math.sqrt(a * a - far * far) / Math.max(Math.hypot(...aside), TOWARDS_US);
  return plus(shoulder, [far * x + out * aside[0], far * y + out * aside[1]]);
}

function limbOf(joints: Joints, socket: Socket, pose: ArmPose): Limb {
  const shoulder = plus(socket.at, pose.by ?? NONE);
  if (isReach(pose)) {
    const { to, elbow = elbowFor(joints, shoulder, to) } = pose;
    const forearm = forearmTurn(joints, elbow, to);
    return { shoulder, elbow, wrist: to, forearm, turn: pose.turn ?? forearm + (pose.hand ?? 0) };
  }
  const [upper, lower] = bones(joints);
  const arm = socket.turn + (pose.arm ?? 0);
  const forearm = arm + (pose.forearm ?? 0);
  const elbow = plus(shoulder, times(turned(upper, arm), pose.reach ?? 1));
  const wrist = plus(elbow, times(turned(lower, forearm), pose.forearmReach ?? 1));
  return { shoulder, elbow, wrist, forearm, turn: forearm + (pose.hand ?? 0) };
}

const swung = (from: Turns, to: Turns, share: number): Turns => ({
  arm: mix(from.arm ?? 0, to.arm ?? 0, share),
  forearm: mix(from.forearm ?? 0, to.forearm ?? 0, share),
  hand: mix(from.hand ?? 0, to.hand ?? 0, share),
  reach: mix(from.reach ?? 1, to.reach ?? 1, share),
  forearmReach: mix(from.forearmReach ?? 1, to.forearmReach ?? 1, share),
});

/** An arm on its way between two poses, each with the socket that it had on its own frame. */
export function limbBetween(
  joints: Joints,
  socket: Socket,
  ends: readonly [readonly [ArmPose, Socket], readonly [ArmPose, Socket]],
  share: number,
): Limb {
  const [[from], [to]] = ends;
  const by = between(from.by ?? NONE, to.by ?? NONE, share);
  if (!isReach(from) && !isReach(to)) {
    return limbOf(joints, socket, { ...swung(from, to, share), by });
  }
  const [a, b] = ends.map(([pose, then]) => limbOf(joints, then, pose)) as [Limb, Limb];
  const shoulder = plus(socket.at, by);
  const wrist = between(a.wrist, b.wrist, share);
  // An elbow with a place of its own comes from there, or goes there.
  const off = (limb: Limb) => minus(limb.elbow, elbowFor(joints, limb.shoulder, limb.wrist));
  const elbow = plus(elbowFor(joints, shoulder, wrist), between(off(a), off(b), share));
  const forearm = forearmTurn(joints, elbow, wrist);
  // Only between two angles of its own does a hand ignore its forearm: else the wrist would break.
  const bend = (pose: ArmPose, limb: Limb) =>
    'turn' in pose ? nearest(limb.turn - limb.forearm, 0) : (pose.hand ?? 0);
  const turn =
    'turn' in from && 'turn' in to
      ? mix(a.turn, b.turn, share)
      : forearm + mix(bend(from, a), bend(to, b), share);
  return { shoulder, elbow, wrist, forearm, turn };
}

/** What the other arm does when it does the same. */
export const opposite = <Pose extends Turns>(turns: Pose): Pose => ({
  ...turns,
  arm: -(turns.arm ?? 0),
  forearm: -(turns.forearm ?? 0),
  hand: -(turns.hand ?? 0),
  ...(turns.by && { by: [-turns.by[0], turns.by[1]] }),
});

/** Both arms of a figure seen from the front, from the pose of the left one. */
export const bothArms = (left: Turns) => ({ left, right: opposite(left) });
