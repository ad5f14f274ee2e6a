import { type Counter, state } from '../controller/state.ts';
import type { Script } from '../stage/symbol.ts';

/**
 * The last frame of a clip that plays several times before the story goes on. It counts in a
 * counter that clips share, so whoever starts the clip may shorten it.
 */
export const afterPasses =
  (passes: number, counter: Counter, then: Script): Script =>
  (clip) => {
    clip.stop();
    state[counter]++;
    if (state[counter] < passes) clip.playFrom(0);
    else then(clip);
  };
