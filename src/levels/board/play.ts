/*
 * Describes the board for each of its four visits, as a starting state with its sound loops, and
 * lists the presses that play it. The later visits build on a shared base state and lay the flags
 * of their own trip over it.
 */
import { AFTER_BOTH, AFTER_FOREST, DRESSED, type Play, SET_OUT } from '../shared/play.ts';
import { tripFlags } from '../shared/story.ts';
import { on } from './hand.ts';

/**
 * Numbers start at 1: `twelve('glow')` gives `glow1` to `glow12`.
 */
const twelve = (name: string) => Array.from({ length: 12 }, (_, i) => `${name}${i + 1}`);

export const play: Play = {
  visits: {
    first: { state: DRESSED, loops: ['checklistSND', 'natureAmbienceSND'] },
    forest: {
      state: { ...SET_OUT, ...tripFlags('forest'), FOREST_PLAYED: true },
      loops: ['checklistSND', 'natureAmbienceSND'],
    },
    farm: {
      state: { ...AFTER_FOREST, ...tripFlags('farm'), FARM_PLAYED: true },
      loops: ['checklistSND', 'natureAmbienceSND'],
    },
    beach: {
      state: { ...AFTER_BOTH, ...tripFlags('beach') },
      loops: ['checklistSND', 'natureAmbienceSND'],
    },
  },
  rows: [
    { press: twelve('pannel.pannel2.p'), on: twelve('glow') },
    { hand: on.basket, press: 'basket' },
  ],
};
