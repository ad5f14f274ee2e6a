import { stops } from '../../characters/scripts.ts';
import type { Symbols } from '../../library/library.ts';
import type { Layer, SymbolData } from '../../stage/symbol.ts';
import { flight, type Waypoint } from '../shared/flight.ts';

/** Two wings that swing about their common root, each from its slant by some degrees. */
const wings = (
  x: number,
  y: number,
  ...pair: (readonly [slant: number, swing: number, size: number])[]
): SymbolData => ({
  layers: pair.map(([slant, swing, size]) => ({
    child: 'fireflywings',
    at: [x, y],
    scale: size,
    turn: slant,
    pivot: [1.3, 50],
    keys: { 2: { turn: slant + swing, scale: [size * 0.8, size * 0.92] }, 4: 'rest' },
  })),
});

const hovering = (child: string, x: number, y: number): Layer => ({
  child,
  at: [x, y],
  keys: { 5: { at: [x, y - 4] }, 10: 'rest' },
});

/** A bee flies to a flower, hovers and flies back; the waypoints also tell its turn and its scale. */
function visit(facesLeft: boolean, there: readonly Waypoint[], back: readonly Waypoint[]): Layer {
  const along = (way: readonly Waypoint[]) =>
    flight(way, ({ more: [turn = 0, scale = 1] }) => ({
      scale,
      skew: [turn, facesLeft ? turn + 180 : turn],
    }));
  return { child: 'jugnufly', on: [1, 101], keys: { ...along(there), ...along(back) } };
}

export const bees: Symbols = {
  wing: wings(14, 2.5, [-66, -10, 0.2], [-36, -16, 0.25]),
  wing1: wings(2, 7.5, [-14, -8, 0.2], [6, -14, 0.22]),
  jugnufly: {
    layers: [hovering('wing1', 7.1, -13.3), hovering('fxdgdf', 0, 0), hovering('wing', -6, -8.1)],
  },
  /** Once started, two bees visit the sunflowers, stay away for a while, and come again. */
  hunnybeetrev: {
    layers: [
      visit(
        false,
        [
          [1, -19.7, 11.6, 45, 0.58],
          [6, 3.1, 48, 35, 0.5],
          [24, 18.3, 25.9, 15, 0.29],
        ],
        [
          [70, 18.3, 25.9, 15, 0.29],
          [71, 21.9, 33.4, 15, 0.3],
          [81, 2.3, 48.2, 25, 0.4],
          [97, -18.8, 22, 40, 0.55],
          [101, -19.7, 11.6, 45, 0.58],
        ],
      ),
      visit(
        true,
        [
          [1, -28.8, 11.2, 0, 0.581],
          [22, -103.5, 107, 0, 0.55],
          [36, -20.4, 106.1, 0, 0.41],
        ],
        [
          [81, -20.4, 106.1, 0, 0.41],
          [89, -101.7, 111.2, 0, 0.5],
          [101, -28.8, 11.2, 0, 0.58],
        ],
      ),
    ],
    scripts: {
      0: stops,
      1: () => {},
      102: () => {},
      181: (clip) => clip.playFrom(1),
    },
  },
};
