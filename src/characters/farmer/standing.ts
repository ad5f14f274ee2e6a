import type { Symbols } from '../../library/library.ts';
import { moods } from '../mood.ts';
import { FARMER, HAND, KNIFE_DOWN } from './rig.ts';

const WITH_KNIFE = {
  stands: { right: KNIFE_DOWN },
  peak: { right: { ...KNIFE_DOWN, arm: KNIFE_DOWN.arm - 3 } },
} as const;
const EMPTY_HANDED = { stands: { rightHand: HAND.empty } } as const;

/** He holds a piece of cane before his shirt, where it is seen. */
export const WITH_CANE = { to: [-36, 30], elbow: [-42, 4], turn: -14 } as const;

const HOLDING = {
  stands: { rightHand: HAND.empty, leftHand: HAND.sugarcane, left: WITH_CANE },
  front: ['leftForearm', 'leftHand'],
} as const;

/** He waits, at ease or frowning: with his knife, with nothing, with a piece of cane. */
export const standing: Symbols = moods(
  FARMER,
  {},
  {
    farmer_NORMAL: ['normal', WITH_KNIFE],
    farmer_tence: ['tense', WITH_KNIFE],
    farmer_NORMALwithoutknife: ['normal', EMPTY_HANDED],
    farmer_tencewithoutknife: ['tense', EMPTY_HANDED],
    farmer_NORMALcopy: ['normal', HOLDING],
    farmer_tencecopy: ['tense', HOLDING],
    farmer_laugh: ['laugh', WITH_KNIFE],
  },
);
