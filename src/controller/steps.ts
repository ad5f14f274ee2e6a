import { type Handle, loopAnew, playInto, stopHandle } from '../sound/handles.ts';
import type { SoundId, SoundOf } from '../sound/ids.ts';
import { playSound } from '../sound/sound.ts';
import type { Clip, Target } from '../stage/clip.ts';
import { KIRRO, PIMBO, reach, type Who } from './reach.ts';
import { type Counter, type Flag, type State, state } from './state.ts';

/**
 * What the story is made of. Tables list steps in the order in which they happen; all of a list
 * happens at once, and what follows is driven by the animations that it starts.
 */
export type Step = () => void;
export type Steps = readonly Step[];

export function run(steps: Steps | undefined): void {
  for (const step of steps ?? []) step();
}

/** Several steps as one. */
export const all =
  (...steps: Steps): Step =>
  () =>
    run(steps);

/** What is done to instances, by their paths: `hide('bag', 'basket.pine')`. */
type Treatment = (...paths: readonly string[]) => Step;

/** For set-ups: `together(named, hide, disable)('pimbo2', 'kirro2')`. */
export const together =
  (...treatments: readonly Treatment[]): Treatment =>
  (...paths) =>
    all(...treatments.map((treat) => treat(...paths)));

const each =
  (act: (clip: Clip) => void): Treatment =>
  (...paths) =>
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
export const farmer = (label: string): Step => send('man', label);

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
/** Shown by degrees: for a tool, while it fades from the hand of a child whose clip `putsAway`. */
export const fadeIn = each((clip) => {
  clip.visible = true;
  clip.alpha = 0;
  clip.stage.tweens.start(clip, [{ to: { alpha: 1 }, ms: 240 }]);
});
/** Put away by degrees, while it appears elsewhere. */
export const fadeOut = each((clip) => {
  clip.stage.tweens.start(clip, [{ to: { alpha: 0 }, ms: 240 }]);
});
/** It takes presses, as a whole or by its parts, as it did before. */
export const open = each((clip) => {
  clip.takesPresses = true;
});
/** Presses anywhere on it are presses on the thing itself. */
export const openWhole = each((clip) => {
  clip.takesPresses = true;
  clip.whole = true;
});
/** Presses reach its parts, each under its own name. */
export const openParts = each((clip) => {
  clip.takesPresses = true;
  clip.whole = false;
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
/** One frame on or back, as far as there are frames. */
export const stepOn = each((clip) => clip.goTo(Math.min(clip.frame + 1, clip.length - 1)));
export const stepBack = each((clip) => clip.goTo(Math.max(clip.frame - 1, 0)));
export const play = each((clip) => clip.play());
/** Out of the stage, where nothing can be dropped on it any more. */
export const park = each((clip) => {
  clip.x = -500;
});
/** Back to where the scene had put it. */
export const unpark = each((clip) => {
  const track = clip.parent?.timeline.tracks.find(({ layer }) => layer.name === clip.member);
  clip.x = track?.layer.at?.[0] ?? 0;
});
/** Off the scene for good, on whichever frame that stands. */
export const remove = each((clip) => clip.remove());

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
  <H extends Handle = never>(
    id: [H] extends [never] ? SoundId : NoInfer<SoundOf<H>>,
    into?: H,
    loops = false,
  ): Step =>
  () => {
    if (into) playInto<Handle>(into, id as SoundOf<Handle>, loops);
    else playSound(id, loops);
  };

/** One copy of a handle's sound loops, whatever sounded under it before. */
export const loop =
  (handle: Handle, volume = 1): Step =>
  () =>
    loopAnew(handle, volume);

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
  (counter: Counter): Step =>
  () => {
    state[counter]++;
  };

// --- choices and timers -----------------------------------------------------------------------

export const either =
  (isSo: () => boolean, then: Steps, otherwise: Steps): Step =>
  () =>
    run(isSo() ? then : otherwise);

export const when = (isSo: () => boolean, ...steps: Steps): Step => either(isSo, steps, []);

/** A clock that goes while a flag of the state is set. Its step stands in one of the tick's lists. */
interface Timer {
  ticks: number;
  while: Flag;
  counts: Counter;
}

/** Again and again, so many ticks apart. */
export const every =
  (timer: Timer, ...steps: Steps): Step =>
  () => {
    if (!state[timer.while] || ++state[timer.counts] < timer.ticks) return;
    state[timer.counts] = 0;
    run(steps);
  };

/** Once, so many ticks after the flag was set; that clears it. */
export const after = (timer: Timer, ...steps: Steps): Step =>
  every(timer, set({ [timer.while]: false }), ...steps);
