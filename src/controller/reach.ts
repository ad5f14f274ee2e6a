import type { Clip } from '../stage/clip.ts';
import { state } from './state.ts';

/** Who asks, waits and thinks in bubbles: Pimbo (H), Kirro (A), the farmer (M). */
export type Who = 'H' | 'A' | 'M';

/** In a path, the container in which a child acts at the moment. */
export const PIMBO = '@pimbo';
export const KIRRO = '@kirro';
/** The level's scene itself, where it has a timeline of its own. */
export const SCENE = '@scene';

export function characterOf(who: Who): Clip | undefined {
  if (who === 'H') return state.currentBaby ?? undefined;
  if (who === 'A') return state.currentKirro ?? undefined;
  return state.currentStep?.seek('man');
}

/**
 * An instance of the level that is on, by its path. A step that reaches for something that this
 * level lacks is left out; the console says so and play goes on.
 */
export function reach(path: string): Clip | undefined {
  if (path === SCENE) return state.currentStep ?? undefined;
  const [first, ...rest] = path.split('.');
  if (first !== PIMBO && first !== KIRRO) return state.currentStep?.find(path);
  const child = characterOf(first === PIMBO ? 'H' : 'A');
  if (!child) console.warn(`level ${state.currentLevel}: nobody is ${first} yet`);
  return rest.length > 0 ? child?.find(rest.join('.')) : child;
}
