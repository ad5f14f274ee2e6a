import { type Play, SET_OUT } from '../shared/play.ts';

export const play: Play = {
  visits: {
    first: { state: SET_OUT, loops: ['ingame2MSC', 'natureAmbienceSND'] },
  },
  rows: [
    { when: 'hand 2', press: 'hitPlaceTakeDoorbin' },
    { when: 'A fr_clickUs', press: 'hitPlaceBoth' },
  ],
};
