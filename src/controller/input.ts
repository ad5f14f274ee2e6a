import type { Clip } from '../stage/clip.ts';
import { drawsAt } from '../stage/press.ts';
import type { Press } from '../stage/stage.ts';
import { attachDragObject, broughtTo, removeDragObject } from './carry.ts';
import { allBtnLinks } from './link-buttons.ts';
import { isCarried, isCurrent, isNow } from './moment.ts';
import { reach } from './reach.ts';
import { type Drop, isAmong, type Pick, targetOf } from './rules.ts';
import { state } from './state.ts';
import { close, closeBubble, hand, hold, park, run } from './steps.ts';
import { rulesOf } from './story.ts';

/**
 * One press picks a thing up, a later press puts it down. There is no dragging gesture: releasing
 * does nothing, so a child may tap the thing and then tap where it goes.
 */

type Point = Omit<Press, 'target'>;

/** Whether the press lies on something that the target draws, hidden or covered as it may be. */
function getHitPoint(target: string, { x, y }: Point): boolean {
  const clip = state.canPick ? reach(target) : undefined;
  return clip !== undefined && drawsAt(clip, x, y);
}

/** A finger is wide: it finds a figure between her legs too, and a basket under its handle. */
const FINGER = 20;
const ABOUT = [0, 1, 2, 3, 4, 5, 6, 7].map((eighth) => (eighth * Math.PI) / 4);
const around = ({ x, y }: Point, far = FINGER): Point[] =>
  ABOUT.map((angle) => ({ x: x + far * Math.cos(angle), y: y + far * Math.sin(angle) }));
const isNear = (target: string, press: Point): boolean =>
  [press, ...around(press)].some((at) => getHitPoint(target, at));

/** The last press that did nothing, and its tick. */
let early: (Press & { tick: number }) | undefined;
/** A quick child presses as soon as a thought bubble begins to grow. */
const A_MOMENT = 8;

/** A bubble has opened: what was pressed while it grew is pressed now. */
export function pressAgain(): void {
  const { stage } = state.currentStep ?? {};
  if (!stage || !early || stage.tick - early.tick > A_MOMENT) return;
  const { x, y } = early;
  early = undefined;
  onMouseDown({ x, y, target: stage.targetAt(x, y) });
}

export function onMouseDown(press: Press): void {
  early = undefined;
  const rules = rulesOf(state.currentLevel);
  if (!rules) return;
  const { dragObject } = state;
  if (dragObject) {
    const dropAt = (at: Press) => rules.drops.find((rule) => isDropped(rule, at));
    // At the stage's edge the player sees where the thing is, and not how far the mouse has gone on.
    const drop = dropAt(press) ?? dropAt({ ...press, ...broughtTo() });
    if (drop) putDown(drop);
  }
  if (state.dragObject || !state.canPick) return;
  // A drop may have started another level; its rules then count, with the same press.
  const target = dragObject ? press.target : meantBy(press);
  const pick = pickOf(target);
  if (pick) pickUp(pick, { ...press, target });
  else early = { ...press, tick: state.currentStep?.stage.tick ?? 0 };
}

export function onMouseClick({ target }: Press): void {
  if (target?.name) allBtnLinks(target.name);
}

function isDropped(rule: Drop, press: Press): boolean {
  if (!isCarried(rule.thing) || !isNow(rule)) return false;
  if (rule.pressed !== undefined) return press.target?.name === rule.pressed;
  const [container, area] = rule.on?.split('.') ?? [];
  if (container && !isCurrent(container)) return false;
  if (rule.or && getHitPoint(rule.or, press)) return true;
  // Hit places have no gaps.
  return (rule.place || area ? getHitPoint : isNear)(targetOf(rule), press);
}

function putDown({ who = 'H', place, on, stays, before, does }: Drop): void {
  run(before);
  if (place) close(place)();
  removeDragObject();
  hand(0)();
  hold(who)();
  if (place || on) closeBubble(who)();
  // The place leaves before the story goes on: a step may start another level.
  if (place && !stays) park(place)();
  run(does);
}

const picks = (): readonly Pick[] => rulesOf(state.currentLevel)?.picks ?? [];
const pickOf = (target: Clip | undefined): Pick | undefined =>
  picks().find((rule) => isAmong(target?.name ?? '', rule.name) && isNow(rule));

/** The part of the scene that is seen there, or the one on which the story's things lie. */
const seenAt = (scene: Clip, { x, y }: Point, underThings = false): Clip | undefined =>
  scene.children.findLast(
    (part) =>
      !(underThings && part.name) &&
      part.visible &&
      part.alpha > 0 &&
      // Places are unseen, and the hands only point.
      !/^(hitPlace|hand1|bigHand)/.test(part.member) &&
      drawsAt(part, x, y),
  );

/** Children, and the places where something is taken. Beside them only bare scenery counts. */
const IS_WIDE = /^(hit|(pimbo|kirro)\d)/;

/**
 * Whoever presses a thing means that one, whatever is asked for. A press on none also finds what is
 * asked for just beside it: some things are lower than a finger. Of two it takes neither.
 */
function meantBy(press: Press): Clip | undefined {
  const scene = state.currentStep;
  if (!scene || press.target?.name) return press.target;
  // Most of the time nothing can be picked, and a child who drums on the glass costs nothing.
  if (scene.stage.isBeside(press.x, press.y) || !picks().some(isNow)) return undefined;
  const near = around(press).flatMap((at) => {
    const clip = scene.stage.targetAt(at.x, at.y);
    const pick = pickOf(clip);
    return clip && pick ? { at, clip, pick } : [];
  });
  const [{ clip, pick } = {}] = near;
  if (!clip || near.some((one) => one.pick !== pick)) return undefined;
  // At the crossroads nobody asks: there the choice is hers.
  if (!(pick?.take || pick?.asks || pick?.hand)) return undefined;

  const seen = seenAt(scene, press);
  const isScenery = !seen || (!seen.member && seen.timeline.picture);
  // Closer still to another thing, she means that one.
  const closeBy = around(press, FINGER / 2).map((at) => seenAt(scene, at));
  if (closeBy.some((part) => part?.name && part !== clip)) return undefined;
  if (isScenery) return clip;
  if (IS_WIDE.test(clip.name) || IS_WIDE.test(seen.member)) return undefined;
  // A table is no other thing, if what is asked for lies on it.
  return near.some(({ at }) => seenAt(scene, at, true) === seen) ? clip : undefined;
}

function pickUp(rule: Pick, press: Press): void {
  run(rule.before);
  if (rule.take) {
    const thing = reach(typeof rule.take === 'string' ? rule.take : rule.take());
    if (!thing) return;
    // Hidden, a hit place could not be pressed again.
    const source = press.target?.name.startsWith('hitPlace') ? undefined : press.target;
    attachDragObject(thing, press, rule.stays ? undefined : source);
    if (source && !rule.stays) source.visible = false;
  }
  run(rule.does);
}
