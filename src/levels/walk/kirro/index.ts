import type { SymbolList } from '../../../library/library.ts';
import { standing } from './standing.ts';

/** What Kirro does on the way. */
export const kirroOnWalk: SymbolList = [standing];
