import { showLevelup } from './controller/level-up.ts';
import { playOn } from './controller/screen.ts';
import { addCues, addLevel } from './controller/story.ts';
import { levels } from './levels/index.ts';
import type { Stage } from './stage/stage.ts';

/** From now on the story of all levels is told on this stage. */
export function tellStoryOn(stage: Stage): void {
  for (const { number, rules } of levels) addLevel(number, rules);
  addCues({ showLevelup: [showLevelup] });
  playOn(stage);
}
