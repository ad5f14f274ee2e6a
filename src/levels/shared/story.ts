import { KIRRO, PIMBO, type Who } from '../../controller/reach.ts';
import type { Names, Pick } from '../../controller/rules.ts';
import type { State } from '../../controller/state.ts';
import {
  all,
  blank,
  close,
  closeBubble,
  disable,
  hand,
  hide,
  hold,
  kirro,
  kirroIs,
  open,
  park,
  pimbo,
  pimboIs,
  type Step,
  set,
  show,
  sound,
  together,
  unpark,
} from '../../controller/steps.ts';

/** Steps and rows that come up on many levels. */

// --- steps --------------------------------------------------------------------------------------

/** A tap has done what she asked for: her bubble closes, the hand goes, she stops waiting. */
export const answered = (who: Who): Step => all(closeBubble(who), hand(0), hold(who));

/** A hit place has served: it takes neither presses nor drops. */
export const putAway = (place: string): Step => all(close(place), park(place));

/** A hit place that has served is back where it was, to serve again. */
export const bringBack = (place: string): Step => all(open(place), unpark(place));

/** For set-ups: it is neither seen nor pressed. */
export const leaveOut = together(hide, disable);

/** For set-ups: nobody is in this container yet, but a label is enough to bring her. */
export const leaveEmpty = together(blank, show);

/** The next clip that counts its passes begins at none. */
export const countAnew = set({ loopCnt: 0 });

export const bothAtEase: Step = all(pimbo('normal'), kirro('normal'));

/** She is taken up from where she stands: `lift(PIMBO)`, `lift(PIMBO, KIRRO)`. */
export const lift = (...paths: readonly string[]): Step =>
  all(blank(...paths), hide(...paths), close(...paths));

/** She is put down in another container, and does this there. */
export const pimboAt = (container: string, label: string): Step =>
  all(pimboIs(container), show(container), pimbo(label));
export const kirroAt = (container: string, label: string): Step =>
  all(kirroIs(container), show(container), kirro(label));

/** Begins a happy spell; the level's `happyEnds` end it, and its sound. */
export const pimboLaughs = (label: string): Step =>
  all(pimbo(label), sound('laughSound', 'laughSND', true), set({ isHappy: true }));
export const pimboClaps = (label: string): Step =>
  all(pimbo(label), sound('clapSound', 'clapSND', true), set({ isHappy: true }));

/** She laughs once. That alone is no happy spell. */
export const kirroLaughs = (label: string): Step =>
  all(kirro(label), sound('kirroLaughSound', 'kirroLaughSND'));

/** The handles of both laughs, for `quiet`. */
export const LAUGHS = ['kirroLaughSND', 'laughSND'] as const;

const TRIPS = { forest: 'second1', farm: 'third1', beach: 'fourth1' } as const;

/** What tells the board which trip the children come back from. */
export const tripFlags = (trip: keyof typeof TRIPS): Partial<State> => ({
  FIRST_TIME: false,
  SECOND_TIME: trip === 'forest',
  THIRD_TIME: trip === 'farm',
  FOURTH_TIME: trip === 'beach',
  [TRIPS[trip]]: true,
});

// --- picks --------------------------------------------------------------------------------------

/** A thing that someone asks for is taken from where it lies. */
export const asked = (name: string, asks: Names, take: string, who: Who = 'H'): Pick => ({
  name,
  who,
  asks,
  take,
});

/** A pick after which the hand, on frame `handTo`, points at the hit place `to`. */
type Carry = Pick & { name: string; take: string; to: string; handTo: number };

/** A press on the child who asks takes her up. */
export function carryChild({ to, handTo, before = [], does = [], ...row }: Carry): Pick {
  const who = row.who ?? 'H';
  return {
    ...row,
    before: [open(to), hand(handTo), closeBubble(who), ...before],
    does: [lift(row.name), hold(who), ...does],
  };
}

/** A press on a hit place takes up what lies there. The place has then served. */
export const carryFrom = ({ to, handTo, before = [], ...row }: Carry): Pick => ({
  ...row,
  before: [putAway(row.name), open(to), hand(handTo), ...before],
});

/** A press on a hit place takes up both children. Pimbo's patience is left to the row. */
export const carryBoth = ({ does = [], ...row }: Carry): Pick =>
  carryFrom({ ...row, does: [closeBubble('H'), lift(PIMBO, KIRRO), ...does] });
