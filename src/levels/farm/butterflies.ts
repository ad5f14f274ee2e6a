import { cues, inTurn, sends, stops } from '../../characters/scripts.ts';
import type { Symbols } from '../../library/library.ts';
import { picture } from '../../library/picture.ts';
import { mirrored } from '../../library/wrap.ts';
import type { Layer, SymbolData } from '../../stage/symbol.ts';
import { flight, type Waypoint } from '../shared/flight.ts';
import { EGGS } from './caterpillar.ts';

type Wing = readonly [open: number, shut: number, width: number, length: number];

/** One beat of the wings; a wing is its x when open and when shut, and its scale when shut. */
function beat(
  half: number,
  size: number,
  y: number,
  body: Layer,
  left: Wing,
  right: Wing,
): SymbolData {
  const wing = ([open, shut, width, length]: Wing): Layer => ({
    child: 'bwing_01',
    at: [open, y],
    scale: size,
    pivot: [0, 31.1],
    keys: { [half]: { at: [shut, y], scale: [width, length] }, [half * 2]: 'rest' },
  });
  return { layers: [body, { ...wing(left), ...mirrored }, wing(right)] };
}

/** The middle of the large butterfly. */
export const WAIST = [0.3, 31.5] as const;

/** A flight whose waypoints also tell the turn and the scale. The wings beat on through all keys. */
const flying = (way: readonly Waypoint[]) =>
  flight(way, ({ frame, more: [turn = 0, scale = 1] }) => ({
    turn,
    scale,
    mode: 'step',
    frame: frame % 5,
  }));

/** From its pupa across the whole farm, with one loop before it leaves at the right. */
const firstFlight: SymbolData = {
  layers: [
    {
      child: 'Mc_Butterflies',
      keys: flying([
        [0, 3.2, 35.4, 47.6, 1.365],
        [7, 54.2, 5, 60, 1.38],
        [13, 144.2, 16.1, 76, 1.39],
        [25, 312.3, 63.4, 79, 1.41],
        [37, 483, 90.4, 72, 1.43],
        [43, 566.6, 83.6, 46, 1.44],
        [45, 584.3, 64.4, -18, 1.44],
        [48, 556.5, 30.2, -59, 1.45],
        [50, 543.4, 7, 10, 1.45],
        [51, 553.8, -4.5, 52, 1.45],
        [54, 596.6, -18.7, 70, 1.46],
        [74, 786.6, -34.6, 78, 1.5],
      ]),
    },
  ],
  scripts: { 74: stops },
};

const LANDING = [-5.6, 45.8] as const;
const SITTING = [1.34, 1.2] as const;
const [eggX, eggY] = [1.4, 77.1];

export const butterflies: Symbols = {
  Mc_Butterflies: beat(
    2,
    0.5,
    0.5,
    picture('_422a', 0.25, -5.8, -12.2),
    [-7.4, -4.4, 0.3, 0.52],
    [8.1, 4, 0.26, 0.51],
  ),
  butterflypapuas: beat(
    3,
    1,
    31.5,
    picture('_422a', 0.496, -11.8, 6.4),
    [-15.1, -9.4, 0.64, 1.03],
    [15.8, 8.6, 0.56, 1.02],
  ),
  butterfly_fly: firstFlight,
  butterfly_flycopy: firstFlight,
  butterfly_flycopy2: firstFlight,

  /** Flies in and waits on the big leaf; played on, it lays its eggs and leaves. */
  butterflyegegive: {
    labels: { ani2: 130 },
    layers: [
      {
        child: 'Mc_Butterflies',
        on: [0, 89],
        keys: flying([
          [0, -375.1, -252.6, 99.8, 0.955],
          [11, -245, -232, 80, 1.15],
          [23, -100, -296, 72, 1.37],
          [35, 70, -292, 112, 1.58],
          [46, 200, -200, 165, 1.78],
          [56, 140, -96, 240, 1.96],
          [65, -10, -76, 256, 2.12],
          [73, -104, -36, 180, 2.27],
          [80, -72, 22, 84, 2.4],
          [86, -16, 38, 16, 2.51],
          [89, ...LANDING, -0.8, 2.56],
        ]),
      },
      {
        child: 'butterfly_fly',
        on: 90,
        frame: 0,
        at: LANDING,
        scale: 1.87,
        turn: -48.4,
        pivot: [3.2, 35.4],
      },
      {
        child: 'butterflypapuas',
        on: [130, 157],
        pivot: WAIST,
        keys: flight(
          [
            [130, -5.6, 22, 0, 1.25],
            [133, 2, -6, 30, 1.3],
            [136, 36, -44, 72, 1.3],
            [143, 190, -96, 62, 1.2],
            [150, 390, -250, 48, 1.1],
            [157, 617.2, -399.8, 60, 1],
          ],
          ({ more: [turn = 0, scale = 1] }) => ({ turn, scale }),
        ),
      },
      {
        child: 'butterflyege',
        on: [102, 157],
        at: [eggX, eggY],
        pivot: [0, 16.1],
        scale: 0.5,
        alpha: 0.18,
        keys: { 102: {}, 117: { scale: 1.08, alpha: 1, ease: 1 }, 121: { scale: 1 } },
      },
      // She backs down the leaf, dabs it once for each egg, climbs clear of them and crouches to go.
      {
        child: 'butterflypapuas',
        on: [90, 129],
        at: LANDING,
        scale: SITTING,
        pivot: WAIST,
        keys: {
          91: {},
          95: { at: [-5.6, 41], ease: 1 },
          101: { at: [-6, 59], turn: -6, ease: -1 },
          105: { at: [-3, 40], turn: 0, ease: 1 },
          108: { at: [2, 54], turn: -14, ease: -1 },
          112: { at: [-1, 34], turn: -4, ease: 1 },
          115: { at: [2, 45], turn: 4, ease: -1 },
          121: { at: [-5.6, 20], turn: 0, ease: 1 },
          125: {},
          129: { at: [-5.6, 26], scale: [1.38, 1.12] },
        },
      },
      { child: 'catterpillerwntry', name: 'cater', on: 158, at: [eggX - EGGS[0], eggY - EGGS[1]] },
    ],
    scripts: {
      0: stops,
      91: inTurn(stops, cues('bothLookAtButterfly')),
      158: inTurn(stops, sends('kirro2', 'itsEgg')),
    },
  },
};
