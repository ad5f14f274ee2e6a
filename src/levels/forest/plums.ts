import { cues, inTurn, plays, reveals, sends, stops } from '../../characters/scripts.ts';
import type { Symbols } from '../../library/library.ts';
import { still } from '../../library/picture.ts';
import { stoppedAsOne } from '../../library/whole.ts';
import type { Key, Layer } from '../../stage/symbol.ts';
import { flight } from '../shared/flight.ts';

const SIZE = 0.242;
const tilted = (angle: number) => ({ skew: [angle, 180 + angle] }) as const;
const at = (x: number, y: number, tilt: number, ease = 0): Key => ({
  at: [x, y],
  ...tilted(tilt),
  ease,
});

/** From back to front: where each hangs by its stalk, how far it swings, and how it falls and bounces. */
const PLUMS = [
  {
    hangs: at(-3.6, -4.7, 2.1),
    swings: -1.4,
    falls: { 22: at(0, 166.5, 2.1, -1), 26: at(-1, 140.4, 2, 1), 29: at(-0.3, 166.7, 2.1, -1) },
  },
  {
    hangs: at(5.2, -14.4, 0),
    swings: -8.9,
    falls: {
      9: at(4.8, 87.5, 0, -0.6),
      17: at(-2, 172.9, 0),
      21: { ...at(-14.9, 160.1, -31.4, 1), scale: 0.25 },
      24: { ...at(-24.8, 186.6, -44.7, -1), scale: 0.27 },
    },
  },
  {
    hangs: at(17.2, -10.4, -4.7),
    swings: 6.5,
    falls: {
      6: at(13.9, 88.6, -4.7, -0.6),
      11: at(8.1, 150.7, -4.6),
      15: at(19.6, 144.2, 20.2, 1),
      19: at(32.8, 180.8, 35.9, -1),
    },
  },
  {
    hangs: at(-18.9, -8, -6.7),
    swings: 3.8,
    falls: {
      14: at(-20.2, 93.3, -6.7, -1),
      20: at(-27.8, 177.5, 8),
      24: at(-36.5, 154.1, -32.1, 1),
      27: at(-47.3, 180.6, -36.6, -1),
    },
  },
];

const plum = (hangs: Key, keys: NonNullable<Layer['keys']>): Layer => ({
  child: 'plum',
  scale: SIZE,
  pivot: [0, -45.5],
  ...hangs,
  keys,
});

const shadow = (x: number, y: number): Layer => ({
  child: 'shadoqw',
  at: [x, y],
  scale: [0.177, 0.271],
});

export const plums: Symbols = {
  /** On the tree, then falling. */
  fruitsfallall: {
    frames: 2,
    layers: [
      { child: 'fruitsmove', name: 'fruits2', on: 0 },
      { child: 'fruitsfalldown', on: 1 },
    ],
    scripts: { 0: stoppedAsOne },
  },
  /** Still until Kirro pokes them; then they swing on. */
  fruitsmove: {
    layers: PLUMS.map(({ hangs, swings }) => plum(hangs, { 6: tilted(swings), 12: 'rest' })),
    scripts: { 0: stops, 12: (clip) => clip.playFrom(1) },
  },
  fruitsfalldown: {
    layers: [
      {
        child: 'mapshadow',
        on: [17, 29],
        at: [-7, 194],
        pivot: [39.4, 12.1],
        alpha: 0,
        keys: { 17: {}, 29: { alpha: 1 } },
      },
      ...PLUMS.map(({ hangs, falls }) => plum(hangs, falls)),
    ],
    scripts: {
      17: inTurn(plays('fruitDropSND', 'fruitDropSound'), sends('pimbo5', 'normal')),
      29: inTurn(stops, cues('plumFelt')),
    },
  },
  /** From Kirro's raised hand over Pimbo's head, back to where it lay. There the scene's takes over. */
  tossedTwig: {
    layers: [
      {
        child: '_300a',
        on: [1, 17],
        pivot: [187, 75],
        keys: {
          ...flight(
            [
              [1, 74, -184, -114, 0.21],
              [4, 52, -198, -165, 0.205],
              [9, 20, -130, -260, 0.2],
              [13, 4, 0, -350, 0.189],
            ],
            ({ more: [turn = 0, scale = 1] }) => ({ turn, scale }),
          ),
          15: { at: [2, -7], turn: -369, ease: 1 },
          18: { at: [0, 0], turn: -360, ease: -1 },
        },
      },
    ],
    scripts: { 0: stops, 18: inTurn(stops, reveals('twig')) },
  },
  mapshadow: still(shadow(45.4, 2.6), shadow(30.3, 21.6), shadow(72, 15), shadow(6.8, 15)),
};
