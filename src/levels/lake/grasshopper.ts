/*
 * Moves the grasshopper and its shadow in two separate layers over one timeline. It waits on frame
 * 0 until it is played, buzzes in the middle of each hop, and on frame 37, after the last key,
 * stops and cues clapPimbo.
 */
import { cues, inTurn, plays, stops } from '../../characters/scripts.ts';
import type { Symbols } from '../../library/library.ts';

const buzzes = plays('insect2SND', 'insectSound2');

/**
 * The shadow is smallest and faintest on frames 8 and 28, the same frames that buzz, so a hop that
 * is retimed needs all three changed together. An empty key holds the pose before it, as from 14
 * to 17.
 */
export const grasshopper: Symbols = {
  /** Two hops from the left edge to the children's feet. The scene shows it mirrored and tilted by 30 degrees. */
  GRASSHOPPERWNTRY: {
    layers: [
      {
        child: 'shadow',
        at: [-8.6, 24.1],
        scale: [0.859, 0.558],
        turn: -29.5,
        pivot: [35.5, 13.4],
        keys: {
          2: { at: [-10.6, 25.6] },
          8: { at: [-115.2, 69.5], scale: [0.43, 0.28], alpha: 0.371 },
          14: { at: [-219.8, 113.3], scale: [0.86, 0.56], alpha: 1 },
          20: {},
          28: { at: [-293.9, 170.7], scale: [0.46, 0.28], alpha: 0.059 },
          35: { at: [-378.5, 236.2], scale: [1, 0.56], alpha: 1 },
        },
      },
      {
        child: 'grasshopper',
        at: [-10.6, 25.6],
        turn: 15,
        keys: {
          2: {},
          4: { at: [-57.3, -10], turn: 25.8 },
          8: { at: [-163.7, -56.9], turn: 22.5 },
          10: { at: [-213.8, -25.4], turn: -27.3 },
          14: { at: [-224.6, 100.6], turn: -28.6 },
          // It gathers itself for the second hop.
          17: {},
          20: { at: [-222.6, 104], scale: [1.06, 0.75] },
          21: { at: [-258.5, 75.7], turn: 20.5, scale: 1 },
          24: { at: [-305.2, 47.8], turn: 6.3 },
          28: { at: [-375.5, 39.2], turn: -12.4 },
          30: { at: [-401.6, 85], turn: -52.7 },
          32: { at: [-403.5, 138.6], turn: -54.6 },
          35: { at: [-391.9, 218.2], turn: -30.3 },
          36: { at: [-384.2, 224.7] },
        },
      },
    ],
    scripts: { 0: stops, 8: buzzes, 28: buzzes, 37: inTurn(stops, cues('clapPimbo')) },
  },
};
