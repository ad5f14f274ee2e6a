import type { SymbolList } from '../../../library/library.ts';
import { tableMoods } from './moods.ts';

/** What both craft tables place. */
export const atBothTables: SymbolList = [tableMoods];
