/*
 * Plays the frog's leap as one timeline: crouch, take-off, flight and landing run inside a nested
 * clip for frames 0 to 11, and on frame 12 a seated frog and its shadow take over. That frame
 * stops first and then gives the cue clickOnFrog. The nested clip is stepped with its parent and
 * does not loop, so its poses keep time with the sound on frame 7. Legs are laid between joints,
 * which lets other poses reuse them.
 */
import { angleOf, lengthOf, minus, type Point } from '../../characters/geometry.ts';
import { cues, inTurn, plays, stops } from '../../characters/scripts.ts';
import type { Symbols } from '../../library/library.ts';
import { still } from '../../library/picture.ts';
import type { Layer, Script } from '../../stage/symbol.ts';
import { SEATED } from './frog.ts';

/** A part of a leg, drawn level and `length` long between its joints, laid from one joint to the next. */
const bone = (child: string, length: number, from: Point, to: Point): Layer => ({
  child,
  at: from,
  pivot: [-length / 2, 0],
  turn: angleOf(minus(to, from)),
  scale: [lengthOf(minus(to, from)) / length, 1.2],
});

/**
 * Foot first and thigh last, so each upper part covers the joint below it. Neighbouring bones
 * share a joint, and each is stretched to fit: a hip at -8, 22 and a knee at -27, 9 lie about 23
 * apart, so the 18 long thigh is scaled to about 1.28.
 */
export const hindLeg = (hip: Point, knee: Point, heel: Point, toes: Point): Layer[] => [
  bone('fleg', 12, heel, toes),
  bone('flegdown', 18, knee, heel),
  bone('flegup', 18, hip, knee),
];

/**
 * The bank shadow belongs to FROGJUMP, the clip round this one, whose frame 1 shows both it and
 * the whole leap. No key there could remove it midway, so it is hidden from here. Without a shadow
 * in the container nothing happens.
 */
const leavesItsShadow: Script = (clip) => {
  const shadow = clip.container.find('shadow');
  if (shadow) shadow.visible = false;
};

/**
 * The pivot lies level with the feet, so squashing and stretching leave them on the ground. The
 * head, 40.8 above it, stands at about 43 with scale 1.056 and drops to about 35 with 0.85.
 */
const CROUCH = { child: 'Symbol9bmnb', pivot: [-1.7, 29.8] } as const;

/** The frog's leap from the bank to the lily pad. */
export const frogLeap: Symbols = {
  FROGA: {
    layers: [
      { child: 'junpmm', on: [0, 11], at: [35.3, 83], scale: 1.102, mode: 'step', loop: false },
      { child: 'shadoqw', on: 12, at: [-124.6, 43.3], scale: 0.75 },
      { child: 'FROJJUM', on: 12, at: [-123.7, 12.6], ...SEATED },
    ],
    scripts: {
      1: leavesItsShadow,
      7: plays('frogJumpSND', 'frogJumpSound'),
      12: inTurn(stops, cues('clickOnFrog')),
    },
  },
  junpmm: {
    frames: 14,
    layers: [
      {
        ...CROUCH,
        on: [
          [0, 2],
          [9, 12],
        ],
        at: [-7.3, -8],
        scale: [0.905, 1.056],
        keys: {
          1: { scale: [1.1, 0.85] },
          2: { at: [-5, -8], scale: [0.8, 1.3], turn: -5 },
          9: { at: [-147.3, -34.5], scale: [1.213, 0.8], turn: 0, cut: true },
          12: { at: [-146.6, -34.3], scale: [0.905, 1.056] },
        },
      },
      {
        child: 'Symbol1mm1',
        on: [3, 8],
        keys: {
          3: { at: [-15.3, -70], turn: 55 },
          4: { at: [-30, -101.8], turn: 42 },
          6: { at: [-70, -124], turn: 8 },
          7: { at: [-95, -118], turn: -17.7 },
          8: { at: [-124, -92], turn: -36 },
        },
      },
    ],
  },
  /** Crouching, from the front. */
  Symbol9bmnb: still(
    ...hindLeg([-8, 22], [-27, 9], [-19, 27], [-32, 29]),
    ...hindLeg([6, 22], [25, 9], [17, 27], [30, 29]),
    { child: 'bnfbody', at: [-1.7, 16], scale: 1.25 },
    { child: 'fhand', at: [-10, 23], scale: [1.1, 1.2] },
    { child: 'fhand2', at: [6, 26], scale: [1.1, 1.3] },
    { child: 'fhead', at: [-3, -11], scale: 1.3 },
  ),
  /** Stretched out level, head to the left. */
  Symbol1mm1: still(
    ...hindLeg([12, -2], [31, -8], [48, -3], [61, -7]),
    { child: 'fhand2', at: [-18, 12], turn: 62, scale: [1.1, 1.7] },
    ...hindLeg([12, 5], [29, 13], [48, 10], [61, 15]),
    { child: 'fbodycopy', at: [2, 2], turn: -90, scale: [1.35, 1.6] },
    { child: 'fhand2', at: [-9, 17], turn: 40, scale: [1.1, 1.7] },
    { child: 'fhead', at: [-22, -12], scale: 1.3, turn: -12 },
  ),
};
