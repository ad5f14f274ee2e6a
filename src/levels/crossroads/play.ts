/*
 * Describes how the level is played: four visits with different starting states but the same
 * loops, then the presses and the drag that carry it on. Names must match the scene's layers.
 */
import { AFTER_BOTH, AFTER_FARM, AFTER_FOREST, type Play, SET_OUT } from '../shared/play.ts';
import { on } from './hand.ts';

const loops = ['ingame2MSC', 'natureAmbienceSND'] as const;

export const play: Play = {
  visits: {
    first: { state: SET_OUT, loops },
    'after-forest': { state: AFTER_FOREST, loops },
    'after-farm': { state: AFTER_FARM, loops },
    third: { state: AFTER_BOTH, loops },
  },
  rows: [
    { press: ['forestBtn', 'farmBtn'] },
    { when: 'H fr_pickus', press: 'hitPlacePickBoth', on: 'hitPlaceKeepBoth' },
    { when: 'A fr_arrow', press: 'kirro2' },
    { hand: on.toTheLake, press: 'hitPlaceLake' },
  ],
};
