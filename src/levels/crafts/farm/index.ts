import type { Level } from '../../level.ts';
import { kirroAtFarmCraft } from './kirro/index.ts';
import { pimboAtFarmCraft } from './pimbo/index.ts';
import { place } from './place.ts';
import { rules } from './story/index.ts';

/** The craft table on the farm: a card of the butterfly's life. */
export const farmCraft: Level = {
  number: 7,
  folder: 'levels/crafts/farm',
  symbols: [place, pimboAtFarmCraft, kirroAtFarmCraft],
  rules,
};
