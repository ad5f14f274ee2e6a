import type { SymbolList } from '../../../library/library.ts';
import { atTheRock } from './at-the-rock.ts';
import { captions } from './captions.ts';
import { comfort } from './comfort.ts';
import { containers } from './containers.ts';
import { gluesHerToy } from './gluing.ts';
import { looksOn } from './looking-on.ts';
import { shore } from './shore.ts';
import { inTheEvening } from './sunset.ts';
import { wading } from './wading.ts';

/** What Kirro does on the beach. */
export const kirroOnBeach: SymbolList = [
  containers,
  captions,
  shore,
  comfort,
  wading,
  looksOn,
  atTheRock,
  gluesHerToy,
  inTheEvening,
];
