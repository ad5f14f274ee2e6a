import type { Surface } from '../stage/canvas.ts';
import type { Press } from '../stage/stage.ts';

/** What the page needs of the stage. Points are those of the 800 x 480 stage. */
export interface GameStage {
  readonly width: number;
  readonly height: number;
  /** Runs the ticks that are due; true if the picture is to be drawn again. */
  advanceTo(now: number): boolean;
  /** Runs one tick by hand. */
  step(): void;
  /** Waits until all pictures have been decoded that are wanted now. */
  picturesReady(): Promise<void>;
  /** The last tick could not be drawn yet, for want of a picture. */
  readonly isLate: boolean;
  /** Fills the whole canvas, which has this size from then on. */
  draw(canvas: HTMLCanvasElement, context: CanvasRenderingContext2D, size: Surface): void;
  press(x: number, y: number): Press;
  /** A finger lifts that came down with this press. */
  release(x: number, y: number, press: Press): void;
  move(x: number, y: number, byFinger: boolean): void;
  /** Where a mouse rests or moves, for buttons that light up. */
  point(x: number, y: number, down: boolean): void;
}

/** What the page needs of the game, which arrives as one file of its own. */
export interface Game {
  /** Builds the root symbol on a stage. Called once, when everything has been loaded. */
  createStage(pictures: ReadonlyMap<string, ArrayBuffer>): GameStage;
  /** Asked for after the root's first tick, which sets up the story. */
  createWelcome(): void;
  /** To be called when what has been painted may be gone. */
  paintAnew(): void;
  callPause(): void;
  callUnpause(): void;
  /** Opens the padlock on the Next button, if the level-up overlay is up. */
  levelupLockUnlock(): void;
  /** Hides the full-screen button of the current screen. */
  toogleFullScreenBtn(): void;
  /** The chapter that ends here leads to the win screen, or that is up already. */
  readonly isLastChapter: boolean;
  /** What tests and support find as `window.game`, beside `step`. */
  readonly handle: object;
}
