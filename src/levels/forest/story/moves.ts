import { go } from '../../../controller/level.ts';
import type { Cues } from '../../../controller/rules.ts';
import { hold, loop, quiet, set } from '../../../controller/steps.ts';
import { kirroLaughs, pimboLaughs, tripFlags } from '../../shared/story.ts';

/** How a visit ends, and where play goes from here. */
export const moves: Cues = {
  addNextStep: [
    set(tripFlags('forest')),
    quiet('windSND', 'forestBGSND', 'riverAmbienceSND'),
    go(10),
    loop('natureAmbienceSND'),
  ],
  endTheLevel: [hold('H', 'A'), pimboLaughs('lastLaugh'), kirroLaughs('endLaugh')],
  addNextStep2: [
    quiet('windSND', 'riverAmbienceSND', 'natureAmbienceSND', 'forestBGSND'),
    go(5),
    loop('forestBGSND'),
    loop('natureAmbienceSND'),
  ],
};
