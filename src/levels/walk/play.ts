/*
 * Tells the automatic player the two presses of this level: first the binoculars, then both
 * children together.
 */
import { type Play, SET_OUT } from '../shared/play.ts';
import { on } from './hand.ts';

export const play: Play = {
  visits: {
    first: { state: SET_OUT, loops: ['ingame2MSC', 'natureAmbienceSND'] },
  },
  rows: [
    { hand: on.binoculars, press: 'hitPlaceTakeDoorbin' },
    { when: 'A fr_clickUs', shows: '_185a', press: 'hitPlaceBoth' },
  ],
};
