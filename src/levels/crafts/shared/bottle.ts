import { HAND } from '../../../characters/pimbo/side/rig.ts';
import { gripping } from '../../shared/handiwork.ts';
import { PIMBO_AT_TABLE } from './figures.ts';

/** Each of Pimbo's drops falls for so many frames, and is a spot of glue from the next. */
export const FALLS = 7;

/** The glue in one of Pimbo's hands, for `gluing`. */
export const bottleIn = (arm: 'near' | 'far') =>
  ({
    arm,
    tipAt: gripping(PIMBO_AT_TABLE, arm, { frame: HAND.glue, tip: [34.3, 13.7] }),
    hands: [HAND.glue, HAND.squeezingGlue],
    height: 16,
    falls: FALLS,
    size: 1.6,
  }) as const;
