import { go } from '../../../controller/level.ts';
import type { Cues } from '../../../controller/rules.ts';
import { loop } from '../../../controller/steps.ts';

/** How a visit ends, and where play goes from here. */
export const moves: Cues = {
  addNextStep: [go(3), loop('natureAmbienceSND')],
};
