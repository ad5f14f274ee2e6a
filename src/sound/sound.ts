import type { SoundId } from './ids.ts';
import { SoundLog } from './log.ts';

/** One sounding of a sound. It stays valid after the sound has ended. */
export interface SoundHandle {
  /** Its own volume, from 0 to 1, under the level of the whole game. */
  volume: number;
  stop(): void;
}

/** Of the whole game. */
export interface SoundLevel {
  volume: number;
  muted: boolean;
}

export interface SoundBackend {
  play(id: string, loop: boolean): SoundHandle;
  setLevel(level: SoundLevel): void;
}

let level: SoundLevel = { volume: 1, muted: false };
let backend: SoundBackend = new SoundLog();

/** What was started before stays with the old backend. */
export function useSoundBackend(next: SoundBackend): void {
  backend = next;
  backend.setLevel(level);
}

/** Starts a sound at once; with `loop` it repeats until it is stopped. */
export function playSound(id: SoundId, loop = false): SoundHandle {
  return backend.play(id, loop);
}

export function stopSound(handle: SoundHandle | null | undefined): void {
  handle?.stop();
}

/** For `settleSound`, which knows what the level has to be. */
export function setSoundLevel(next: SoundLevel): void {
  level = next;
  backend.setLevel(level);
}
