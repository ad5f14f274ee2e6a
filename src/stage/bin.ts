/**
 * Pixels that nothing needs any more. To give a whole scene's back to the system takes the time of
 * several ticks, so they wait here and go a few at a time.
 */
export class Bin {
  /** The largest stand last, and go first. */
  private readonly things: { bytes: number; free: () => void }[] = [];
  held = 0;

  add(bytes: number, free: () => void): void {
    const at = this.things.findLastIndex((other) => other.bytes <= bytes) + 1;
    this.things.splice(at, 0, { bytes, free });
    this.held += bytes;
  }

  emptyFor(ms: number): void {
    const until = performance.now() + ms;
    this.emptyWhile(() => performance.now() < until);
  }

  /** So that what comes new does not come on top of what should have gone. */
  makeRoomFor(bytes: number): void {
    const most = this.held - bytes;
    this.emptyWhile(() => this.held > most);
  }

  private emptyWhile(goesOn: () => boolean): void {
    while (goesOn()) {
      const thing = this.things.pop();
      if (!thing) return;
      this.held -= thing.bytes;
      thing.free();
    }
  }
}

export const bytesOf = ({ width, height }: { width: number; height: number }): number =>
  width * height * 4;
