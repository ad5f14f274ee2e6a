import { go } from '../../../controller/level.ts';
import type { Cues } from '../../../controller/rules.ts';
import { quiet, set } from '../../../controller/steps.ts';
import { kirroLaughs, pimboLaughs, tripFlags } from '../../shared/story.ts';

/** How a visit ends, and where play goes from here. */
export const moves: Cues = {
  addNextStep: [set(tripFlags('beach')), quiet('beachAmbienceSND'), go(10)],
  endTheLevel: [pimboLaughs('endLaugh'), kirroLaughs('endLaugh')],
};
