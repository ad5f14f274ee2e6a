import type { Level } from '../../level.ts';
import { kirroAtForestCraft } from './kirro/index.ts';
import { pimboAtForestCraft } from './pimbo/index.ts';
import { place } from './place.ts';
import { rules } from './story/index.ts';

/** The craft table in the forest: an owl and a butterfly of what they found. */
export const forestCraft: Level = {
  number: 5,
  folder: 'levels/crafts/forest',
  symbols: [place, pimboAtForestCraft, kirroAtForestCraft],
  rules,
};
