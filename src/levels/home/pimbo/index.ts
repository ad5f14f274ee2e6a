import type { Symbols } from '../../../library/library.ts';
import { costume } from './costume.ts';
import { moods } from './moods.ts';
import { talks } from './talks.ts';

/** Pimbo at home: what she does by the bathroom, at the table and on the floor. */
export const pimboAtHome: Symbols = { ...costume, ...moods, ...talks };
