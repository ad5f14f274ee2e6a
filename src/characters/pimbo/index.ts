import type { Symbols } from '../../library/library.ts';
import { effects } from './effects.ts';
import { frontEyes } from './front-eyes.ts';
import { hands } from './hands.ts';
import { heads } from './heads.ts';
import { mouths } from './mouths.ts';
import { outfit } from './outfit.ts';
import { sideEyes } from './side-eyes.ts';
import { standing } from './standing.ts';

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
};
