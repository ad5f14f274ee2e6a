/*
 * Holds the step lists that leave the crossroads: they quiet `ingame2MSC`, go to another level,
 * then loop that place's sounds. The forest and farm lists first set the flag that picks the next
 * visit in visits.ts.
 */
import { go } from '../../../controller/level.ts';
import type { Cues } from '../../../controller/rules.ts';
import { loop, pimbo, quiet, type Steps, set } from '../../../controller/steps.ts';

/** How a visit ends, and where play goes from here. */
export const moves: Cues = {
  addForestScreen: [
    set({ FOREST_PLAYED: true }),
    pimbo('normal'),
    quiet('ingame2MSC'),
    go(4),
    loop('forestBGSND'),
    loop('riverAmbienceSND'),
  ],
  addFarmScreen: [
    set({ FARM_PLAYED: true }),
    pimbo('normal'),
    quiet('ingame2MSC'),
    go(6),
    loop('farmBGSND'),
    loop('natureAmbienceSND'),
  ],
};

/**
 * Sets no flag, so going to the lake does not change which visit comes next.
 */
export const toTheLake: Steps = [
  quiet('ingame2MSC'),
  go(8),
  loop('lakeBGSND'),
  loop('natureAmbienceSND'),
  loop('waterfallAmbienceSND'),
];
