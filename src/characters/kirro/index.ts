import type { SymbolList } from '../../library/library.ts';
import { baskets } from './baskets.ts';
import { eyeClips } from './eyes.ts';
import { handClips } from './hands.ts';
import { headClips } from './head.ts';
import { mouthClips } from './mouths.ts';
import { repeatingClips } from './repeating.ts';
import { standingClips } from './standing.ts';
import { talkingClips } from './talking.ts';
import { walkingClips } from './walking.ts';

/** Kirro: her parts, and the clips in which she stands, moves and speaks. */
export const kirro: SymbolList = [
  eyeClips,
  mouthClips,
  headClips,
  handClips,
  baskets,
  standingClips,
  talkingClips,
  repeatingClips,
  walkingClips,
];
