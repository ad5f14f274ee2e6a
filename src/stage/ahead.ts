import type { Decoded } from './decoded.ts';
import { allIn, firstIn } from './shown.ts';
import type { SymbolSource } from './symbol.ts';

/** Decides which pictures are decoded: each one before it is drawn, and no more than that needs. */
export class LookAhead {
  /** What is still to be gone through for pictures that will be wanted. */
  private left: Iterator<string>[] = [];
  /** Of each scene that has stood, the names that have been found in it. */
  private readonly found = new Map<string, Set<string>>();

  constructor(
    private readonly symbols: SymbolSource,
    private readonly decoded: Decoded,
  ) {}

  /** From now on these scenes stand, and one of those comes next. */
  turnTo(standing: readonly string[], next: readonly string[]): void {
    // Play goes to the board and back within seconds, too soon to decode a whole level again.
    const known = [...standing, ...next].flatMap((scene) => [...(this.found.get(scene) ?? [])]);
    const kept = known.filter((id) => this.decoded.get(id));
    // Under an overlay the scene goes on as it is, and keeps what it has.
    if (standing.length <= 1) this.decoded.keepOnly([...firstIn(this.symbols, standing), ...kept]);
    this.left = [...standing.map((scene) => this.through(scene)), firstIn(this.symbols, next)];
  }

  private *through(scene: string): Generator<string> {
    const names = this.found.get(scene) ?? new Set();
    this.found.set(scene, names);
    for (const name of allIn(this.symbols, [scene])) {
      names.add(name);
      yield name;
    }
  }

  /** To go through all clips of a level takes the time of several ticks, so it is done bit by bit. */
  goOn(ms: number): void {
    const until = performance.now() + ms;
    while (this.left[0] && performance.now() < until) {
      const { done, value } = this.left[0].next();
      if (done) this.left.shift();
      else this.decoded.want(value);
    }
  }
}
