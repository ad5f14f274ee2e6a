import type { Symbols } from '../../library/library.ts';
import { own } from '../../library/places.ts';
import type { Layer, SymbolData } from '../../stage/symbol.ts';

const REST = '_51a';
const SMILE = '_52a';

/** Each mouth shows from its frame on until the next one comes. */
function mouths(frames: number, shapes: readonly [from: number, picture: string][]): SymbolData {
  const layers = shapes.map(([from, picture], i): Layer => {
    const next = shapes[i + 1]?.[0] ?? frames;
    return { child: picture, ...own(picture), on: [from, next - 1] };
  });
  return { frames, layers };
}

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
