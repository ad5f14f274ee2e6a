/*
 * Builds the farmer's caption sheet from his lines, under the symbol name texb_3rdlevel.
 */
import type { Symbols } from '../library/library.ts';
import { sheet } from './sheet.ts';
import { farmer } from './words.ts';

/**
 * Frames 0, 1 and 2 carry both a setting and the mirrored mark.
 */
export const farmerSheet: Symbols = {
  texb_3rdlevel: sheet({
    frames: 11,
    words: farmer,
    mirrored: [0, 1, 2],
    settings: {
      0: { size: 10.7, pitch: 21.1, bubble: [14.7, -11.4, 1.21, 1.256] },
      1: { size: 11.8, pitch: 30.6, bubble: [14.7, -9.7, 1.19, 1.23] },
      2: { size: 11.2, pitch: 30.8, bubble: [14.7, -9.7, 1.19, 1.23] },
    },
  }),
};
