import type { Symbols } from '../../library/library.ts';
import { act } from '../act.ts';
import { legs, STANDS } from './legs.ts';
import { FARMER_BENDING, KNIFE_DOWN } from './rig.ts';

/** A stride's two ends, and the knee that comes through between them. */
const AHEAD = [-13, -2, 16] as const;
const BEHIND = [15, -4, -30] as const;
const PASSING = [-4, -7, -24] as const;

/** `swing` is 1 with the left leg ahead. */
const striding = (swing: 1 | -1) =>
  ({
    whole: [0, 2],
    body: { bow: -5 },
    head: 3,
    left: { arm: -12 * swing + 6, forearm: 14 },
    right: { ...KNIFE_DOWN, arm: 6 * swing - 12 },
  }) as const;

export const walking: Symbols = {
  /** Three long steps on the spot, after which he stands as at rest. */
  farmerStriding: act(FARMER_BENDING, {
    frames: 15,
    keys: {
      0: striding(1),
      2: { whole: [0, -2] },
      4: striding(-1),
      6: { whole: [0, -2] },
      9: striding(1),
      11: { whole: [0, -1.5] },
      13: { all: 'rest', right: KNIFE_DOWN, ease: 0.5 },
    },
    things: legs(
      { 0: AHEAD, 2: STANDS, 4: BEHIND, 6: PASSING, 9: AHEAD, 13: STANDS },
      { 0: BEHIND, 2: PASSING, 4: AHEAD, 6: STANDS, 9: BEHIND, 11: PASSING, 13: STANDS },
    ),
  }),
};
