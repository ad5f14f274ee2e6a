import type { SymbolList } from '../../../library/library.ts';
import { camera } from './camera.ts';
import { homeMoods } from './moods.ts';
import { parts } from './parts.ts';
import { place } from './place.ts';
import { presenting } from './presenting.ts';
import { writing } from './writing.ts';

/** Kirro at home: she writes the lists at the table, and shows them to Pimbo. */
export const kirroAtHome: SymbolList = [parts, homeMoods, writing, presenting, camera, place];
