import type { SymbolList } from '../../../library/library.ts';
import { captions } from './captions.ts';
import { comforting } from './comforting.ts';
import { picnic } from './picnic.ts';
import { place } from './place.ts';
import { standing } from './standing.ts';
import { talks } from './talks.ts';

/** What Kirro does at the lake. */
export const kirroAtLake: SymbolList = [place, standing, talks, comforting, picnic, captions];
