import { drawn, inside, moved } from '../../../library/places.ts';
import { shape } from '../../../library/shape.ts';
import type { Drawing, Layer, Pose } from '../../../stage/symbol.ts';
import { AT_THE_WATER } from '../scene.ts';
import { SPOT } from './spot.ts';

/** What Pimbo sees in the water while she bends for the lotus. */

/** Something of the scene, as her clip sees it. */
const ofTheLake = (pose: Pose): Pose => inside(SPOT, inside(AT_THE_WATER, pose));

/** Drawn against the clock, it is a hole in what is drawn with it. */
const leaf = (x: number, y: number, wide: number, high: number) =>
  `M${x - wide} ${y}a${wide} ${high} 0 1 0 ${2 * wide} 0a${wide} ${high} 0 1 0 ${-2 * wide} 0Z`;

/** The open water before her feet, in the scene's points. */
const OPEN_WATER = shape(
  `M346 389H552V480H338Q362 446 346 410Z${leaf(481.5, 423, 27, 9.5)}${leaf(504, 447, 41, 14.5)}`,
  '#000',
);

const RIPPLES: Drawing = {
  outlines: [
    {
      path: 'M374 428q12 3 24 0t24 0M412 437q10 3 20 0t20 0M370 455q11 3 22 0t22 0M396 466q9 3 18 0t16 0M372 474q10 3 20 0',
      stroke: '#C9F3F2',
      width: 1.8,
    },
  ],
};

const ANKLES = 212;

const ON_THE_LAKE = ofTheLake({});

/** The lake is laid over her reflection once more: thinly, so that she shines through in one piece. */
export const reflection: readonly Layer[] = [
  {
    child: 'Symbol78',
    at: [-462.7, 146.9],
    alpha: 0,
    keys: { 4: { alpha: 1 }, 45: {}, 49: { alpha: 0 } },
  },
  // It starts at her ankles, and is shorter and leans less than a true one: no leaf hides her face.
  {
    child: 'pimboInTheWater',
    mode: 'step',
    pivot: [0, ANKLES],
    at: [0, ANKLES],
    scale: [0.86, -0.6],
    skew: [-26, 0],
    within: 'water',
  },
  ...['_541a', '_560a'].map(
    (water): Layer => ({
      child: water,
      ...ofTheLake(drawn(water)),
      within: 'water',
      keys: { 3: {}, 9: { alpha: 0.22 }, 40: {}, 46: { alpha: 1 } },
    }),
  ),
  { child: OPEN_WATER, ...ON_THE_LAKE, mask: 'water' },
  {
    child: RIPPLES,
    ...ON_THE_LAKE,
    alpha: 0,
    keys: {
      9: { alpha: 0.8 },
      17: {},
      24: moved(ON_THE_LAKE, -9, 1),
      30: ON_THE_LAKE,
      40: moved(ON_THE_LAKE, -12, 1),
      46: { alpha: 0 },
    },
  },
];
