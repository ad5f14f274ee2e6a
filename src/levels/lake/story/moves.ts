import { go } from '../../../controller/level.ts';
import type { Cues } from '../../../controller/rules.ts';
import { loop, quiet } from '../../../controller/steps.ts';

/** How a visit ends, and where play goes from here. */
export const moves: Cues = {
  addNextStep: [
    quiet('waterfallAmbienceSND', 'lakeBGSND'),
    go(9),
    loop('beachBGSND'),
    loop('beachAmbienceSND'),
  ],
};
