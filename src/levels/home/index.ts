import type { Level } from '../level.ts';
import { kirroAtHome } from './kirro/index.ts';
import { pimboAtHome } from './pimbo/index.ts';
import { place } from './place.ts';
import { rules } from './story/index.ts';

/** The home: the children pack, and Pimbo dresses. */
export const home: Level = {
  number: 1,
  folder: 'levels/home',
  symbols: [place, pimboAtHome, kirroAtHome],
  rules,
};
