import { stops } from '../../characters/scripts.ts';
import type { Symbols } from '../../library/library.ts';
import { picture, still } from '../../library/picture.ts';
import { asOne } from '../../library/whole.ts';
import { wholeThing } from './things.ts';

const waits = { 0: stops };

/** The cupboard with Pimbo's clothes, and the shoes beside it. */
export const cupboard: Symbols = {
  /** Closed, then open: the right door swings out, the left one stays shut. */
  cubord: {
    layers: [
      picture('_92a', 0.5, -82.1, -164.3),
      { child: 'Sockscopy1', name: 'socks', at: [77.6, 109.8], scale: 0.768, skew: [-21.2, 158.8] },
      picture('_96a', 0.25, 47.1, -23.3, { on: 1 }),
      picture('_97a', 0.25, 73, -111.5, { on: 1 }),
      { child: 'paints_cubord', name: 'pant', at: [92.5, -77.5], on: 1 },
      { child: 'shirt_cubord', name: 'shirt', at: [76.7, -71.7], pivot: [0, 4], on: 1 },
      picture('_93a', 0.5, -20.6, -152.3),
      picture('_94a', 0.5, 56.4, -144, { on: 0 }),
      picture('_95a', 0.5, 130.2, -141.6, { on: 1 }),
      {
        child: 'hitar',
        name: 'hitPlaceCupboard',
        at: [56.3, 2.9],
        scale: [4.356, 2.765],
        pivot: [0, 0.1],
        // Over both doors, then over the open one.
        keys: { 1: { at: [166.8, 2.9], scale: [2.31, 2.765] } },
      },
    ],
    scripts: waits,
  },
  // On the hanger, then the bare hanger.
  shirt_cubord: {
    layers: [
      picture('_99a', 0.25, -12.3, -25.1, { on: 0 }),
      picture('_100a', 0.25, -18.1, -38.1, { on: [0, 1] }),
      picture('_98a', 0.25, -29.5, -25.5, { on: 0 }),
    ],
    scripts: waits,
  },
  paints_cubord: {
    layers: [
      picture('_21a', 0.25, -27.7, -20.3, { on: 0 }),
      picture('_100a', 0.25, -18.5, -35.4, { on: [0, 1] }),
    ],
    scripts: waits,
  },
  Sockscopy1: wholeThing(
    '-52.5 -14.4 26.3 -45.1 50.2 16.3 -28.6 47',
    picture('_101a', 0.25, -24.9, -15.6),
    picture('_16a', 0.25, -23.9, -20.3),
  ),
  /** The socks on the pointer. */
  Sockscopy2: { ...still(picture('_16a', 0.25, -24, -20.3)), scripts: { 0: asOne } },
  shu: wholeThing(
    '-29.5 -21.1 27.7 -22.1 28.3 20.8 -28.7 21.8',
    picture('_91a', 0.25, -26.6, -18.4),
  ),
};
