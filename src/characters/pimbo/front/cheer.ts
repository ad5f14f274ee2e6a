import type { Key, SymbolData } from '../../../stage/symbol.ts';
import { act, type Staging } from '../../act.ts';
import { opposite } from '../../arm.ts';
import { type Figure, madeOf, type Turns } from '../../rig.ts';
import { FROM_THE_FRONT, HAND, LIPS } from './rig.ts';

/** The left arm, its palm towards us: ready, wound up, thrown up, half-way down. */
const READY: Turns = { arm: 42, forearm: 126, hand: 44, by: [6, 3] };
const WOUND_UP: Turns = { arm: 34, forearm: 134, hand: 44, by: [7, 6] };
const HIGH: Turns = { arm: 87, forearm: 52, hand: 44, by: [8, -5] };
const HALF_WAY: Turns = { arm: 57, forearm: 98, hand: 44, by: [7, 1] };

const SPREAD = { frame: HAND.spread, palm: true } as const;

interface Cheer extends Staging<'left' | 'right', string> {
  /** Her trunk when her hands are up ... */
  stretched: Key;
  /** ... and, if she bounces, before the first throw and between the two. */
  bounces?: readonly [before: Key, between: Key];
  /** Her right hand is full, and only rises with its shoulder. */
  oneHand?: boolean;
  /** She still laughs on the last frame. */
  beams?: boolean;
}

/** Seen from the front, she throws her hands up twice. The second throw may be repeated from "ani1". */
export function cheer(figure: Figure, how: Cheer): SymbolData {
  const { stretched, bounces, oneHand, beams, parts, ...staging } = how;
  const arms = (left: Turns, rise = 0) => ({
    left,
    right: oneHand ? ({ by: [0, -rise] } as const) : opposite(left),
  });
  const up = { head: [0, -5.7, 0.5], ...arms(HIGH, 3), ease: 0.5 } as const;
  const [before = 'rest', between = stretched] = bounces ?? [];
  return act(madeOf(FROM_THE_FRONT, figure), {
    frames: 40,
    labels: { ani1: 13 },
    parts: {
      body: { keys: { 7: before, 13: stretched, 22: between, 30: stretched, 39: 'rest' } },
      ...parts,
    },
    keys: {
      0: { ...arms(READY), leftHand: SPREAD, ...(!oneHand && { rightHand: SPREAD }) },
      7: { head: [2, 4.7, 3.5], ...arms(WOUND_UP), mouth: LIPS.joy },
      13: up,
      22: { head: bounces ? [0, -1.8, 0.5] : 'hold', ...arms(HALF_WAY, 3) },
      30: up,
      39: { head: 'rest', ...arms(READY), mouth: beams ? LIPS.joy : 'rest' },
    },
    ...staging,
  });
}
