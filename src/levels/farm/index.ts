import type { Level } from '../level.ts';
import { farmerOnFarm } from './farmer/index.ts';
import { kirroOnFarm } from './kirro/index.ts';
import { pimboOnFarm } from './pimbo/index.ts';
import { place } from './place.ts';
import { rules } from './story/index.ts';

/** The farm: flowers, the life of a butterfly, and the farmer with his sugarcane. */
export const farm: Level = {
  number: 6,
  folder: 'levels/farm',
  symbols: [place, pimboOnFarm, kirroOnFarm, farmerOnFarm],
  rules,
};
