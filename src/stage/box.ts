import type { Matrix } from './matrix.ts';

/** An upright box. */
export type Box = readonly [left: number, top: number, right: number, bottom: number];

export const join = (a: Box, b: Box): Box => [
  Math.min(a[0], b[0]),
  Math.min(a[1], b[1]),
  Math.max(a[2], b[2]),
  Math.max(a[3], b[3]),
];

/** What two boxes that meet have in common. */
export const overlap = (a: Box, b: Box): Box => [
  Math.max(a[0], b[0]),
  Math.max(a[1], b[1]),
  Math.min(a[2], b[2]),
  Math.min(a[3], b[3]),
];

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

export const sizeOf = ([left, top, right, bottom]: Box): number => (right - left) * (bottom - top);

export const meet = (a: Box, b: Box): boolean =>
  a[0] < b[2] && b[0] < a[2] && a[1] < b[3] && b[1] < a[3];

/** The whole pixels that a box may touch where `m` puts it; a soft edge reaches one further. */
export function pixelsOf([left, top, right, bottom]: Box, m: Readonly<Matrix>): Box {
  const [ax, bx, cx, dx] = [m[0] * left, m[0] * right, m[2] * top, m[2] * bottom];
  const [ay, by, cy, dy] = [m[1] * left, m[1] * right, m[3] * top, m[3] * bottom];
  return [
    Math.floor(m[4] + Math.min(ax, bx) + Math.min(cx, dx)) - 1,
    Math.floor(m[5] + Math.min(ay, by) + Math.min(cy, dy)) - 1,
    Math.ceil(m[4] + Math.max(ax, bx) + Math.max(cx, dx)) + 1,
    Math.ceil(m[5] + Math.max(ay, by) + Math.max(cy, dy)) + 1,
  ];
}
