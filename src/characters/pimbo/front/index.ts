import type { SymbolList } from '../../../library/library.ts';
import { frontEyes } from './eyes.ts';
import { hands } from './hands.ts';
import { mouths } from './mouths.ts';
import { outfit } from './outfit.ts';
import { reactions } from './reactions.ts';
import { signpostTalks } from './signpost-talks.ts';
import { standing } from './standing.ts';
import { walkActs } from './walk-acts.ts';
import { walkCycle } from './walk-cycle.ts';

/** Pimbo from the front. */
export const front: SymbolList = [
  outfit,
  hands,
  mouths,
  frontEyes,
  standing,
  walkCycle,
  walkActs,
  reactions,
  signpostTalks,
];
