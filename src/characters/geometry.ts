import { matrixOf } from '../library/places.ts';
import { apply, IDENTITY, type Matrix, multiplyInto } from '../stage/matrix.ts';
import type { Pose } from '../stage/symbol.ts';

export type Point = readonly [x: number, y: number];

export const plus = (a: Point, b: Point): Point => [a[0] + b[0], a[1] + b[1]];
export const minus = (a: Point, b: Point): Point => [a[0] - b[0], a[1] - b[1]];
export const times = ([x, y]: Point, factor: number): Point => [x * factor, y * factor];
export const lengthOf = ([x, y]: Point): number => Math.hypot(x, y);
export const angleOf = ([x, y]: Point): number => (Math.atan2(y, x) * 180) / Math.PI;

/** The same direction, at most half a round from `near`. */
export const nearest = (turn: number, near: number): number =>
  turn - 360 * Math.round((turn - near) / 360);

export const mix = (a: number, b: number, share: number): number => a + (b - a) * share;
export const between = (a: Point, b: Point, share: number): Point =>
  plus(a, times(minus(b, a), share));

export const turned = (point: Point, turn: number): Point => apply(matrixOf({ turn }), ...point);

/** Where a part's own point lies in the figure. */
export const pointOf = (part: Pose, point: Point): Point => apply(matrixOf(part), ...point);

/** One after the other, the last one first. A clip takes thousands, so nothing between is kept. */
export function chain(...matrices: readonly Readonly<Matrix>[]): Matrix {
  const all: Matrix = [...IDENTITY];
  for (const m of matrices) multiplyInto(all, all, m);
  return all;
}

/** Takes a bone from where it lies to where it should: it turns, and only its length changes. */
export function boneTo([from, to]: readonly [Point, Point], start: Point, end: Point): Matrix {
  const [was, is] = [minus(to, from), minus(end, start)];
  return chain(
    matrixOf({ at: start, turn: angleOf(is), scale: [lengthOf(is) / lengthOf(was), 1] }),
    matrixOf({ pivot: from, turn: -angleOf(was) }),
  );
}
