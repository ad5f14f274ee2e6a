import type { Handle } from '../sound/handles.ts';
import type { Cue } from './cues.ts';
import type { Who } from './reach.ts';
import type { Steps } from './steps.ts';

/**
 * The rules of one level, read by the interpreters beside this file. Lists are tried in their
 * order, and the first row that fits counts, unless the list says otherwise.
 */
export interface LevelRules {
  /** Ticks from a scene's first tick to the visit's first request. */
  delay: number;
  /** Done on every visit, before the visit's own. */
  setUp?: Steps;
  visits: readonly Visit[];
  /** What an opened bubble makes possible; all rows that fit are applied. */
  hints: readonly Hint[];
  /** What a thing on the pointer changes at once; all rows that fit are applied. */
  carried: readonly Carried[];
  drops: readonly Drop[];
  picks: readonly Pick[];
  /** How long a happy spell lasts, and how it ends. */
  happyTicks: number;
  happyEnds: readonly HappyEnd[];
  /** The level's own timers, around the common part of each tick. */
  beforeTick?: Steps;
  afterDelay?: Steps;
  afterHappy?: Steps;
  /** What clips call to move the story on. */
  cues: Cues;
  /** Started on the page before a chapter that begins here, and when it is played again. */
  music?: Steps;
  /** Where a chapter ends on this level: what the overlay's buttons lead to. */
  chapterEnd?: {
    /** The chapter's first level. */
    first: number;
    /** Done before that level is played again. */
    replay?: Steps;
    next: number | 'win';
  };
}

export type Cues = Readonly<Partial<Record<Cue, Steps>>>;

/** One name, or any of several. */
export type Names = string | readonly string[];

export const isAmong = (name: string, names: Names): boolean => [names].flat().includes(name);

export interface Visit {
  if?: () => boolean;
  setUp: Steps;
  firstTick: Steps;
  firstAction: Steps;
}

/** When a row counts: all that it names must hold. The words mean the same in every table. */
export interface Moment {
  /** Whose step it is. Left out: Pimbo's. */
  who?: Who;
  /** Her bubble stands open for this action. */
  asks?: Names;
  /** This action is her next one, whether a bubble shows it or not. */
  wants?: Names;
  /** The pointing hand stands on this frame. */
  hand?: number;
  if?: () => boolean;
}

export interface Hint extends Moment {
  who: Who;
  asks: Names;
  does: Steps;
}

export interface Carried extends Moment {
  thing: Names;
  does: Steps;
}

/** A press on the instance `name`. It puts `take` on the pointer, or is a tap. */
export interface Pick extends Moment {
  name: Names;
  before?: Steps;
  take?: string | (() => string);
  /** What is pressed stays in view. Otherwise what is taken disappears; a hit place never does. */
  stays?: true;
  does?: Steps;
}

interface Targets {
  /** A hit place. It is closed and, unless it `stays`, parked. */
  place: string;
  /**
   * Someone, by the container in which she acts at the moment (`pimbo3`, `man`) or by its hit area
   * (`kirro1.hitMC`). She need not be the one who asked.
   */
  on: string;
  /** A thing that takes others in. It stays as it is, and so does the bubble. */
  into: string;
  /** The same, but it must be what the press finds on top. */
  pressed: string;
}

type OneOf<T> = {
  [K in keyof T]: Record<K, T[K]> & Partial<Record<Exclude<keyof T, K>, never>>;
}[keyof T];

/**
 * A press with `thing` on the pointer that lands on the row's one target. The thing leaves the
 * pointer, the hand goes, `who` stops waiting and her bubble closes; then the row's steps follow.
 */
export type Drop = Moment &
  OneOf<Targets> & {
    thing: Names;
    /** Put down here it has come as well: what she works at, or the child who wants it beside her. */
    or?: string;
    /** The place takes more drops later. */
    stays?: true;
    /** Before the thing leaves the pointer. */
    before?: Steps;
    does: Steps;
  };

export const targetOf = ({ place, on, into, pressed }: Drop): string =>
  place ?? on ?? into ?? pressed ?? '';

/** A spell that has lasted ends as soon as this container shows this label. */
export interface HappyEnd {
  container: Names;
  label: string;
  quiet: readonly Handle[];
  does: Steps;
}
