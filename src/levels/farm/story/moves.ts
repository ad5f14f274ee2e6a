import { go } from '../../../controller/level.ts';
import type { Cues } from '../../../controller/rules.ts';
import { loop, quiet, set } from '../../../controller/steps.ts';
import { tripFlags } from '../../shared/story.ts';

/** How a visit ends, and where play goes from here. */
export const moves: Cues = {
  addNextStep: [set(tripFlags('farm')), quiet('farmBGSND'), go(10), loop('natureAmbienceSND')],
  addNextStep2: [
    quiet('farmBGSND', 'natureAmbienceSND'),
    go(7),
    loop('farmBGSND'),
    loop('natureAmbienceSND'),
  ],
};
