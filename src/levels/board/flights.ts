import { stops } from '../../characters/scripts.ts';
import type { Symbols } from '../../library/library.ts';
import { playInto } from '../../sound/handles.ts';
import type { Key, SymbolData } from '../../stage/symbol.ts';

/**
 * The ways out of the basket, one to each box. The board shows the basket mirrored and twice as
 * large: here x grows to the left.
 */

type Spot = readonly [frame: number, x: number, y: number];

interface Flight {
  /** First the basket's rim, last the middle of the box. */
  through: readonly Spot[];
  /** Degrees by frame; steady in between. */
  turns: Readonly<Record<number, number>>;
  /** How many frames the leap off the rim takes. */
  leap: 1 | 2;
  mirrored?: boolean;
}

const LANDS = 25;

/** Which stop comes next on this frame, or has just been reached. */
const nextOf = (stops: readonly (readonly number[])[], frame: number): number =>
  stops.findIndex(([at = 0], i) => i > 0 && at >= frame);

/** A smooth curve through all spots, for one of their coordinates. */
function placeOn(spots: readonly Spot[], frame: number, axis: 1 | 2): number {
  const next = nextOf(spots, frame);
  const spot = (i: number) => spots[Math.min(Math.max(i, 0), spots.length - 1)] as Spot;
  const slope = (i: number) =>
    (spot(i + 1)[axis] - spot(i - 1)[axis]) / (spot(i + 1)[0] - spot(i - 1)[0]);
  const [a, b] = [spot(next - 1), spot(next)];
  const frames = b[0] - a[0];
  const t = (frame - a[0]) / frames;
  const u = 1 - t;
  return (
    a[axis] * u * u * (1 + 2 * t) +
    b[axis] * t * t * (1 + 2 * u) +
    frames * t * u * (slope(next - 1) * u - slope(next) * t)
  );
}

function turnOn(turns: Flight['turns'], frame: number): number {
  const stops = Object.entries(turns).map(([at, turn]) => [Number(at), turn]);
  const next = nextOf(stops, frame);
  const [from = 0, before = 0] = stops[next - 1] ?? [];
  const [to = 0, after = 0] = stops[next] ?? [];
  return before + ((after - before) * (frame - from)) / (to - from);
}

function flight({ through, turns, leap, mirrored = false }: Flight): SymbolData {
  const key = (frame: number): Key => {
    const turn = turnOn(turns, frame);
    return {
      at: [placeOn(through, frame, 1), placeOn(through, frame, 2)],
      skew: [turn, mirrored ? turn + 180 : turn],
    };
  };
  const keys: Record<number, Key> = { 1: key(1), [1 + leap]: { ...key(1 + leap), ease: 1 } };
  for (let frame = 3 + leap; frame < LANDS; frame += 2) keys[frame] = key(frame);
  keys[LANDS] = key(LANDS);
  return {
    frames: 27,
    labels: { end: LANDS },
    layers: [{ child: 'Objalltrav', name: 'obj', scale: 0.558, ...key(1), on: [1, LANDS], keys }],
    scripts: {
      0: stops,
      4: () => {
        playInto('objSND', 'objSound');
      },
      26: stops,
    },
  };
}

/** Where the finds of the first three stand in the basket, and those of the others. */
const RIM: Spot = [1, -36, 66.5];
const RIM_2: Spot = [1, -34.5, 69.3];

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
  Object.entries(FLIGHTS).map(([name, row]) => [name, flight(row)]),
);
