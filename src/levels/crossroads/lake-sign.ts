/*
 * Draws the lake's signpost under four clusters of leaves, each a clip of its own that holds on
 * frame 0 until it is set going. A cluster's four leaves drop, fade at different times and are all
 * gone by frame 28, where the clip stops. The cluster `l4` differs in having a sound and one
 * recoloured leaf.
 */
import type { Point } from '../../characters/geometry.ts';
import { plays, stops } from '../../characters/scripts.ts';
import type { Symbols } from '../../library/library.ts';
import { picture, still } from '../../library/picture.ts';
import type { Layer } from '../../stage/symbol.ts';

interface Leaf {
  child: string;
  at: Point;
  scale: number;
  turn: number;
  /** Where it is on frame 17, and where and when it has faded. */
  falls: Point;
  lands: Point;
  /**
   * Must come after frame 17, or the keys in `falling` would clash, and no later than 28, or the
   * clip would stop with the leaf still showing.
   */
  gone: number;
}

const LARGE = 'treeleavesnfnzsc';
const SMALL = 'treeleavesnfnzsccopy3';

/** Large enough that four such clusters hide the board, all but its tip. */
const CLUSTER: readonly Leaf[] = [
  {
    child: LARGE,
    at: [-6, -2],
    scale: 0.8,
    turn: -113,
    falls: [-7.8, 43],
    lands: [-6.9, 82.5],
    gone: 28,
  },
  {
    child: SMALL,
    at: [-5.8, 13],
    scale: 0.85,
    turn: -160,
    falls: [-14.1, 78.2],
    lands: [-17.3, 98.3],
    gone: 22,
  },
  {
    child: SMALL,
    at: [12.2, -7.1],
    scale: 0.8,
    turn: -19,
    falls: [20.9, 71],
    lands: [21.6, 94.8],
    gone: 22,
  },
  {
    child: LARGE,
    at: [7, 7],
    scale: 0.72,
    turn: 190,
    falls: [5.1, 62.8],
    lands: [6.6, 95.1],
    gone: 25,
  },
];

/** It comes loose slowly, and rocks from side to side on its way down. */
function falling({ falls, lands, gone, ...leaf }: Leaf, i: number): Layer {
  // Neighbouring leaves swing opposite ways. The first, from [-6, -2] at turn -113, is at [5, 16]
  // and -147 on frame 9, then at -85 on frame 17 and -125 when gone.
  const side = i % 2 ? -1 : 1;
  const { at, turn } = leaf;
  return {
    ...leaf,
    keys: {
      9: {
        at: [at[0] + 11 * side, at[1] + 0.4 * (falls[1] - at[1])],
        turn: turn - 34 * side,
        ease: -0.6,
      },
      17: { at: falls, turn: turn + 28 * side, alpha: 0.871 },
      [gone]: { at: lands, turn: turn - 12 * side, alpha: 0, ease: 0.6 },
    },
  };
}

/**
 * Built once for both kinds of cluster. `lifedownalcopy` picks out the last leaf by identity, so
 * it has to map over these same objects.
 */
const leaves = CLUSTER.map(falling);
/**
 * Worn only by that last leaf.
 */
const WITHERED = { area: [-34, -35, 71, 71], adjust: [0, 0, 0, -48] } as const;

/** The third signpost is overgrown, until Kirro brushes the leaves off. */
export const lakeSign: Symbols = {
  Symbol2: still(
    picture('_202a', 0.5, -30.2, -53.9),
    {
      child: 'roptree',
      at: [-9.5, 64.4],
      scale: [0.43, 0.487],
      skew: [39, 41.5],
      pivot: [87.2, 104.3],
    },
    picture('_200a', 0.25, -49.3, -56.6),
    { child: 'grass11', at: [-11.4, 65], scale: [0.64, 0.971], skew: [-5.3, -175] },
    { child: 'lifedownal', name: 'l2', at: [-8.9, -48.1], scale: 1.1 },
    { child: 'lifedownal', name: 'l3', at: [21, -40], scale: 1.1, turn: -1 },
    { child: 'lifedownal', name: 'l1', at: [-36.4, -37.2], scale: 1.1, skew: [8.2, -171.8] },
    { child: 'lifedownalcopy', name: 'l4', at: [2, -28], scale: 1.1, turn: 3.8 },
  ),
  lifedownal: { layers: leaves, scripts: { 0: stops, 28: stops } },
  lifedownalcopy: {
    layers: leaves.map((leaf) => (leaf === leaves.at(-1) ? { ...leaf, filter: WITHERED } : leaf)),
    scripts: { 0: stops, 5: plays('cleanSND', 'cleanSound'), 28: stops },
  },
};
