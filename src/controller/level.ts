import { holds } from '../shell/holds.ts';
import { hideMouse, showBlackPatch, showMouse } from '../shell/overlay.ts';
import { settleSound } from '../shell/sound-level.ts';
import type { Listeners } from '../stage/stage.ts';
import { onMouseMove, putHandAway, removeDragObject, renewRim } from './carry.ts';
import { onMouseClick, onMouseDown } from './input.ts';
import { decideMusic } from './music.ts';
import { setSound, settleLinks, showScreen } from './screen.ts';
import { clearPasses, state } from './state.ts';
import { run, type Step } from './steps.ts';
import { rulesOf, visitOf } from './story.ts';
import { update } from './ticks.ts';

/** Shows the level of `currentLevel`, set up for this visit. */
export function startGame(): void {
  state.levelupDone = false;
  // What is still on the pointer belongs to the scene that goes.
  removeDragObject();
  const rules = rulesOf(state.currentLevel);
  const visit = rules && visitOf(rules);
  const listeners: Listeners = { press: onMouseDown, click: onMouseClick, move: onMouseMove };
  const firstTick = () => {
    settleLinks();
    run(visit?.firstTick);
    listeners.tick = [update];
  };
  listeners.tick = [update, firstTick];
  const scene = showScreen(`Level${state.currentLevel}`, listeners);
  state.currentStep = scene;
  clearPasses();
  run(rules?.setUp);
  run(visit?.setUp);
  const pointer = scene.find('bigHand');
  if (pointer) {
    pointer.name = 'bigHand';
    pointer.visible = true;
  }
  state.canPick = state.canShow = true;
  state.showHand = !holds.Paused;
  state.orderWait = 0;
  if (state.isReplay) {
    state.isReplay = false;
    decideMusic();
  }
  setSound();
}

/** Play moves on to another level. */
export const go =
  (level: number): Step =>
  () => {
    state.currentLevel = level;
    startGame();
  };

/** The player has left: the level waits behind the tap overlay. */
export function callPause(): void {
  if (!state.currentStep || holds.Paused || state.levelupDone) return;
  holds.Paused = true;
  putHandAway(-500);
  state.showHand = false;
  showMouse();
  showBlackPatch(2);
  settleSound();
}

export function callUnpause(): void {
  holds.Paused = false;
  settleSound();
  renewRim();
  if (!state.dragObject) state.showHand = true;
  if (!state.levelupDone) hideMouse();
}
