/*
 * Joins Pimbo's container, standing moods, gestures and talks into one list for the board.
 */
import type { SymbolList } from '../../../library/library.ts';
import { place } from './container.ts';
import { gestures } from './gestures.ts';
import { standingAtBoard } from './standing.ts';
import { talks } from './talks.ts';

export const pimboAtBoard: SymbolList = [place, standingAtBoard, gestures, talks];
