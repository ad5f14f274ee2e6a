import type { Pose } from '../../stage/symbol.ts';
import { PARTS, type Poses } from './figure.ts';
import { headTurned } from './joints.ts';

type Point = readonly [x: number, y: number];

/**
 * How she holds herself, told by where face and hands are: the arms follow. Degrees are clockwise,
 * from her rest.
 */
export interface Stance {
  /** The middle of her face, its turn, and how much of its height is seen when she looks down. */
  readonly face: readonly [x: number, y: number, turn: number, height: number];
  /** What is left of her body's height when she bends her knees or sits, and how far it leans. */
  readonly body: readonly [height: number, lean: number];
  /** The wrists, and how far the hands are turned. */
  readonly left: readonly [x: number, y: number, turn: number];
  readonly right: readonly [x: number, y: number, turn: number];
}

export const REST: Stance = {
  face: [...PARTS.face.at, 0, 1],
  body: [1, 0],
  left: [...PARTS.leftHand.at, 0],
  right: [...PARTS.rightHand.at, 0],
};

const radians = (degrees: number) => (degrees * Math.PI) / 180;
const degrees = (angle: number) => (angle * 180) / Math.PI;

const SOLES: Point = PARTS.body.at;

/** Where a point of her body goes when she sinks and leans: she stays on her feet. */
function onBody([x, y]: Point, [height, lean]: Stance['body']): Point {
  const [across, up] = [x - SOLES[0], (y - SOLES[1]) * height];
  const [cos, sin] = [Math.cos(radians(lean)), Math.sin(radians(lean))];
  return [SOLES[0] + across * cos - up * sin, SOLES[1] + across * sin + up * cos];
}

/** A bone in the points of its picture, and the way it points at rest. */
function bone(from: Point, to: Point) {
  const [x, y] = [to[0] - from[0], to[1] - from[1]];
  return { top: from, length: Math.hypot(x, y) * SIZE, angle: Math.atan2(y, x) };
}
type Bone = ReturnType<typeof bone>;

const SIZE = PARTS.rightArm.scale;
const UPPER = bone([-4.4, -19.6], [4.73, 11.24]);
const LOWER = bone([-1.45, -18.45], [5.45, 18]);
const SHOULDER: Point = [28, -27.9];

/** The picture of a bone from joint to joint. It turns up to half round from the angle `about`. */
function along({ top, length, angle }: Bone, from: Point, to: Point, about: number): Pose {
  const [x, y] = [to[0] - from[0], to[1] - from[1]];
  const way = Math.atan2(y, x);
  const turn = degrees(way - 2 * Math.PI * Math.round((way - about) / (2 * Math.PI)) - angle);
  return {
    at: from,
    pivot: top,
    scale: [SIZE, (SIZE * Math.hypot(x, y)) / length],
    skew: [turn, turn],
  };
}

/** Her elbows point away from her, down, and a little towards us. */
const ELBOW = [0.7, 0.6, 0.39] as const;

/**
 * Upper arm and forearm of the right arm between shoulder and wrist. The elbow swings round the line
 * between them to its side; what comes towards us looks shorter.
 */
function armTo(shoulder: Point, wrist: Point): readonly [upper: Pose, lower: Pose] {
  const [dx, dy] = [wrist[0] - shoulder[0], wrist[1] - shoulder[1]];
  const distance = Math.hypot(dx, dy);
  const [x, y] = [dx / distance, dy / distance];
  // Reaching further than her arm is long, she stretches it.
  const stretch = Math.max(1, distance / (UPPER.length + LOWER.length));
  const [a, b] = [UPPER.length * stretch, LOWER.length * stretch];
  const far = (a * a - b * b + distance * distance) / (2 * distance);
  const side = ELBOW[0] * y - ELBOW[1] * x;
  const out = (Math.sqrt(Math.max(0, a * a - far * far)) * side) / Math.hypot(side, ELBOW[2]);
  const elbow: Point = [shoulder[0] + far * x + out * y, shoulder[1] + far * y - out * x];
  return [along(UPPER, shoulder, elbow, 0.5), along(LOWER, elbow, wrist, Math.PI)];
}

/** Her arms mirror each other in this line. */
const MIDDLE = (PARTS.leftForearm.at[0] + PARTS.rightForearm.at[0]) / 2;
const across = ([x, y]: Point): Point => [2 * MIDDLE - x, y];
const mirrored = ({ at = [0, 0], skew = [0, 0], ...pose }: Pose): Pose => ({
  ...pose,
  at: across(at),
  skew: [-skew[0], 180 - skew[1]],
});

function hand(part: 'leftHand' | 'rightHand', [x, y, turn]: Stance['left']) {
  const [skewX, skewY] = PARTS[part].skew;
  return { at: [x, y], skew: [skewX + turn, skewY + turn] } as const;
}

function head([x, y, turn, height]: Stance['face']): Poses {
  const straight = Object.entries<Pose>(headTurned(turn, { face: [x, y] }));
  return Object.fromEntries(
    straight.map(([part, { at = [0, 0], ...pose }]) => [
      part,
      { ...pose, at: [at[0], y + (at[1] - y) * height], scale: [SIZE, SIZE * height] },
    ]),
  );
}

export function posed(stance: Stance): Poses {
  const { body } = stance;
  const [leftHand, rightHand] = [hand('leftHand', stance.left), hand('rightHand', stance.right)];
  const [leftArm, leftForearm] = armTo(across(onBody(across(SHOULDER), body)), across(leftHand.at));
  const [rightArm, rightForearm] = armTo(onBody(SHOULDER, body), rightHand.at);
  return {
    ...head(stance.face),
    body: { scale: [1, body[0]], skew: [body[1], body[1]] },
    leftArm: mirrored(leftArm),
    leftForearm: mirrored(leftForearm),
    leftHand,
    rightArm,
    rightForearm,
    rightHand,
  };
}
