import type { Symbols } from '../../library/library.ts';
import type { SymbolData } from '../../stage/symbol.ts';
import { picture } from '../pose-sheet.ts';

const REST = '_51a';
const SMILE = '_52a';

/** Each mouth shows from its frame on until the next one comes. */
const mouths = (frames: number, shapes: readonly [from: number, shape: string][]): SymbolData => ({
  frames,
  layers: shapes.map(([from, shape], i) =>
    picture(shape, [from, (shapes[i + 1]?.[0] ?? frames) - 1]),
  ),
});

/** Frames of `Kirsylips`. */
export const RESTING = 2;
export const SMILING = 6;
export const TENSE = 12;

/** Frames of `Kirsylipsing`, after which she begins again. */
export const TALK = 26;

export const mouthClips: Symbols = {
  Kirsylips: mouths(23, [
    [0, REST],
    [SMILING, SMILE],
    [TENSE, '_53a'],
    [14, '_54a'],
    [15, '_55a'],
  ]),
  /** She talks. */
  Kirsylipsing: mouths(TALK, [
    [0, REST],
    [6, SMILE],
    [11, REST],
    [15, '_54a'],
    [19, SMILE],
    [23, '_63a'],
  ]),
};
