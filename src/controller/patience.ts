import type { Clip } from '../stage/clip.ts';
import { randomRange } from './chance.ts';
import { characterOf, type Who } from './reach.ts';
import { state } from './state.ts';
import { pimbo, type Step, sound } from './steps.ts';

/** A child who waits too long looks up, grows tense and sobs: one step in five seconds. */
const STEP = 120;

interface Rung {
  /** The whole label, or a part of it with `family`. */
  label: string;
  family?: boolean;
  /** A label, or frames on. */
  to: string | number;
  /** What is heard from her, by where she stood before. */
  sound?: (on: Clip) => Step;
}

const watch = () => sound('watchSound', 'watchSND');
const tense = () => sound('tensedSound', 'tensedSND');
const sobs = () => sound('sobbingSound', 'sobbingSND', true);
const kirroTense = () => sound('kirroTenseSound', 'kirroTenseSND');
const kirroSobs = () => sound('kirroSobbingSound', 'kirroSobbingSND');

/** With her hands full she looks up first only where the container's next frame has a look for it. */
const watchOrTense = (on: Clip) =>
  on.timeline.labelOn[on.frame + 1]?.includes('ExpWatch') ? watch() : tense();

const LADDERS: Readonly<Record<Who, readonly Rung[]>> = {
  H: [
    { label: 'normal', to: 'watch', sound: watch },
    { label: 'normal555', to: 'watch', sound: watch },
    { label: 'watch', to: 'tense', sound: tense },
    { label: 'tense', to: 'sobbing', sound: sobs },
    { label: 'sobbing', to: 'tense', sound: tense },
    { label: 'ExpNormal', family: true, to: 1, sound: watchOrTense },
    { label: 'ExpWatch', family: true, to: 1, sound: tense },
    { label: 'ExpTense', family: true, to: 1, sound: sobs },
    { label: 'ExpSobbing', family: true, to: -1, sound: tense },
  ],
  A: [
    { label: 'normal', to: 'tense', sound: kirroTense },
    { label: 'tense', to: 'sobbing', sound: kirroSobs },
    { label: 'sobbing', to: 'tense', sound: kirroTense },
    { label: 'ExpNormal', family: true, to: 1, sound: kirroTense },
    { label: 'ExpTense', family: true, to: 1, sound: kirroSobs },
    { label: 'ExpSobbing', family: true, to: -1, sound: kirroTense },
  ],
  M: [
    { label: 'normal', to: 'tense' },
    { label: 'ExpNormal', family: true, to: 1 },
  ],
};

/** Waiting with empty hands, Pimbo speaks instead of growing tense. */
const pimboRandomWaitExp: Step = () => pimbo(randomRange(1, 2) === 1 ? 'comeon' : 'focus')();

function climb(who: Who, child: Clip): void {
  const label = child.label ?? '';
  if (who === 'H' && label === 'normal2') {
    pimboRandomWaitExp();
    return;
  }
  const rung = LADDERS[who].find((r) => (r.family ? label.includes(r.label) : label === r.label));
  if (!rung) return;
  // The sound that belongs to the place is chosen before she moves, and starts after it.
  const heard = rung.sound?.(child);
  if (typeof rung.to === 'number') child.goTo(child.frame + rung.to);
  // At the board the children have no faces for it: there they are only heard.
  else if (child.hasLabel(rung.to)) child.goTo(rung.to);
  heard?.();
}

/** One tick of a waiting child. */
export function wait(who: Who): void {
  const child = characterOf(who);
  if (!child) return;
  const clock = `waitingTime${who}` as const;
  if (state[clock] >= STEP) {
    climb(who, child);
    state[clock] = 0;
  }
  state[clock]++;
}
