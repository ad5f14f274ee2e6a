import type { Point, Sight, Spot } from './look.ts';
import type { Visit } from './walk.ts';

/** Where the player sits: before the stage in Node.js, or before the page in a browser. */
export interface Seat {
  /** Starts a new game on the welcome screen, or at a visit. */
  begin(seed: string, from?: Visit): Promise<void>;
  /** From now on, what the game leaves to chance follows from this word. */
  sow(seed: string): Promise<void>;
  look(): Promise<Sight>;
  find(paths: readonly string[], toPress: boolean): Promise<Spot[]>;
  point(at: Point): Promise<void>;
  press(): Promise<void>;
  wait(ticks: number): Promise<void>;
  shot(file: string): Promise<void>;
  /** What has gone wrong so far; the player gives up at the first. */
  readonly complaints: readonly string[];
}
