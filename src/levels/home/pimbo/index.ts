import type { Symbols } from '../../../library/library.ts';
import { moods } from './moods.ts';

/** Pimbo at home: what she does by the bathroom, at the table and on the floor. */
export const pimboAtHome: Symbols = { ...moods };
