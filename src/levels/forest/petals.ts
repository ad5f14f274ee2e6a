import { stops } from '../../characters/scripts.ts';
import { state } from '../../controller/state.ts';
import { cue } from '../../controller/story.ts';
import type { Symbols } from '../../library/library.ts';
import type { Layer, Pose } from '../../stage/symbol.ts';
import { flight, type Waypoint } from '../shared/flight.ts';

/** The picture's tip points up and to the right; this turns it into the direction of travel. */
const TIP = 42;

/** A petal on its way, smaller and fainter the farther it gets. A waypoint ends with its size and its alpha. */
const petal = (...way: readonly Waypoint[]): Layer => ({
  child: 'uy',
  on: [way[0]?.[0] ?? 0, way.at(-1)?.[0] ?? 0],
  keys: flight(way, ({ frame, heading, more: [size = 1, alpha = 1] }) => ({
    scale: [size, size * (0.8 + 0.2 * Math.cos(frame * 0.5))],
    turn: heading + TIP,
    alpha: Math.min(1, alpha),
  })),
});

const WIDE_OUT: readonly Waypoint[] = [
  [0, 78.5, 15.8, 0.354, 1],
  [13, 160, -34, 0.3, 1],
  [26, 252, -52, 0.25, 0.85],
  [39, 311.2, -124.7, 0.2, 0.641],
];
const WIDE_UP: readonly Waypoint[] = [
  [55, 267.6, -234.8, 0.14, 0.5],
  [67, 120, -246, 0.14, 0.5],
  [80, -16.9, -310.4, 0.14, 0.5],
];
const shifted = (way: readonly Waypoint[], frames: number) =>
  way.map(([frame, ...rest]): Waypoint => [frame + frames, ...rest]);

const stream: readonly Layer[] = [
  petal(
    [0, -7.8, 30.5, 0.354, 1],
    [11, 44, -50, 0.3, 1],
    [22, 14, -146, 0.24, 0.8],
    [33, 55.1, -233.7, 0.18, 0.5],
    [39, 46.4, -253.5, 0.18, 0.5],
    [58, 96, -306, 0.18, 0.5],
    [80, 182.1, -310.2, 0.18, 0.5],
  ),
  petal(
    [25, -41.3, 5.1, 0.354, 1],
    [32, -26, -70, 0.3, 0.95],
    [39, -64.7, -132.4, 0.25, 0.711],
    [55, -78, -188.9, 0.18, 0.5],
    [67, 44, -256, 0.18, 0.5],
    [79, 132.4, -362.2, 0.18, 0.5],
  ),
  petal(
    [16, 29.5, 13.3, 0.354, 1],
    [28, 46, -14, 0.34, 1],
    [39, 21.6, -35.9, 0.33, 0.922],
    [52, 30, -112, 0.28, 0.85],
    [66, 126, -150, 0.23, 0.7],
    [80, 159.5, -234.5, 0.18, 0.5],
  ),
  petal(...WIDE_OUT, ...WIDE_UP),
];

const STREAMS: readonly (Pose & { name: string; child: string })[] = [
  { name: 'p1', child: 'petals_flow_start', at: [-12.9, 47.3], scale: 0.6, skew: [33.5, -146.5] },
  { name: 'p2', child: 'petals_flow_start', at: [-56.6, 34.6], scale: 0.449, turn: 10.2 },
  { name: 'p3', child: 'petals_flow_startcopy', at: [-29.7, 30], scale: 0.6, turn: 12.8 },
];

export const petals: Symbols = {
  /** The flowers, and three streams of petals that rise from behind them. */
  petals_all: {
    frames: 2,
    layers: [
      ...STREAMS.map((one) => ({ ...one, on: 0 })),
      ...STREAMS.map(({ name: _, ...one }) => ({ ...one, child: 'petals_flow_01', on: 1 })),
      { child: 'petalsanime', name: 'petals2', at: [-18.4, 81.8], scale: 0.6 },
    ],
    scripts: { 0: stops },
  },
  petals_flow_start: { layers: stream },
  /** This stream also times the gust. */
  petals_flow_startcopy: {
    layers: stream,
    scripts: {
      0: stops,
      4: (clip) => {
        if (state.AGAIN_IN_LEVEL2) return cue('bothTryingToCatch');
        clip.scene.find('pimbo5')?.goTo('windPimbo');
        clip.scene.find('kirro4')?.goTo('windKirro');
      },
      80: () => {
        if (!state.AGAIN_IN_LEVEL2) cue('bothHappy3');
      },
    },
  },
  /** With three more, so that the flow has no gap where it starts over. */
  petals_flow_01: {
    layers: [
      ...stream,
      petal(...shifted([...WIDE_OUT.slice(-1), ...WIDE_UP], -39)),
      petal(...shifted(WIDE_OUT, 41)),
      petal([0, 159.5, -234.5, 0.177, 0.5], [31, 274.9, -342.7, 0.177, 0.5]),
    ],
  },
};
