import type { SymbolList } from '../../../library/library.ts';
import { containers } from './containers.ts';
import { talks } from './talks.ts';

/** What Kirro does at the signpost. */
export const kirroAtCrossroads: SymbolList = [containers, talks];
