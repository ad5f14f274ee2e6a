import { stops } from '../../characters/scripts.ts';
import type { Symbols } from '../../library/library.ts';
import { picture, still } from '../../library/picture.ts';
import type { Layer } from '../../stage/symbol.ts';

const backBoughs = picture('_522a', 0.5, 0.4, 13.8);
const tree: Layer = { child: 'pinetreestep', at: [128, 111.9], pivot: [123.6, 111.9] };

/** The young pine in the lower right corner. */
export const pine: Symbols = {
  /** With its cone, then without. Kirro tugs at a copy of it. */
  pinetreestep: {
    layers: [
      picture('_522a', 0.5, -4.1, 13.4),
      picture('_523a', 0.5, 0.1, 0.2),
      { child: 'pine', on: 0, at: [127.2, 75.9], scale: 0.446, turn: 4.2, pivot: [-4, 33.5] },
      picture('Bitmap83', 0.5, 129.8, 43.9, { on: 0 }),
    ],
    frames: 2,
    scripts: { 0: stops },
  },
  /** With its cone, swaying, plucked. */
  t_1: {
    frames: 3,
    layers: [
      { ...backBoughs, on: [0, [2, 2]] },
      { ...tree, on: 0 },
      { child: 'f_w', on: 1 },
      { ...tree, on: 2, frame: 1 },
    ],
    scripts: { 0: stops },
  },
  t_w1: still(backBoughs, tree),
  f_w: {
    layers: [
      {
        child: 't_w1',
        at: [140.8, 111.9],
        pivot: [140.8, 111.9],
        keys: { 9: { at: [134.7, 111.9], skew: [-3.1, 0] }, 19: 'rest' },
      },
    ],
  },
};
