import type { SymbolList } from '../../../../library/library.ts';
import { behindHerTable } from './container.ts';
import { gestures } from './gestures.ts';
import { gluingTheCard } from './gluing.ts';
import { stickingPhotos } from './sticking.ts';

/** What Pimbo does at the farm's craft table. */
export const pimboAtFarmCraft: SymbolList = [
  behindHerTable,
  gluingTheCard,
  stickingPhotos,
  gestures,
];
