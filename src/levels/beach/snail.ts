/*
 * Draws a snail in two poses, withdrawn on frame 0 and emerged on frame 1, and stops on the first
 * until it is sent on.
 */
import { stops } from '../../characters/scripts.ts';
import type { Symbols } from '../../library/library.ts';
import { picture } from '../../library/picture.ts';
import { shape } from '../../library/shape.ts';

/** The mouth of its shell, and all that lies before it. */
const OUTSIDE = shape('M-66 -30H-19V6C-15 7 -14.4 21 -19 22V30H-66Z', '#000');

/**
 * Frame 1 enters `snallgoout` at 9, its last key, where the body has reached full size without
 * skew. The mask keeps the body from showing beyond the shell's mouth.
 */
export const snail: Symbols = {
  /** In its shell, then out. */
  snail: {
    layers: [
      picture('_45a', [0.212, 0.136], -25.7, 11.7, { on: 0 }),
      picture('_347a', 0.25, -26.5, -35, { on: 0 }),
      { child: 'snallgoout', on: 1, mode: 'step', frame: 9 },
    ],
    scripts: { 0: stops },
  },
  snallgoout: {
    layers: [
      picture('_347a', 0.25, -33.5, -27.5),
      { child: OUTSIDE, mask: 'outside' },
      {
        child: 'snallbody',
        within: 'outside',
        at: [-16.4, 17.3],
        scale: [0.439, 0.284],
        skew: [-60.5, -52.5],
        keys: { 9: { at: [-31.5, 0.4], scale: 1, skew: [0, 0], ease: 1 } },
      },
    ],
  },
};
