import { playSound, type SoundHandle, stopSound } from '../stage/sound.ts';

/** Sounds that someone must be able to stop later, under the story's names for them. */
export type Handle = `${string}SND` | `${string}MSC`;

const handles = new Map<Handle, SoundHandle>();

/** Plays a sound and keeps it under the handle. What the handle held before sounds on, out of reach. */
export function playInto(handle: Handle, id: string, loop = false): SoundHandle {
  const sound = playSound(id, loop);
  handles.set(handle, sound);
  return sound;
}

export function stopHandle(...names: readonly Handle[]): void {
  for (const name of names) {
    stopSound(handles.get(name));
    handles.delete(name);
  }
}

export const isHeld = (handle: Handle): boolean => handles.has(handle);
