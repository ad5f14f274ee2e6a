import type { Symbols } from '../../library/library.ts';
import type { Layer } from '../../stage/symbol.ts';
import { picture, poseSheet } from '../pose-sheet.ts';

/**
 * Her hands and arms, with what they hold. The wrist lies at one point on all frames of a sheet, so
 * that a figure may change the hand at the end of an arm and nothing comes off.
 */

/** The daffodil lies in the fingers, the thumb over its stalk. */
const DAFFODIL: readonly Layer[] = [
  { child: 'Daffodils', turn: -95, scale: 0.682 },
  picture('Bitmap81'),
];

export const hands: Symbols = {
  /** Front view, at rest on frame 0 and talking on 10. */
  c_finger_3: poseSheet(18, {
    0: '_110a',
    3: '_531a',
    4: '_426a',
    5: '_507a',
    6: '_530a',
    9: '_137a',
    10: '_132a',
    11: [picture('_132a'), picture('Bitmap120')],
    12: '_529a',
    13: DAFFODIL,
    14: '_427a',
    16: '_182a',
    17: 'fdvvddddd',
  }),
  c_finger: poseSheet(20, { 1: '_122a', 5: '_123a', 11: '_142a_1' }),
  c_finger_2: poseSheet(21, { 0: '_110a', 5: '_123a', 16: '_124a' }),
  /** Three-quarter view: the near hand rests on frame 0, the far one on 8. */
  bpaw: poseSheet(39, {
    0: [{ child: '_110a', at: [15.35, -12.2], scale: 0.212, skew: [24, -156] }],
    4: '_450a',
    5: '_219a',
    6: '_345a',
    7: '_220a',
    8: '_214a',
    9: '_218a',
    16: '_574a',
    17: '_278a',
    18: '_538a',
    19: '_539a',
    20: '_222a',
    21: '_276a',
    22: '_277a',
    23: 'cdscc',
    24: '_451a',
    25: '_304a',
    27: '_309a',
    28: '_312a',
    29: '_313a',
    // Two of Kirro's pictures, turned to Pimbo's far hand: thumb up, and speaking.
    30: [{ child: '_235a', at: [14.4, -13], scale: 0.325, skew: [0, -180] }],
    31: '_305a',
    32: '_333a',
    33: '_585a',
    34: '_575a',
    35: '_586a',
    36: [{ child: '_271a', at: [-19.9, -6.7], scale: 0.287, turn: -33 }],
    37: '_576a',
    38: '_275a',
  }),
  bpaw_withpabales: poseSheet(4, { 0: '_306a', 1: '_316a', 2: '_317a', 3: '_304a' }),
  bhand1: poseSheet(5, { 0: '_213a', 3: '_211a' }),
  barm: poseSheet(8, { 4: '_210a' }),

  /** The walking outfit, which she puts on before the board and wears to the end. */
  Lhandbaby_2nddress: {
    ...poseSheet(7, { 0: '_138a', 1: '_107a' }),
    // Some figures let it run.
    scripts: { 0: (hand) => hand.stop() },
  },
  gr_2nddress_arm_l: { labels: { shirt: 0 }, graphic: true, layers: [picture('_109a')] },
  legfull01_2nddress: { labels: { pant: 0 }, graphic: true, layers: [picture('_174a')] },
  pembobasket: { graphic: true, layers: [picture('_120a')] },
};
