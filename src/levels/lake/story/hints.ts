/*
 * Ties each request in a speech bubble to the steps that make its answer reachable: a place that
 * the visit's set-up disabled is opened or brought back, and often the hand points at it.
 */
import { KIRRO, PIMBO } from '../../../controller/reach.ts';
import type { Hint } from '../../../controller/rules.ts';
import { hand, open, openParts, openWhole } from '../../../controller/steps.ts';
import { bringBack } from '../../shared/story.ts';
import { on } from '../hand.ts';

/**
 * The place named in a row must be the one whose pick has the same asker and request. Both
 * children ask 'fr_stuff', so `who` decides: 'H' opens hitPlaceStuff1, 'A' hitPlaceStuff2.
 */
export const hints: readonly Hint[] = [
  { who: 'H', asks: 'fr_pickBag', does: [open('hitPlaceTakeBag')] },
  { who: 'H', asks: 'fr_keepLotus', does: [hand(on.lotus), open('hitPlaceTakeLotus')] },
  { who: 'H', asks: ['fr_camera', 'fr_clickMe100'], does: [openWhole(PIMBO)] },
  {
    who: 'A',
    asks: ['fr_giveFruit', 'fr_plumFruit'],
    does: [bringBack('hitPlaceBasket'), hand(on.plums)],
  },
  { who: 'H', asks: ['fr_openBag', 'fr_biscuit'], does: [bringBack('hitPlaceBag'), hand(on.bag)] },
  { who: 'H', asks: 'fr_water', does: [bringBack('hitPlaceBasket'), hand(on.openBag)] },
  { who: 'A', asks: 'fr_water', does: [bringBack('hitPlaceBasket'), hand(on.openBag)] },
  { who: 'H', asks: 'fr_goBehind', does: [open('hitPlacePickBoth')] },
  { who: 'H', asks: 'fr_stuff', does: [open('hitPlaceStuff1'), openParts(PIMBO)] },
  { who: 'A', asks: 'fr_stuff', does: [open('hitPlaceStuff2'), openParts(KIRRO)] },
  { who: 'H', asks: 'fr_boat', does: [open('hitPlacePickBoth2'), hand(on.both)] },
];
