import type { Symbols } from '../../../library/library.ts';
import type { Layer } from '../../../stage/symbol.ts';
import { picture, poseSheet } from '../../pose-sheet.ts';
import { stops } from '../../scripts.ts';

/**
 * Her hands and arms, with what they hold. The wrist lies at one point on all frames of a sheet, so
 * that a figure may change the hand at the end of an arm and nothing comes off.
 */

/** Frames of `c_finger_3`: what a hand does, or holds. */
export const HAND = {
  resting: 0,
  list: 3,
  iris: 4,
  leaves: 5,
  twig: 6,
  spread: 9,
  open: 10,
  leaf: 11,
  pointing: 12,
  daffodils: 13,
  tulip: 14,
  bent: 16,
  butterfly: 17,
} as const;

/** The daffodils lie in her fist as in `_435a`, which takes over when she has plucked them. */
const DAFFODIL: readonly Layer[] = [
  { child: 'Daffodils', at: [6.3, -3.1], pivot: [2.9, 78.9], turn: -45, scale: 0.798 },
  picture('Bitmap81'),
];

export const hands: Symbols = {
  c_finger_3: poseSheet(18, {
    [HAND.resting]: '_110a',
    [HAND.list]: '_531a',
    [HAND.iris]: '_426a',
    [HAND.leaves]: '_507a',
    [HAND.twig]: '_530a',
    [HAND.spread]: '_137a',
    [HAND.open]: '_132a',
    [HAND.leaf]: [picture('_132a'), picture('Bitmap120')],
    [HAND.pointing]: '_529a',
    [HAND.daffodils]: DAFFODIL,
    [HAND.tulip]: '_427a',
    [HAND.bent]: '_182a',
    [HAND.butterfly]: 'fdvvddddd',
  }),
  c_finger: poseSheet(20, { 1: '_122a', 5: '_123a', 11: '_142a_1' }),
  c_finger_2: poseSheet(21, { 0: '_110a', 5: '_123a', 16: '_124a' }),

  /** The walking outfit, which she puts on before the board and wears to the end. */
  Lhandbaby_2nddress: {
    ...poseSheet(7, { 0: '_138a', 1: '_107a' }),
    // Some figures let it run.
    scripts: { 0: stops },
  },
  gr_2nddress_arm_l: { labels: { shirt: 0 }, layers: [picture('_109a')] },
  legfull01_2nddress: { labels: { pant: 0 }, graphic: true, layers: [picture('_174a')] },
  pembobasket: { graphic: true, layers: [picture('_120a')] },
};
