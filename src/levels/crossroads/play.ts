import { AFTER_BOTH, AFTER_FARM, AFTER_FOREST, type Play, SET_OUT } from '../shared/play.ts';

export const play: Play = {
  visits: {
    first: { state: SET_OUT, loops: ['ingame2MSC', 'natureAmbienceSND'] },
    'after-forest': { state: AFTER_FOREST, loops: ['ingame2MSC', 'natureAmbienceSND'] },
    'after-farm': { state: AFTER_FARM, loops: ['ingame2MSC', 'natureAmbienceSND'] },
    third: { state: AFTER_BOTH, loops: ['ingame2MSC', 'natureAmbienceSND'] },
  },
  rows: [
    { press: ['forestBtn', 'farmBtn'] },
    { when: 'H fr_pickus', press: 'hitPlacePickBoth', on: 'hitPlaceKeepBoth' },
    { when: 'A fr_arrow', press: 'kirro2' },
    { when: 'hand 2', press: 'hitPlaceLake' },
  ],
};
