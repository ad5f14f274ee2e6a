/*
 * Gathers the caption tables, which stay separate in the list.
 */
import type { SymbolList } from '../library/library.ts';
import { farmerSheet } from './farmer-sheet.ts';
import { kirroPoppers } from './kirro-poppers.ts';
import { kirroSheets } from './kirro-sheets.ts';
import { nameInSand } from './name-in-sand.ts';
import { objectNames } from './object-names.ts';
import { pimboPoppers } from './pimbo-poppers.ts';
import { pimboSheets } from './pimbo-sheets.ts';

/**
 * Poppers name their sheets by symbol name, so a table of sheets dropped here leaves its poppers
 * pointing at nothing.
 */
export const captions: SymbolList = [
  pimboSheets,
  kirroSheets,
  farmerSheet,
  objectNames,
  pimboPoppers,
  kirroPoppers,
  nameInSand,
];
