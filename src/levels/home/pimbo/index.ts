import type { Symbols } from '../../../library/library.ts';
import { claps } from './clap.ts';
import { costume } from './costume.ts';
import { jump } from './jump.ts';
import { kisses } from './kiss.ts';
import { moods } from './moods.ts';
import { talks } from './talks.ts';

/** Pimbo at home: what she does by the bathroom, at the table and on the floor. */
export const pimboAtHome: Symbols = {
  ...costume,
  ...moods,
  ...kisses,
  ...claps,
  ...jump,
  ...talks,
};
