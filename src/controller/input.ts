import { allBtnLinks } from '../shell/link-buttons.ts';
import { drawsAt } from '../stage/press.ts';
import type { Press } from '../stage/stage.ts';
import { attachDragObject, removeDragObject } from './carry.ts';
import { characterOf, reach, type Who } from './reach.ts';
import { type Drop, isAmong, type Pick } from './rules.ts';
import { state } from './state.ts';
import { asksFor, close, closeBubble, hand, hold, park, run } from './steps.ts';
import { rulesOf } from './story.ts';

/**
 * One press picks a thing up, a later press puts it down. There is no dragging gesture: releasing
 * does nothing, so a child may tap the thing and then tap where it goes.
 */

/** Whether the press lies on something that the target draws, hidden or covered as it may be. */
export function getHitPoint(target: string, { x, y }: Press): boolean {
  const clip = state.canPick ? reach(target) : undefined;
  return clip !== undefined && drawsAt(clip, x, y);
}

const handStandsOn = (frame: number) => state.currentStep?.find('hand1')?.frame === frame;

export function onMouseDown(press: Press): void {
  const name = press.target?.name ?? '';
  const rules = rulesOf(state.currentLevel);
  if (!rules) return;
  if (state.dragObject) {
    const drop = rules.drops.find((rule) => isDropped(rule, press));
    if (drop) putDown(drop);
  }
  if (state.dragObject || !state.canPick || !name) return;
  // A drop may have started another level; its rules then count, with the same press.
  const pick = rulesOf(state.currentLevel)?.picks.find((rule) => isPicked(rule, name));
  if (pick) pickUp(pick, press);
}

export function onMouseClick({ target }: Press): void {
  if (target?.name) allBtnLinks(target.name);
}

/** Where a drop onto a child must land: on Kirro's hit area where her container has one. */
function bodyOf(container: string): string {
  const clip = reach(container);
  return clip?.timeline.trackNamed.has('hitMC') ? `${container}.hitMC` : container;
}

function isDropped(rule: Drop, press: Press): boolean {
  if (!isAmong(state.dragObject?.member ?? '', rule.thing)) return false;
  if (rule.hand !== undefined && !handStandsOn(rule.hand)) return false;
  if (rule.on) {
    const who = whoOf(rule);
    if (characterOf(who)?.member !== rule.on) return false;
    if (rule.action && !asksFor(who, rule.action)) return false;
  } else if (rule.action && !isAmong(state[`nextAction${whoOf(rule)}`], rule.action)) return false;
  if (rule.if && !rule.if()) return false;
  if (rule.pressed) return press.target?.name === rule.pressed;
  const target = rule.on ? bodyOf(rule.on) : ((rule.place ?? rule.into) as string);
  return getHitPoint(target, press);
}

const whoOf = (rule: Drop): Who => rule.who ?? 'H';

function putDown(rule: Drop): void {
  run(rule.before);
  if (rule.place) close(rule.place)();
  removeDragObject();
  hand(0)();
  hold(whoOf(rule))();
  if (rule.place || rule.on) closeBubble(whoOf(rule))();
  // The place leaves before the story goes on: a step may start another level.
  if (rule.place) park(rule.place)();
  run(rule.does);
}

function isPicked(rule: Pick, name: string): boolean {
  if (!isAmong(name, rule.name)) return false;
  if (rule.action && !asksFor(rule.who ?? 'H', rule.action)) return false;
  if (rule.hand !== undefined && !handStandsOn(rule.hand)) return false;
  return rule.if?.() ?? true;
}

function pickUp(rule: Pick, press: Press): void {
  run(rule.before);
  if (rule.take) {
    const thing = reach(typeof rule.take === 'string' ? rule.take : rule.take());
    if (!thing) return;
    attachDragObject(thing, press.target ?? null, press);
    if (!rule.stays && press.target) press.target.visible = false;
  }
  run(rule.does);
}
