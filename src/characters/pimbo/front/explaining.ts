import type { Key, SymbolData } from '../../../stage/symbol.ts';
import { type Figure, layersOf } from '../../figure.ts';
import { leftArm, rightArm } from './arms.ts';
import { headBy, posed } from './figure.ts';
import { LIPS } from './mouths.ts';
import { swinging } from './swing.ts';

/** Mouth shapes by frame. */
const WORDS = {
  15: 3,
  17: LIPS.awe,
  19: 9,
  21: LIPS.awe,
  24: LIPS.smile,
  27: 9,
  29: LIPS.awe,
  32: LIPS.smile,
};

/** Seen from the front, she leans over and talks with her left hand: it turns over and back again. */
export function explaining(figure: Figure): SymbolData {
  const leaning = {
    ...headBy(figure, 16, 1, 6.2),
    body: { at: [2.9, 41.4], skew: [3.5, 0] } satisfies Key,
  };
  const { mouth, ...others } = leaning as typeof leaning & { mouth: Key };
  const speaking = Object.fromEntries(
    Object.entries(WORDS).map(([frame, shape]) => [frame, { frame: shape }]),
  );
  return {
    frames: 33,
    layers: layersOf(
      figure,
      posed(figure, { 12: others, 24: others, 32: {} }),
      {
        mouth: {
          keys: { ...speaking, 12: mouth, 24: { ...mouth, frame: LIPS.smile }, 32: 'rest' },
        },
      },
      swinging(rightArm, {
        0: {},
        12: { arm: 3, forearm: 6, by: [7, 0] },
        24: { arm: 3, forearm: 6, by: [7, 0] },
        32: {},
      }),
      swinging(leftArm, {
        0: { arm: 8, forearm: 92, hand: -25, palm: true },
        12: { arm: 14, forearm: 118, hand: 40, palm: true, by: [7, 0] },
        18: { arm: 11, forearm: 106, hand: -30, palm: true, by: [7, 0] },
        24: { arm: 14, forearm: 118, hand: 40, palm: true, by: [7, 0] },
        32: { arm: 8, forearm: 92, hand: -25, palm: true },
      }),
      { leftHand: { frame: 10 } },
    ),
  };
}
