import { plays, stops } from '../../characters/scripts.ts';
import type { Symbols } from '../../library/library.ts';
import { picture, still } from '../../library/picture.ts';
import { mirrored } from '../../library/wrap.ts';
import { flight } from '../shared/flight.ts';

const SIZE = 0.648;
const LANDED = 37;

/** Maple seeds twirl as they sail. Seen from the side, their wings grow short and long again. */
const sailing = flight(
  [
    [1, -20.9, -15],
    [4, -81.5, -58.4],
    [8, -151.3, -113.4],
    [12, -227.4, -139.7],
    [16, -301, -129.8],
    [20, -361.1, -101.3],
    [24, -413.4, -74.7],
    [28, -461.5, -56.4],
    [32, -504.3, -45.2],
    [36, -540.7, -38.9],
  ],
  ({ frame }) => {
    const toGo = LANDED - frame;
    return {
      scale: [SIZE * (0.7 + 0.3 * Math.cos(toGo * 0.9)), SIZE],
      turn: Math.sin(toGo * 0.45) * Math.min(28, toGo * 3),
    };
  },
);

/** They skid over the grass and rock to rest. */
const settling = flight(
  [
    [LANDED, -548.6, -37.5],
    [41, -575.8, -35],
    [46, -600, -35],
    [50, -611.6, -35.3],
    [54, -615.4, -35.3],
  ],
  ({ frame }) => ({ turn: Math.sin((frame - LANDED) * 0.8) * (54 - frame) * 0.5 }),
);

export const seeds: Symbols = {
  mapalsid: still(
    { child: 'Symbol102', at: [0.9, 2.5], scale: [0.782, 0.784], pivot: [0.3, 0.2], alpha: 0.5 },
    picture('Bitmap47', 0.221, 34.7, -22.2, mirrored),
  ),
  /** The gust's gift: it comes over the stream and lands at the children's feet. */
  mapalsidcominganimation: {
    layers: [
      { child: 'mapalsidcopysvasv', on: [1, LANDED - 1], scale: SIZE, keys: sailing },
      { child: 'mapalsid', on: [0, [LANDED, 54]], scale: SIZE, keys: settling },
    ],
    scripts: {
      0: stops,
      29: plays('cleanSND', 'cleanSound'),
      54: stops,
    },
  },
};
