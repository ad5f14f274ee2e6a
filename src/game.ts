/*
 * Ties content, controller and stage together into the one object that the shell works with.
 * `createStage` builds the stage, adds the pictures, prepares the welcome scene and then hands the
 * stage to the story. The other members pass calls on to the controller or read its state.
 */
import { content } from './content.ts';
import { callPause, callUnpause, startGame } from './controller/level.ts';
import { levelupLockUnlock } from './controller/level-up.ts';
import { toogleFullScreenBtn } from './controller/link-buttons.ts';
import { currentScreen, theStage } from './controller/screen.ts';
import { createWelcome } from './controller/screens.ts';
import { state } from './controller/state.ts';
import { cue, rulesOf } from './controller/story.ts';
import type { Game } from './shell/game.ts';
import { extentOfPath } from './stage/extent.ts';
import { drawsAt } from './stage/press.ts';
import { Stage } from './stage/stage.ts';
import { tellStoryOn } from './story.ts';

/** One that is no element of the page is made faster, and drawn faster. Older phones have none. */
function makeCanvas(width: number, height: number): OffscreenCanvas | HTMLCanvasElement {
  // `typeof` can ask for a name that does not exist; using the name bare would throw on such a
  // browser.
  if (typeof OffscreenCanvas !== 'undefined') return new OffscreenCanvas(width, height);
  return Object.assign(document.createElement('canvas'), { width, height });
}

/** `cue` moves the story on by name, `start` shows the level of `state.currentLevel`. */
const handle: Record<string, unknown> = { lib: content, state, cue, start: startGame };

export const game: Game = {
  createStage(pictures: ReadonlyMap<string, ArrayBuffer>) {
    const stage = new Stage({ symbols: content, root: 'Tandrel', makeCanvas });
    for (const [id, file] of pictures) stage.pictures.add(id, file);
    stage.prepareFor(['Welcome']);
    tellStoryOn(stage);
    // Filled in place, because `game.handle` below is this same object; a later stage replaces the
    // earlier one here.
    Object.assign(handle, {
      stage,
      root: stage.root,
      targetAt: (x: number, y: number) => stage.targetAt(x, y)?.name ?? null,
      drawsAt,
      extentOfPath,
    });
    return stage;
  },
  createWelcome,
  paintAnew: () => theStage().paintAnew(),
  callPause,
  callUnpause,
  levelupLockUnlock,
  toogleFullScreenBtn: () => toogleFullScreenBtn(currentScreen() ?? null),
  get isLastChapter() {
    const { currentLevel, maxLevel } = state;
    // A level's own chapter end decides first. With level 5 of 5 and an end whose `next` is not
    // 'win', the answer is still false; the numbers count only where there is no chapter end.
    const end = rulesOf(currentLevel)?.chapterEnd;
    return end ? end.next === 'win' : currentLevel === maxLevel;
  },
  handle,
};
