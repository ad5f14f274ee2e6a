import { between, type Point, plus } from '../../characters/geometry.ts';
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

/** By this frame of the throw the crumbs have spread, and touch the water. */
export const LANDS = 29;

const IN_HER_HAND: Point = [196.4, -40];
const ON_THE_WATER: Point = [-196.5, 92.9];

/** So high that they are seen against the far water, and do not seem to fall into the boat. */
function inFlight(frame: number): Point {
  const share = frame / LANDS;
  return plus(between(IN_HER_HAND, ON_THE_WATER, share), [0, -900 * share * (1 - share)]);
}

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
        // Each key starts the spreading where it has got to.
        keys: {
          ...Array.from({ length: LANDS + 1 }, (_, frame) => ({ at: inFlight(frame), frame })),
          33: { at: plus(ON_THE_WATER, [0, 26]) },
          39: { at: ON_THE_WATER },
        },
      },
      {
        child: whole,
        on: [0, 3],
        at: [208, -28.8],
        keys: { 3: { at: inFlight(3), turn: -60 } },
      },
    ],
  },
  /** Three rings, one after the other; the last frame is empty. */
  mc_wave_1: { frames: 51, layers: [ring(0, 13, 20), ring(13, 28, 35), ring(28, 42, 49)] },
};
