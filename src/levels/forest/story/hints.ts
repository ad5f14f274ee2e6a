import { isCarried } from '../../../controller/moment.ts';
import { KIRRO, PIMBO } from '../../../controller/reach.ts';
import type { Carried, Hint } from '../../../controller/rules.ts';
import { hand, open, openWhole, show, together } from '../../../controller/steps.ts';
import { on } from '../hand.ts';

/** The forest's hit places begin hidden, and what is hidden takes no press. */
export const offer = together(open, show);

const toTheStream = [hand(on.stream), open('hitPlaceKeepWood')];

export const hints: readonly Hint[] = [
  {
    who: 'H',
    asks: ['fr_clickMe', 'fr_clickMe2', 'fr_clickMe7', 'fr_kirro', 'fr_twig'],
    does: [openWhole(PIMBO)],
  },
  { who: 'H', asks: 'fr_pickStuffs', does: [offer('hitPlaceTakeStuffs')] },
  { who: 'H', asks: 'fr_keepMaple', does: [hand(on.leaves), offer('hitPlaceTakeMaple')] },
  { who: 'H', asks: 'fr_clickBoth', does: [offer('hitPlaceBoth')] },
  // Never: see `bothAskForPlumTree`.
  { who: 'H', asks: 'fr_plumTree', does: [offer('hitPlacePickBoth')] },
  { who: 'H', asks: 'fr_keepFruits', does: [offer('hitPlaceTakeFruits')] },
  // Never: the hand alone asks for it.
  { who: 'H', asks: 'fr_natureCheckList', does: [hand(on.pimbo), openWhole(PIMBO)] },
  { who: 'A', asks: 'fr_keepPine', does: [hand(on.cone), offer('hitPlaceTakePine')] },
  // Never: her bubble is open before the log can be taken up.
  { who: 'A', asks: 'fr_wood', if: () => isCarried('Dwood'), does: toTheStream },
  { who: 'A', asks: 'fr_twig', does: [openWhole(KIRRO), offer('hitPlaceTwig')] },
  { who: 'A', asks: ['fr_clickMe7', 'fr_clickMe8'], does: [open(KIRRO)] },
  { who: 'A', asks: 'fr_sid', does: [offer('hitPlaceTakeSid')] },
];

export const carried: readonly Carried[] = [
  { thing: 'Dwood', who: 'A', asks: 'fr_wood', does: toTheStream },
];
