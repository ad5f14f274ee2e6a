import type { SymbolList } from '../../library/library.ts';
import { parts } from './parts.ts';
import { standing } from './standing.ts';
import { walking } from './walking.ts';

/** The farmer: his parts, and the clips in which he stands and walks. */
export const farmer: SymbolList = [parts, standing, walking];
