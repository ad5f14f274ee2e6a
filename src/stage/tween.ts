/** Buttons, menus, overlays and what the story sets down: moved by the clock and not by any timeline. */

type Ease = (p: number) => number;

const linear: Ease = (p) => p;
export const backOut: Ease = (p) => 1 + 2.7 * (p - 1) ** 3 + 1.7 * (p - 1) ** 2;
export const backIn: Ease = (p) => p * p * (2.7 * p - 1.7);
export const sineOut: Ease = (p) => Math.sin((p * Math.PI) / 2);
export const quadInOut: Ease = (p) => (p < 0.5 ? 2 * p * p : 1 - 2 * (1 - p) ** 2);

type Value = 'x' | 'y' | 'scaleX' | 'scaleY' | 'skewX' | 'skewY' | 'alpha';

/** A clip. */
type Moved = Record<Value, number> & { readonly scene: object };

interface Step {
  to: Partial<Record<Value, number>>;
  ms: number;
  ease?: Ease;
}

interface Run {
  clip: Moved;
  steps: readonly Step[];
  /** Milliseconds at which the present step began. */
  since: number;
  index: number;
  from: Partial<Record<Value, number>>;
  values: Set<Value>;
  repeat: boolean;
  done: (() => void) | undefined;
}

export class Tweens {
  private runs: Run[] = [];
  private now = 0;

  /**
   * Moves the clip's values from where they are, step after step, and then calls back. It replaces
   * a running tween of the same values together with what that would have called.
   */
  start(clip: Moved, steps: readonly Step[], done?: () => void, repeat = false): void {
    const values = new Set(steps.flatMap((step) => Object.keys(step.to) as Value[]));
    this.stop(clip, values);
    const run: Run = { clip, steps, since: this.now, index: 0, from: {}, values, repeat, done };
    this.begin(run);
    this.runs.push(run);
  }

  stop(clip: Moved, values?: ReadonlySet<Value>): void {
    for (const run of this.runs) {
      if (run.clip !== clip) continue;
      if (!values) run.values.clear();
      else for (const value of values) if (run.values.delete(value)) run.done = undefined;
    }
    this.runs = this.runs.filter((run) => run.values.size > 0);
  }

  /** A screen takes what moves on it along when it goes. */
  stopWithin(scene: object): void {
    for (const run of this.runs) if (run.clip.scene === scene) run.values.clear();
  }

  private begin(run: Run): void {
    run.from = {};
    for (const value of run.values) run.from[value] = run.clip[value];
  }

  advance(now: number): void {
    this.now = now;
    for (const run of [...this.runs]) {
      while (run.values.size > 0) {
        const step = run.steps[run.index] as Step;
        const p = step.ms > 0 ? Math.min(1, (now - run.since) / step.ms) : 1;
        const share = (step.ease ?? linear)(p);
        for (const value of run.values) {
          const to = step.to[value];
          const from = run.from[value] as number;
          if (to !== undefined) run.clip[value] = p === 1 ? to : from + (to - from) * share;
        }
        if (p < 1) break;
        run.since += step.ms;
        run.index++;
        if (run.index === run.steps.length) {
          if (!run.repeat) {
            run.values.clear();
            run.done?.();
            break;
          }
          run.index = 0;
        }
        this.begin(run);
      }
    }
    this.runs = this.runs.filter((run) => run.values.size > 0);
  }
}
