/*
 * Lays out the whole lake as one symbol, `Level8`, from groups of layers: water, bank, creatures,
 * speech bubbles, places to press and things to carry. Order is depth, within a group and between
 * groups: what comes later lies over what came before. Children who appear at several spots have
 * one layer for each, told apart by name, and the story's rows refer to those names.
 * `AT_THE_WATER` also places the reflection, so moving that Pimbo moves her mirror image too.
 */
import type { Symbols } from '../../library/library.ts';
import { mirrored } from '../../library/wrap.ts';
import type { Layer, Pose } from '../../stage/symbol.ts';
import { hitPlace, inFront, scenery, waiting } from '../shared/scene-parts.ts';
import { WATERLINE } from './shallows.ts';

/** Most things were laid out a trace smaller than they are drawn. */
const LAID = { scale: 0.997 } as const;

/**
 * The pose of the layer `fish`, kept apart from it so that other code can go by the same spot.
 */
export const THE_FISH: Pose = { at: [640.9, 358.9], ...LAID };
/**
 * Close by the fish: 27.1 to the right and 7.1 further down.
 */
export const THE_CRUMBS: Pose = { at: [668, 366], scale: [0.581, 0.565], skew: [-4.3, 176] };

/**
 * The fish and the lotus have to stay between `_541a` and `_560a`, or they would no longer lie
 * under the surface. The two herons are one drawing, the far one at 0.14 and the near one at
 * 0.329.
 */
const water: readonly Layer[] = [
  scenery('_541a'),
  {
    child: 'EATERFALL',
    at: [718.9, 132.2],
    scale: [0.881, 0.918],
    skew: [-1.4, -12.5],
    pivot: [30.1, 94.5],
  },
  { child: 'fishaninme_water', name: 'fish', ...THE_FISH },
  { child: 'Symbol39', name: 'lotus1', at: [478.3, 392.4], ...LAID, pivot: [6.6, 0.1] },
  // The surface, over the fish.
  scenery('_560a'),
  // The far heron, below the captions, and clear of Pimbo's hair when she bends.
  { child: 'heronWading', at: [580, 224], scale: 0.14, ...mirrored, pivot: [140.8, 191.2] },
  {
    child: 'bot4thlevel12',
    name: 'boat',
    at: [611, 314.5],
    scale: 1.255,
    ...mirrored,
    pivot: [95.5, 58],
  },
  { child: 'heronWading', at: [754.1, 288.2], scale: 0.329, pivot: [141.3, 190.4] },
];

/**
 * Size tells how near he is: 0.497 on the path, 0.942 at the water, 0.678 further back. The pivot
 * is the same for all three, so x and y mean the same point of him each time.
 */
const kirro = (name: string, x: number, y: number, scale: number): Layer => ({
  child: 'Kirro_step4_all',
  name,
  at: [x, y],
  scale,
  ...mirrored,
  pivot: [245.3, 204.6],
});

/**
 * `pose` is spread last, so it brings the scale and mirroring and would also win over `at` or
 * `pivot`. The child is passed in because facing Kirro takes another container than facing the
 * lake.
 */
const pimbo = (name: string, child: string, x: number, y: number, pose: Pose): Layer => ({
  child,
  name,
  at: [x, y],
  pivot: [-6.8, -31.3],
  ...pose,
});

/** In the shallows, facing the lake. */
export const AT_THE_WATER = pimbo('pimbo2', 'Mc_34_stand_4thlevelall', 400.9, 280.4, {
  scale: 0.58,
  ...mirrored,
});

/**
 * `pimbo2` and `pimbo3` have the same scale and stand only 4 apart, so that she seems to turn on
 * the spot. The water at her ankles comes after both to cover their feet, and takes no presses
 * itself, since she is to be pressed.
 */
const bank: readonly Layer[] = [
  // On the path, as they arrive.
  { child: 'pimba_step2_all_copy_1', name: 'pimbo1', at: [269.5, 206.8], scale: 0.548 },
  kirro('kirro1', 198.5, 237.8, 0.497),
  { child: 'bagcopy2', name: 'bag', at: [117, 326.5], scale: 1.094, turn: -27.9 },
  { child: 'pembobasketcopy2', name: 'basket2', at: [186.9, 317.1], scale: 0.933 },
  {
    child: 'kirelbasketwithlotuswithshadow_1',
    name: 'basket',
    at: [152.5, 353.7],
    scale: 1.163,
    ...mirrored,
  },
  // At the water: Pimbo faces the lake, or has turned to Kirro.
  AT_THE_WATER,
  kirro('kirro2', 262.6, 346.5, 0.942),
  pimbo('pimbo3', 'Mc_34_stand_4thlevelallflip', 396.9, 280.6, { scale: 0.58 }),
  { child: 'waterAtHerAnkles', name: 'shallows', at: [398, WATERLINE], presses: 'none' },
  // Further back, with a view of the waterfall.
  kirro('kirro3', 310.2, 309.1, 0.678),
  pimbo('pimbo4', 'Mc_34_stand_4thlevelall', 409.8, 263.9, { scale: 0.417, ...mirrored }),
];

/**
 * Both start from the very same point, so only the name tells them apart.
 */
const grasshopper = (name: string): Layer => ({
  child: 'GRASSHOPPERWNTRY',
  name,
  at: [-157.2, 459.5],
  ...LAID,
  skew: [-30, 150],
  pivot: [34.9, 16.8],
});

/**
 * They come after the bank, and so pass in front of the children and the luggage.
 */
const creatures: readonly Layer[] = [
  // The first one never hops in.
  grasshopper('insect1_1'),
  grasshopper('insect1'),
  { child: 'bluebirdattact', name: 'bird', at: [530.9, 297.6], ...LAID, pivot: [113.3, 132.6] },
  { child: 'bisketgug1', name: 'biscuit', ...THE_CRUMBS },
  { child: 'FROGJUMP', name: 'frog', at: [662.4, 438.2], ...LAID, pivot: [34.8, 38] },
];

/**
 * Many of these overlap, such as the two for picking up and keeping both children. It is the row
 * of the moment that decides which one counts.
 */
const places: readonly Layer[] = [
  hitPlace('hitPlaceKeepPimbo', 404.5, 284.3, 177.9, 269.7),
  hitPlace('hitPlaceKeepKirro', 292.9, 276.1, 177.9, 278),
  hitPlace('hitPlaceTakeLotus', 425, 340, 80, 136),
  hitPlace('hitPlaceBag', 116.9, 317.7, 185.6, 115),
  hitPlace('hitPlacePickBoth', 337.1, 276.1, 232.8, 278),
  hitPlace('hitPlaceKeepBoth', 364.6, 254.4, 214.5, 224.8),
  hitPlace('hitPlacePickBoth2', 370, 260.5, 184, 201.8),
  hitPlace('hitPlaceStuff1', 151, 333.8, 136, 98.7),
  hitPlace('hitPlaceStuff2', 151.2, 349, 119.3, 103.5),
  hitPlace('hitPlaceBoat', 617.2, 240.6, 243.2, 236),
  hitPlace('hitPlaceTakeBag', 240, 201.1, 134, 150),
  hitPlace('hitPlaceKeepBag', 153.3, 341.9, 180.7, 171.2),
  hitPlace('hitPlaceBasket', 143.9, 336.3, 163.4, 137.6),
];

/**
 * Until needed they stand far out to the sides, each with x below zero or above 1085.
 */
const carried: readonly Layer[] = [
  waiting('Dpimbo', 'Baby_normal_withbasketcopy4', 1181.5, 139.1, {
    scale: 0.536,
    pivot: [-3.9, 24.9],
  }),
  waiting('Dkirro', 'Symbol16copy', 1373.2, 154, { ...LAID, ...mirrored }),
  waiting('Dboth', 'Symbol23copy10', 1288.9, 543.2, LAID),
  waiting('Dfruit', 'Symbol24copy', -188.1, 201.1, LAID),
  waiting('Dlotus', 'Symbol38', -276.8, 515, LAID),
  waiting('Dwater', 'watr_bcopy', -275, 230.2, { scale: 1.436 }),
  waiting('Dbiscuit', 'biscuitboxcopy', -144.6, 375.4, { scale: 1.285, pivot: [-0.7, -0.7] }),
  waiting('Dstuff1', 'Symbol46', -162.8, 468.9, LAID),
  waiting('Dstuff2', 'kirelbasketcopy', -368.3, 607.4, { scale: 1.02 }),
  waiting('Dboth2', 'Symbol23copy7', 1085.4, 410.3, LAID),
  // It hangs by its handles, below the faces of the children from whom it is taken.
  waiting('Dall', 'Symbol46copy3', -184.1, 561.9, { scale: 0.75, pivot: [0, -42] }),
  // The forest's finds. Nobody asks for them here.
  waiting('Dwood', 'Symbol18', -372.4, 112.8, { scale: 2.19 }),
  waiting('Dtwig', 'Symbol19copy', -271.1, 304.1, { scale: 1.196 }),
  waiting('Dtwig2', 'Symbol19copy', -271.1, 388.4, { scale: 1.196 }),
  waiting('Dpine', 'Symbol21', -304.8, 332.6, LAID),
  waiting('Dmaple', 'Symbol22', -362.3, 418.6, LAID),
  waiting('Dsid', 'Symbol25', -223, 346.5, LAID),
];

/**
 * The bounds reach left to -454.7, past the furthest waiting thing at -372.4. The pointing hand
 * and the carried things go in last, to be in front of everything else.
 */
export const scene: Symbols = {
  Level8: {
    graphic: true,
    bounds: [-454.7, -240.3, 1878.3, 898.3],
    layers: [
      ...water,
      ...bank,
      ...creatures,
      { child: 'hintpimboste02_Lake', name: 'bubbleH', at: [353.1, 171.4], ...LAID, ...mirrored },
      { child: 'hintkirroste02_Lake', name: 'bubbleA', at: [181.9, 201.9], ...LAID, ...mirrored },
      ...places,
      ...inFront('Step2_Lakehand1', carried),
    ],
  },
};
