import type { Symbols } from '../library/library.ts';
import { farmerSheet, kirroSheets } from './kirro-sheets.ts';
import { pimboSheets } from './pimbo-sheets.ts';

export const captions: Symbols = {
  ...pimboSheets,
  ...kirroSheets,
  ...farmerSheet,
};
