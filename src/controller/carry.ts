import { hideMouse, showMouse } from '../shell/overlay.ts';
import { playSound } from '../sound/sound.ts';
import type { Clip } from '../stage/clip.ts';
import { HeldThing } from './held.ts';
import { isCarried, isNow } from './moment.ts';
import { state } from './state.ts';
import { run } from './steps.ts';
import { rulesOf } from './story.ts';

/** The thing on the pointer, and the hand that a mouse moves where nothing is carried. */

let held: HeldThing | undefined;

/**
 * Puts a thing on the pointer. It lies under everything that a press looks for. `source` is what
 * the player saw as the same thing.
 */
export function attachDragObject(thing: Clip, at: { x: number; y: number }, source?: Clip): void {
  if (state.dragObject || !state.canPick) return;
  state.dragObject = thing;
  thing.takesPresses = false;
  const pointer = state.currentStep?.find('bigHand');
  if (pointer) pointer.visible = false;
  actProp();
  hideMouse();
  playSound('clickSound');
  [thing.x, thing.y] = [at.x, at.y];
  // The view through the binoculars is on the pointer too, but is no thing.
  held = state.isDoorbin ? undefined : new HeldThing(thing, at, source);
}

/** What a thing changes as soon as it is carried: the hand shows where it goes. */
function actProp(): void {
  for (const rule of rulesOf(state.currentLevel)?.carried ?? []) {
    if (isCarried(rule.thing) && isNow(rule)) run(rule.does);
  }
}

export function removeDragObject(): void {
  if (!state.dragObject) return;
  held?.letGo();
  held = undefined;
  state.dragObject.x = -300;
  state.dragObject = null;
  if (state.levelupDone) return;
  showMouse();
  state.showHand = true;
}

export function onMouseMove(x: number, y: number, byFinger: boolean): void {
  if (!byFinger) attachHand(x, y);
  if (!state.dragObject) return;
  if (held) held.follow(x, y, byFinger);
  else lookAt(state.dragObject, x, y);
}

/** The dark round the binoculars has an edge, which must not follow the mouse out of the stage. */
function lookAt(view: Clip, x: number, y: number): void {
  const { width, height } = view.stage;
  const within = (at: number, size: number) => Math.max(0, Math.min(size, at));
  [view.x, view.y] = [within(x, width), within(y, height)];
}

/** Where a mouse has brought the thing. */
export const broughtTo = () => held?.broughtTo;

/** A phone may have wiped it while the player was away. */
export const renewRim = () => held?.renewRim();

/** On each tick. */
export const makeWay = () => held?.makeWay();

function attachHand(x: number, y: number): void {
  const pointer = state.currentStep?.find('bigHand');
  if (!pointer || !state.showHand) return;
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
