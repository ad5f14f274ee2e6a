import type { Box } from './box.ts';
import type { Context } from './canvas.ts';
import { VALUES } from './keys.ts';
import type { Drawing, Filter, Layer, Mode } from './layer.ts';
import { IDENTITY, type Matrix, multiplyInto, Placement } from './matrix.ts';
import type { Pictures } from './pictures.ts';
import { glides, isOn, type Track, valueOn } from './track.ts';
import type { Tweens } from './tween.ts';

/** Runs when a clip's playhead reaches the frame. */
export type Script = (clip: Clip) => void;

/** What a clip plays. */
export interface Timeline {
  length: number;
  labels: ReadonlyMap<string, number>;
  /** For each frame: the label in whose span it lies. */
  labelOn: (string | null)[];
  tracks: Track[];
  trackNamed: ReadonlyMap<string, number>;
  drawing?: Drawing;
  picture?: string;
  bounds?: readonly [number, number, number, number];
  seen?: Script;
  scripts: Readonly<Record<number, Script>>;
}

/** The stage, as far as its clips and those who have one in hand ask for it. */
export interface Ground {
  readonly width: number;
  readonly height: number;
  /** Pixels across for each point, on the canvas last drawn on. */
  readonly scale: number;
  readonly root: Clip;
  readonly pictures: Pictures;
  readonly tweens: Tweens;
  /** For questions about shapes; nothing is drawn with it. */
  readonly pen: Context;
  /** Ticks run so far. A scene put up in or after tick n has its first one in n + 1. */
  readonly tick: number;
  /** True while timelines advance: what is told to play then waits for the next tick. */
  readonly advancing: boolean;
  /** For a `seen` that depends on others: what it puts here is done after all of them. */
  readonly whenAllSeen: (() => void)[];
  /** A new instance, not yet in any parent. Nothing, with a word on the console, for unknown names. */
  build(child: string | Drawing, member?: string): Clip | undefined;
  /** Whether a point lies outside. A mouse may click there, and things wait there. */
  isBeside(x: number, y: number): boolean;
  /** The front-most thing there that takes presses. */
  targetAt(x: number, y: number): Clip | undefined;
  /** Tells of a wrong name once, however many ticks run into it. */
  warn(message: string): void;
  complain(message: string, error?: unknown): void;
}

/** Nothing is seen outside the path, nor outside the windows around it. */
export interface Window {
  path: Path2D;
  m: Readonly<Matrix>;
  outer: Window | undefined;
  /** The pixels that can be seen through it. */
  box: Box;
}

/**
 * A picture, a drawing or a filtered clip as it lies on the canvas. A clip has one mark, and the next
 * survey writes over it: new ones on every tick would be litter.
 */
export interface Mark {
  clip: Clip;
  /** Goes up whenever something about it changes. */
  changes: number;
  /** Takes the clip's points to the canvas's pixels. */
  m: Matrix;
  alpha: number;
  /** The pixels that the canvas and its window show, and those of them that it lies on. */
  open: Box;
  seen: Box;
  window: Window | undefined;
  filter: Filter | undefined;
}

export type Target = number | string;

/**
 * An instance of a symbol, a picture or a drawing: what stands on the stage. It keeps its identity
 * and its state for as long as its scene exists, also on frames where its parent does not show it.
 */
export class Clip extends Placement {
  alpha = 1;
  /** Takes it away from where its keys put it, in its parent's points. */
  pushed: Matrix | undefined = undefined;
  /** A hidden clip runs on but is neither drawn nor pressed. */
  visible = true;
  /** False lets presses through to what lies beneath, with everything in the clip. */
  takesPresses = true;
  /** True makes the clip itself what is pressed, wherever in it the press lands. */
  whole = false;
  /** What the press rules know the clip by; written by the controller. */
  name = '';

  parent: Clip | null = null;
  frame = 0;
  playing = true;
  mode: Mode = 'free';
  /** The script of frame 0 has still to run, on the clip's first tick on the display. */
  entryDue = true;
  /** Shown or moved since the last picture: the next tick does not advance the clip. */
  fresh = true;
  /** The tick in or after which a scene was put on the root; it waits for the next one. */
  bornIn = -1;

  /** One for each layer of the timeline, built when first shown or asked for; null: no such symbol. */
  private readonly built: (Clip | null | undefined)[] = [];
  /** Keys that each child's values were last written from. */
  private readonly keyOf: number[] = [];
  /** Children that the game put here, behind those of the timeline. */
  readonly added: Clip[] = [];
  private shown: readonly Clip[] | undefined;
  /** What its parent's timeline tells of it; nothing for what the game put there. */
  private track: Track | undefined;
  private isRemoved = false;

  private readonly place: Matrix = [...IDENTITY];
  /** What it last was on the canvas. */
  mark: Mark | undefined;

  constructor(
    readonly stage: Ground,
    /** The symbol's or picture's name; empty for a drawing. */
    readonly symbol: string,
    readonly timeline: Timeline,
    /** The name under which scripts find the clip in its parent. */
    readonly member = '',
  ) {
    super();
  }

  get length(): number {
    return this.timeline.length;
  }

  /** Label of the nearest labelled frame at or before the playhead. */
  get label(): string | null {
    return this.timeline.labelOn[this.frame] ?? null;
  }

  /** The clip that holds this one, for scripts that send it somewhere. */
  get container(): Clip {
    if (!this.parent) throw new Error(`${this.path} stands in no container`);
    return this.parent;
  }

  /** The screen or level that the clip belongs to. */
  get scene(): Clip {
    let clip: Clip = this;
    while (clip.parent && clip.parent !== this.stage.root) clip = clip.parent;
    return clip;
  }

  /** For messages: `Level1/pimbo3/baby`. */
  get path(): string {
    const own = this.member || this.symbol || 'drawing';
    return this.parent && this.parent !== this.stage.root ? `${this.parent.path}/${own}` : own;
  }

  /** A wrong name stops nothing, but it is told. A symbol without frames has no names at all. */
  private lacks(what: string): undefined {
    if (this.length > 0) this.stage.warn(`${this.path} (${this.symbol}) has no ${what}`);
  }

  // --- children -------------------------------------------------------------------------------

  /**
   * A named child, or by a path of names ('basket.photo'). Asking builds it. Where there is
   * none, the console says so.
   */
  find(path: string): Clip | undefined {
    let clip: Clip = this;
    for (const name of path.split('.')) {
      const child = clip.childNamed(name);
      if (!child) return clip.lacks(`child "${name}"`);
      clip = child;
    }
    return clip;
  }

  /** The same for a child that need not be there. */
  seek(path: string): Clip | undefined {
    let clip: Clip | undefined = this;
    for (const name of path.split('.')) clip = clip?.childNamed(name);
    return clip;
  }

  private childNamed(name: string): Clip | undefined {
    const i = this.timeline.trackNamed.get(name);
    if (i !== undefined) return this.childOf(i);
    return this.added.find((child) => child.member === name);
  }

  private childOf(i: number): Clip | undefined {
    const known = this.built[i];
    if (known !== undefined) return known ?? undefined;
    const track = this.timeline.tracks[i] as Track;
    const child = this.stage.build(track.layer.child, track.layer.name);
    this.built[i] = child ?? null;
    if (!child) return undefined;
    child.parent = this;
    child.track = track;
    const { presses, hidden } = track.layer;
    if (presses === 'none') child.takesPresses = false;
    if (presses === 'whole' || track.layer.button) child.whole = true;
    if (hidden) child.visible = false;
    const on = track.keyOn[this.frame] ?? -1;
    const key = Math.max(0, on);
    VALUES.forEach((value, v) => {
      child[value] = valueOn(track, key, this.frame, v);
    });
    this.keyOf[i] = key;
    child.mode = track.mode[key] as Mode;
    if (child.mode !== 'free' && on >= 0) {
      child.entryDue = false;
      child.showFrame(this.frameFor(track, key, child.length));
    }
    return child;
  }

  /**
   * Those on the display, from back to front. What comes or goes makes a new list, so that whoever
   * goes through this one may send clips anywhere.
   */
  get children(): readonly Clip[] {
    this.shown ??= this.listChildren();
    return this.shown;
  }

  private listChildren(): Clip[] {
    const children = this.timeline.tracks.flatMap((track, i) => {
      const child = isOn(track, this.frame) ? this.childOf(i) : undefined;
      return child && !child.isRemoved ? child : [];
    });
    return this.added.concat(children);
  }

  /** The layer that shows it in its parent. */
  get layer(): Layer | undefined {
    return this.track?.layer;
  }

  shows(child: Clip): boolean {
    if (!child.track) return this.added.includes(child);
    return !child.isRemoved && isOn(child.track, this.frame);
  }

  get onDisplay(): boolean {
    if (this === this.stage.root) return true;
    return this.parent?.shows(this) === true && this.parent.onDisplay;
  }

  add(child: Clip): void {
    child.parent = this;
    this.added.push(child);
    this.shown = undefined;
  }

  /** Takes the clip out of its parent for good, whatever frame lists it. */
  remove(): void {
    const { parent } = this;
    if (!parent) return;
    const i = parent.added.indexOf(this);
    if (i >= 0) parent.added.splice(i, 1);
    else this.isRemoved = true;
    parent.shown = undefined;
  }

  // --- timeline -------------------------------------------------------------------------------

  hasLabel(label: string): boolean {
    return this.timeline.labels.has(label);
  }

  /** Goes to a frame or label and stops there. Where the clip lacks the label it only stops. */
  goTo(target: Target): void {
    this.send(target, false);
  }

  /** Goes to a frame or label and plays on from it. */
  playFrom(target: Target): void {
    this.send(target, true);
  }

  play(): void {
    this.send(this.frame, true);
  }

  stop(): void {
    this.send(this.frame, false);
  }

  private send(target: Target, play: boolean): void {
    if (this.mode !== 'free') return;
    if (play && !this.playing && this.stage.advancing) this.fresh = true;
    this.playing = play;
    const frame =
      typeof target === 'string'
        ? this.timeline.labels.get(target)
        : Math.min(Math.max(target, 0), this.length - 1);
    if (frame === undefined) this.lacks(`label "${target}"`);
    else if (typeof target === 'number' && target !== frame) this.lacks(`frame ${target}`);
    if (frame === undefined || frame < 0 || frame === this.frame) return;
    this.fresh = true;
    this.arrive(frame);
  }

  /** One step of the playhead, where it is due. */
  advance(): void {
    if (this.mode !== 'free') return;
    if (this.entryDue) this.runEntry();
    else if (this.playing && !this.fresh && this.length > 1) {
      this.arrive((this.frame + 1) % this.length);
    }
  }

  runEntry(): boolean {
    if (!this.entryDue || !this.onDisplay) return false;
    this.entryDue = false;
    return this.mode === 'free' && this.run(0);
  }

  /** The tick is over, also for what is off the display. */
  settle(isShown = true): void {
    this.fresh = false;
    const isSeen = isShown && this.visible;
    if (isSeen) this.timeline.seen?.(this);
    for (const child of this.built) child?.settle(isSeen && this.shows(child));
    for (const child of this.added) child.settle(isSeen);
  }

  private arrive(frame: number): void {
    this.showFrame(frame);
    this.entryDue = false;
    if (this.timeline.scripts[frame] && this.onDisplay) this.run(frame);
  }

  private run(frame: number): boolean {
    const script = this.timeline.scripts[frame];
    if (!script) return false;
    try {
      script(this);
    } catch (error) {
      this.stage.complain(
        `${this.path} (${this.symbol}), frame ${frame}: its script failed`,
        error,
      );
    }
    return true;
  }

  private frameFor(track: Track, key: number, length: number): number {
    const start = track.start[key] as number;
    if (track.mode[key] === 'held' || length === 0) return start;
    const frame = start + this.frame - (track.at[key] as number);
    return track.loop[key] ? frame % length : Math.min(frame, length - 1);
  }

  /** Shows a frame: its children come, go and take their keys' values. Runs no script. */
  private showFrame(frame: number): void {
    const old = this.frame;
    if (frame === old) return;
    this.frame = frame;
    const { tracks } = this.timeline;
    for (let i = 0; i < tracks.length; i++) {
      const track = tracks[i] as Track;
      const key = track.keyOn[frame] ?? -1;
      const came = !isOn(track, old);
      if (came !== key < 0) this.shown = undefined;
      const child = this.built[i];
      if (!child || key < 0) continue;
      const newKey = this.keyOf[i] !== key;
      this.keyOf[i] = key;
      const was = child.mode;
      child.mode = track.mode[key] as Mode;
      if (track.moving.length > 0 || track.path) {
        if (newKey || glides(track, key, frame)) {
          for (const v of track.moving) {
            child[VALUES[v] as 'x'] = valueOn(track, key, frame, v);
          }
          if (track.path) {
            child.x = valueOn(track, key, frame, 0);
            child.y = valueOn(track, key, frame, 1);
          }
        }
      }
      if (child.mode !== 'free') {
        child.entryDue = false;
        child.showFrame(this.frameFor(track, key, child.length));
      } else if (came) {
        child.showFrame(0);
        child.playing = child.entryDue = child.fresh = true;
      } else if (was !== 'free') {
        child.fresh = true;
      }
    }
  }

  override matrix(into?: Matrix): Matrix {
    const m = super.matrix(into);
    return this.pushed ? multiplyInto(m, this.pushed, m) : m;
  }

  /** Where its points lie if `m` tells it of its parent's. The next call writes over the answer. */
  placeIn(m: Readonly<Matrix>): Readonly<Matrix> {
    return multiplyInto(this.place, m, this.matrix(this.place));
  }
}
