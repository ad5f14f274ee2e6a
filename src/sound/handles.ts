import { type Handle, SOUND_OF, type SoundOf } from './ids.ts';
import { playSound, type SoundHandle, stopSound } from './sound.ts';

export type { Handle };

const handles = new Map<Handle, SoundHandle>();

/** Plays a sound and keeps it under the handle. What the handle held before sounds on, out of reach. */
export function playInto<H extends Handle>(handle: H, id: SoundOf<H>, loop = false): SoundHandle {
  // The compiler cannot tell where handle and sound have come through a maker one by one.
  if (SOUND_OF[handle] !== id) console.warn(`${handle} is for ${SOUND_OF[handle]}, not for ${id}`);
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

export const stopAllHandles = (): void => stopHandle(...handles.keys());

/** Starts a loop anew: one copy sounds, whatever the handle held. */
export function loopAnew(handle: Handle, volume = 1): void {
  stopHandle(handle);
  playInto(handle, SOUND_OF[handle], true).volume = volume;
}

export const isHeld = (handle: Handle): boolean => handles.has(handle);
