import type { Cues } from '../../../../controller/rules.ts';
import { show } from '../../../../controller/steps.ts';
import { kirroLaughs, pimboLaughs } from '../../../shared/story.ts';

/** How a visit ends, and where play goes from here. */
export const moves: Cues = {
  endTheLevel: [show('kirroTable'), pimboLaughs('endLaugh'), kirroLaughs('laughWithCraft')],
};
