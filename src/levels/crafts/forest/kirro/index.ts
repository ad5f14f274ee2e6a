import type { SymbolList } from '../../../../library/library.ts';
import { behindHerTable } from './container.ts';
import { making } from './making.ts';
import { telling } from './telling.ts';

/** What Kirro does at the forest's craft table. */
export const kirroAtForestCraft: SymbolList = [behindHerTable, making, telling];
