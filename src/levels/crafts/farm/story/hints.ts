import { isCarried } from '../../../../controller/moment.ts';
import type { Carried, Hint } from '../../../../controller/rules.ts';
import { hand, open } from '../../../../controller/steps.ts';
import { on } from '../hand.ts';
import { TO_HAND } from './visit.ts';

/** While a card is carried, the hand shows the mat on which it belongs. */
export const carried = [
  {
    thing: 'DcardPaper',
    who: 'H',
    asks: 'fr_cardPaper',
    does: [hand(on.pimbosMat), open('hitPlaceKeepCardPaper')],
  },
  {
    thing: 'DpimboCardPaper',
    who: 'A',
    asks: 'fr_cardPaper',
    does: [hand(on.kirrosMat), open('hitPlaceKeepCardPaper2')],
  },
] as const satisfies readonly Carried[];

export const hints: readonly Hint[] = [
  { who: 'H', asks: 'fr_cardPaper', does: [open(...TO_HAND)] },
  // Never: a bubble is open before its card can be taken up.
  ...carried.map(({ thing, ...row }) => ({ ...row, if: () => isCarried(thing) })),
];
