import { LookAhead } from './ahead.ts';
import { type Context, type MakeCanvas, penOn, type Surface } from './canvas.ts';
import { Clip, type Ground, type Mark } from './clip.ts';
import { marksOf, obtainPictures } from './draw.ts';
import type { Drawing } from './layer.ts';
import { Painter } from './painter.ts';
import { Pictures } from './pictures.ts';
import { drawnAt } from './press.ts';
import { properties } from './properties.ts';
import type { SymbolSource } from './symbol.ts';
import { timelineOf, timelineOfDrawing, timelineOfPicture } from './timeline.ts';
import { Tweens } from './tween.ts';

export const TICKS_A_SECOND: number = properties.fps;
export const TICK_MS = 1000 / TICKS_A_SECOND;
/** A page that comes back from a long pause does not rush through what it missed. */
const MOST_TICKS_AT_ONCE = 3;
/**
 * Taps go on until one comes so much later than the one before, or so many points away: small fingers
 * scatter, but less than from one button to the next.
 */
const A_PAUSE_MS = 1500;
const ELSEWHERE = 80;
/** How often the decoded pictures are looked after. */
const LOOK_MS = 1000;
/** What each picture spares for those to come, and for clearing away after those that have been. */
const LOOK_AHEAD_MS = 1;
const CLEARING_MS = 2;

export interface Press {
  x: number;
  y: number;
  /** What the press landed on, if it landed on anything that takes presses. */
  target: Clip | undefined;
}

/** What a screen or level listens to. */
export interface Listeners {
  /** Called in this order on every tick, after the timelines. */
  tick?: ((scene: Clip) => void)[];
  press?: (press: Press) => void;
  /** Pressed and released on the same target. */
  click?: (press: Press) => void;
  move?: (x: number, y: number, byFinger: boolean) => void;
}

interface StageOptions {
  symbols: SymbolSource;
  /** The symbol that holds the scenes. Left out: an empty one. */
  root?: string;
  makeCanvas: MakeCanvas;
  complain?: (message: string, error?: unknown) => void;
}

/** Holds the root, drives the ticks, draws the picture and hands out presses. */
export class Stage implements Ground {
  readonly width: number = properties.width;
  readonly height: number = properties.height;
  readonly root: Clip;
  readonly pictures: Pictures;
  readonly tweens = new Tweens();
  private readonly painter: Painter;
  private readonly marks: Mark[] = [];
  scale = 1;
  readonly pen: Context;
  tick = 0;
  readonly whenAllSeen: (() => void)[] = [];
  advancing = false;
  private readonly ahead: LookAhead;
  /** The last tick could not be drawn yet: something that it shows is still being decoded. */
  isLate = false;
  private owed = 0;
  private last: number | undefined;
  private looked = 0;
  private clock = 0;
  private readonly listeners = new Map<Clip, Listeners>();
  private pointed: Clip | undefined;
  /** The tick of the first of those taps that go on at one place. */
  tapsSince = 0;
  private lastTap = { x: 0, y: 0, at: Number.NEGATIVE_INFINITY };
  private readonly warned = new Set<string>();
  private readonly symbols: SymbolSource;
  readonly complain: (message: string, error?: unknown) => void;

  constructor({ symbols, root, makeCanvas, complain }: StageOptions) {
    this.symbols = symbols;
    this.complain = complain ?? ((message, error) => console.error(message, error ?? ''));
    this.pictures = new Pictures(makeCanvas, symbols, (message) => this.complain(message));
    this.painter = new Painter(this.pictures);
    this.ahead = new LookAhead(symbols, this.pictures.decoded);
    this.pen = penOn(makeCanvas(1, 1)) as Context;
    this.root = (root && this.build(root)) || new Clip(this, 'root', timelineOf({ frames: 1 }));
  }

  warn(message: string): void {
    if (!this.warned.has(message)) console.warn(message);
    this.warned.add(message);
  }

  build(child: string | Drawing, member?: string): Clip | undefined {
    if (typeof child !== 'string') return new Clip(this, '', timelineOfDrawing(child), member);
    const data = this.symbols.symbol(child);
    if (data) return new Clip(this, child, timelineOf(data), member);
    if (this.symbols.pictureSize(child)) {
      return new Clip(this, child, timelineOfPicture(child), member);
    }
    this.complain(`symbol ${child} does not exist`);
    return undefined;
  }

  // --- scenes ---------------------------------------------------------------------------------

  /** Puts a screen, level or overlay on top of what the root holds. */
  addScene(symbol: string, listeners: Listeners = {}): Clip {
    const scene = this.build(symbol) ?? new Clip(this, symbol, timelineOf({ frames: 1 }));
    scene.bornIn = this.tick;
    this.root.add(scene);
    this.listeners.set(scene, listeners);
    return scene;
  }

  removeScene(scene: Clip): void {
    scene.remove();
    this.listeners.delete(scene);
    this.tweens.stopWithin(scene);
    this.pictures.sweep();
  }

  /**
   * The pictures of the scenes that stand are made ready, and the first ones of those that may come
   * next; all others are let go.
   */
  prepareFor(next: readonly string[]): void {
    const standing = this.root.added.map(({ symbol }) => symbol);
    this.ahead.turnTo(standing, next);
    if (standing.length === 0) this.ahead.goOn(Number.POSITIVE_INFINITY);
  }

  /** Gets the pictures that the scenes show now. True once they can be drawn. */
  getReady(): boolean {
    return obtainPictures(this.root);
  }

  /** Waits until all pictures have been decoded that are wanted now. */
  async picturesReady(): Promise<void> {
    while (this.pictures.decoded.isBusy || !this.getReady()) {
      await new Promise((done) => setTimeout(done, 10));
    }
  }

  // --- ticks ----------------------------------------------------------------------------------

  /** Runs the ticks that are due at this time; true if any ran and the picture is to be drawn. */
  advanceTo(now: number): boolean {
    const passed = now - (this.last ?? now - TICK_MS);
    this.last = now;
    if (now - this.looked > LOOK_MS) {
      this.looked = now;
      this.pictures.decoded.look();
    }
    if (this.isLate) {
      // Asked here, too: under the pause picture nothing is drawn.
      this.isLate = !this.getReady();
      return !this.isLate;
    }
    this.owed = Math.min(this.owed + passed, MOST_TICKS_AT_ONCE * TICK_MS + TICK_MS / 2);
    let ran = false;
    // Half a millisecond of grace: a screen of 24, 48 or 72 pictures a second is never exact.
    while (this.owed >= TICK_MS - 0.5) {
      this.owed -= TICK_MS;
      this.runTick(now);
      ran = true;
    }
    return ran;
  }

  /** One tick by hand; interface tweens advance by a tick's length. */
  step(): void {
    this.runTick(this.clock + TICK_MS);
  }

  private runTick(now: number): void {
    this.clock = now;
    this.tweens.advance(now);
    this.tick++;
    this.advancing = true;
    this.advance(this.root);
    this.runEntries();
    this.advancing = false;
    for (const [scene, listeners] of [...this.listeners]) {
      if (scene.bornIn === this.tick) continue;
      for (const listener of [...(listeners.tick ?? [])]) {
        if (this.listeners.get(scene) !== listeners) break;
        try {
          listener(scene);
        } catch (error) {
          this.complain(`${scene.symbol}: a tick listener failed`, error);
        }
      }
    }
    this.runEntries();
    for (const scene of this.root.added) if (scene.bornIn !== this.tick) scene.settle();
    for (const look of this.whenAllSeen.splice(0)) look();
    this.root.fresh = false;
  }

  private advance(clip: Clip): void {
    clip.advance();
    // Those that stand there now: a clip that one of them shows waits for its entry script.
    for (const child of clip.children) {
      if (child.bornIn !== this.tick && child.onDisplay) this.advance(child);
    }
  }

  /** Scripts of frame 0 of clips that were shown after their turn had passed. */
  private runEntries(): void {
    while (this.runEntriesIn(this.root));
  }

  private runEntriesIn(clip: Clip): boolean {
    let ran = clip.runEntry();
    for (const child of clip.children) {
      if (child.bornIn !== this.tick && this.runEntriesIn(child)) ran = true;
    }
    return ran;
  }

  // --- picture --------------------------------------------------------------------------------

  /**
   * Draws the stage over the whole canvas. A scene that waits for its first tick, or for pictures,
   * leaves what was drawn before, and the canvas at the size that it has.
   */
  draw(canvas: Surface, context: Context, size = canvas): void {
    this.isLate = !this.getReady();
    if (this.isLate) return;
    const scenes = this.root.added;
    if (scenes.length > 0 && scenes.every((scene) => scene.bornIn === this.tick)) return;
    // Setting the size, even to the same, wipes the canvas.
    if (canvas.width !== size.width) canvas.width = size.width;
    if (canvas.height !== size.height) canvas.height = size.height;
    this.scale = canvas.width / this.width;
    const m = [this.scale, 0, 0, canvas.height / this.height, 0, 0] as const;
    this.painter.paint(canvas, context, marksOf(this.root, m, 1, canvas, this.marks));
    this.pictures.bin.emptyFor(CLEARING_MS);
    this.ahead.goOn(LOOK_AHEAD_MS);
  }

  /** What has been painted may be gone, and what it was painted from. */
  paintAnew(): void {
    this.pictures.decoded.look();
    this.pictures.forget();
  }

  /** Bytes that drawing fast takes up, beside the pictures' files. */
  get held(): number {
    return this.pictures.held + this.pictures.bin.held + this.painter.held;
  }

  // --- pointer, in stage points ---------------------------------------------------------------

  isBeside(x: number, y: number): boolean {
    return x < 0 || y < 0 || x > this.width || y > this.height;
  }

  targetAt(x: number, y: number): Clip | undefined {
    if (this.isBeside(x, y)) return undefined;
    const top = this.root.added.at(-1);
    const hit = drawnAt(this.root, x, y, true);
    return hit && top && hit.scene === top ? hit : undefined;
  }

  private get top(): Listeners | undefined {
    const scene = this.root.added.at(-1);
    // A scene takes no press before its first picture.
    return scene && scene.bornIn !== this.tick ? this.listeners.get(scene) : undefined;
  }

  /** A finger comes down. Several may be down at a time: each hands in its press when it lifts. */
  press(x: number, y: number): Press {
    const { lastTap, clock } = this;
    const isElsewhere = Math.hypot(x - lastTap.x, y - lastTap.y) >= ELSEWHERE;
    if (isElsewhere || clock - lastTap.at >= A_PAUSE_MS) this.tapsSince = this.tick;
    this.lastTap = { x, y, at: clock };
    const press = { x, y, target: this.targetAt(x, y) };
    this.top?.press?.(press);
    return press;
  }

  release(x: number, y: number, press: Press): void {
    const target = this.targetAt(x, y);
    if (press.target && press.target === target) this.top?.click?.({ x, y, target });
  }

  move(x: number, y: number, byFinger = false): void {
    this.top?.move?.(x, y, byFinger);
  }

  /** Buttons light up under a mouse. */
  point(x: number, y: number, down: boolean): void {
    const target = this.targetAt(x, y);
    if (this.pointed !== target) this.pointed?.goTo(0);
    this.pointed = target?.parent && this.isButton(target) ? target : undefined;
    this.pointed?.goTo(down ? 2 : 1);
  }

  private isButton(clip: Clip): boolean {
    const { tracks, trackNamed } = (clip.parent as Clip).timeline;
    const i = trackNamed.get(clip.member);
    return i !== undefined && tracks[i]?.layer.button === true;
  }
}
