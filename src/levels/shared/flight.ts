import { angleOf, nearest, type Point } from '../../characters/geometry.ts';
import type { Key } from '../../stage/symbol.ts';

/** Where something is on a frame; then any further values that are to glide along, such as its tilt. */
export type Waypoint = readonly [frame: number, x: number, y: number, ...more: number[]];

interface Moment {
  frame: number;
  at: Point;
  /** The waypoints' further values, as they are on this frame. */
  more: readonly number[];
  /** Direction of travel in degrees. It counts on through a loop, so that nothing spins back. */
  heading: number;
}

/** One column of the waypoints on a frame between two of them, on a curve without corners. */
function between(way: readonly Waypoint[], leg: number, column: number, frame: number): number {
  const cell = (row: number, at: number) =>
    way[Math.max(0, Math.min(way.length - 1, row))]?.[at] ?? 0;
  const slope = (row: number) =>
    (cell(row + 1, column) - cell(row - 1, column)) / (cell(row + 1, 0) - cell(row - 1, 0));
  const span = cell(leg + 1, 0) - cell(leg, 0);
  const t = (frame - cell(leg, 0)) / span;
  return (
    cell(leg, column) +
    (cell(leg + 1, column) - cell(leg, column)) * t * t * (3 - 2 * t) +
    span * t * (1 - t) * (slope(leg) * (1 - t) - slope(leg + 1) * t)
  );
}

/** Every frame of a smooth flight through the waypoints. */
export function moments(way: readonly Waypoint[]): Moment[] {
  const all: Moment[] = [];
  let heading: number | undefined;
  way.slice(1).forEach(([last, , , ...further], leg) => {
    const end = leg === way.length - 2 ? last : last - 1;
    for (let frame = way[leg]?.[0] ?? 0; frame <= end; frame++) {
      const value = (column: number, later = 0) => between(way, leg, column, frame + later);
      const now = angleOf([value(1, 0.1) - value(1), value(2, 0.1) - value(2)]);
      heading = nearest(now, heading ?? now);
      const more = further.map((_, i) => value(i + 3));
      all.push({ frame, at: [value(1), value(2)], more, heading });
    }
  });
  return all;
}

/** A key on each of its frames. `pose` adds to them. */
export const flight = (
  way: readonly Waypoint[],
  pose: (moment: Moment) => Key = () => ({}),
): Record<number, Key> =>
  Object.fromEntries(moments(way).map((each) => [each.frame, { at: each.at, ...pose(each) }]));
