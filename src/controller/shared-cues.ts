import type { Handle } from './handles.ts';
import { loopAnew } from './music.ts';
import { PIMBO, reach } from './reach.ts';
import { state } from './state.ts';
import { ask, kirro, pimbo, type Step, set, sound } from './steps.ts';

/** Steps that several levels share. */

/** A whole number from `min` to `max`, each as likely. */
export const randomRange = (min: number, max: number): number =>
  Math.floor(Math.random() * (max - min + 1)) + min;

/** Waiting with empty hands, Pimbo speaks instead of growing tense. */
export const pimboRandomWaitExp: Step = () =>
  reach(PIMBO)?.goTo(randomRange(1, 2) === 1 ? 'comeon' : 'focus');

/** Takes one of the things still to do, whichever comes; nothing when all are done. */
export function draw(list: string[]): string | undefined {
  return list.splice(Math.floor(Math.random() * list.length), 1)[0];
}

/** Pimbo asks for one of the things still to do, and for `last` when all are done. */
export const askForNext =
  (last: string): Step =>
  () =>
    ask('H', draw(state.activityArray) ?? last)();

/** Both children laugh: the chapter, or the visit, is done. */
export const bothLaughAtEnd = (loop: boolean): readonly Step[] => [
  set({ isHappy: true }),
  pimbo('endLaugh'),
  sound('laughSound', 'laughSND', loop),
  kirro('endLaugh'),
  sound('kirroLaughSound', 'kirroLaughSND'),
];

/** One copy of a loop, whatever sounded under its handle before. */
export const loop =
  (handle: Handle, id: string): Step =>
  () =>
    loopAnew(handle, id);
