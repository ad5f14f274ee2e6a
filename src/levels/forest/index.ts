import type { Level } from '../level.ts';
import { kirroInForest } from './kirro/index.ts';
import { pimboInForest } from './pimbo/index.ts';
import { place } from './place.ts';
import { rules } from './story/index.ts';

/** The forest: pine cone, maple, chameleon and plums. */
export const forest: Level = {
  number: 4,
  folder: 'levels/forest',
  symbols: [place, pimboInForest, kirroInForest],
  rules,
};
