// Of what came after ES2022, the oldest browsers that play the game know this alone.

interface ReadonlyArray<T> {
  findLast(isIt: (value: T, index: number) => unknown): T | undefined;
  findLastIndex(isIt: (value: T, index: number) => unknown): number;
}

interface Array<T> {
  findLast(isIt: (value: T, index: number) => unknown): T | undefined;
  findLastIndex(isIt: (value: T, index: number) => unknown): number;
}

/** Only Safari has it so far. */
interface Navigator {
  readonly audioSession?: { type: 'auto' | 'playback' };
}
