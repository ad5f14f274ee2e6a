import { drawn, inside, moved } from '../../../library/places.ts';
import { shape } from '../../../library/shape.ts';
import type { Drawing, Layer, Pose } from '../../../stage/symbol.ts';
import { AT_THE_WATER } from '../scene.ts';
import { SPOT } from './spot.ts';

/** What Pimbo sees in the water while she bends for the lotus. */

/** Something of the scene, as her clip sees it. */
const ofTheLake = (pose: Pose): Pose => inside(SPOT, inside(AT_THE_WATER, pose));

/** The open water before her feet, in the scene's points: from the bank to the two lily pads. */
const OPEN_WATER = shape(
  'M346 389H481.5V413.5A27 9.5 0 0 0 481.5 432.5H504A41 14.5 0 0 0 504 461.5V480H338Q362 446 346 410Z',
  '#000',
);

/** They run across it, and sway. */
const RIPPLES: Drawing = {
  outlines: [
    {
      path: 'M364 425q9 3 18 0t18 0t18 0M378 441q8 3 16 0t16 0t16 0M362 458q9 3 18 0t18 0M394 470q9 3 18 0t18 0t18 0',
      stroke: '#DDFAF7',
      width: 1.6,
    },
  ],
};

const ON_THE_LAKE = ofTheLake({});

export const reflection: readonly Layer[] = [
  {
    child: 'Symbol78',
    at: [-462.7, 146.9],
    alpha: 0,
    within: 'water',
    keys: { 4: { alpha: 1 }, 45: {}, 49: { alpha: 0 } },
  },
  // As true as a mirror: from sole to sole. The stage ends below her chest.
  {
    child: 'pimboInTheWater',
    mode: 'step',
    pivot: [0, 248],
    at: [0, 246],
    scale: [1, -0.9],
    within: 'water',
  },
  // The lake is laid over it once more, and thins: so she shines through in one piece.
  {
    child: '_541a',
    ...ofTheLake(drawn('_541a')),
    within: 'water',
    keys: { 3: {}, 9: { alpha: 0.28 }, 40: {}, 46: { alpha: 1 } },
  },
  {
    child: RIPPLES,
    ...ON_THE_LAKE,
    alpha: 0,
    within: 'water',
    keys: {
      9: { alpha: 1 },
      17: {},
      24: moved(ON_THE_LAKE, -9, 1),
      30: ON_THE_LAKE,
      40: moved(ON_THE_LAKE, -12, 1),
      46: { alpha: 0 },
    },
  },
  { child: OPEN_WATER, ...ON_THE_LAKE, mask: 'water' },
];
