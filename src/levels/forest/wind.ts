/*
 * Draws the wind as looping clips: streaks that flicker between pairs of pictures and, in the
 * stronger wind, two leaves that blow across them. `air` makes the streaks, `leaf` turns waypoints
 * into keyed layers, and `gust` puts both into one clip that waits on its first frame until it is
 * played. The outer symbol holds one kind of wind on each of its two frames.
 */
import { stops } from '../../characters/scripts.ts';
import type { Symbols } from '../../library/library.ts';
import { picture } from '../../library/picture.ts';
import type { PictureId } from '../../library/places.ts';
import type { Layer, SymbolData } from '../../stage/symbol.ts';
import { flight, type Waypoint } from '../shared/flight.ts';

/**
 * A picture and its offset. In `air` the first of a pair shows on frames 0, 1, 4 and 5, the second
 * on 2 and 3.
 */
type Streaks = readonly [picture: PictureId, x: number, y: number];

/** Moving air: each layer flickers between two pictures. */
const air = (...layers: readonly (readonly [Streaks, Streaks])[]): SymbolData => ({
  frames: 6,
  layers: layers.flatMap(([[first, x, y], [second, ...next]]) => [
    picture(first, 0.5, x, y, { on: [0, 1, [4, 5]] }),
    picture(second, 0.5, ...next, { on: [2, 3] }),
  ]),
});

const LAST = 76;

/** A leaf that rolls in the air. It leaves at the left and comes back from the right, to go on where it began. */
function leaf(size: number, tilt: number, away: Waypoint[], back: Waypoint[]): Layer[] {
  // Each way is a layer of its own, present only from its first waypoint's frame to its last. The
  // smaller leaf leaves by frame 22 and returns at 58, and is not drawn in between.
  return [away, back].map((way) => ({
    child: 'treeleavescopy',
    on: [way[0]?.[0] ?? 0, way.at(-1)?.[0] ?? LAST],
    keys: flight(way, ({ frame }) => {
      // One full turn over the loop. The factors 4 and 7 below must stay whole numbers, so that
      // tilt and height at frame 76 equal those at frame 0. At frame 19, a quarter of the way, the
      // tilt is back at `tilt` and the height is 0.75 of `size`.
      const round = (frame / LAST) * 2 * Math.PI;
      const angle = tilt + 40 * Math.sin(4 * round);
      return {
        scale: [size, size * (0.75 + 0.25 * Math.cos(7 * round))],
        skew: [angle, angle + 180],
      };
    }),
  }));
}

/**
 * The loop goes back to 1, not 0, because the script on 0 would stop the clip.
 */
const gust = (streaks: string, ...leaves: readonly Layer[]): SymbolData => ({
  layers: [{ child: streaks, at: [-129.8, 85.9], pivot: [525.3, 289.9] }, ...leaves],
  scripts: { 0: stops, [LAST]: (clip) => clip.playFrom(1) },
});

export const wind: Symbols = {
  /** The gust of the first visit, then the breeze of the second. */
  wind_00: {
    frames: 2,
    layers: [
      { child: 'windflow', name: 'wind2', on: 0, at: [98.5, -13.1] },
      { child: 'windflowslow', name: 'wind2_1', on: 1, at: [98.5, -13.1] },
    ],
    scripts: { 0: stops },
  },
  windflow: gust(
    'airflow1',
    ...leaf(
      0.92,
      -136.1,
      [
        [0, 218.8, 201.1],
        [14, 20, 112],
        [30, -200, 78.5],
        [55, -542.3, 114.5],
      ],
      [
        [56, 325.8, 263.1],
        [LAST, 237, 210.9],
      ],
    ),
    ...leaf(
      0.61,
      -76.1,
      [
        [0, -78.5, -66.7],
        [11, -320, -92],
        [22, -559.1, -162],
      ],
      [
        [58, 363.3, 17.8],
        [67, 140, -44],
        [LAST, -78.5, -66.6],
      ],
    ),
  ),
  windflowslow: gust('airflow2'),
  airflow1: air(
    [
      ['Bitmap41', -11.5, 0.3],
      ['Bitmap42', 223.7, 60.7],
    ],
    [
      ['Bitmap39', -1, 0],
      ['Bitmap40', 275.7, 59.7],
    ],
    [
      ['Bitmap37', 16.4, 213.3],
      ['Bitmap38', 10.7, 213.7],
    ],
    [
      ['Bitmap35', -5.2, 6.7],
      ['Bitmap36', -104.6, 5.2],
    ],
  ),
  airflow2: air(
    [
      ['Bitmap43', -11.5, 0.3],
      ['Bitmap44', 223.7, 60.7],
    ],
    [
      ['Bitmap45', 16.4, 213.3],
      ['Bitmap46', 10.7, 213.7],
    ],
  ),
};
