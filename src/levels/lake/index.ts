import type { Level } from '../level.ts';
import { kirroAtLake } from './kirro/index.ts';
import { pimboAtLake } from './pimbo/index.ts';
import { place } from './place.ts';
import { rules } from './story/index.ts';

/** The lake: lotus, frog and heron, a picnic, and the boat. */
export const lake: Level = {
  number: 8,
  folder: 'levels/lake',
  symbols: [place, pimboAtLake, kirroAtLake],
  rules,
};
