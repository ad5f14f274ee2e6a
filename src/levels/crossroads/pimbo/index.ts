import type { SymbolList } from '../../../library/library.ts';
import { choosing } from './choosing.ts';
import { containers } from './containers.ts';

/** What Pimbo does at the signpost. */
export const pimboAtCrossroads: SymbolList = [containers, choosing];
