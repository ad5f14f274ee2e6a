import { type Point, plus } from '../../characters/geometry.ts';
import type { Symbols } from '../../library/library.ts';
import { still } from '../../library/picture.ts';
import { mirrored } from '../../library/wrap.ts';
import type { Key, Layer } from '../../stage/symbol.ts';
import { type Placed, spot } from './spot.ts';
import { BACK, CLOSE, FOCUSING } from './views.ts';

// The big rock and all that is on it. For the crafts it moves to the middle of the stage, before a
// blurred beach; when they are done it glides back to the shore, and the sun sets.

const gliding = (layer: Placed, way: Point = [167.7, -39.5], back: Key = {}): Layer => ({
  ...layer,
  keys: {
    [CLOSE]: { at: plus(layer.at, way), cut: true },
    [BACK]: { at: layer.at, ...back },
  },
});

const ON_SHORE = {
  at: [158, 399.6],
  scale: 0.958,
  pivot: [221.5, 133.3],
  presses: 'none',
} as const;
const half = (name: string, child: string): Placed => ({ child, name, ...ON_SHORE });

const LYING = { turn: -90 };

const CRAFT_THINGS: readonly Placed[] = [
  { child: 'shells', at: [254.6, 430.3], scale: 1.038, turn: 15 },
  spot('biggerShells', 'biggershells_01', 121.5, 326.4, 0.958),
  spot('glue', 'yellowcolourbottlecopy2', 51.7, 297.7, [1.438, 1.271], { pivot: [0.1, 0.5] }),
  spot('redMarker', 'Marker', 329.9, 342.4, 1.38, LYING),
  spot('whiteMarker', 'Markerblack', 338.1, 359, 1.38, LYING),
  spot('blackMarker', 'Markerblackcopy2', 324.2, 328.5, 1.265, LYING),
  spot('blackStone', 'Symbol42ds', 150.6, 396.3, 1.38),
  spot('pebble', 'pebble_001copy2', 196.2, 366.6, 1.897, { pivot: [-0.4, 0.1] }),
  spot('biggerShells2', 'SHALLTOYcopy2', 261.2, 342, 0.961, { pivot: [21.4, 19.1] }),
];

/** On the first visit the rock and its things stand there twice; the rock in front hides these. */
export const twins: readonly Layer[] = [
  { child: 'rock', name: 'rock', on: 0, at: [119.4, 402], pivot: [-1.1, 0.9], presses: 'none' },
  { child: 'shelltake', name: 'shells5_1', at: [192.8, 343.9], scale: 1.002, pivot: [28.9, 25.4] },
  ...CRAFT_THINGS.map((thing) => ({
    ...thing,
    on: 0,
    ...(thing.name && { name: `${thing.name}_1` }),
  })),
];

/** Pimbo's pebble has one place on the shore, and one in the close view. */
const pebble = (name: string, child: string, x: number, y: number) =>
  spot(name, child, x, y, 0.958, { pivot: [19.2, 11.8] });

/** It stands before the rock, and comes back closer to it: the sand is left free for the photo. */
const luggage = (thing: Placed, back: Key) => gliding(thing, [123.3, 7], back);

export const atTheRock: readonly Layer[] = [
  {
    child: 'beachblureimage',
    name: 'blurImg',
    on: [1, BACK],
    at: [400, 240],
    alpha: 0,
    keys: { [CLOSE]: { alpha: 1, cut: true }, [FOCUSING]: {}, [BACK]: { alpha: 0 } },
  },
  gliding(spot('pimbo8', 'baby_step4_STONE', 156.4, 255.7, 0.822, { pivot: [0.2, 0.2] })),
  gliding(spot('kirro6', 'Kirro_step4_STONE', 331.2, 330.4, 1.001, { pivot: [245.3, 204.9] })),
  gliding(half('kirroRock', 'stonekirro')),
  gliding(half('pimboRock', 'stonepimbo')),
  { child: 'rockAtDusk', on: BACK, ...ON_SHORE },
  { child: 'rimOfRock', on: BACK, presses: 'none' },
  {
    ...pebble('finalPebble1', 'birdpabbleinrock', 161.2, 334.3),
    on: [
      [0, CLOSE - 1],
      [BACK, BACK],
    ],
  },
  { ...pebble('finalPebble', 'birdpabbleinrock_allbird', 328.9, 294.8), on: [CLOSE, BACK - 1] },
  gliding(spot('shells5', 'shelltake_1', 192.7, 343.7, 0.982, { pivot: [28.8, 25.3] })),
  ...CRAFT_THINGS.map((thing) => gliding(thing)),
  luggage(spot('bag', 'bag_1', 435.5, 407.9, [1.59, 1.587], { skew: [-25.2, 158.2] }), {
    at: [362, 426],
    scale: 1.5,
  }),
  luggage(spot('basket', 'pembobasketcopy3', 346.2, 412.7, 2.205, mirrored), {
    at: [276, 422],
    scale: 2.1,
  }),
];

/** Its halves lie exactly under the two that glide. */
const whole = (child: string): Layer => ({ child, ...ON_SHORE, at: [37.5, -1.5] });

export const rock: Symbols = { rock: still(whole('stonekirro'), whole('stonepimbo')) };
