import { mix } from '../../characters/geometry.ts';
import { cues, inTurn, plays, stops } from '../../characters/scripts.ts';
import type { Symbols } from '../../library/library.ts';
import { picture, still } from '../../library/picture.ts';
import { touchable } from '../../library/shape.ts';
import type { Key } from '../../stage/symbol.ts';

type Stand = readonly [x: number, y: number, scale: number];

/** The frames of two bounds, with how high she is and how she leans: off the bank, onto the log, and over. */
const BOUNDS = [
  [1, 0, -4],
  [3, 30, -9],
  [4, 26, -5],
  [6, 0, -2],
  [8, 30, -8],
  [9, 27, -2],
  [11, 0, 0],
] as const;

function bounding(from: Stand, to: Stand): Record<number, Key> {
  const keys = BOUNDS.map(([frame, height, turn]) => {
    const between = (i: 0 | 1 | 2) => mix(from[i], to[i], (frame - 1) / 10);
    return [frame, { at: [between(0), between(1) - height], scale: between(2), turn }] as const;
  });
  return Object.fromEntries(keys);
}

export const crossing: Symbols = {
  /** The log on the far bank. */
  Symbol20: still(
    picture('_528a', 0.27, -64, 8, { turn: -5 }),
    picture('_528a', 0.22, -54, 10, { turn: -5 }),
    picture('_503a', 0.349, -56.5, -12.5, { turn: -5 }),
    { child: touchable(-62, -30, 62, 28) },
  ),
  bridge: still(
    picture('_528a', 0.5, -126.6, 18),
    picture('_503a', 0.849, -132.7, -49.6, { turn: 4.7 }),
  ),
  /** Both bound over the log, and end where they stand under the plum tree. */
  walkonwood: {
    layers: [
      {
        child: 'Kirronormal_withcam',
        at: [493.9, 219.6],
        scale: 0.818,
        keys: bounding([493.9, 219.6, 0.818], [46.3, 224.1, 0.66]),
      },
      {
        child: 'Baby_normal_withoutbasket',
        at: [384.3, 218.8],
        scale: 0.464,
        pivot: [-4.1, 24.7],
        keys: bounding([384.3, 218.8, 0.464], [-51.9, 237.6, 0.39]),
      },
    ],
    scripts: {
      0: stops,
      1: plays('appearSND', 'appearSound'),
      11: inTurn(stops, cues('bridgeCrossed')),
    },
  },
};
