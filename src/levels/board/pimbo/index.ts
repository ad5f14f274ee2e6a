import type { Symbols } from '../../../library/library.ts';
import { place } from './container.ts';
import { gestures } from './gestures.ts';
import { standingAtBoard } from './standing.ts';
import { talks } from './talks.ts';

export const pimboAtBoard: Symbols = { ...place, ...standingAtBoard, ...gestures, ...talks };
