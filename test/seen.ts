import { lengthOf, minus, type Point } from '../src/characters/geometry.ts';
import { state } from '../src/controller/state.ts';
import type { Clip } from '../src/stage/clip.ts';
import { marksOf } from '../src/stage/draw.ts';

/** Where things are seen on the stage, for tests that nothing jumps. */

export type Place = readonly [picture: string, x: number, y: number];

export const apart = (a: Point, b: Point): number => lengthOf(minus(a, b));

/** Where a part of the scene draws a picture: the corner of each copy, the foremost last. */
export const cornersOf = (part: Clip, picture: string): Point[] =>
  marksOf(part, part.matrix(), 1)
    .filter(({ clip }) => clip.symbol === picture)
    .map(({ m }) => [m[4], m[5]]);

/** In place of a corner that is not drawn: it is near nothing. */
export const NOWHERE: Point = [Number.NaN, Number.NaN];

export const isIn = (clip: Clip | null | undefined, symbols: RegExp): boolean =>
  !!clip && (symbols.test(clip.symbol) || isIn(clip.parent, symbols));

/** The pictures that these symbols show, each with its place, whoever draws them. */
export function placesOf(symbols: RegExp): Place[] {
  const scene = state.currentStep as Clip;
  return marksOf(scene, scene.matrix(), 1)
    .filter(({ clip, alpha }) => alpha > 0 && isIn(clip, symbols))
    .map(({ clip, m }) => [clip.symbol, m[4], m[5]]);
}

const isSame = ([a, x, y]: Place, [b, u, v]: Place) => a === b && Math.hypot(x - u, y - v) < 0.1;
const missing = (these: Place[], from: Place[]) =>
  these.filter((one) => !from.some((other) => isSame(one, other)));

/** What has come, gone or moved. */
export const changes = (then: Place[], now: Place[]) => [
  ...missing(then, now),
  ...missing(now, then),
];
