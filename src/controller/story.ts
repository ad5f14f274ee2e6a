import type { Cue } from './cues.ts';
import type { Cues, LevelRules, Visit } from './rules.ts';
import { state } from './state.ts';
import { run, type Step } from './steps.ts';

/** The rules of all levels, by number. */
const levels = new Map<number, LevelRules>();
/** Cues that mean the same on every level. */
const everywhere: Cues = {};

export function addLevel(number: number, rules: LevelRules): void {
  levels.set(number, rules);
}

export function addCues(cues: Cues): void {
  Object.assign(everywhere, cues);
}

export const rulesOf = (level: number): LevelRules | undefined => levels.get(level);

/** Moves the story on. The level's own branch counts, then what the cue means everywhere. */
export function cue(name: Cue): void {
  const rules = rulesOf(state.currentLevel);
  const steps = rules?.cues[name] ?? everywhere[name];
  if (rules && !steps) console.warn(`level ${state.currentLevel} has no branch of the cue ${name}`);
  run(steps);
}

/** A cue as a step of another one. */
export const call =
  (name: Cue): Step =>
  () =>
    cue(name);

/** The variant of the level that fits what has been played so far. */
export const visitOf = (rules: LevelRules): Visit | undefined =>
  rules.visits.find((visit) => visit.if?.() ?? true);
