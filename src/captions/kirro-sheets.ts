/*
 * Lays out Kirro's lines on three sheets, one for home, one for the walk and one for the butterfly
 * story. The wording comes from words.ts, while the size of the letters and the place of the
 * bubble are set here for each frame. Frame numbers tie it all together: the same number picks the
 * words, the setting and the mark for mirroring, and kirro-poppers.ts asks for it as `line`.
 */
import type { Symbols } from '../library/library.ts';
import { sheet } from './sheet.ts';
import { butterflyStory, kirroHome, kirroWalk } from './words.ts';

/**
 * Frames count from 0, so the butterfly sheet needs 26 of them to reach its one line at 25.
 * Renumbering a frame means changing its words, its setting, its marks and each popper that names
 * it. The two frames marked upsideDown, 8 and 37, also have a negative last number in their
 * bubble, -1.1. A negative third number goes with a mirrored frame on the walk, as at 13, but
 * frame 3 at home has one without being mirrored.
 */
export const kirroSheets: Symbols = {
  texb_teacher: sheet({
    frames: 6,
    words: kirroHome,
    settings: {
      0: { size: 9.8, pitch: 25.2, bubble: [14.7, -9.7, 1.245, 1.293] },
      2: { size: 9.7, pitch: 25.1, bubble: [14.7, -9.7, 1.19, 1.23] },
      3: { size: 8.6, pitch: 23.9, bubble: [-216.9, -7.8, -1.33, 1.45] },
      4: { size: 10.8, bubble: [8.1, -7.8, 0.91, 0.99] },
      5: { size: 11.7, bubble: [0.6, -1.3, 0.77, 0.8] },
    },
  }),
  texb_2ndlevel: sheet({
    frames: 38,
    words: kirroWalk,
    mirrored: [3, 4, 5, 6, 10, 13, 14, 15, 17, 19, 20, 21, 23, 24, 25, 27, 29, 32, 34, 35],
    upsideDown: [8, 37],
    settings: {
      0: { size: 10.6, bubble: [14.7, -9.7, 1.186, 1.231] },
      1: { size: 10.7, pitch: 26.8, bubble: [14.7, -9.7, 1.186, 1.231] },
      3: { size: 12.4, bubble: [14.7, -9.7, 1.186, 1.231] },
      4: { size: 10.7, bubble: [14.7, -9.7, 1.186, 1.231] },
      5: { size: 10, pitch: 21, bubble: [8.1, -7.8, 1.26, 1.38] },
      6: { size: 11.1, pitch: 23.6, bubble: [14.7, -9.7, 1.07, 1.11] },
      8: { size: 8.2, pitch: 21, bubble: [-1, 50.4, 1.26, -1.1] },
      9: { size: 8.3, pitch: 19.1, bubble: [8.1, -7.8, 1.26, 1.38] },
      10: { size: 11.8, pitch: 29.3, bubble: [19, -26.1, 1.14, 1.24] },
      13: { size: 11.8, pitch: 24.8, bubble: [-270.5, -49.9, -1.19, 1.23] },
      14: { size: 13, pitch: 34.1, bubble: [14.7, -9.7, 1.19, 1.23] },
      15: { size: 9.9, pitch: 21.5, bubble: [-267.1, -27, -1.19, 1.23] },
      17: { size: 9.8, pitch: 23.3, bubble: [-332.4, -72.5, -1.39, 1.52] },
      18: { size: 11.2, pitch: 23.5, bubble: [24.7, -19.1, 1.03, 1.07] },
      19: { size: 13.5, bubble: [13.4, -50.5, 0.95, 0.99] },
      20: { size: 11.5, pitch: 29.2, bubble: [8.1, -7.8, 1.13, 1.23] },
      21: { size: 8.7, pitch: 21, bubble: [8.1, -7.8, 1.26, 1.38] },
      22: { size: 9.8, pitch: 24.6, bubble: [0.8, -52, 1.33, 1.45] },
      23: { size: 11.3, pitch: 30.9, bubble: [54.5, -29.7, 1.71, 1.81] },
      24: { size: 10.3, pitch: 23.8, bubble: [-8.8, 1.5, 1.09, 1.16] },
      25: { size: 9.4, pitch: 25.4, bubble: [8.1, -7.8, 1.26, 1.38] },
      26: { size: 8.4, pitch: 22, bubble: [37, 0.4, 1.19, 1.3] },
      27: { size: 10.9, pitch: 22.9, bubble: [8.1, -7.8, 1.33, 1.45] },
      29: { size: 12.2, pitch: 29.6, bubble: [-311.2, -51.7, -1.14, 1.24] },
      30: { size: 12.8, bubble: [22.8, -7.8, 1.31, 1.43] },
      31: { size: 11.4, pitch: 29.9, bubble: [8.1, -7.8, 1.14, 1.24] },
      32: { size: 13.5, bubble: [8.1, -7.8, 1.26, 1.38] },
      33: { size: 13.4, pitch: 28.1, bubble: [-16.4, -7.8, 1.01, 1.1] },
      34: { size: 11.5, bubble: [-279.8, -47.7, -1.01, 1.1] },
      35: { size: 11.4, pitch: 30.4, bubble: [8.1, 5.8, 1.26, 1.38] },
      37: { size: 10.2, pitch: 23, bubble: [-28.3, 50.4, 0.93, -1.1] },
    },
  }),
  texb_2ndlevelcopy: sheet({
    frames: 26,
    words: { 25: butterflyStory },
    mirrored: [25],
    settings: {
      25: { size: 8.3, pitch: 22.5, bubble: [-21.9, 1.9, 0.972, 1.031] },
    },
  }),
};
