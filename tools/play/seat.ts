import type { Point, Sight, Spot } from './look.ts';
import type { Visit } from './walk.ts';

/** How a player is away from the game; with neither, she only does nothing. */
export interface Absence {
  isHidden: boolean;
  isUpright: boolean;
}

/** Where the player sits: before the stage in Node.js, or before the page in a browser. */
export interface Seat {
  /** Starts a new game on the welcome screen, or at a visit. */
  begin(seed: string, from?: Visit): Promise<void>;
  /** From now on, what the game leaves to chance follows from this word. */
  sow(seed: string): Promise<void>;
  look(): Promise<Sight>;
  find(paths: readonly string[], toPress: boolean): Promise<Spot[]>;
  names(): Promise<string[]>;
  pictures(path: string): Promise<string[]>;
  point(at: Point): Promise<void>;
  press(): Promise<void>;
  wait(ticks: number): Promise<void>;
  /** Waits with the page hidden or the phone upright, and comes back to the game. */
  stayAway(ticks: number, how: Absence): Promise<void>;
  /** Ticks so far. */
  now(): number;
  shot(file: string): Promise<void>;
  /** What has gone wrong so far; the player gives up at the first. */
  readonly complaints: readonly string[];
}
