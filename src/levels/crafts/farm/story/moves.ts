import type { Cues } from '../../../../controller/rules.ts';
import { kirroLaughs, pimboLaughs } from '../../../shared/story.ts';
import { cardFinished } from './cues.ts';

/** How a visit ends, and where play goes from here. */
export const moves: Cues = {
  endTheLevel: [cardFinished, pimboLaughs('endLaugh'), kirroLaughs('endLaugh')],
};
