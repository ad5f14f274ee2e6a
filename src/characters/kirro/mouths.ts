import type { Symbols } from '../../library/library.ts';
import type { PictureId } from '../../library/places.ts';
import type { SymbolData } from '../../stage/symbol.ts';
import { picture } from '../pose-sheet.ts';
import { mild, mindfulLips } from '../sympathy.ts';

const REST = '_51a';
const SMILE = '_52a';
const TENSE = '_53a';
const OPEN = '_54a';
const ROUND = '_63a';

/** Each mouth shows from its frame on until the next one comes. */
const mouths = (
  frames: number,
  shapes: readonly [from: number, shape: PictureId][],
): SymbolData => ({
  frames,
  layers: shapes.map(([from, shape], i) =>
    picture(shape, [from, (shapes[i + 1]?.[0] ?? frames) - 1]),
  ),
});

/** Frames of `Kirsylips`. */
export const LIPS = { resting: 2, smiling: 6, tense: 12 } as const;

/** For an unhappy Pimbo. */
const FROWN = mild(picture(TENSE));

const shapes = (open: PictureId) =>
  mindfulLips(
    'A',
    mouths(23, [
      [0, REST],
      [LIPS.smiling, open],
      [LIPS.tense, TENSE],
      [14, OPEN],
      [15, '_55a'],
    ]),
    { [REST]: FROWN, [SMILE]: FROWN },
  );

export const mouthClips: Symbols = {
  Kirsylips: shapes(SMILE),
  /** The same with lips that are round the neck of a bottle in place of the smile. */
  Kirsylipscopy: shapes('_581a'),
  /** She chews. */
  Kirsylipseat: mindfulLips(
    'A',
    mouths(6, [
      [0, REST],
      [3, SMILE],
    ]),
    { [REST]: FROWN, [SMILE]: picture(OPEN) },
  ),
  /** She talks. */
  Kirsylipsing: mouths(26, [
    [0, REST],
    [6, SMILE],
    [11, REST],
    [15, OPEN],
    [19, SMILE],
    [23, ROUND],
  ]),
  /** She warns. */
  kirroLipsWarning: mouths(24, [
    [0, OPEN],
    [6, TENSE],
    [10, ROUND],
    [14, OPEN],
    [20, TENSE],
  ]),
};
