import type { SymbolList } from '../../library/library.ts';
import { effects } from './effects.ts';
import { front } from './front/index.ts';
import { side } from './side/index.ts';

/** Pimbo: her parts, and the clips in which she stands, moves and speaks. */
export const pimbo: SymbolList = [front, side, effects];
