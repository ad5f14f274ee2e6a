import type { SymbolList } from '../../../library/library.ts';
import { sideActs } from './acts.ts';
import { sideEyes } from './eyes.ts';
import { hands } from './hands.ts';
import { heads } from './heads.ts';
import { hungry } from './hungry.ts';
import { legs } from './legs.ts';
import { sideLooks } from './looks.ts';
import { mouths } from './mouths.ts';
import { sideStanding } from './standing.ts';

/** Pimbo in the three-quarter view. */
export const side: SymbolList = [
  heads,
  hands,
  hungry,
  legs,
  mouths,
  sideEyes,
  sideStanding,
  sideActs,
  sideLooks,
];
