import type { SymbolList } from '../../../../library/library.ts';
import { behindHerTable } from './container.ts';
import { helping } from './helping.ts';
import { writing } from './writing.ts';

/** What Kirro does at the farm's craft table. */
export const kirroAtFarmCraft: SymbolList = [behindHerTable, helping, writing];
