import type { Symbols } from '../../library/library.ts';
import { effects } from './effects.ts';
import { frontEyes } from './front-eyes.ts';
import { hands } from './hands.ts';
import { heads } from './heads.ts';
import { mouths } from './mouths.ts';
import { outfit } from './outfit.ts';
import { reactions } from './reactions.ts';
import { sideActs } from './side-acts.ts';
import { sideEyes } from './side-eyes.ts';
import { sideLooks } from './side-looks.ts';
import { sideStanding } from './side-standing.ts';
import { signpostTalks } from './signpost-talks.ts';
import { standing } from './standing.ts';
import { walkActs } from './walk-acts.ts';
import { walkCycle } from './walk-cycle.ts';
import { walkMoods } from './walk-moods.ts';

/** Pimbo: her parts, and the clips in which she stands, moves and speaks. */
export const pimbo: Symbols = {
  ...outfit,
  ...heads,
  ...hands,
  ...mouths,
  ...effects,
  ...frontEyes,
  ...sideEyes,
  ...standing,
  ...walkMoods,
  ...walkCycle,
  ...walkActs,
  ...reactions,
  ...signpostTalks,
  ...sideStanding,
  ...sideActs,
  ...sideLooks,
};
