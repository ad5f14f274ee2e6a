import { pressAgain } from './input.ts';
import { isNow } from './moment.ts';
import type { Who } from './reach.ts';
import { state } from './state.ts';
import { release, run } from './steps.ts';
import { rulesOf } from './story.ts';

/** A thought bubble has opened: what it shows can be done now, and the child begins to wait. */
function act(who: Who): void {
  release(who)();
  for (const hint of rulesOf(state.currentLevel)?.hints ?? []) {
    if (hint.who === who && isNow(hint)) run(hint.does);
  }
  pressAgain();
}

export const actHintH = () => act('H');
export const actHintA = () => act('A');
export const actHintM = () => act('M');
