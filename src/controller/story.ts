import type { LevelRules, Visit } from './rules.ts';
import { state } from './state.ts';
import { run, type Step } from './steps.ts';

/** All levels that can be played, by number. */
const levels = new Map<number, LevelRules>();
/** Cues that mean the same on every level. */
const everywhere = new Map<string, readonly Step[]>();

export function addLevel(number: number, rules: LevelRules): void {
  levels.set(number, rules);
}

export function addCues(cues: Readonly<Record<string, readonly Step[]>>): void {
  for (const [name, steps] of Object.entries(cues)) everywhere.set(name, steps);
}

export const rulesOf = (level: number): LevelRules | undefined => levels.get(level);

/** Moves the story on. The level's own branch counts, then what the cue means everywhere. */
export function cue(name: string): void {
  run(rulesOf(state.currentLevel)?.cues[name] ?? everywhere.get(name));
}

/** A cue as a step of another one. */
export const call =
  (name: string): Step =>
  () =>
    cue(name);

/** The variant of the level that fits what has been played so far. */
export const visitOf = (rules: LevelRules): Visit | undefined =>
  rules.visits.find((visit) => visit.if?.() ?? true);
