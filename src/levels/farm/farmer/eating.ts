/*
 * Animates the farmer eating a piece of cane to show Pimbo how. `holding` sets both fists by one
 * distance below his teeth, and `tear` turns that into a group of keys, used once for each strip
 * of skin. The peeling prop, the crunches and Pimbo's clapping are timed to those keys. At the end
 * the clapping is silenced and he goes back to `normal`.
 */
import { act } from '../../../characters/act.ts';
import { FARMER, HAND, LIPS } from '../../../characters/farmer/rig.ts';
import type { Moments } from '../../../characters/rig.ts';
import { goes, growsHappy, plays, sends } from '../../../characters/scripts.ts';
import { quiet } from '../../../controller/steps.ts';
import type { Symbols } from '../../../library/library.ts';
import { crunch, PIECE, pulp } from '../sugarcane.ts';

type Keys = Moments<'left' | 'right'>;

/** The piece lies across between his fists, so far below his teeth. */
const holding = (below: number) =>
  ({
    left: { to: [-37, -22 + below], elbow: [-45, 5 + below * 0.1], turn: -152 },
    right: { to: [24, -23 + below], elbow: [42, 8 + below * 0.1], turn: 140 },
  }) as const;

/** He sets his teeth into the skin, and tears: his head goes up and back, his hands go down. */
const tear = (on: number, takes: number): Keys => ({
  [on - 5]: { mouth: LIPS.laugh },
  [on]: { ...holding(0), head: -3, body: { height: 0.99 }, eyes: 'shut', mouth: LIPS.ajar },
  [on + 2]: 'hold',
  [on + takes]: { ...holding(20), head: 11.7, body: { height: 1.01, lean: 1.5 }, ease: 1 },
});

/**
 * The mouth opens on each of these frames and closes 3 later, so 54 closes on 57. The nods on 57
 * and 71 fall on two of the closings.
 */
const CHEWS = [54, 61, 68, 75];

/**
 * Runs on frame 39, when the second strip is off. The clap sound begun here is silenced by the
 * clip's `ends`.
 */
const pimboClaps = [growsHappy, plays('clapSND', 'clapSound', true), sends('pimbo6', 'clap')];

/**
 * `tear(8, 8)` makes keys 3, 8, 10 and 16, and `tear(30, 9)` makes 25, 30, 32 and 39; the crunches
 * on 8 and 30 match the bites. The skin keeps pace: from frame 1 on 10 it reaches 1 + 13 = 14 on
 * 23, and from 15 on 31 it reaches 29 on 45. The last chew also makes a key 78, which the one
 * written out below replaces, so that one must repeat the closed mouth.
 */
export const eating: Symbols = {
  /** He shows how it is done: two strips of skin off with the teeth, a bite, and the pulp spat out. */
  farmer_eatsugarcan: act(FARMER, {
    frames: 112,
    front: ['leftForearm', 'rightForearm', 'leftHand', 'rightHand'],
    keys: {
      0: { ...holding(26), leftHand: HAND.fist, rightHand: HAND.fist },
      ...tear(8, 8),
      23: { all: 'hold', eyes: 'still' },
      ...tear(30, 9),
      43: { eyes: 'still', mouth: LIPS.laugh },
      48: { ...holding(0), head: -2, body: 'rest', mouth: LIPS.ajar },
      50: { all: 'hold', mouth: LIPS.smile, eyes: 'shut' },
      52: { rightHand: HAND.empty },
      ...Object.fromEntries(
        CHEWS.flatMap((on) => [
          [on, { mouth: LIPS.ajar }],
          [on + 3, { mouth: LIPS.smile }],
        ]),
      ),
      58: { left: { to: [-40, 14], elbow: [-44, 6], turn: -100 }, head: -6 },
      66: { right: 'rest', eyes: 'open', ease: 0.6 },
      78: { left: 'rest', leftHand: HAND.empty, mouth: LIPS.smile, head: 'hold' },
      92: { head: 4 },
      111: 'rest',
    },
    nods: [57, 71],
    things: [
      {
        child: 'sugarcanskinremove',
        in: 'left',
        seenOn: 8,
        on: [0, 77],
        at: [-7, -32],
        pivot: PIECE,
        scale: [1.15, 0.9],
        turn: 11,
        frame: 0,
        keys: {
          10: { mode: 'step', frame: 1 },
          23: { mode: 'held', frame: 14 },
          31: { mode: 'step', frame: 15, loop: false },
          45: { mode: 'held', frame: 29 },
          58: { frame: 29 },
          77: { alpha: 0, ease: -1 },
        },
      },
      { ...pulp([-12, -32], 0.7), on: [62, 89] },
    ],
    scripts: { 8: crunch, 30: crunch, 39: pimboClaps },
    ends: [quiet('clapSND'), goes('normal')],
  }),
};
