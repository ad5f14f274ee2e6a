import { PIMBO } from '../../../controller/reach.ts';
import type { Drop } from '../../../controller/rules.ts';
import {
  ask,
  bubbleAt,
  hand,
  hide,
  kirro,
  loop,
  openWhole,
  pimbo,
  playFrom,
  set,
  show,
  want,
} from '../../../controller/steps.ts';
import { call } from '../../../controller/story.ts';
import { kirroAt, pimboAt } from '../../shared/story.ts';
import { on } from '../hand.ts';

/** In the order of the walk. */
export const drops: readonly Drop[] = [
  {
    thing: 'Dall',
    place: 'hitPlaceKeepStuffs',
    wants: 'fr_pickStuffs',
    hand: on.luggagesPlace,
    does: [pimbo('normal'), kirro('lookAtPineTree'), show('basket', 'basket2', 'bag')],
  },
  {
    thing: 'Dkirro',
    place: 'hitPlaceKeepKirro',
    who: 'A',
    wants: 'fr_pickMe',
    hand: on.pine,
    // She tugs at a tree of her own, and gives the scene's back afterwards.
    does: [
      kirroAt('kirro2', 'pickupPine'),
      hide('pineTree'),
      pimbo('lookAtMapleTree'),
      bubbleAt('A', 655, 208),
    ],
  },
  {
    thing: 'Dpimbo',
    place: 'hitPlaceKeepPimbo',
    wants: 'fr_mapleTree',
    hand: on.maple,
    // Only now does the cone come off.
    does: [pimboAt('pimbo2', 'lookAtMapleTree'), set({ canBreak: true })],
  },
  {
    thing: 'Dpimbo2',
    place: 'hitPlaceKeepPimbo2',
    wants: 'fr_kirro',
    hand: on.thistle,
    // She startles the ladybird.
    does: [
      hide('insect1'),
      show('insect2'),
      playFrom('insect2', 2),
      pimboAt('pimbo3', 'lookAtFlower'),
    ],
  },
  {
    thing: 'Dpine',
    place: 'hitPlaceKeepBasket',
    who: 'A',
    asks: 'fr_keepPine',
    hand: on.basketForCone,
    does: [kirro('lookAtMaple'), show('basket.pine')],
  },
  {
    thing: 'Dmaple',
    place: 'hitPlaceKeepBasket',
    asks: 'fr_keepMaple',
    hand: on.basketForLeaves,
    // Here comes the chameleon.
    does: [pimbo('normal'), show('basket.leaves'), playFrom('insect3.insect', 1)],
  },
  {
    thing: 'Dwood',
    place: 'hitPlaceKeepWood',
    who: 'A',
    asks: 'fr_wood',
    hand: on.stream,
    does: [kirro('normal'), show('bridge'), bubbleAt('H', 475, 240), ask('H', 'fr_clickBoth')],
  },
  {
    thing: 'Dboth',
    place: 'hitPlaceNearBridge',
    wants: 'fr_clickBoth',
    hand: on.bridge,
    does: [playFrom('bothCross', 1), show('bothCross')],
  },
  {
    thing: 'Dtwig',
    on: 'pimbo5',
    asks: 'fr_twig',
    does: [pimbo('tryWithTwig'), kirro('lookAtPimbo')],
  },
  {
    thing: 'Dtwig2',
    on: 'kirro4',
    who: 'A',
    asks: 'fr_twig',
    does: [kirro('pluck'), pimbo('lookAtUp'), playFrom('fruits.fruits2', 1)],
  },
  {
    thing: 'Dfruits',
    place: 'hitPlaceKeepFruits',
    asks: 'fr_keepFruits',
    hand: on.basketForPlums,
    does: [pimbo('normal'), show('basket.plums'), loop('windSND'), call('windStart')],
  },
  {
    thing: 'Dsid',
    place: 'hitPlaceKeepFruits',
    who: 'A',
    asks: 'fr_sid',
    hand: on.basketForPlums,
    does: [
      kirro('normal'),
      show('basket.seeds'),
      want('H', 'fr_natureCheckList'),
      hand(on.pimbo),
      openWhole(PIMBO),
    ],
  },
];
