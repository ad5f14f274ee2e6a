import { KIRRO, PIMBO } from '../../../controller/reach.ts';
import type { Drop } from '../../../controller/rules.ts';
import {
  ask,
  bubbleAt,
  hold,
  kirro,
  mirrorBubble,
  openWhole,
  pimbo,
  quiet,
  set,
  show,
  stepOn,
} from '../../../controller/steps.ts';
import { call } from '../../../controller/story.ts';
import { countAnew, kirroAt, pimboAt } from '../../shared/story.ts';
import { on } from '../hand.ts';
import { LUGGAGE } from './visit.ts';

/** In the order of the story. */
export const drops: readonly Drop[] = [
  // Down to the water, and the lotus.
  {
    thing: 'Dall',
    place: 'hitPlaceKeepBag',
    wants: 'fr_pickBag',
    hand: on.luggagesPlace,
    does: [pimbo('lookAtLotus'), show(...LUGGAGE)],
  },
  {
    thing: 'Dpimbo',
    place: 'hitPlaceKeepPimbo',
    wants: 'fr_pickMe',
    hand: on.shallows,
    does: [
      pimboAt('pimbo2', 'goInsideWater'),
      mirrorBubble('A', false),
      bubbleAt('H', 460, 170),
      bubbleAt('A', 240, 184.1),
    ],
  },
  {
    thing: 'Dkirro',
    place: 'hitPlaceKeepKirro',
    who: 'A',
    wants: 'fr_pickMe',
    hand: on.besidePimbo,
    does: [kirroAt('kirro2', 'lookAtPimbo'), pimbo('iWantLotus'), bubbleAt('A', 330, 160)],
  },
  {
    thing: 'Dlotus',
    place: 'hitPlaceBasket',
    asks: 'fr_keepLotus',
    hand: on.basket,
    does: [pimbo('beautifulBird'), stepOn('basket')],
  },

  // The picnic. Kirro asks for the first plum, but on Pimbo's behalf.
  {
    thing: 'Dfruit',
    on: 'pimbo3',
    who: 'A',
    asks: 'fr_giveFruit',
    hand: on.hungryPimbo,
    does: [pimbo('eat'), kirro('normal'), ask('A', 'fr_plumFruit')],
  },
  {
    thing: 'Dfruit',
    on: 'kirro2',
    who: 'A',
    asks: 'fr_plumFruit',
    does: [kirro('eat'), quiet('eatSND'), call('pimboAskToOpenBag')],
  },
  { thing: 'Dwater', on: 'pimbo3', asks: 'fr_water', does: [pimbo('drink')] },
  { thing: 'Dwater', on: 'kirro2', who: 'A', asks: 'fr_water', does: [kirro('drink'), hold('H')] },

  // The fish, the waterfall, the boat.
  { thing: 'Dbiscuit', on: 'pimbo2', asks: 'fr_biscuit', does: [pimbo('throwBiscuit')] },
  {
    thing: 'Dboth2',
    place: 'hitPlaceKeepBoth',
    wants: 'fr_goBehind',
    hand: on.waterfall,
    does: [
      pimboAt('pimbo4', 'lookAtWaterfall'),
      kirroAt('kirro3', 'lookAtWaterfall'),
      openWhole(PIMBO, KIRRO),
    ],
  },
  {
    thing: 'Dstuff1',
    on: 'pimbo4',
    asks: 'fr_stuff',
    does: [
      pimbo('ExpNormalStuff'),
      mirrorBubble('A'),
      bubbleAt('A', 280, 210),
      ask('A', 'fr_stuff'),
      countAnew,
    ],
  },
  {
    thing: 'Dstuff2',
    on: 'kirro3',
    who: 'A',
    asks: 'fr_stuff',
    does: [kirro('ExpNormalStuff'), bubbleAt('H', 450, 190), ask('H', 'fr_boat'), countAnew],
  },
  {
    thing: 'Dboth',
    place: 'hitPlaceBoat',
    wants: 'fr_boat',
    hand: on.boat,
    does: [set({ canPick: false }), stepOn('boat')],
  },
];
