import type { Handle } from './handles.ts';
import type { Who } from './reach.ts';
import type { Step } from './steps.ts';

/**
 * The rules of one level, read by the interpreters beside this file. Lists are tried in their
 * order. A level that is visited more than once has a variant for each visit; the first that fits
 * counts.
 */
export interface LevelRules {
  /** Ticks from a scene's first tick to the visit's first request. */
  delay: number;
  /** Done on every visit, before the variant's own. */
  setUp?: readonly Step[];
  visits: readonly Visit[];
  /** What an opened bubble makes possible; all rows that fit are applied. */
  hints: readonly Hint[];
  /** What a thing on the pointer changes at once. */
  carried: readonly Carried[];
  drops: readonly Drop[];
  picks: readonly Pick[];
  /** How long a happy spell lasts, and how it ends. */
  happyTicks: number;
  happyEnds: readonly HappyEnd[];
  /** The level's own counters, around the common part of each tick. */
  beforeTick?: Step;
  afterDelay?: Step;
  afterHappy?: Step;
  /** What animations call to move the story on. */
  cues: Readonly<Record<string, readonly Step[]>>;
}

/** Whether a row means this name. */
export const isAmong = (name: string, names: string | readonly string[]): boolean =>
  [names].flat().includes(name);

export interface Visit {
  if?: () => boolean;
  setUp: readonly Step[];
  firstTick: readonly Step[];
  firstAction: readonly Step[];
}

export interface Asked {
  who: Who;
  action: string | readonly string[];
}

export interface Hint extends Asked {
  if?: () => boolean;
  does: readonly Step[];
}

export interface Carried {
  thing: string | readonly string[];
  if?: () => boolean;
  does: readonly Step[];
}

/**
 * A press with `thing` on the pointer that lands on the target. Exactly one of `place`, `on`,
 * `into` and `pressed` names the target.
 */
export interface Drop {
  thing: string | readonly string[];
  /** A hit place. It is closed and parked, and the child who asked stops waiting. */
  place?: string;
  /** A child, in this container; Kirro is hit on her `hitMC` where she has one. */
  on?: string;
  /** A thing that takes others in: it stays as it is. */
  into?: string;
  /** The same, but it must be what the press finds on top. */
  pressed?: string;
  /** The pointing hand stands on this frame. */
  hand?: number;
  who?: Who;
  action?: string | readonly string[];
  if?: () => boolean;
  /** Before the thing leaves the pointer. */
  before?: readonly Step[];
  does: readonly Step[];
}

/** A press on the instance `name`. It puts `take` on the pointer, or is a tap. */
export interface Pick {
  name: string | readonly string[];
  /** Her bubble is open and asks for one of these. */
  who?: Who;
  action?: string | readonly string[];
  hand?: number;
  if?: () => boolean;
  take?: string | (() => string);
  /** What is pressed stays where it is; otherwise a thing that is taken disappears. */
  stays?: boolean;
  before?: readonly Step[];
  does?: readonly Step[];
}

export interface HappyEnd {
  container: string;
  label: string;
  quiet: readonly Handle[];
  does: readonly Step[];
}
