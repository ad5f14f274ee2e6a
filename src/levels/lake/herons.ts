/*
 * Sways a wading heron, each part moving about its own place while the first picture stays still.
 */
import type { Point } from '../../characters/geometry.ts';
import type { Symbols } from '../../library/library.ts';
import { picture } from '../../library/picture.ts';
import type { Layer, Pose } from '../../stage/symbol.ts';
import { onTwos } from './on-twos.ts';

/**
 * The peak comes on frame 21 and rest on 44, the last of the 45 frames given to onTwos, so the end
 * matches the start.
 */
const wading = (child: string, at: Point, peak: Pose): Layer => ({
  child,
  at,
  keys: { 21: peak, 44: 'rest' },
});

export const herons: Symbols = {
  /** Standing in the water. */
  heronWading: onTwos('gg', 45, 1),
  gg: {
    layers: [
      picture('_558a', 0.25, 164.5, 407.6),
      { ...wading('her_leg_00', [185.6, 408.6], { skew: [-2.1, 0] }), pivot: [0, 98] },
      wading('hir_body_', [171.8, 156.7], { at: [168.6, 155.4], turn: -3.2 }),
      wading('hir_wing_01', [197.9, 197.9], { at: [195.6, 197.5], turn: -3.7 }),
      wading('hir_head', [69.3, 38.8], { at: [62.2, 48], turn: -9 }),
    ],
  },
};
