import type { Symbols } from '../../library/library.ts';
import { shape } from '../../library/shape.ts';
import { mirrored } from '../../library/wrap.ts';
import type { Layer } from '../../stage/symbol.ts';
import { hitPlace, inFront, scenery, waiting } from '../shared/scene-parts.ts';
import { KIRRO_PIVOT } from '../shared/spots.ts';

/** How large things are here as a rule. */
const USUAL = 0.988;
const usually = (layers: readonly Layer[]) => layers.map((layer) => ({ scale: USUAL, ...layer }));

/** The big leaf, where it grows and on the pointer. */
const LEAF = { scale: 2.607, skew: [-7.9, 172.1] } as const;

/** What stays of a sunflower's stem. */
const STUMP = {
  outlines: [{ path: 'M-1 0H1L1.3 19H-1.3Z', fill: '#6FAE4E', stroke: '#386628', width: 0.6 }],
};

/** Grass round the foot of the stalk that Pimbo tugs at. */
const TUFT = shape(
  'M-9 1Q-9 -5 -13 -9Q-7 -7 -5 -3Q-6 -9 -4 -14Q-1 -9 0 -4Q1 -10 5 -13Q5 -7 4 -3Q7 -8 13 -8Q9 -4 9 1Q0 3 -9 1Z',
  '#7DB853',
);

const atTheGate: readonly Layer[] = [
  { child: 'bag_1', name: 'bag', at: [187.5, 287.1], scale: 0.856, turn: -12.5 },
  { child: 'pembobasket12', name: 'basket2', at: [196.7, 318.8], scale: 1.057, ...mirrored },
  { child: 'hunnybeetrev', name: 'bee', at: [149.8, 126], pivot: [0, 13.9] },
  {
    child: 'pimba_step3_all_',
    name: 'pimbo1',
    at: [324.9, 232.5],
    scale: 0.754,
    pivot: [0.2, 0.1],
  },
  {
    child: 'Kirro_step2_farmcopy',
    name: 'kirro1',
    at: [420.2, 277.6],
    scale: 0.684,
    pivot: KIRRO_PIVOT,
  },
];

const atTheSunflowers: readonly Layer[] = [
  // The one that is low enough for Pimbo to pluck.
  { child: STUMP, at: [211, 219], presses: 'none' },
  { child: 'Symbol29copy', name: 'sunflower', at: [211, 201], scale: 0.46, presses: 'none' },
  {
    child: 'Kirro_step3_allcopy',
    name: 'kirro3',
    at: [336.9, 208.5],
    scale: 0.479,
    pivot: [245.3, 204.8],
  },
  {
    child: 'baby_step3copy',
    name: 'pimbo5',
    at: [262.5, 189.7],
    scale: 0.373,
    ...mirrored,
    pivot: [-0.3, 0.1],
  },
];

const atTheCane: readonly Layer[] = [
  // Placed like Pimbo's clips, so that it lies on the one that she tugs at.
  {
    child: 'rootedStalk',
    name: 'stalk',
    at: [511.5, 233.5],
    scale: 0.422,
    ...mirrored,
    presses: 'none',
  },
  {
    child: 'Kirro_step3_all',
    name: 'kirro4',
    at: [395, 296],
    scale: 0.747,
    ...mirrored,
    pivot: [245.1, 204.8],
  },
  // It grows behind the box, where the farmer reaches: each stalk that he pulls comes away from it.
  {
    child: 'sugarcanej',
    name: 'cane',
    at: [613, 304],
    scale: [1.05, 1.04],
    pivot: [-6.5, 77],
    presses: 'none',
  },
  { child: 'FARMARANIME', name: 'man', at: [697, 215.7], pivot: [49.1, 107.3] },
  // In front of the farmer, whose stalk would sweep across what she says.
  { child: 'baby_step3_01', name: 'pimbo6', at: [504.6, 242.6], scale: 0.582, pivot: [0.1, 0.1] },
  { child: TUFT, at: [556.5, 304.5], presses: 'none' },
  { child: 'sugarcancon', name: 'box', at: [616.8, 324.2], pivot: [47.4, 38.8] },
  { child: 'Symbol31', name: 'knife', at: [632.7, 356.3] },
];

const inTheBed: readonly Layer[] = [
  {
    child: 'Kirro_step2_fourgroundcopy',
    name: 'kirro2',
    at: [344.5, 375.1],
    scale: 1.233,
    pivot: [245.2, 204.7],
  },
  { child: 'pimba_step3_fourground', name: 'pimbo2', at: [578.5, 293.7], scale: 1.357 },
  { child: 'pimba_step3_fourground', name: 'pimbo4', at: [453.7, 298.9], scale: 1.357 },
  // No step of the story brings this one on stage.
  {
    child: 'pimba_step3_fourground',
    name: 'pimbo3',
    at: [912.2, 304.8],
    scale: 1.357,
    pivot: [0.1, 0.1],
  },
  // Beside the farmer, or he would seem to stand in it; in front of Pimbo, whose photos go into it.
  {
    child: 'kirelbasket12copy',
    name: 'basket',
    at: [752, 345],
    scale: [1.45, 1.433],
    ...mirrored,
  },
  // A press on the plants doesn't reach the feet behind them.
  { child: 'Symbol54', at: [487.9, 520] },
  // Tall enough for Pimbo to pluck.
  { child: 'Symbol30', name: 'iris', at: [504.2, 388.6], scale: 0.657, presses: 'none' },
  { child: 'Symbol28', name: 'tulip', at: [644.3, 390.5], scale: 0.73, presses: 'none' },
  { child: 'Symbol29copy2', name: 'daffodils', at: [379.4, 384.6], scale: 0.767, presses: 'none' },
  scenery('Bitmap8_1'),
  { child: 'cherrytreleavescopy', name: 'leaf', at: [271.4, 426.7], ...LEAF },
  // The butterfly's eggs, as the children find them when they come back.
  {
    child: 'catterpllerall',
    name: 'eggCater',
    at: [278.1, 529],
    pivot: [0.1, 30.7],
    presses: 'none',
  },
  { child: 'puma_03', name: 'p3', at: [168.8, 381.6] },
  { child: 'puma_02', name: 'p2', at: [141, 362.4], pivot: [0.7, 18.6] },
  { child: 'puma_01', name: 'p1', at: [97.8, 362.4], pivot: [0.8, 18.6] },
];

const overAll: readonly Layer[] = [
  { child: 'hintpimboste02_Farm', name: 'bubbleH', at: [288.9, 166.1], ...mirrored },
  { child: 'hintkirroste02Farm', name: 'bubbleA', at: [494.5, 162.6], ...mirrored },
  { child: 'hintman', name: 'bubbleM', at: [658.8, 176.4] },
  // Eggs and caterpillar lie on the big leaf: a press on them takes the leaf.
  {
    child: 'butterflyegegive',
    name: 'butterfly',
    at: [291.1, 414.3],
    pivot: [0, 41.4],
    presses: 'none',
  },
  {
    child: 'catterpllerall',
    name: 'cater',
    at: [173.6, 515.7],
    scale: [1.308, 1.298],
    presses: 'none',
  },
];

const places: readonly Layer[] = [
  hitPlace('hitPlaceKeepPimbo', 579, 308, 170, 319),
  hitPlace('hitPlaceBasket', 742, 335, 116, 110),
  hitPlace('hitPlaceTakeIris', 500, 316, 110, 120),
  hitPlace('hitPlaceTakeTulip', 500, 316, 110, 120),
  hitPlace('hitPlaceTakeDaffodils', 376, 318, 110, 120),
  hitPlace('hitPlaceKeepKirro', 313, 273, 170, 367),
  hitPlace('hitPlaceKeepPimbo3', 452, 308, 170, 319),
  hitPlace('hitPlacePickBoth', 392, 264, 313, 319),
  hitPlace('hitPlaceKeepBoth', 294, 181, 141, 167),
  hitPlace('hitPlaceTakeSunflower', 226, 196, 80, 80),
  hitPlace('hitPlacePickBoth2', 300, 178, 130, 156),
  hitPlace('hitPlaceKeepBoth2', 457, 247, 208, 247),
  hitPlace('hitPlacePuppa', 135, 369, 119, 104),
  hitPlace('hitPlaceKeepStuffs1', 194, 296, 125, 110),
  hitPlace('hitPlaceKeepStuffs2', 731, 341, 137, 121),
  hitPlace('hitPlaceButterfly', 298, 425, 127, 122),
  hitPlace('hitPlaceSugarcaneBox', 616, 298, 123, 106),
  hitPlace('hitPlaceTakeSugarcane', 527, 271, 110, 84, { turn: -45 }),
];

const carried: readonly Layer[] = [
  waiting('Dpimbo', 'Baby_normal_withbasketcopy8', 1119.3, 89.8, {
    scale: 0.532,
    pivot: [-4, 24.8],
  }),
  waiting('Dkirro', 'Symbol16copy3', 1358.9, 177.4),
  waiting('Ddoorbin', 'binacolurcopy', -466, 429.4, { scale: 1.708 }),
  waiting('Dtulip', 'Symbol28', -241.1, 361, { scale: 0.66 }),
  waiting('Dsunflower', 'Symbol29copy', -329.4, 466.8, { scale: 0.55 }),
  waiting('Diris', 'Symbol30', -579.4, 332.4, { scale: 0.62 }),
  waiting('Dboth', 'Symbol23copy', 1278.8, 363.7),
  waiting('Ddaffodils', 'Symbol29copy2', -259, 567.8, { scale: 0.66 }),
  waiting('Dboth2', 'Symbol23copy2', 1060.2, 454.4),
  waiting('Dsugarcane', 'Symbol32', -185.7, 563.5),
  waiting('Dleaf', 'cherrytreleavescopy2', -455.5, 526.3, LEAF),
  waiting('Dsugar', 'Symbol33', -245.6, 229.9),
  waiting('Dknife', 'Symbol34', -428.6, 597.6),
  waiting('Dstuffs1', 'Symbol46copy2', -429.4, 197.9),
  waiting('Dstuffs21', 'Symbol71', -262.1, 125.7),
  waiting('Dstuffs2', 'kirelbasketemptydall', -157.7, 137.6, { scale: 1.21 }),
];

export const scene: Symbols = {
  Level6: {
    graphic: true,
    bounds: [-615.9, -26.7, 2015.2, 714.4],
    layers: [
      scenery('_408a'),
      ...usually([...atTheGate, ...atTheSunflowers, ...atTheCane, ...inTheBed, ...overAll]),
      ...places,
      ...inFront('Step2hand1_Farm', usually(carried)),
    ],
  },
};
