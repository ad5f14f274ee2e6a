import { apply, invert, type Matrix, multiply, Placement } from '../stage/matrix.ts';
import type { Pose } from '../stage/symbol.ts';
import table from './places.json' with { type: 'json' };

/** Where the sheets draw each picture: written by the art tool. */
interface Place {
  size: number[];
  sheet?: string;
  /** What the picture covers in its own group's coordinates: x, y, width, height. */
  frame?: number[];
  /** Takes the picture's pixels to the sheet's points. */
  at?: number[];
  /** The same for its repetitions in the sheet: the mirrored arm on the other side. */
  also?: number[][];
  /** Where a picture that is mostly clear has anything to show. */
  ink?: number[][];
}

/** A picture's name: one that no sheet draws doesn't compile. */
export type PictureId = keyof typeof table;

export const places: Readonly<Record<PictureId, Place>> = table;

/** Width and height in pixels. */
export const sizeOf = (picture: PictureId) =>
  places[picture].size as unknown as readonly [width: number, height: number];

const degrees = (radians: number) => Math.round((radians * 180 * 100) / Math.PI) / 100;
const round = (value: number) => Math.round(value * 10000) / 10000;

export function poseOf(m: Readonly<Matrix>): Pose {
  return {
    at: [round(m[4]), round(m[5])],
    scale: [round(Math.hypot(m[0], m[1])), round(Math.hypot(m[2], m[3]))],
    skew: [degrees(Math.atan2(-m[2], m[3])), degrees(Math.atan2(m[1], m[0]))],
  };
}

export function matrixOf({
  at = [0, 0],
  scale = 1,
  turn = 0,
  skew = [turn, turn],
  pivot = [0, 0],
}: Pose) {
  const p = new Placement();
  // One by one: to take pairs apart makes litter, and a level that begins asks thousands of times.
  p.x = at[0];
  p.y = at[1];
  p.scaleX = typeof scale === 'number' ? scale : scale[0];
  p.scaleY = typeof scale === 'number' ? scale : scale[1];
  p.skewX = skew[0];
  p.skewY = skew[1];
  p.pivotX = pivot[0];
  p.pivotY = pivot[1];
  return p.matrix();
}

/** From the picture's pixels to the coordinates of its own group. */
function inGroup(picture: PictureId): Matrix {
  const [w, h] = sizeOf(picture);
  const [x = 0, y = 0, width = w, height = h] = places[picture].frame ?? [];
  return [width / w, 0, 0, height / h, x, y];
}

/** From the picture's pixels to the sheet's points. `twin` picks a repetition of the picture. */
function onSheet(picture: PictureId, twin = 0): Matrix | undefined {
  const place = places[picture];
  return (twin === 0 ? place.at : place.also?.[twin - 1]) as Matrix | undefined;
}

/** How a picture lies in the part that it belongs to: as in its own group of the sheet. */
export const own = (picture: PictureId): Pose => poseOf(inGroup(picture));

/** Top left corner of the picture in its own group of the sheet. */
export function corner(picture: PictureId): readonly [x: number, y: number] {
  const [x = 0, y = 0] = places[picture].frame ?? [];
  return [x, y];
}

/**
 * Where the part with this picture stands in the figure or scene: as the sheet places the picture's
 * group. `twin` picks a repetition: 1 is the first `<use>` of the picture.
 */
export function seat(picture: PictureId, twin = 0): Pose {
  const at = onSheet(picture, twin);
  return at ? poseOf(multiply(at, invert(inGroup(picture)))) : {};
}

/** How a picture lies in a part that stands in the figure at `part`, so that both meet the sheet. */
export function within(part: Pose, picture: PictureId): Pose {
  const at = onSheet(picture);
  return at ? poseOf(multiply(invert(matrixOf(part)), at)) : own(picture);
}

/** How something that stands at `pose` in the figure lies in a part that stands there at `part`. */
export const inside = (part: Pose, pose: Pose = {}): Pose =>
  poseOf(multiply(invert(matrixOf(part)), matrixOf(pose)));

/** The picture itself, straight in the figure or scene. */
export function drawn(picture: PictureId): Pose {
  const at = onSheet(picture);
  return at ? poseOf(at) : {};
}

/** The same pose, placed by the part's own point `pivot`: the joint about which keys turn it. */
export function hinged(pose: Pose, pivot: readonly [x: number, y: number]): Pose {
  const at = apply(matrixOf(pose), ...pivot);
  return { ...pose, at: [round(at[0]), round(at[1])], pivot };
}

/** A pose moved by some points and turned by some degrees: for keys written as distances from the rest. */
export function moved(pose: Pose, x: number, y: number, turn = 0): Pose {
  const [x0, y0] = pose.at ?? [0, 0];
  const [skewX, skewY] = pose.skew ?? [pose.turn ?? 0, pose.turn ?? 0];
  return { ...pose, at: [x0 + x, y0 + y], skew: [skewX + turn, skewY + turn] };
}
