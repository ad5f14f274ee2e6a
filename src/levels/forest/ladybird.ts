import { cues, inTurn, plays, stops } from '../../characters/scripts.ts';
import { quiet } from '../../controller/steps.ts';
import type { Symbols } from '../../library/library.ts';
import { picture } from '../../library/picture.ts';
import type { Layer } from '../../stage/symbol.ts';
import { flight, type Waypoint } from '../shared/flight.ts';

const abdomen: Layer = {
  child: {
    outlines: [
      {
        path: 'M-6 0a11 7.5 0 1 0 22 0a11 7.5 0 1 0 -22 0M-9 0a4.5 6.5 0 1 0 9 0a4.5 6.5 0 1 0 -9 0',
        fill: {
          from: [3, -2, 0, 3, 0, 13],
          stops: [
            [0, '#5A4C60'],
            [1, '#221A2B'],
          ],
        },
      },
    ],
  },
};

/** One see-through wing on each side, beating between two angles. */
const wings = (child: string, up: number, down: number, alpha: number): Layer[] =>
  [1, -1].map((side) => ({
    child,
    at: [-2, side * 2],
    scale: [0.16, side * 0.16],
    turn: side * up,
    alpha,
    keys: { 2: { turn: side * down, cut: true } },
  }));

/** A waypoint ends with her tilt and with where she looks: 1 is left, -1 right. She bobs as she flies. */
const flying = (...way: readonly Waypoint[]): Layer => ({
  child: 'bugfly',
  on: [0, way.at(-1)?.[0] ?? 0],
  keys: flight(way, ({ frame, more: [tilt = 0, facing = 1] }) => ({
    turn: tilt,
    scale: [Math.max(-1, Math.min(1, facing)), 1],
    pivot: [0, 2 * Math.sin(frame * 0.7)],
  })),
});

export const ladybird: Symbols = {
  /** On the thistle, nodding. */
  bugwak: {
    layers: [
      {
        child: 'bugleganime',
        at: [128.3, 111],
        scale: 0.56,
        pivot: [107, 45],
        keys: { 14: { turn: 7 }, 29: 'rest' },
      },
      {
        child: 'bug_body_00',
        at: [129.3, 110],
        keys: { 14: { at: [128.8, 109.4], turn: -2.2 }, 29: 'rest' },
      },
      {
        child: 'bughead_00',
        at: [118.2, 123],
        keys: { 14: { at: [117.2, 121.2], turn: 6.2 }, 29: 'rest' },
      },
    ],
  },
  bugfly: {
    frames: 4,
    layers: [
      ...wings('bugwing1', -22, 22, 0.43),
      ...wings('bugwing2', -24, 8, 0.7),
      abdomen,
      picture('_518a', 0.25, -17.7, -17.3),
      { child: 'bughead_00', at: [-12, 0], turn: 48 },
    ],
  },
  /** Past Kirro's nose, out over the stream, round, and down to the thistle. */
  bugentry: {
    layers: [
      flying(
        [0, 2994.8, -972.2, -10.5, 1],
        [10, 2962, -900, -44, 1],
        [20, 2906, -841, -36, 1],
        [30, 2835, -805, -14, 1],
        [42, 2740, -800, 6, 1],
        [54, 2645, -820, 8, 1],
        [68, 2530, -822, -8, 1],
        [84, 2412, -788, -22, 1],
        [87, 2391.1, -776.1, -18, 1],
        [93, 2408, -756, 0, -1],
        [102, 2500, -770, -4, -1],
        [108, 2566, -764, 12, -1],
        [113, 2584, -746, -24, 1],
        [118, 2574, -708, -42, 1],
        [122, 2564, -691, -34, 1],
        [126, 2563.4, -689.7, -31.7, 1],
      ),
    ],
    scripts: { 0: stops, 126: cues('bugEnter'), 127: stops },
  },
  bug_exit: {
    layers: [
      flying(
        [0, 2994.8, -972.2, -10.5, 1],
        [3, 2992, -978, -10, 1],
        [9, 2940, -1036, 30, 1],
        [15, 2830, -1056, -4, 1],
        [21, 2710, -1024, -6, 1],
        [27, 2580, -1044, 30, 1],
        [32, 2473.6, -1092.3, 66.2, 1],
      ),
    ],
    scripts: {
      0: stops,
      1: plays('insect1SND', 'insectSound1'),
      32: inTurn(stops, quiet('insect1SND')),
    },
  },
};
