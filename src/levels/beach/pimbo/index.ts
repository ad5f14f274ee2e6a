import type { SymbolList } from '../../../library/library.ts';
import { atTheRock } from './at-the-rock.ts';
import { looksOn } from './looking-on.ts';
import { paintsHerPebble } from './painting.ts';
import { seated } from './seated.ts';
import { shore } from './shore.ts';
import { snail } from './snail.ts';
import { stroking } from './stroking.ts';
import { inTheEvening } from './sunset.ts';
import { wading } from './wading.ts';
import { walk } from './walk.ts';
import { writing } from './writing.ts';

/** What Pimbo does on the beach. */
export const pimboOnBeach: SymbolList = [
  walk,
  shore,
  seated,
  stroking,
  wading,
  writing,
  snail,
  atTheRock,
  looksOn,
  paintsHerPebble,
  inTheEvening,
];
