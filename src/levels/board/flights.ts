/*
 * Turns a table of twelve routes into symbols that carry a thing from the basket to its box. For
 * each row, `toItsBox` has `flight` work out the path through the waypoints, with `turnOn` giving
 * the angle at a frame, and keeps some of those frames as keys. `Objalltrav`, named `obj`, is what
 * flies.
 */
import { mix } from '../../characters/geometry.ts';
import { plays, stops } from '../../characters/scripts.ts';
import type { Symbols } from '../../library/library.ts';
import type { Key, SymbolData } from '../../stage/symbol.ts';
import { flight, type Waypoint } from '../shared/flight.ts';

/**
 * The ways out of the basket, one to each box. The board shows the basket mirrored and twice as
 * large: here x grows to the left.
 */

interface Flight {
  /** First the basket's rim, last the middle of the box. */
  through: readonly Waypoint[];
  /** Degrees by frame; steady in between. */
  turns: Readonly<Record<number, number>>;
  /** How many frames the leap off the rim takes. */
  leap: 1 | 2;
  /**
   * Adds 180 degrees to the second skew angle only, which flips the picture instead of turning it.
   */
  mirrored?: boolean;
}

/**
 * The tables of turns write this frame out as 25, so the two must change together.
 */
const LANDS = 25;

/**
 * Finds the first known frame at or after this one, skipping the first entry so that there is one
 * before it. With `{ 1: 0, 25: 105 }`, frame 13 is halfway and gives 52.5. A frame past the last
 * entry finds no pair and divides by zero, so the turns must reach `LANDS`.
 */
function turnOn(turns: Flight['turns'], frame: number): number {
  const known = Object.entries(turns).map(([at, turn]) => [Number(at), turn] as const);
  const next = known.findIndex(([at], i) => i > 0 && at >= frame);
  const [from = 0, before = 0] = known[next - 1] ?? [];
  const [to = 0, after = 0] = known[next] ?? [];
  return mix(before, after, (frame - from) / (to - from));
}

/**
 * After the leap every second frame becomes a key: a leap of 1 gives 1, 2, 4, 6 up to 24, then 25,
 * and a leap of 2 gives 1, 3, 5 up to 23, then 25. Frames 0 and 26 show nothing, and the clip
 * stops at both.
 */
function toItsBox({ through, turns, leap, mirrored = false }: Flight): SymbolData {
  const way = flight(through, ({ frame }) => {
    const turn = turnOn(turns, frame);
    return { skew: [turn, mirrored ? turn + 180 : turn] };
  });
  const key = (frame: number) => way[frame] as Key;
  const keys: Record<number, Key> = { 1: key(1), [1 + leap]: { ...key(1 + leap), ease: 1 } };
  for (let frame = 3 + leap; frame < LANDS; frame += 2) keys[frame] = key(frame);
  keys[LANDS] = key(LANDS);
  return {
    frames: 27,
    labels: { end: LANDS },
    layers: [{ child: 'Objalltrav', name: 'obj', scale: 0.558, ...key(1), on: [1, LANDS], keys }],
    scripts: { 0: stops, 4: plays('objSND', 'objSound'), 26: stops },
  };
}

/** Where the finds of the first three stand in the basket, and those of the others. */
const RIM: Waypoint = [1, -36, 66.5];
const RIM_2: Waypoint = [1, -34.5, 69.3];

/**
 * The basket builds these names as `bojanime_0` plus the number, hence `bojanime_010` for the
 * tenth.
 */
const FLIGHTS: Readonly<Record<string, Flight>> = {
  bojanime_01: {
    through: [RIM, [9, -33, -4], [16, -12, -45], [LANDS, 41.4, -56.9]],
    turns: { 1: 0, 25: 105 },
    leap: 2,
  },
  bojanime_02: {
    through: [RIM, [11, -35, -18], [18, -23, -46], [LANDS, -9, -54.5]],
    turns: { 1: 0, 9: 6.3, 12: 6.3, 25: 0 },
    leap: 1,
    mirrored: true,
  },
  bojanime_03: {
    through: [RIM, [4, -42, 42], [13, -44, -22], [19, -49, -48], [LANDS, -60.4, -56.7]],
    turns: { 1: 112.5, 25: 105 },
    leap: 2,
  },
  bojanime_04: {
    through: [RIM_2, [6, -20, 26], [12, -28, -26], [18, -66, -55], [LANDS, -110.7, -53.2]],
    turns: { 1: 110.3, 4: 121.8, 16: 93, 25: 105 },
    leap: 1,
  },
  bojanime_05: {
    through: [RIM_2, [9, -10, 5], [18, 33, -38], [LANDS, 42.6, -10.5]],
    turns: { 1: 110.8, 25: 105 },
    leap: 1,
  },
  bojanime_06: {
    through: [RIM_2, [8, -53, 34], [16, -42, -4], [LANDS, -8.3, -9.3]],
    turns: { 1: 113.5, 25: 105 },
    leap: 1,
  },
  bojanime_07: {
    through: [RIM_2, [11, -35, 16], [18, -43, -5], [LANDS, -59.6, -9.8]],
    turns: { 1: 116.8, 25: 105 },
    leap: 1,
  },
  bojanime_08: {
    through: [RIM_2, [8, -60, 29], [16, -86, -1], [LANDS, -110.1, -9.7]],
    turns: { 1: 107.3, 8: 123.9, 25: 105 },
    leap: 2,
  },
  bojanime_09: {
    through: [RIM_2, [9, -10, 27], [17, 20, 19], [LANDS, 42.8, 33.5]],
    turns: { 1: 104.5, 6: 89, 9: 89, 25: 105 },
    leap: 1,
  },
  bojanime_010: {
    through: [RIM_2, [9, -33, 34], [17, -21, 24], [LANDS, -8.5, 33.8]],
    turns: { 1: 118.8, 9: 77.5, 20: 114.6, 25: 105 },
    leap: 1,
  },
  bojanime_011: {
    through: [RIM_2, [10, -38, 25], [18, -51, 18], [LANDS, -59.9, 34.4]],
    turns: { 1: 118.3, 25: 105 },
    leap: 2,
  },
  bojanime_012: {
    through: [RIM_2, [8, -59, 27], [16, -88, 13], [LANDS, -110.1, 33.7]],
    turns: { 1: 111.8, 8: 133.6, 22: 103.8, 25: 105 },
    leap: 1,
  },
};

export const flights: Symbols = Object.fromEntries(
  Object.entries(FLIGHTS).map(([name, row]) => [name, toItsBox(row)]),
);
