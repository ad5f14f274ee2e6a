/*
 * Draws a door of two frames that starts stopped on the shut one.
 */
import type { Symbols } from '../../library/library.ts';
import { picture } from '../../library/picture.ts';
import { stoppedAsOne } from '../../library/whole.ts';

/**
 * `_148a` stays on both frames; on the open one it is moved, made smaller and mirrored by its key.
 */
export const door: Symbols = {
  /** The bathroom's: shut, then open. */
  bathdoor: {
    layers: [
      picture('_144a', 0.5, -78.2, -124),
      picture('_145a', 0.5, -56.4, -101.5, { on: 0 }),
      picture('_147a', 0.5, -56.4, -101.7, { on: 1 }),
      picture('_146a', 0.5, -57, -91.6, { on: 1 }),
      picture('_148a', 0.25, 17.2, 12.1, {
        keys: { 1: { at: [9.4, 11.2], scale: 0.17, skew: [0, 180] } },
      }),
    ],
    scripts: { 0: stoppedAsOne },
  },
};
