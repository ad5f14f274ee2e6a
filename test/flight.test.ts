/*
 * Checks the keys that flight builds from one closed round of waypoints: place and extra column at
 * the frames given, and a heading that goes on counting through the full turn.
 */
import { expect, test } from 'vitest';
import { flight, type Waypoint } from '../src/levels/shared/flight.ts';

/** Once round, clockwise, with legs of unequal length; the last column is a size. */
const ROUND: Waypoint[] = [
  [3, 0, -50, 1],
  [8, 50, 0, 2],
  [20, 0, 50, 3],
  [26, -50, 0, 2],
  [33, 0, -50, 1],
];

test('a flight meets each waypoint on its frame', () => {
  const keys = flight(ROUND, ({ more: [scale = 0] }) => ({ scale }));
  for (const [frame, x, y, scale] of ROUND) expect(keys[frame]).toEqual({ at: [x, y], scale });
});

test('what faces its way does not spin back where it passes due left', () => {
  const turns = Object.values(flight(ROUND, ({ heading }) => ({ turn: heading }))).map(
    ({ turn = 0 }) => turn,
  );
  // After slice(1), turns[i] is the key before turn, so these are differences between neighbours.
  // A heading wrapped at half a turn would show a step near 360.
  const steps = turns.slice(1).map((turn, i) => Math.abs(turn - (turns[i] ?? 0)));
  expect(Math.max(...steps)).toBeLessThan(60);
  expect(turns.at(-1)).toBeGreaterThan(270);
});
