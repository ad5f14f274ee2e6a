/*
 * Chooses how Pimbo reacts to each packed thing and ends the longer reactions after a while.
 * `praise` starts the pose and raises isHappy1 for a laugh or a clap; `endPraise`, run by the
 * level's rules after the delay, counts happyCnt up, restores the normal pose and tries to move on
 * to the cupboard.
 */
import { PIMBO } from '../../../controller/reach.ts';
import { state } from '../../../controller/state.ts';
import { hold, pimbo, playFrom, quiet, type Step, sound } from '../../../controller/steps.ts';
import { call } from '../../../controller/story.ts';

/** How Pimbo takes the n-th thing that is packed. */
const PRAISE: Readonly<Record<number, 'laugh' | 'clap' | 'thumbsup'>> = {
  1: 'laugh',
  3: 'clap',
  5: 'thumbsup',
  7: 'laugh',
  8: 'thumbsup',
  9: 'clap',
};

export const praise: Step = () => {
  state.happyCnt = 0;
  // Counts without an entry, such as 2 or 4, fall back to the normal pose. The ninth thing has to
  // earn a laugh or a clap, since only these lead endPraise to ask for the cupboard.
  const how = PRAISE[state.tickCntr] ?? 'normal';
  // `pimbo(how)` only builds the step; the second pair of parentheses runs it.
  pimbo(how)();
  if (how === 'thumbsup') playFrom(`${PIMBO}.babyThumbsup`, 0)();
  if (how !== 'laugh' && how !== 'clap') return;
  state.isHappy1 = true;
  sound(`${how}Sound`, `${how}SND`)();
};

const PRAISE_TICKS = 40;

export const endPraise: Step = () => {
  // The count goes up only while isHappy1 is set, because the first test cuts the second short.
  if (!state.isHappy1 || ++state.happyCnt < PRAISE_TICKS) return;
  if (!['laugh', 'clap'].includes(state.currentBaby?.label ?? '')) return;
  quiet('clapSND', 'laughSND')();
  Object.assign(state, { isHappy1: false, happyCnt: 0, loopCnt: 0 });
  pimbo('normal')();
  hold('H')();
  // Called after every laugh or clap, but the cue does nothing until nine things are ticked.
  call('pimboAskForCupboard')();
};
