import type { Clip } from '../stage/clip.ts';
import { state } from './state.ts';

/** Who asks, waits and thinks in bubbles: Pimbo (H), Kirro (A), the farmer (M). */
export type Who = 'H' | 'A' | 'M';

/** In a path, the container in which a child acts at the moment. */
export const PIMBO = '@pimbo';
export const KIRRO = '@kirro';

export function characterOf(who: Who): Clip | undefined {
  if (who === 'H') return state.currentBaby ?? undefined;
  if (who === 'A') return state.currentKirro ?? undefined;
  return state.currentStep?.find('man');
}

/**
 * An instance of the level that is on, by its path. A step that reaches for something that this
 * level lacks is left out; the console says so and play goes on.
 */
export function reach(path: string): Clip | undefined {
  const [first, ...rest] = path.split('.') as [string, ...string[]];
  const start =
    first === PIMBO
      ? state.currentBaby
      : first === KIRRO
        ? state.currentKirro
        : state.currentStep?.find(first);
  const clip = rest.length > 0 ? start?.find(rest.join('.')) : start;
  if (!clip) console.warn(`level ${state.currentLevel} has no ${path}`);
  return clip ?? undefined;
}
