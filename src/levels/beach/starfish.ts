import type { Point } from '../../characters/geometry.ts';
import { inTurn, plays, sends, stops } from '../../characters/scripts.ts';
import type { Symbols } from '../../library/library.ts';
import { mirrored } from '../../library/wrap.ts';
import type { Layer, Pose } from '../../stage/symbol.ts';

interface Flotsam extends Pick<Pose, 'scale'> {
  child: string;
  from: Point;
  /** Where it comes to lie. */
  to: Point;
  /** How far each of the two surges draws it back. */
  back: readonly [first: number, second: number];
  /** It ends half under water. */
  sunk?: boolean;
  /** Small things roll: 1 with the wave, -1 against it, about this point of theirs. */
  rolls?: readonly [way: 1 | -1, middle: Point];
  flipped?: boolean;
}

const UNDER_WATER = 0.531;

/** Two surges carry it up the sand, and each takes it back a little. */
function washedIn({ child, from, to, back, scale = 1, sunk, rolls, flipped }: Flotsam): Layer {
  const [way, pivot] = rolls ?? [0, [0, 0] as const];
  const size = Number(scale);
  const on = (x: number, y: number, turns: number): Pose => {
    const turn = -360 * way * turns;
    return {
      at: [x + pivot[0] * size * (flipped ? -1 : 1), y + pivot[1] * size],
      skew: [turn, turn + (flipped ? mirrored.skew[1] : 0)],
    };
  };
  const [first, middle] = [from[0] - 270, (from[1] + to[1]) / 2];
  return {
    child,
    scale,
    pivot,
    ...on(...from, 0),
    alpha: 0.109,
    keys: {
      15: { ...on(first, middle, 0), alpha: UNDER_WATER },
      19: on(first + back[0], middle, 1),
      28: {},
      38: { ...on(to[0] - back[1], to[1], 2), alpha: 1, ease: 0.5 },
      42: { ...on(...to, 1), alpha: sunk ? UNDER_WATER : 1, ease: 1 },
    },
  };
}

const PEBBLE: Point = [8.5, 5.1];
const SHELL: Point = [5.7, 4.4];

const FLOTSAM: readonly Flotsam[] = [
  { child: 's15', from: [113, 31.1], to: [-244, 44.2], back: [12, 24], sunk: true },
  { child: 's14', from: [71.2, 47.5], to: [-286.1, 60.6], back: [0, 36] },
  { child: 's13', from: [50.3, 60.6], to: [-306.3, 73.9], back: [20, 14], rolls: [1, PEBBLE] },
  {
    child: 's13',
    from: [94.7, 59.7],
    to: [-262.4, 69],
    back: [26, 20],
    scale: 0.9,
    rolls: [1, PEBBLE],
  },
  {
    child: 's13',
    from: [139.8, 82.1],
    to: [-223.7, 88.5],
    back: [16, 30],
    scale: 0.9,
    sunk: true,
    rolls: [-1, PEBBLE],
  },
  {
    child: 's12',
    from: [156.8, 58.9],
    to: [-197.9, 72.3],
    back: [30, 26],
    scale: 1.8,
    sunk: true,
    rolls: [1, SHELL],
  },
  {
    child: 's12',
    from: [180, 67.3],
    to: [-180.4, 78.4],
    back: [22, 40],
    scale: 1.2,
    sunk: true,
    rolls: [1, SHELL],
    flipped: true,
  },
];

export const starfish: Symbols = {
  STARFISHCOME_01: {
    labels: { end: 49 },
    layers: [
      {
        child: 'STARFISHCOME',
        at: [92.1, 40.1],
        pivot: [92.1, 40.1],
        // As pale as foam: a darker wash is a stain on sea and sand.
        filter: { area: [40, 12, 146, 70], colour: [0.14, 206, 0.14, 216, 0.14, 219.3, 1, 0] },
        keys: {
          15: { at: [-178, 46], ease: 1 },
          19: { at: [-168, 46], ease: 1 },
          28: {},
          38: { at: [-341.9, 52.8], ease: 1 },
          // The water sinks into the sand.
          42: { at: [-321.9, 52.8], alpha: 0 },
        },
      },
      ...FLOTSAM.map(washedIn),
    ],
    scripts: {
      0: stops,
      42: inTurn(stops, plays('screamSND', 'screamSound'), sends('pimbo5', 'scared')),
    },
  },
};
