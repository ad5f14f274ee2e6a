import { hideMouse, showMouse } from '../shell/overlay.ts';
import type { Clip } from '../stage/clip.ts';
import { holds } from '../stage/holds.ts';
import { playSound } from '../stage/sound.ts';
import { isAmong } from './rules.ts';
import { state } from './state.ts';
import { run } from './steps.ts';
import { rulesOf } from './story.ts';

/** The thing on the pointer, and the hand that a mouse moves where nothing is carried. */

/** Puts a thing on the pointer. It lies under everything that a press looks for. */
export function attachDragObject(
  thing: Clip,
  source: Clip | null,
  at: { x: number; y: number },
): void {
  if (state.dragObject || !state.canPick) return;
  state.dragObject = thing;
  state.targetObject = source;
  thing.takesPresses = false;
  const pointer = state.currentStep?.find('bigHand');
  if (pointer) pointer.visible = false;
  actProp();
  hideMouse();
  playSound('clickSound');
  [thing.x, thing.y] = [at.x, at.y];
}

/** What a thing changes as soon as it is carried: the hand shows where it goes. */
function actProp(): void {
  const name = state.dragObject?.member ?? '';
  for (const rule of rulesOf(state.currentLevel)?.carried ?? []) {
    if (isAmong(name, rule.thing) && (rule.if?.() ?? true)) run(rule.does);
  }
}

export function removeDragObject(): void {
  if (!state.dragObject) return;
  state.dragObject.x = -300;
  state.dragObject = null;
  if (state.levelupDone) return;
  showMouse();
  state.showHand = true;
}

export function onMouseMove(x: number, y: number): void {
  attachHand(x, y);
  if (state.dragObject) [state.dragObject.x, state.dragObject.y] = [x, y];
}

function attachHand(x: number, y: number): void {
  const pointer = state.currentStep?.find('bigHand');
  if (!pointer || holds.isMobile || !state.showHand) return;
  [pointer.x, pointer.y] = [x, y];
  pointer.takesPresses = false;
  pointer.visible = true;
  hideMouse();
}

/** Takes the pointer hand off the stage. */
export function putHandAway(x: number): void {
  const pointer = state.currentStep?.find('bigHand');
  if (!pointer) return;
  pointer.visible = false;
  pointer.x = x;
}
