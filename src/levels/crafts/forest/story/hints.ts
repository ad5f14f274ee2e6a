import type { Hint } from '../../../../controller/rules.ts';
import { hand, open } from '../../../../controller/steps.ts';
import { bringBack } from '../../../shared/story.ts';
import { on } from '../hand.ts';
import { TO_HAND } from './visit.ts';

export const hints: readonly Hint[] = [
  { who: 'H', asks: 'fr_pine', does: [open(...TO_HAND)] },
  { who: 'A', asks: 'fr_seed1', does: [hand(on.firstSeed), open('hitPlaceSeed')] },
  { who: 'A', asks: 'fr_seed2', does: [hand(on.secondSeed), open('hitPlaceSeed')] },
  { who: 'A', asks: 'fr_seed3', does: [hand(on.seedPair), open('hitPlaceSeed')] },
  { who: 'A', asks: 'fr_twig', does: [open('hitPlaceTwig')] },
  { who: 'A', asks: 'fr_craft', does: [bringBack('hitPlaceCraft')] },
];
