import type { Matrix } from './matrix.ts';

/**
 * An upright box. What is asked on every tick reads it by index: to take a list apart by names
 * leaves litter behind.
 */
export type Box = readonly [left: number, top: number, right: number, bottom: number];

export const join = (a: Box, b: Box): Box => [
  Math.min(a[0], b[0]),
  Math.min(a[1], b[1]),
  Math.max(a[2], b[2]),
  Math.max(a[3], b[3]),
];

/** What two boxes that meet have in common. */
export const overlap = (a: Box, b: Box): Box =>
  isWithin(a, b)
    ? a
    : [Math.max(a[0], b[0]), Math.max(a[1], b[1]), Math.min(a[2], b[2]), Math.min(a[3], b[3])];

const isWithin = (a: Box, b: Box): boolean =>
  a[0] >= b[0] && a[1] >= b[1] && a[2] <= b[2] && a[3] <= b[3];

/** What is left of `a` where `b`, which meets it, is taken away: above, below and to both sides. */
export function without(a: Box, b: Box): Box[] {
  const [left, top, right, bottom] = overlap(a, b);
  const around: Box[] = [
    [a[0], a[1], a[2], top],
    [a[0], bottom, a[2], a[3]],
    [a[0], top, left, bottom],
    [right, top, a[2], bottom],
  ];
  return around.filter((box) => sizeOf(box) > 0);
}

export const sizeOf = (box: Box): number => (box[2] - box[0]) * (box[3] - box[1]);

/** The size of what `join` gives. */
export const sizeOfBoth = (a: Box, b: Box): number =>
  (Math.max(a[2], b[2]) - Math.min(a[0], b[0])) * (Math.max(a[3], b[3]) - Math.min(a[1], b[1]));

/** The size of what `overlap` gives. */
export const sizeInCommon = (a: Box, b: Box): number =>
  (Math.min(a[2], b[2]) - Math.max(a[0], b[0])) * (Math.min(a[3], b[3]) - Math.max(a[1], b[1]));

export const isSameBox = (a: Box, b: Box): boolean =>
  a[0] === b[0] && a[1] === b[1] && a[2] === b[2] && a[3] === b[3];

export const meet = (a: Box, b: Box): boolean =>
  a[0] < b[2] && b[0] < a[2] && a[1] < b[3] && b[1] < a[3];

/** The whole pixels that a box may touch where `m` puts it; a soft edge reaches one further. */
export function pixelsOf(box: Box, m: Readonly<Matrix>): Box {
  const ax = m[0] * box[0];
  const bx = m[0] * box[2];
  const cx = m[2] * box[1];
  const dx = m[2] * box[3];
  const ay = m[1] * box[0];
  const by = m[1] * box[2];
  const cy = m[3] * box[1];
  const dy = m[3] * box[3];
  return [
    Math.floor(m[4] + Math.min(ax, bx) + Math.min(cx, dx)) - 1,
    Math.floor(m[5] + Math.min(ay, by) + Math.min(cy, dy)) - 1,
    Math.ceil(m[4] + Math.max(ax, bx) + Math.max(cx, dx)) + 1,
    Math.ceil(m[5] + Math.max(ay, by) + Math.max(cy, dy)) + 1,
  ];
}
