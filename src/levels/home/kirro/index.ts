import type { Symbols } from '../../../library/library.ts';
import { camera } from './camera.ts';
import { moods } from './moods.ts';
import { parts } from './parts.ts';
import { place } from './place.ts';
import { writing } from './table.ts';
import { talks } from './talks.ts';

/** Kirro at home: she writes the lists at the table, and goes to Pimbo on the floor. */
export const kirroAtHome: Symbols = {
  ...parts,
  ...moods,
  ...writing,
  ...camera,
  ...talks,
  ...place,
};
