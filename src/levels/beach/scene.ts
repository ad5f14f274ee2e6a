/*
 * Assembles the whole beach as one symbol, `Level9`, out of lists of layers: sea, shore, rock,
 * finds, places to press and things to carry. Later layers lie in front of earlier ones, so the
 * order of the lists and within them is part of the picture. The names given here are what
 * `play.ts` presses and drops on. The lists also serve as a map: `seenIn` looks layers up by name
 * to tell a clip where another thing lies.
 */
import type { Symbols } from '../../library/library.ts';
import { inside } from '../../library/places.ts';
import { rectangle } from '../../library/shape.ts';
import { mirrored } from '../../library/wrap.ts';
import type { Layer, Pose } from '../../stage/symbol.ts';
import { hitPlace, inFront, waiting } from '../shared/scene-parts.ts';
import { atTheRock, twins } from './rock.ts';
import { spot } from './spot.ts';
import { BACK, CLOSE, FOCUSING, views } from './views.ts';

/**
 * The point all the Kirros of this file are placed by. Their `at` values are measured to it, so
 * changing it would shift every one of them.
 */
const KIRRO = { pivot: [245.4, 204.8] } as const;

/**
 * The patch of waves comes after `pimbo5` and `kirro4` so that it washes over them, and the mask
 * keeps it to the stretch where they stand. `bg` is hidden at `CLOSE` and shown again at
 * `FOCUSING`, while `patchMC` has no key to bring it back and stays hidden to the end.
 */
const inTheSea: readonly Layer[] = [
  {
    ...spot('bg', 'BACKGROUND', 294.2, 308.4, 0.958, { pivot: [323.1, 197] }),
    // While the blurred beach covers it, its waves need not be painted.
    keys: { [CLOSE]: { alpha: 0, cut: true }, [FOCUSING]: { alpha: 1, cut: true } },
  },
  spot('boat', 'bot4thlevel_beach', 541, 150, 0.44, { pivot: [95.7, 58.1] }),
  spot('pimbo5', 'baby_step4_inwater', 637, 246.6, 0.69),
  spot('kirro4', 'Kirro_step4_inwater', 710.9, 296.8, 0.841, { ...KIRRO, ...mirrored }),
  { child: rectangle(590, 329.7, 798.2, 396.2, '#000'), mask: 'paddling' },
  {
    ...spot('patchMC', 'longwavescopyjjjjjjjhm', 616.5, 308.1, 0.958),
    within: 'paddling',
    // It has the colours of the day.
    keys: { [CLOSE]: { alpha: 0, cut: true } },
  },
  spot('sunset2', 'sunsetanime', 386.6, 215, 0.958, { pivot: [0.3, 0.2] }),
];

/**
 * The same child stands here several times under numbered names, one for each place of the walk.
 * `pimbo2`, who sits on the shell, must come after the turtle to be seen in front of it. The
 * `twins` carry names ending in `_1`, which keeps them apart from the things of the same kind in
 * `atTheRock`.
 */
const onTheShore: readonly Layer[] = [
  spot('kirro1', 'Kirro_step4', 456.9, 171.6, 0.412, KIRRO),
  spot('pimbo1', 'baby_step4_flip', 390, 143.6, 0.321, mirrored),
  spot('kirro3', 'Kirro_step4', 315.7, 232.1, 0.64, KIRRO),
  spot('pimbo4', 'baby_step4', 195.8, 191.8, 0.564, { pivot: [0.2, 0.2] }),
  spot('kirro2', 'Kirro_step4', 272.9, 216.8, 0.64, { ...KIRRO, ...mirrored }),
  spot('pimbo3', 'baby_step4copy', 364.2, 167.9, 0.564, { ...mirrored, pivot: [-0.3, 0.5] }),
  {
    child: 'kasav',
    name: 'turtle',
    at: [242, 260.6],
    scale: [1.339, 1.265],
    turn: -6.5,
    pivot: [0.1, 0.1],
  },
  spot('pimbo7', 'baby_step4copy2', 196.4, 237.8, 0.69, { ...mirrored, pivot: [-0.2, 0.3] }),
  // Nothing behind the rock is picked up through it.
  { child: 'Symbol59', at: [233.9, 370.1], scale: [1.3, 1.724] },
  spot('kirro5', 'Kirro_step4_STONE', 480.8, 221.4, 0.801, KIRRO),
  spot('pimbo6', 'baby_step4_STONE', 300.3, 170.3, 0.657),
  ...twins,
  spot('pimbo2', 'babysittor_all', 259.6, 191, 1.009),
  spot('starFish', 'STARFISHCOME_01', 941.5, 376.8, 0.958, { pivot: [92.2, 40.1] }),
  // A spare bubble, never on stage.
  { child: 'hintpimboste02_forest', frame: 2, at: [1006.2, 739.7], scale: 0.958, ...mirrored },
];

/**
 * Spread into `spot` as its x and y, so it must stay a pair; `as const` is what lets the compiler
 * accept the spread.
 */
export const SNAIL_AT = [158.6, 318.8] as const;

/** They are there on the first visit alone. `shells` is a pebble, and `pebbles` a shell. */
const finds: readonly Layer[] = [
  { child: 'pebble_001', at: [22, 374], scale: 0.958 },
  { child: 'shells', at: [92, 410], scale: 0.865, turn: 15 },
  spot('shells', 'pebble_001copy', 502.5, 325.9, 1.4),
  spot('pebbles', 'shells_001copy2', 492.9, 372.9, 0.958),
  spot('twig', 'Symbol19', 550.9, 408.2, 1.342),
  spot('snail', 'snail', ...SNAIL_AT, 0.546, { pivot: [0.5, 0.1] }),
];

/**
 * These lie after the pictures in `Level9`, and so in front of them. A place may serve more than
 * one row of `play.ts`: `hitPlaceKeepBoth4` receives both children twice, from the shallows and
 * again at the end.
 */
const places: readonly Layer[] = [
  hitPlace('hitPlacePickBothLast', 218, 216, 286, 212),
  // No step of the story uses this one.
  hitPlace('soundPannel', 106.2, 54.6, 39.8, 110.3),
  hitPlace('hitPlacePickBoth', 548, 132, 150, 130),
  hitPlace('hitPlaceKeepBoth', 426.2, 142.2, 108.5, 133.2),
  hitPlace('hitPlaceKeepKirro', 288.3, 164.5, 122.6, 190.6),
  hitPlace('hitPlaceKeepPimbo', 262.1, 191.2, 122.6, 190.6),
  hitPlace('hitPlacePickBoth2', 336, 170, 180, 194),
  hitPlace('hitPlaceKeepBoth2', 235.2, 192, 200, 212),
  hitPlace('hitPlaceKeepBoth3', 688.1, 230.7, 222.4, 291.3),
  hitPlace('hitPlacePickBoth4', 680, 236, 220, 248.7),
  hitPlace('hitPlaceKeepBoth4', 371.9, 171.1, 302.9, 264),
  hitPlace('hitPlaceKeepPimbo5', 211.1, 235.7, 141.7, 225.1),
  hitPlace('hitPlaceKeepPimbo6', 161.7, 241.6, 141.7, 225.1),
  hitPlace('hitPlaceKeepKirro6', 305.4, 226.5, 187.5, 263.2),
  // In the close view.
  hitPlace('hitPlaceKeepBiggerShells', 422, 314, 95.2, 79.3),
  hitPlace('hitPlaceTakeGlue', 447.3, 436, 104.7, 87.3),
  hitPlace('hitPlaceKeepGlue', 220.4, 262, 82.2, 103.5),
  hitPlace('hitPlaceKeepMarkers', 502.3, 330, 104.7, 110),
  hitPlace('hitPlaceKeepPebble', 326.7, 300.5, 76.1, 63.4),
];

/**
 * Each waits to the side of the picture, with x below -160 or above 1000. The bounds of `Level9`
 * begin at -460.5, so even `Dglue2`, at -446.9, starts inside them.
 */
const carried: readonly Layer[] = [
  waiting('Dkirro', 'kirroComesToHelp', 1347.6, 189.4, { scale: 0.907 }),
  waiting('Dboth', 'Symbol23copy6', 1294.8, 522.8, { scale: 1.008 }),
  waiting('Dfruit', 'Symbol24copy', -338.7, 472.5, { scale: 1.008 }),
  waiting('Dpimbo', 'Symbol40', 1144.5, 419, { scale: 0.806 }),
  waiting('Dtwig', 'Symbol19copy', -314.9, 341.1, { scale: 1.331 }),
  waiting('Dshells', 'Symbol41', -200.4, 436.3, { scale: 1.21 }),
  waiting('Dpebbles', 'Symbol41copy', -247.3, 497, { scale: 1.21 }),
  waiting('Dglue', 'yellowcolourbottlecopy', -316.4, 402.4, { scale: 1.3 }),
  waiting('DbiggerShells', 'Symbol41copy2', -319.8, 239.9, { scale: 1.3 }),
  waiting('Dpebble', 'Symbol41copy3', -164.9, 386.7, { scale: 1.21 }),
  waiting('DredMarker', 'Markercopy', -408.9, 560.8, { scale: 1.815, turn: -90 }),
  waiting('DwhiteMarker', 'Markerblackcopy', -412.5, 525.1, { scale: 1.512, turn: -90 }),
  waiting('DblackMarker', 'Markercopy3', -293.4, 599.7, { scale: 1.815, turn: -90 }),
  waiting('DblackStone', 'Symbol43ss', -164.9, 579.9, { scale: 1.4 }),
  waiting('Dboth1', 'Symbol23copy11', 1501, 346.3, { scale: 0.907 }),
  waiting('Dpimbo2', 'Symbol56', 1671.4, 425.2, { scale: 0.806 }),
  waiting('Dkirro2', 'Symbol57', 1037.2, 203.9, { scale: 0.806 }),
  waiting('Dmarkers', 'Symbol69', -393.9, 629.9, { scale: 1.008 }),
  waiting('Dglue2', 'yellowcolourbottlecopy', -446.9, 389.9, { scale: 1.3 }),
];

/**
 * The first match wins, in the order shore, rock, finds. The name must be in one of these lists,
 * since the cast hides a miss from the compiler; the layers of `inTheSea`, such as `kirro4`, are
 * not searched. For a thing that glides it gives the place on the shore, as the moves are in
 * `keys`.
 */
const placeOf = (name: string) =>
  [...onTheShore, ...atTheRock, ...finds].find((l) => l.name === name) as Layer;

/** Where a thing of the shore lies for a clip that stands at `anchor` in a child's container. */
export const seenIn = (child: string, anchor: Pose, thing: string | Pose): Pose =>
  inside(anchor, inside(placeOf(child), typeof thing === 'string' ? placeOf(thing) : thing));

/**
 * `BACK` is the last frame, and frames count from 0, hence `BACK + 1`. The finds get `on: 0` here
 * rather than in their own list, so they are gone once the close view begins. The carried things
 * go in last, which keeps them in front of the places and the camera's flash.
 */
export const scene: Symbols = {
  /** The shore on frame 0; from "zoomed" on, the close view of the rock and the way back. */
  Level9: {
    frames: BACK + 1,
    labels: { zoomed: CLOSE },
    bounds: [-460.5, -70, 2207.5, 716.4],
    layers: [
      ...inTheSea,
      ...onTheShore,
      ...atTheRock,
      { child: 'eveningAir', on: BACK, presses: 'none' },
      spot('bubbleH', 'hintpimboste02_Beach', 237.1, 160.3, 0.958),
      spot('bubbleA', 'hintkirroste02_Beach', 500.9, 117.7, 0.958, mirrored),
      ...finds.map((find) => ({ ...find, on: 0 })),
      spot('cameraFlash', 'Mc_photo', 354.5, 170.7, 0.662),
      ...places,
      spot('cIcon', 'usercom', 436.6, 553.2, 0.958),
      ...inFront('Step2_Beachhand1', carried),
    ],
    scripts: views,
  },
};
