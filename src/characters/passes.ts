import { type Counter, state } from '../controller/state.ts';
import type { Script } from '../stage/symbol.ts';
import { type Does, inTurn } from './scripts.ts';

/** Clips count their passes in counters that they share, so whoever starts one may shorten it. */

interface Passes {
  /** Where the next pass begins: a label or a frame. Left out: 0. */
  from?: string | number;
  /** The clip is never stopped: it runs from its last frame into the next pass, as any loop does. */
  runsOn?: boolean;
  /** The count is left standing, where the next clip or the story reckons with it. */
  leavesCount?: boolean;
}

/**
 * The frame on which a pass ends. After the last one the counter is cleared; the clip stops and
 * `then` follows, or without a `then` it plays on.
 *
 *     24: afterPasses(2, 'loopCnt', cues('goBackToRoom'))
 *     30: afterPasses(2, 'loopCnt', undefined, { from: 'ani1' })
 */
export const afterPasses =
  (passes: number, counter: Counter, then?: Does, how: Passes = {}): Script =>
  (clip) => {
    state[counter]++;
    if (state[counter] < passes) {
      if (!how.runsOn) clip.playFrom(how.from ?? 0);
      return;
    }
    if (!how.leavesCount) state[counter] = 0;
    if (!then) return;
    if (!how.runsOn) clip.stop();
    inTurn(then)(clip);
  };

/**
 * The last frame of a loop that goes on and on, and does something at the end of some passes alone.
 * Its row of the container `counts` in the same counter, so that it starts from none.
 */
export const onPass =
  (counter: Counter, passes: Readonly<Record<number, Does>>): Script =>
  (clip) =>
    inTurn(passes[++state[counter]] ?? [])(clip);
