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
  // The same if her bubble opens only after the card was taken up.
  ...carried.map(({ thing, ...row }) => ({ ...row, if: () => isCarried(thing) })),
];
