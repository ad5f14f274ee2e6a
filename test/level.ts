import { startGame } from '../src/controller/level.ts';
import { resetGame, type State, state } from '../src/controller/state.ts';
import type { Clip } from '../src/stage/clip.ts';
import { tellStoryOn } from '../src/story.ts';
import { nodeStage } from '../tools/node-stage.ts';

/** The game itself, for tests that play one of its levels. */

export const { stage, complaints } = nodeStage();
tellStoryOn(stage);

/** A new game, standing before the first tick of its level: the home, unless the visit says else. */
export function begin(visit: Partial<State> = {}): void {
  resetGame();
  Object.assign(state, visit);
  startGame();
}

export function step(ticks = 1): void {
  for (let i = 0; i < ticks; i++) stage.step();
}

/** A part of the level that is played. */
export const the = (path: string) => state.currentStep?.find(path) as Clip;
