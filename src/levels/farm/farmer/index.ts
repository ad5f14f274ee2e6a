import type { SymbolList } from '../../../library/library.ts';
import { farmerContainer } from './container.ts';
import { cutting } from './cutting.ts';
import { eating } from './eating.ts';
import { talks } from './talks.ts';

/** What the farmer does at his cane field. */
export const farmerOnFarm: SymbolList = [farmerContainer, talks, cutting, eating];
