/*
 * Builds a 33-frame gesture on the front-view rig: the lean is reached on frame 12 and undone by
 * 32, the last frame, while the mouth has keys of its own in between.
 */
import type { SymbolData } from '../../../stage/symbol.ts';
import { act } from '../../act.ts';
import { type Figure, madeOf, type Turns } from '../../rig.ts';
import { FROM_THE_FRONT, LIPS, OPEN_HAND } from './rig.ts';

const HELD_OUT: Turns = { arm: 8, forearm: 92, hand: 21 };
/**
 * Serves frames 12 and 24. Its `by` equals the right arm's on frame 12, so both shoulders shift
 * alike in the lean.
 */
const TURNED_OVER: Turns = { arm: 14, forearm: 118, hand: 86, by: [7, 0] };

/** Seen from the front, she leans over and talks with her left hand: it turns over and back again. */
export const explaining = (figure: Figure): SymbolData =>
  act(madeOf(FROM_THE_FRONT, figure), {
    frames: 33,
    parts: { body: { keys: { 12: { at: [2.9, 41.4], skew: [3.5, 0] }, 24: {}, 32: 'rest' } } },
    keys: {
      0: { left: HELD_OUT, leftHand: OPEN_HAND },
      12: { head: [16, 1, 6.2], left: TURNED_OVER, right: { arm: 3, forearm: 6, by: [7, 0] } },
      15: { mouth: LIPS.open },
      17: { mouth: LIPS.awe },
      18: { left: { arm: 11, forearm: 106, hand: 16, by: [7, 0] } },
      19: { mouth: LIPS.shout },
      21: { mouth: LIPS.awe },
      24: { all: 'hold', left: TURNED_OVER, mouth: 'rest' },
      27: { mouth: LIPS.shout },
      29: { mouth: LIPS.awe },
      32: { all: 'rest', left: HELD_OUT, mouth: 'rest' },
    },
  });
