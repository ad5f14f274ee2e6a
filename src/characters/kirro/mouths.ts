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
export const LIPS = { resting: 2, smiling: 6, tense: 12 } as const;

const shapes = (open: string) =>
  mouths(23, [
    [0, REST],
    [LIPS.smiling, open],
    [LIPS.tense, '_53a'],
    [14, '_54a'],
    [15, '_55a'],
  ]);

export const mouthClips: Symbols = {
  Kirsylips: shapes(SMILE),
  /** The same with lips that are round the neck of a bottle in place of the smile. */
  Kirsylipscopy: shapes('_581a'),
  /** She chews. */
  Kirsylipseat: mouths(6, [
    [0, REST],
    [3, SMILE],
  ]),
  /** She talks. */
  Kirsylipsing: mouths(26, [
    [0, REST],
    [6, SMILE],
    [11, REST],
    [15, '_54a'],
    [19, SMILE],
    [23, '_63a'],
  ]),
};
