import type { Level } from '../level.ts';
import { kirroAtCrossroads } from './kirro/index.ts';
import { pimboAtCrossroads } from './pimbo/index.ts';
import { place } from './place.ts';
import { rules } from './story/index.ts';

/** The signpost: to the forest or the farm, and after both to the lake. */
export const crossroads: Level = {
  number: 3,
  folder: 'levels/crossroads',
  symbols: [place, pimboAtCrossroads, kirroAtCrossroads],
  rules,
};
