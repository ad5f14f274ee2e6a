import type { SymbolList } from '../../../../library/library.ts';
import { behindHerTable } from './container.ts';
import { gestures } from './gestures.ts';
import { making } from './making.ts';

/** What Pimbo does at the forest's craft table. */
export const pimboAtForestCraft: SymbolList = [behindHerTable, gestures, making];
