import { type Point, plus } from '../../characters/geometry.ts';
import type { Symbols } from '../../library/library.ts';
import { still } from '../../library/picture.ts';
import { mirrored } from '../../library/wrap.ts';
import type { Key, Layer } from '../../stage/symbol.ts';
import { MIDDLE } from './pebble-bird.ts';
import { type Placed, spot } from './spot.ts';
import { BACK, CLOSE, FOCUSING } from './views.ts';

// The big rock and all that is on it. For the crafts it moves to the middle of the stage, before a
// blurred beach; when they are done it glides back to the shore, and the sun sets.

const TO_THE_MIDDLE: Point = [167.7, -39.5];

const gliding = (layer: Placed, way = TO_THE_MIDDLE, back: Key = {}): Layer => ({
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

const TOY = spot('biggerShells2', 'SHALLTOYcopy2', 252, 352, 1.38, { pivot: [21.4, 19.1] });
/** Before Kirro, in easy reach. */
const HEAP = { at: [300, 340], scale: 1.2, pivot: [28.8, 25.3] } as const;

const CRAFT_THINGS: readonly Placed[] = [
  { child: 'shells', at: [44, 342], scale: 1.038, turn: 15 },
  spot('biggerShells', 'biggershells_01', 108, 326, 1.25),
  spot('glue', 'yellowcolourbottlecopy2', 51.7, 297.7, [1.3, 1.2], { pivot: [0.1, 0.5] }),
  spot('redMarker', 'Marker', 342, 381, 1.38, LYING),
  spot('whiteMarker', 'Markerblack', 338, 396, 1.38, LYING),
  spot('blackMarker', 'Markerblackcopy2', 346, 366, 1.265, LYING),
  spot('blackStone', 'Symbol42ds', 76, 372, 1.7),
  spot('pebble', 'pebble_001copy2', 142, 390, 2.1, { pivot: [-0.4, 0.1] }),
  TOY,
];

/** On the first visit the rock and its things stand there twice; the rock in front hides these. */
export const twins: readonly Layer[] = [
  { child: 'rock', name: 'rock', on: 0, at: [119.4, 402], pivot: [-1.1, 0.9], presses: 'none' },
  { child: 'shelltake', name: 'shells5_1', ...HEAP },
  ...CRAFT_THINGS.map((thing) => ({
    ...thing,
    on: 0,
    ...(thing.name && { name: `${thing.name}_1` }),
  })),
];

const BIRD = spot('finalPebble', 'birdpabbleinrock_allbird', 159, 340, 1.38, { pivot: MIDDLE });

/** It stands before the rock, and comes back closer to it: the sand is left free for the photo. */
const luggage = (thing: Placed, back: Key) => gliding(thing, [123.3, -6], back);

/** A finished craft in the basket: it glides back with it. */
const packed = (craft: Placed): Layer =>
  gliding({ ...craft, on: [CLOSE, BACK], hidden: true, presses: 'none' }, [187.5, -4.3]);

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
    ...BIRD,
    name: 'finalPebble1',
    child: 'birdpabbleinrock',
    on: [
      [0, CLOSE - 1],
      [BACK, BACK],
    ],
  },
  { ...gliding(BIRD), on: [CLOSE, BACK - 1] },
  gliding({ child: 'shelltake_1', name: 'shells5', ...HEAP }),
  ...CRAFT_THINGS.map((thing) => gliding(thing)),
  luggage(spot('bag', 'bag_1', 435.5, 407.9, [1.59, 1.587], { skew: [-25.2, 158.2] }), {
    at: [366, 416],
    scale: 1.5,
  }),
  luggage(spot('basket', 'pembobasketcopy3', 346.2, 412.7, 2.205, mirrored), {
    at: [282, 411],
    scale: 2.1,
  }),
  luggage(spot('basket2', 'kirelbasketwithlotuswithshadow', 230, 441, 1.55, mirrored), {
    at: [166, 441],
  }),
  packed({ ...BIRD, name: 'packedBird', frame: 3, at: [298, 424], scale: 1.1, turn: -8 }),
  packed({ ...TOY, name: 'packedToy', frame: 14, at: [248, 418], scale: 0.95, turn: -10 }),
];

/** Its halves lie exactly under the two that glide. */
const whole = (child: string): Layer => ({ child, ...ON_SHORE, at: [37.5, -1.5] });

export const rock: Symbols = { rock: still(whole('stonekirro'), whole('stonepimbo')) };
