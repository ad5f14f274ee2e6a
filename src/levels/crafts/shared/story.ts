import { showLevelup } from '../../../controller/level-up.ts';
import type { LevelRules } from '../../../controller/rules.ts';
import { hold } from '../../../controller/steps.ts';
import { countAnew, LAUGHS } from '../../shared/story.ts';

/** Steps and rows of both tables' stories. */

/** When they have laughed over the finished work, the chapter is done. */
export const END_LAUGH: LevelRules['happyEnds'][number] = {
  container: 'pimbo1',
  label: 'endLaugh',
  quiet: LAUGHS,
  does: [countAnew, hold('A', 'H'), showLevelup],
};
