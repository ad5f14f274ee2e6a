import type { Symbols } from '../library/library.ts';
import { sheet } from './sheet.ts';
import { pimboHome, pimboWalk } from './words.ts';

/**
 * All ten frames have a setting. Frames 1, 4 and 5 share the same size and bubble, though only 5
 * of them is mirrored; a change meant for all three has to be made three times.
 */
const home = sheet({
  frames: 10,
  words: pimboHome,
  mirrored: [3, 5, 6, 7, 8],
  settings: {
    0: { size: 12.5, pitch: 27.5, bubble: [14.7, -9.7, 1.435, 1.49] },
    1: { size: 17, bubble: [14.7, -9.7, 1.19, 1.23] },
    2: { size: 10.4, pitch: 27, bubble: [14.7, -14.1, 1.31, 1.48] },
    3: { size: 13.3, pitch: 33, bubble: [44, -9.7, 1.49, 1.55] },
    4: { size: 17, bubble: [14.7, -9.7, 1.19, 1.23] },
    5: { size: 17, bubble: [14.7, -9.7, 1.19, 1.23] },
    6: { size: 11.2, pitch: 27.5, bubble: [-0.4, -19.2, 1.51, 1.57] },
    7: { size: 13.3, pitch: 33, bubble: [14.7, -9.7, 1.37, 1.42] },
    8: { size: 17, bubble: [15, -7.7, 1.19, 1.24] },
    9: { size: 11.2, pitch: 29, bubble: [6.6, -12, 1.17, 1.29] },
  },
});

const walk = sheet({
  frames: 44,
  words: pimboWalk,
  mirrored: [0, 1, 4, 5, 6, 7, 16, 17, 18, 19, 20, 21, 22, 24, 27, 30, 31, 32, 35, 36, 37, 43],
  settings: {
    0: { size: 11.1, pitch: 29.4, bubble: [16.1, -8.3, 1.304, 1.354] },
    1: { size: 11.7, bubble: [13, -14.3, 1.1, 1.14] },
    4: { size: 10.6, bubble: [14.7, -9.7, 1.3, 1.35] },
    5: { size: 10.7, pitch: 27.9, bubble: [14.7, -9.7, 1.19, 1.23] },
    6: { size: 13.5, bubble: [-11.3, 18.6, 0.91, 0.94] },
    7: { size: 10.9, pitch: 27.9, bubble: [14.7, -9.7, 1.19, 1.23] },
    9: { size: 10.9, bubble: [14.7, 27.8, 0.95, 0.99] },
    10: { size: 10.7, bubble: [14.7, -27.8, 0.96, 1] },
    11: { size: 16.4, bubble: [14.7, -22.5, 0.95, 0.99] },
    12: { size: 11.9, pitch: 23.6, bubble: [14.7, -9.7, 1.19, 1.23] },
    13: { size: 10.9, bubble: [14.7, -9.7, 1.3, 1.35] },
    14: { size: 11.8, bubble: [14.7, -9.7, 1.19, 1.23] },
    15: { size: 10.6, pitch: 26.1, bubble: [14.7, -9.7, 1.19, 1.23] },
    16: { size: 11.8, pitch: 23.6, bubble: [-136.3, -88.5, 0.5, 0.5], picture: '_337a' },
    17: { size: 12, pitch: 32, bubble: [-129.2, -85.6, 0.475, 0.475], picture: '_337a' },
    18: { size: 11.5, pitch: 30.1, bubble: [-225.6, -132.5, -1.29, 1.19] },
    19: { size: 11.7, pitch: 23.6, bubble: [-1.8, -18.4, 1.35, 1.32] },
    20: { size: 13.3, bubble: [-96.9, -14.1, -0.71, 0.69] },
    21: { size: 10, pitch: 27.6, bubble: [-130.4, -126.6, 1.09, 1.07] },
    22: { size: 13.5, pitch: 31.9, bubble: [-1.8, -18.4, 1.48, 1.45] },
    23: { size: 18.8, pitch: 38.8, bubble: [-425.8, -24, -2.28, 2.56] },
    24: { size: 10.1, pitch: 26.5, bubble: [-1.8, -18.4, 1.35, 1.32] },
    25: { size: 16.3, bubble: [-15.8, -9.7, 0.85, 0.89] },
    26: { size: 13.3, bubble: [4.9, -9.7, 1.07, 1.11] },
    27: { size: 11.9, pitch: 30.7, bubble: [14.7, -9.7, 1.25, 1.29] },
    28: { size: 16, bubble: [14.7, -9.7, 1, 1.03] },
    29: { size: 10.7, pitch: 27.9, bubble: [14.7, -9.7, 1.08, 1.12] },
    30: { size: 11.9, bubble: [14.7, -9.7, 1.08, 1.12] },
    31: { size: 11.9, pitch: 25.6, bubble: [14.7, -9.7, 1.08, 1.12] },
    32: { size: 11.9, pitch: 25.7, bubble: [14.7, -9.7, 1.08, 1.12] },
    33: { size: 10.7, pitch: 27.6, bubble: [-11.6, -14.3, 1.09, 1.13] },
    34: { size: 10.2, pitch: 26.3, bubble: [13, -14.3, 1.1, 1.14] },
    35: { size: 13.7, bubble: [13, -5, 0.99, 1.02] },
    36: { size: 10, pitch: 23, bubble: [29.8, -7.6, 1.41, 1.54] },
    37: { size: 12.9, pitch: 33.3, bubble: [-132.4, -4.8, -1.13, 1.24] },
    39: { size: 14.2, bubble: [8.7, 8.8, 1.09, 1.19] },
    40: { size: 14.6, bubble: [8.7, 8.8, 1.09, 1.19] },
    41: { size: 14.3, bubble: [8.7, 8.8, 1.09, 1.19] },
    42: { size: 17.4, bubble: [8.7, 8.8, 1.09, 1.19] },
    43: { size: 10.9, bubble: [14.7, -9.7, 1.3, 1.35] },
  },
});

/** Lines of the walk once more, for a speaker who stands the other way round. */
export const pimboSheets: Symbols = {
  text_pembo_ok: home,
  text_pembo_2ndlevel: walk,
  text_pembo_2ndlevelcopy: sheet({
    frames: 44,
    words: { 37: pimboWalk[37] },
    mirrored: [37],
    settings: {
      37: { size: 13.5, pitch: 34.6, bubble: [-57.8, -27.1, 1.133, 1.243] },
    },
  }),
  text_pembo_2ndlevelcopy2: sheet({
    frames: 44,
    words: { 20: pimboWalk[20] },
    mirrored: [20],
    settings: { 20: { size: 13.3, bubble: [-5.5, 1.8, 0.706, 0.69] } },
  }),
  text_pembo_2ndlevelcopy3: sheet({
    frames: 44,
    words: { 38: pimboWalk[37] },
    settings: {
      38: { size: 10.9, pitch: 23.8, bubble: [8.7, 8.8, 1.089, 1.194] },
    },
  }),
  text_pembo_2ndlevelcopy4: sheet({
    frames: 45,
    words: { 44: pimboWalk[20] },
    mirrored: [44],
    settings: { 44: { size: 13.3, bubble: [-17.9, 28, 0.706, 0.69] } },
  }),
};
