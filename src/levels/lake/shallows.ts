import { stops } from '../../characters/scripts.ts';
import type { Symbols } from '../../library/library.ts';
import type { Drawing, Layer, Script } from '../../stage/symbol.ts';

/**
 * Pimbo stands in the lake up to her ankles. The water about them lies in the scene, over all her
 * clips, with its origin on the surface between her legs.
 */

export const WATERLINE = 388;

const FOAM = '#F4FFFD';

/** Over her shoes, so thin that they stay red. It fades into the lake. */
const WATER: Drawing = {
  outlines: [
    {
      path: 'M-60 0H60A60 60 0 0 1-60 0Z',
      fill: {
        from: [0, 0, 0, 0, 0, 60],
        stops: [
          [0, 'rgba(126,219,232,0.14)'],
          [0.7, 'rgba(126,219,228,0.26)'],
          [1, 'rgba(126,219,220,0)'],
        ],
      },
    },
  ],
};

const line = (path: string, width: number): Drawing => ({
  outlines: [{ path, stroke: FOAM, width }],
});

/** Open at the back, where her legs are. */
const RING = line('M-25-4.4A36 6.5 0 1 0 25-4.4', 1.4);
const LAPPING = line('M-27-2Q-29 1-22 1Q-16 3-9 1Q-3-1 3 1Q10 3 16 1Q28 2 27-2', 2.4);

const DROP: Drawing = {
  outlines: [
    { path: 'M0-7Q5.5 1 3.2 4Q0 7-3.2 4Q-5.5 1 0-7Z', fill: FOAM, stroke: '#4FB3D2', width: 1 },
  ],
};

const SPLASH = 2;
const DRIP = 18;

/** A drop flies up and outward from her ankles, and falls back. */
const drop = (x: number, high: number): Layer => ({
  child: DROP,
  on: [SPLASH, SPLASH + 13],
  keys: {
    [SPLASH]: { at: [x * 0.55, 0], turn: 180 + x / 2 },
    [SPLASH + 6]: { at: [x * 0.8, -high], turn: x > 0 ? 270 : 90, ease: 1 },
    [SPLASH + 13]: { at: [x * 1.15, 4], turn: x > 0 ? 345 : 15, scale: 0.6, ease: -1 },
  },
});

const spreading = (first: number, last: number, wide: number): Layer => ({
  child: RING,
  on: [first, last],
  keys: {
    [first]: { scale: 0.85 },
    [last]: { at: [0, 4], scale: [wide, wide * 1.3], alpha: 0, ease: 0.5 },
  },
});

/** She lands in the water, or leaves it. */
export const water =
  (does: 'splash' | 'drip'): Script =>
  (clip) =>
    clip.scene.find('shallows')?.playFrom(does);

export const shallows: Symbols = {
  waterAtHerAnkles: {
    labels: { still: 0, wading: 1, splash: SPLASH, drip: DRIP },
    layers: [
      { child: WATER, on: [1, DRIP + 6], scale: [1, 0.62] },
      { child: 'ringsInTheWater', on: [1, DRIP - 1] },
      spreading(SPLASH, DRIP - 1, 1.7),
      spreading(DRIP, DRIP + 14, 1.5),
      ...[drop(-52, 26), drop(-38, 42), drop(-26, 20), drop(30, 24), drop(42, 44), drop(56, 28)],
    ],
    scripts: {
      0: stops,
      [DRIP - 1]: (clip) => clip.goTo('wading'),
      [DRIP + 14]: (clip) => clip.goTo('still'),
    },
  },
  ringsInTheWater: {
    layers: [
      { child: RING, alpha: 0.8, keys: { 24: { scale: 1.08 }, 47: 'rest' } },
      spreading(0, 47, 1.6),
      { child: LAPPING, keys: { 12: { at: [1, -0.8] }, 36: { at: [-1, 0.6] }, 47: 'rest' } },
    ],
  },
};
