import type { Who } from './reach.ts';
import { isAmong, type Moment, type Names } from './rules.ts';
import { state } from './state.ts';

/** Questions about where the story stands. */

/** Whether this is her next action. */
export const isWanted = (who: Who, actions: Names): boolean =>
  isAmong(state[`nextAction${who}`], actions);

/** Whether her bubble is open and waits for this very action. */
const isAsked = (who: Who, actions: Names): boolean =>
  isWanted(who, actions) && state.currentStep?.seek(`bubble${who}`)?.label === 'canAct';

/** Whether someone acts in this container at the moment. The farmer has only one. */
export function isCurrent(name: string): boolean {
  const clip = state.currentStep?.seek(name);
  return !!clip && (name === 'man' || clip === state.currentBaby || clip === state.currentKirro);
}

export const isCarried = (things: Names): boolean =>
  isAmong(state.dragObject?.member ?? '', things);

export function isNow({ who = 'H', asks, wants, hand, if: isSo }: Moment): boolean {
  if (asks && !isAsked(who, asks)) return false;
  if (wants && !isWanted(who, wants)) return false;
  if (hand !== undefined && state.currentStep?.find('hand1')?.frame !== hand) return false;
  return isSo?.() ?? true;
}
