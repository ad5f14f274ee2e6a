import { startGame } from '../src/controller/level.ts';
import { resetGame, type State, state } from '../src/controller/state.ts';
import type { Clip } from '../src/stage/clip.ts';
import { tellStoryOn } from '../src/story.ts';
import { nodeStage } from '../tools/node-stage.ts';
import { arriveAt } from '../tools/play/in-node.ts';
import { visitNamed } from '../tools/play/walk.ts';

/** The game itself, for tests that play one of its levels. */

export const { stage, complaints } = nodeStage();
tellStoryOn(stage);

/** A new game, standing before the first tick of its level: the home, unless the visit says else. */
export function begin(visit: Partial<State> = {}): void {
  resetGame();
  Object.assign(state, visit);
  startGame();
}

/** The same with all that the walk has left behind by then: `beach/return`. */
export const arrive = (visit: string): void => arriveAt(visitNamed(visit));

export function step(ticks = 1): void {
  for (let i = 0; i < ticks; i++) stage.step();
}

/** Plays on until it is so, and tells how many ticks that took. */
export function until(isSo: () => unknown): number {
  let ticks = 0;
  for (; !isSo(); ticks++, step()) if (ticks > 600) throw new Error(`waited in vain until ${isSo}`);
  return ticks;
}

/** A part of the level that is played. */
export const the = (path: string) => state.currentStep?.find(path) as Clip;
