import type { Clip, Target } from '../stage/clip.ts';
import { playSound } from '../stage/sound.ts';
import { type Handle, playInto, stopHandle } from './handles.ts';
import { KIRRO, PIMBO, reach, type Who } from './reach.ts';
import { isAmong } from './rules.ts';
import { type Counter, type State, state } from './state.ts';

/**
 * What the story is made of. Tables list steps in the order in which they happen; all of a list
 * happens at once, and what follows is driven by the animations that it starts.
 */
export type Step = () => void;

export function run(steps: readonly Step[] | undefined): void {
  for (const step of steps ?? []) step();
}

const each =
  (act: (clip: Clip) => void) =>
  (...paths: readonly string[]): Step =>
  () => {
    for (const path of paths) {
      const clip = reach(path);
      if (clip) act(clip);
    }
  };

// --- children ---------------------------------------------------------------------------------

/** Sends a container to a label. */
export const send =
  (path: string, label: Target): Step =>
  () =>
    reach(path)?.goTo(label);

export const pimbo = (label: string): Step => send(PIMBO, label);
export const kirro = (label: string): Step => send(KIRRO, label);

/** From now on Pimbo, or Kirro, acts in this container. */
export const pimboIs =
  (name: string): Step =>
  () => {
    state.currentBaby = reach(name) ?? null;
  };
export const kirroIs =
  (name: string): Step =>
  () => {
    state.currentKirro = reach(name) ?? null;
  };

/** Holds a child's impatience until her next thought bubble is open. */
export const hold =
  (...who: readonly Who[]): Step =>
  () => {
    for (const one of who) {
      state[`isWaiting${one}`] = true;
      state[`waitingTime${one}`] = 0;
    }
  };

/** Lets her impatience run from now on. */
export const release =
  (who: Who): Step =>
  () => {
    state[`isWaiting${who}`] = false;
    state[`waitingTime${who}`] = 0;
  };

/** She wants something, without a bubble: the pointing hand shows the way. */
export const want =
  (who: Who, action: string): Step =>
  () => {
    hold(who)();
    state[`nextAction${who}`] = action;
  };

/** She asks for something: her thought bubble opens 30 ticks later. */
export const ask =
  (who: Who, action: string): Step =>
  () => {
    want(who, action)();
    state[`showBubble${who}`] = true;
  };

const bubbleOf = (who: Who) => reach(`bubble${who}`);

export const bubbleAt =
  (who: Who, x: number, y: number): Step =>
  () => {
    const bubble = bubbleOf(who);
    if (bubble) [bubble.x, bubble.y] = [x, y];
  };

export const closeBubble =
  (who: Who): Step =>
  () =>
    bubbleOf(who)?.goTo(0);

/** The bubble's tail points to the other side. */
export const mirrorBubble =
  (who: Who, isMirrored = true): Step =>
  () => {
    const bubble = bubbleOf(who);
    if (bubble) bubble.scaleX = isMirrored ? -1 : 1;
  };

// --- things -----------------------------------------------------------------------------------

export const show = each((clip) => {
  clip.visible = true;
});
export const hide = each((clip) => {
  clip.visible = false;
});
/** Presses reach it and its parts. */
export const open = each((clip) => {
  clip.takesPresses = true;
});
/** Presses anywhere on it are presses on the thing itself. */
export const openWhole = each((clip) => {
  clip.takesPresses = true;
  clip.whole = true;
});
export const close = each((clip) => {
  clip.takesPresses = false;
});
/** Closed with its parts. Opened again, it is the thing itself that is pressed. */
export const disable = each((clip) => {
  clip.takesPresses = false;
  clip.whole = true;
});
export const whole = each((clip) => {
  clip.whole = true;
});
/** Press rules know a thing by its name; it has none until it is given one. */
export const named = each((clip) => {
  clip.name = clip.member;
});
export const blank = each((clip) => clip.goTo('blank'));
/** One frame on or back. */
export const stepOn = each((clip) => clip.goTo(clip.frame + 1));
export const stepBack = each((clip) => clip.goTo(clip.frame - 1));
export const play = each((clip) => clip.play());
/** Out of the stage, where nothing can be dropped on it any more. */
export const park = each((clip) => {
  clip.x = -500;
});

export const playFrom =
  (path: string, target: Target): Step =>
  () =>
    reach(path)?.playFrom(target);

export const moveTo =
  (path: string, x: number, y?: number): Step =>
  () => {
    const clip = reach(path);
    if (!clip) return;
    clip.x = x;
    if (y !== undefined) clip.y = y;
  };

/** The pointing hand shows the target of this step; 0 is no hand. */
export const hand =
  (frame: number): Step =>
  () =>
    reach('hand1')?.goTo(frame);

// --- sounds and state -------------------------------------------------------------------------

export const sound =
  (id: string, into?: Handle, loop = false): Step =>
  () => {
    if (into) playInto(into, id, loop);
    else playSound(id, loop);
  };

export const quiet =
  (...handles: readonly Handle[]): Step =>
  () =>
    stopHandle(...handles);

export const set =
  (values: Partial<State>): Step =>
  () => {
    Object.assign(state, structuredClone(values));
  };

export const count =
  (counter: Counter, by = 1): Step =>
  () => {
    state[counter] += by;
  };

export const when =
  (isSo: () => boolean, ...steps: readonly Step[]): Step =>
  () => {
    if (isSo()) run(steps);
  };

/** Whether her bubble is open and waits for this very action. */
export function asksFor(who: Who, actions: string | readonly string[]): boolean {
  const isWanted = isAmong(state[`nextAction${who}`], actions);
  return isWanted && state.currentStep?.find(`bubble${who}`)?.label === 'canAct';
}

export const isCurrent = (name: string): boolean => {
  const clip = state.currentStep?.find(name);
  return clip !== undefined && (clip === state.currentBaby || clip === state.currentKirro);
};
