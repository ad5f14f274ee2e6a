import type { Level } from '../level.ts';
import { kirroOnBeach } from './kirro/index.ts';
import { pimboOnBeach } from './pimbo/index.ts';
import { place } from './place.ts';
import { rules } from './story/index.ts';

/** The beach: the turtle, shells and pebbles, crafts on the rock, and the sunset. */
export const beach: Level = {
  number: 9,
  folder: 'levels/beach',
  symbols: [place, pimboOnBeach, kirroOnBeach],
  rules,
};
