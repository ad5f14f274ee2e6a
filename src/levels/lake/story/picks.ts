import type { Pick } from '../../../controller/rules.ts';
import {
  ask,
  closeBubble,
  hand,
  hide,
  hold,
  pimbo,
  playFrom,
  release,
  stepOn,
} from '../../../controller/steps.ts';
import { call } from '../../../controller/story.ts';
import {
  answered,
  bothAtEase,
  carryBoth,
  carryChild,
  carryFrom,
  leaveOut,
  putAway,
} from '../../shared/story.ts';
import { on } from '../hand.ts';
import { LUGGAGE } from './visit.ts';

/** Something is taken out of the luggage, or off the bank, for the child who waits for it. */
const fetched = (row: Pick & { name: string; take: string }): Pick => ({
  ...row,
  before: [hand(0), putAway(row.name)],
});

/** In the order of the story. */
export const picks: readonly Pick[] = [
  // Down to the water, and the lotus.
  carryFrom({
    name: 'hitPlaceTakeBag',
    asks: 'fr_pickBag',
    take: 'Dall',
    to: 'hitPlaceKeepBag',
    handTo: on.luggagesPlace,
    before: [release('H'), bothAtEase],
  }),
  carryChild({
    name: 'pimbo1',
    asks: 'fr_pickMe',
    take: 'Dpimbo',
    to: 'hitPlaceKeepPimbo',
    handTo: on.shallows,
  }),
  carryChild({
    name: 'kirro1',
    who: 'A',
    asks: 'fr_pickMe',
    take: 'Dkirro',
    to: 'hitPlaceKeepKirro',
    handTo: on.besidePimbo,
  }),
  // She asks to be pressed, but speaks of the lotus. Her clip has one of its own, which takes the
  // place of the one on the water.
  {
    name: ['pimbo2', 'lotus1'],
    asks: 'fr_clickMe',
    does: [pimbo('pluckLotus'), answered('H'), hide('lotus1')],
  },
  carryFrom({
    name: 'hitPlaceTakeLotus',
    asks: 'fr_keepLotus',
    hand: on.lotus,
    take: 'Dlotus',
    to: 'hitPlaceBasket',
    handTo: on.basket,
    does: [pimbo('normal'), release('H')],
  }),

  // The grasshopper and the frog.
  { name: 'pimbo2', asks: 'fr_turn', does: [answered('H'), call('pimboTurn')] },
  { name: 'pimbo3', asks: 'fr_camera', does: [pimbo('takePhoto'), answered('H')] },
  {
    name: 'frog',
    hand: on.frog,
    does: [stepOn('frog'), hand(0), closeBubble('H'), hide('insect1')],
  },

  // The picnic.
  { name: 'pimbo3', asks: 'fr_clickMe100', does: [answered('H'), call('hungryPimbo')] },
  fetched({
    name: 'hitPlaceBasket',
    who: 'A',
    asks: 'fr_giveFruit',
    hand: on.plums,
    take: 'Dfruit',
    does: [hand(on.hungryPimbo), hold('H')],
  }),
  fetched({
    name: 'hitPlaceBasket',
    who: 'A',
    asks: 'fr_plumFruit',
    hand: on.plums,
    take: 'Dfruit',
  }),
  {
    name: 'hitPlaceBag',
    asks: 'fr_openBag',
    hand: on.bag,
    does: [
      answered('H'),
      putAway('hitPlaceBag'),
      stepOn('bag'),
      pimbo('normal'),
      ask('H', 'fr_water'),
    ],
  },
  fetched({ name: 'hitPlaceBasket', asks: 'fr_water', hand: on.openBag, take: 'Dwater' }),
  fetched({ name: 'hitPlaceBasket', who: 'A', asks: 'fr_water', hand: on.openBag, take: 'Dwater' }),

  // The fish, the waterfall, the boat.
  { name: 'pimbo3', asks: 'fr_clickMe10', does: [pimbo('turn2'), answered('H')] },
  fetched({ name: 'hitPlaceBag', asks: 'fr_biscuit', hand: on.bag, take: 'Dbiscuit' }),
  carryBoth({
    name: 'hitPlacePickBoth',
    asks: 'fr_goBehind',
    take: 'Dboth2',
    to: 'hitPlaceKeepBoth',
    handTo: on.waterfall,
    does: [playFrom('shallows', 'drip')],
  }),
  { name: 'pimbo4', asks: 'fr_clickMe', does: [answered('H'), pimbo('takePhoto')] },
  fetched({
    name: 'hitPlaceStuff1',
    asks: 'fr_stuff',
    take: 'Dstuff1',
    does: [leaveOut('bag', 'basket2')],
  }),
  fetched({
    name: 'hitPlaceStuff2',
    who: 'A',
    asks: 'fr_stuff',
    take: 'Dstuff2',
    does: [leaveOut('basket')],
  }),
  carryBoth({
    name: 'hitPlacePickBoth2',
    asks: 'fr_boat',
    hand: on.both,
    take: 'Dboth',
    to: 'hitPlaceBoat',
    handTo: on.boat,
    before: [hide(...LUGGAGE)],
  }),
];
