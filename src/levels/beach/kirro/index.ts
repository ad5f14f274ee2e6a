import type { SymbolList } from '../../../library/library.ts';
import { atTheRock } from './at-the-rock.ts';
import { captions } from './captions.ts';
import { comfort } from './comfort.ts';
import { containers } from './containers.ts';
import { gluesHerToy } from './gluing.ts';
import { shore } from './shore.ts';
import { inTheEvening } from './sunset.ts';
import { sympathy } from './sympathy.ts';
import { wading } from './wading.ts';

/** What Kirro does on the beach. */
export const kirroOnBeach: SymbolList = [
  containers,
  captions,
  shore,
  comfort,
  wading,
  sympathy,
  atTheRock,
  gluesHerToy,
  inTheEvening,
];
