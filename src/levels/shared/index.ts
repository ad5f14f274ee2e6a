import type { Symbols } from '../../library/library.ts';
import { hands } from './hands.ts';
import { hints } from './hints.ts';

/** What several levels place. */
export const shared: Symbols = { ...hints, ...hands };
