/*
 * Gathers the symbol tables of the neighbouring modules into one list. The tables are not merged
 * here, so a name that stands in two of them goes unnoticed at this point.
 */
import type { SymbolList } from '../library.ts';
import { baskets } from './baskets.ts';
import { beachWrappers } from './beach.ts';
import { carried } from './carried.ts';
import { crafts } from './crafts.ts';
import { farmWrappers } from './farm.ts';
import { farmerWrappers } from './farmer.ts';
import { forestWrappers } from './forest.ts';
import { homeWrappers } from './home.ts';
import { interfaceWrappers } from './interface.ts';
import { kirroWrappers } from './kirro.ts';
import { lakeWrappers } from './lake.ts';
import { moving } from './moving.ts';
import { pimboBody } from './pimbo-body.ts';
import { pimboEyes } from './pimbo-eyes.ts';
import { shapes } from './shapes.ts';
import { walkWrappers } from './walk.ts';

/**
 * Importing a table is not enough: its symbols are passed on only if it also stands in this list.
 */
export const wrappers: SymbolList = [
  pimboBody,
  pimboEyes,
  kirroWrappers,
  farmerWrappers,
  interfaceWrappers,
  carried,
  baskets,
  homeWrappers,
  walkWrappers,
  forestWrappers,
  crafts,
  farmWrappers,
  lakeWrappers,
  beachWrappers,
  shapes,
  moving,
];
