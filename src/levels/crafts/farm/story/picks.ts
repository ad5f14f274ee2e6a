import type { Pick } from '../../../../controller/rules.ts';
import { hand, hide, playFrom, set } from '../../../../controller/steps.ts';
import { asked, carryFrom, putAway } from '../../../shared/story.ts';
import { on } from '../hand.ts';
import { PHOTOS } from './photos.ts';

/** In the order of the story. */
export const picks: readonly Pick[] = [
  carryFrom({
    name: 'hitPlaceStuffs',
    hand: on.baskets,
    take: 'Dall',
    to: 'hitPlaceKeepStuffs',
    handTo: on.table,
    does: [hide('basket2.glue', 'basket2.sponge', 'basket.photo2')],
  }),
  asked('cardPaper', 'fr_cardPaper', 'DcardPaper'),
  asked('glue', 'fr_glue', 'Dglue'),
  ...PHOTOS.map(({ name, asks }) => asked(name, asks, `D${name}`, 'A')),
  asked('pimboCardPaper', 'fr_cardPaper', 'DpimboCardPaper', 'A'),
  asked('pen', 'fr_pen', 'Dpen', 'A'),
  {
    name: 'hitPlaceCycle',
    hand: on.card,
    does: [set({ canPick: false }), playFrom('cycle', 1), putAway('hitPlaceCycle'), hand(0)],
  },
];
