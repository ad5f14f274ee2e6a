import { content } from './content.ts';
import { callPause, callUnpause, startGame } from './controller/level.ts';
import { levelupLockUnlock } from './controller/level-up.ts';
import { currentScreen, playOn } from './controller/screen.ts';
import { createWelcome } from './controller/screens.ts';
import { state } from './controller/state.ts';
import { cue } from './controller/story.ts';
import './controller/levels/index.ts';
import type { Game, Picture } from './shell/game.ts';
import { toogleFullScreenBtn } from './shell/link-buttons.ts';
import { drawsAt } from './stage/press.ts';
import { Stage } from './stage/stage.ts';

function makeCanvas(width: number, height: number): HTMLCanvasElement {
  const canvas = document.createElement('canvas');
  canvas.width = width;
  canvas.height = height;
  return canvas;
}

/** `cue` moves the story on by name, `start` shows the level of `state.currentLevel`. */
const handle: Record<string, unknown> = { lib: content, state, cue, start: startGame };

export const game: Game = {
  createStage(images: ReadonlyMap<string, Picture>) {
    const stage = new Stage({ symbols: content, makeCanvas });
    for (const [id, image] of images) stage.pictures.add(id, image);
    playOn(stage);
    Object.assign(handle, {
      stage,
      root: stage.root,
      targetAt: (x: number, y: number) => stage.targetAt(x, y)?.name ?? null,
      drawsAt,
    });
    return stage;
  },
  createWelcome,
  callPause,
  callUnpause,
  levelupLockUnlock,
  toogleFullScreenBtn: () => toogleFullScreenBtn(currentScreen() ?? null),
  get currentLevel() {
    return state.currentLevel;
  },
  get maxLevel() {
    return state.maxLevel;
  },
  handle,
};
