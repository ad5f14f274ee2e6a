import type { Symbols } from '../../library/library.ts';
import { still } from '../../library/picture.ts';
import type { Drawing, Layer } from '../../stage/symbol.ts';

/** The biscuit that Pimbo throws to the fish: it crumbles, lands in rings and floats. */

const CRUMBS = [
  [39.3, 54.5],
  [-46.8, 88.6],
  [-33.7, 34.5],
  [103.3, 55.1],
  [47, 32.5],
  [6.5, 73.6],
  [59.8, 75.8],
  [-2.6, 50.5],
] as const;

/** Large enough to be followed across the lake. */
const CRUMB = { child: 'buisketdi', scale: 1.5 };

const RINGS = [
  [-92, 147.8],
  [-132.7, 167.9],
  [-155.8, 147.8],
  [-146, 128.6],
  [-228.1, 129],
  [-193.2, 144.2],
  [-241.4, 184.1],
  [-183.4, 171.4],
] as const;

const LANDS = 29;

const whole: Drawing = {
  outlines: [
    {
      path: 'M-10 0a10 10 0 1 0 20 0a10 10 0 1 0-20 0',
      fill: '#D9A25F',
      stroke: '#835527',
      width: 2,
    },
    { path: 'M-5-4h.1M4-5h.1M5 4h.1M-3 5h.1', stroke: '#6B3A1E', width: 3 },
  ],
};

const ring = (first: number, wide: number, last: number): Layer => ({
  child: 'mc_wave',
  on: [first, last],
  scale: 0.5,
  keys: { [first]: {}, [wide]: { scale: 0.91 }, [last]: { scale: 1.14, alpha: 0 } },
});

export const biscuit: Symbols = {
  /** Afloat, each crumb in its rings. */
  bisketgug1: still(
    ...CRUMBS.map((at) => ({ child: 'mc_wave_1', at })),
    ...CRUMBS.map((at) => ({ ...CRUMB, at, turn: -8.7 })),
  ),
  bisketgug: {
    layers: CRUMBS.map((at) => ({ ...CRUMB, keys: { [LANDS]: { at, turn: -8.7, ease: 1 } } })),
  },
  biskutthrowanimw: {
    frames: 41,
    layers: [
      ...RINGS.map(
        (at): Layer => ({
          child: 'mc_wave_1',
          on: [LANDS, 40],
          at,
          mode: 'step',
          loop: false,
          keys: { [LANDS]: { frame: 0 } },
        }),
      ),
      {
        child: 'bisketgug',
        mode: 'step',
        loop: false,
        at: [196.4, -40],
        // Each key starts the spreading where it has got to.
        keys: Object.fromEntries(
          (
            [
              [2, 166.8, -54.9],
              [4, 136.3, -68.1],
              [6, 105, -79.1],
              [8, 72.8, -87.4],
              [11, 23, -93.2],
              [13, -10.6, -91.1],
              [16, -59.7, -77.2],
              [18, -89.7, -60.4],
              [20, -116.4, -38.6],
              [22, -139.5, -12.9],
              [24, -159.3, 15.5],
              [26, -176, 45.6],
              [LANDS, -196.5, 92.9],
              [33, -196.5, 119],
              [39, -196.5, 93.1],
            ] as const
          ).map(([frame, x, y]) => [frame, { at: [x, y], frame: Math.min(frame, LANDS) }]),
        ),
      },
      {
        child: whole,
        on: [0, 3],
        at: [208, -28.8],
        keys: { 1: { at: [197.6, -35] }, 3: { at: [184.2, -46.8], turn: -60 } },
      },
    ],
  },
  /** Three rings, one after the other; the last frame is empty. */
  mc_wave_1: { frames: 51, layers: [ring(0, 13, 20), ring(13, 28, 35), ring(28, 42, 49)] },
};
