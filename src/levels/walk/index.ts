import type { Level } from '../level.ts';
import { kirroOnWalk } from './kirro/index.ts';
import { pimboOnWalk } from './pimbo/index.ts';
import { place } from './place.ts';
import { rules } from './story/index.ts';

/** The way out of the village, and a look through the binoculars. */
export const walk: Level = {
  number: 2,
  folder: 'levels/walk',
  symbols: [place, pimboOnWalk, kirroOnWalk],
  rules,
};
