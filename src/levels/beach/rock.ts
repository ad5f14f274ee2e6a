import { inTurn, sends, stops } from '../../characters/scripts.ts';
import type { Symbols } from '../../library/library.ts';
import { still } from '../../library/picture.ts';
import { mirrored } from '../../library/wrap.ts';
import type { Key, Layer, Script } from '../../stage/symbol.ts';
import { EVENING } from './evening.ts';

// The big rock and all that is on it. For the crafts it moves to the middle of the stage, before a
// blurred beach; when they are done it glides back to the shore, and the sun sets.

export const CLOSE = 19;
/** From here on the beach comes back into focus. */
export const FOCUSING = 30;
export const BACK = 38;

type Placed = Layer & Required<Pick<Layer, 'at'>>;

const gliding = (layer: Placed, right = 167.7, down = -39.5, back: Key = {}): Layer => ({
  ...layer,
  keys: {
    [CLOSE]: { at: [layer.at[0] + right, layer.at[1] + down], cut: true },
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

const CRAFT_THINGS: readonly Placed[] = [
  { child: 'shells', at: [254.6, 430.3], scale: 1.038, turn: 15 },
  { child: 'biggershells_01', name: 'biggerShells', at: [121.5, 326.4], scale: 0.958 },
  {
    child: 'yellowcolourbottlecopy2',
    name: 'glue',
    at: [51.7, 297.7],
    scale: [1.438, 1.271],
    pivot: [0.1, 0.5],
  },
  { child: 'Marker', name: 'redMarker', at: [329.9, 342.4], scale: 1.38, turn: -90 },
  { child: 'Markerblack', name: 'whiteMarker', at: [338.1, 359], scale: 1.38, turn: -90 },
  { child: 'Markerblackcopy2', name: 'blackMarker', at: [324.2, 328.5], scale: 1.265, turn: -90 },
  { child: 'Symbol42ds', name: 'blackStone', at: [150.6, 396.3], scale: 1.38 },
  {
    child: 'pebble_001copy2',
    name: 'pebble',
    at: [196.2, 366.6],
    scale: 1.897,
    pivot: [-0.4, 0.1],
  },
  {
    child: 'SHALLTOYcopy2',
    name: 'biggerShells2',
    at: [261.2, 342],
    scale: 0.961,
    pivot: [21.4, 19.1],
  },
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

export const atTheRock: readonly Layer[] = [
  {
    child: 'beachblureimage',
    name: 'blurImg',
    on: [1, BACK],
    at: [400, 240],
    alpha: 0,
    keys: { [CLOSE]: { alpha: 1, cut: true }, [FOCUSING]: {}, [BACK]: { alpha: 0 } },
  },
  gliding({
    child: 'baby_step4_STONE',
    name: 'pimbo8',
    at: [156.4, 255.7],
    scale: 0.822,
    pivot: [0.2, 0.2],
  }),
  gliding({
    child: 'Kirro_step4_STONE',
    name: 'kirro6',
    at: [331.2, 330.4],
    scale: 1.001,
    pivot: [245.3, 204.9],
  }),
  gliding(half('kirroRock', 'stonekirro')),
  gliding(half('pimboRock', 'stonepimbo')),
  { child: 'rockAtDusk', on: BACK, ...ON_SHORE },
  { child: 'rimOfRock', on: BACK, presses: 'none' },
  {
    child: 'birdpabbleinrock',
    name: 'finalPebble1',
    on: [
      [0, CLOSE - 1],
      [BACK, BACK],
    ],
    at: [161.2, 334.3],
    scale: 0.958,
    pivot: [19.2, 11.8],
  },
  {
    child: 'birdpabbleinrock_allbird',
    name: 'finalPebble',
    on: [CLOSE, BACK - 1],
    at: [328.9, 294.8],
    scale: 0.958,
    pivot: [19.2, 11.8],
  },
  gliding({
    child: 'shelltake_1',
    name: 'shells5',
    at: [192.7, 343.7],
    scale: 0.982,
    pivot: [28.8, 25.3],
  }),
  ...CRAFT_THINGS.map((thing) => gliding(thing)),
  gliding(
    { child: 'bag_1', name: 'bag', at: [435.5, 407.9], scale: [1.59, 1.587], skew: [-25.2, 158.2] },
    123.3,
    7,
    { at: [356, 412], scale: 1.5 },
  ),
  gliding(
    { child: 'pembobasketcopy3', name: 'basket', at: [346.2, 412.7], scale: 2.205, ...mirrored },
    123.3,
    7,
    { at: [270.8, 416.5], scale: 2.1 },
  ),
];

const switchOff =
  (what: 'visible' | 'takesPresses', ...names: readonly string[]): Script =>
  (scene) => {
    for (const name of names) {
      const thing = scene.find(name);
      if (thing) thing[what] = false;
    }
  };

const both = (label: string) => [sends('pimbo8', label), sends('kirro6', label)];

const TOOLS = ['glue', 'redMarker', 'whiteMarker', 'blackMarker'];
const CRAFTS = ['finalPebble', 'biggerShells2'];
const MATERIALS = ['biggerShells', 'blackStone'];

const clearedForCrafts = inTurn(both('normal'), switchOff('visible', ...CRAFTS, ...TOOLS));

const sunset: Script = (scene) => {
  scene.find('bg')?.goTo(EVENING);
  scene.find('sunset2')?.playFrom(0);
};

/** The scene's own scripts. */
export const views: Readonly<Record<number, Script>> = {
  0: stops,
  1: clearedForCrafts,
  [CLOSE]: inTurn(stops, clearedForCrafts, switchOff('takesPresses', 'pebble', ...MATERIALS)),
  [CLOSE + 1]: switchOff('takesPresses', 'basket', ...TOOLS),
  [BACK]: inTurn(
    stops,
    switchOff('visible', ...TOOLS, ...CRAFTS, ...MATERIALS, 'shells5'),
    switchOff('takesPresses', 'glue', ...CRAFTS, 'pebble', ...MATERIALS, 'blurImg'),
    both('hifi'),
    sunset,
  ),
};

/** Its halves lie exactly under the two that glide. */
const whole = (child: string): Layer => ({ child, ...ON_SHORE, at: [37.5, -1.5] });

export const rock: Symbols = { rock: still(whole('stonekirro'), whole('stonepimbo')) };
