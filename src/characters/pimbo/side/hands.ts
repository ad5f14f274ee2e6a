/*
 * Ties each hand frame to a name, to the wrist by which it hangs on a forearm, and to a drawing.
 * The frame number is the link between the three tables, so a new or moved hand has to agree in
 * all of them. `wristOf` answers for any sheet and frame, falling back to a far hand's wrist.
 */
import type { Symbols } from '../../../library/library.ts';
import { poseSheet } from '../../pose-sheet.ts';
import type { Wrist } from '../../rig.ts';

/** Frames of `bpaw`: what a hand does, or holds. Either arm may show any of them. */
export const HAND = {
  resting: 0,
  fist: 4,
  clappingFar: 5,
  flat: 6,
  spread: 7,
  restingFar: 8,
  clapping: 9,
  gripping: 16,
  atChin: 17,
  leaves: 18,
  clappingLeaves: 19,
  glue: 20,
  googlyEyes: 21,
  sponge: 22,
  sunflower: 23,
  sugar: 24,
  list: 25,
  redMarker: 27,
  blackMarker: 28,
  whiteMarker: 29,
  thumbUp: 30,
  snapping: 31,
  pointing: 32,
  plums: 33,
  biscuitBox: 34,
  bittenPlum: 35,
  speaking: 36,
  biscuit: 37,
  squeezingGlue: 38,
} as const;

/**
 * The point is the pivot of the near hand at rest in `PARTS`, and that of `far` is the far hand's;
 * only the turn varies with the drawing.
 */
const near = (turn: number): Wrist => [-0.5, -13.5, turn];
const far = (turn: number): Wrist => [-10.2, -10.9, turn];

/**
 * A frame left out raises no type error and quietly gets `far(-10)`, as `HAND.restingFar` and
 * `HAND.list` do. Hands drawn as the near one therefore need an entry, even with a turn of 0.
 */
const WRISTS: Readonly<Record<number, Wrist>> = {
  [HAND.resting]: near(4),
  [HAND.fist]: near(0),
  [HAND.flat]: near(0),
  [HAND.snapping]: near(0),
  [HAND.pointing]: near(0),
  [HAND.gripping]: near(-90),
  [HAND.glue]: near(-90),
  [HAND.squeezingGlue]: near(-90),
  [HAND.googlyEyes]: near(-90),
  [HAND.sponge]: near(-90),
  [HAND.redMarker]: near(-44),
  [HAND.blackMarker]: near(-44),
  [HAND.whiteMarker]: near(-44),
  [HAND.biscuit]: near(-76),
  [HAND.sugar]: far(-46),
  [HAND.plums]: far(-46),
  [HAND.bittenPlum]: far(-46),
  [HAND.clappingFar]: [-7.7, -1.9, -80],
  [HAND.clappingLeaves]: [-7.7, -1.9, -80],
  [HAND.spread]: [-15.4, -9, -62],
  [HAND.clapping]: [-5.4, -12.8, 0],
  [HAND.atChin]: [-14, -19.5, -14],
};

/** All other hands are drawn as the far one: what they hold stands upright while that arm rests. */
export const wristOf = (sheet: string, frame: number): Wrist =>
  (sheet === 'bpaw' && WRISTS[frame]) || far(-10);

/**
 * `bpaw` has 39 frames because the highest, `squeezingGlue`, is 38; a hand beyond that needs a
 * larger count. The figure's parts pick frames 0 and 3 of `bhand1` and 4 of `barm` by number, so
 * those must stay where they are.
 */
export const hands: Symbols = {
  bpaw: poseSheet(39, {
    [HAND.resting]: [{ child: '_110a', at: [15.35, -12.2], scale: 0.212, skew: [24, -156] }],
    [HAND.fist]: '_450a',
    [HAND.clappingFar]: '_219a',
    [HAND.flat]: '_345a',
    [HAND.spread]: '_220a',
    [HAND.restingFar]: '_214a',
    [HAND.clapping]: '_218a',
    [HAND.gripping]: '_574a',
    [HAND.atChin]: '_278a',
    [HAND.leaves]: '_538a',
    [HAND.clappingLeaves]: '_539a',
    [HAND.glue]: '_222a',
    [HAND.googlyEyes]: '_276a',
    [HAND.sponge]: '_277a',
    [HAND.sunflower]: 'cdscc',
    [HAND.sugar]: '_451a',
    [HAND.list]: '_304a',
    [HAND.redMarker]: '_309a',
    [HAND.blackMarker]: '_312a',
    [HAND.whiteMarker]: '_313a',
    // Two of Kirro's pictures, turned to Pimbo's far hand: thumb up, and speaking.
    [HAND.thumbUp]: [{ child: '_235a', at: [14.4, -13], scale: 0.325, skew: [0, -180] }],
    [HAND.snapping]: '_305a',
    [HAND.pointing]: '_333a',
    [HAND.plums]: '_585a',
    [HAND.biscuitBox]: '_575a',
    [HAND.bittenPlum]: '_586a',
    [HAND.speaking]: [{ child: '_271a', at: [-19.9, -6.7], scale: 0.287, turn: -33 }],
    [HAND.biscuit]: '_576a',
    [HAND.squeezingGlue]: '_275a',
  }),
  bpaw_withpabales: poseSheet(4, { 0: '_306a', 1: '_316a', 2: '_317a', 3: '_304a' }),
  bhand1: poseSheet(5, { 0: '_213a', 3: '_211a' }),
  barm: poseSheet(8, { 4: '_210a' }),
};
