import type { SoundBackend, SoundHandle, SoundLevel } from './sound.ts';

export interface SoundLine {
  /** Tick or time, as the log's clock tells it. */
  at: number;
  what: 'play' | 'loop' | 'stop';
  id: string;
}

/** Plays nothing and writes down what would be heard: for tests and for the automatic player. */
export class SoundLog implements SoundBackend {
  readonly lines: SoundLine[] = [];
  level: SoundLevel = { volume: 1, muted: false };
  private readonly loops = new Map<SoundHandle, string>();

  constructor(private readonly now: () => number = () => 0) {}

  /** The lines on which a sound begins. */
  get begun(): SoundLine[] {
    return this.lines.filter(({ what }) => what !== 'stop');
  }

  /** Ids of the loops that nobody has stopped yet, in the order in which they began. */
  get looping(): string[] {
    return [...this.loops.values()];
  }

  play(id: string, loop: boolean): SoundHandle {
    let stopped = false;
    const handle: SoundHandle = {
      volume: 1,
      stop: () => {
        if (stopped) return;
        stopped = true;
        this.loops.delete(handle);
        this.write('stop', id);
      },
    };
    if (loop) this.loops.set(handle, id);
    this.write(loop ? 'loop' : 'play', id);
    return handle;
  }

  setLevel(level: SoundLevel): void {
    this.level = level;
  }

  private write(what: SoundLine['what'], id: string): void {
    this.lines.push({ at: this.now(), what, id });
  }
}
