/*
 * Says what a tap does at each moment of the walk. A name alone does not settle it: `pimbo2`
 * plucks leaves for `fr_clickMe`, speaks for `fr_clickMe2` and is carried off for `fr_kirro`, so
 * the question or the hand has to fit as well. Some picks only send a child to a label, while
 * others put a thing in the hand. Such a thing, its destination and its `handTo` recur in the drop
 * that ends the carrying, so the two have to be changed together.
 */
import { KIRRO, PIMBO } from '../../../controller/reach.ts';
import type { Pick } from '../../../controller/rules.ts';
import {
  all,
  close,
  hand,
  hold,
  kirro,
  pimbo,
  play,
  release,
  remove,
  set,
  sound,
  unpark,
} from '../../../controller/steps.ts';
import {
  answered,
  asked,
  bothAtEase,
  carryBoth,
  carryChild,
  carryFrom,
  countAnew,
  putAway,
} from '../../shared/story.ts';
import { on } from '../hand.ts';

/** The child who was tapped does as she has asked. */
const pimboDoes = (label: string) => all(close(PIMBO), answered('H'), pimbo(label));
/**
 * Unlike `pimboDoes`, this also turns the other child, who looks at Kirro while she speaks; picks
 * that use `pimboDoes` add Kirro's pose themselves where they want one. The hints for
 * `fr_clickMe7` and `fr_clickMe8` open Kirro to presses, and closing her here ends that before her
 * clip starts, so that the same question is not answered twice. For `fr_clickMe8`, `canPick` is
 * turned off before this step runs.
 */
const kirroSays = (label: string) =>
  all(close(KIRRO), answered('A'), pimbo('lookAtKirro'), kirro(label));

/** In the order of the walk. */
export const picks: readonly Pick[] = [
  carryFrom({
    name: 'hitPlaceTakeStuffs',
    asks: 'fr_pickStuffs',
    take: 'Dall',
    to: 'hitPlaceKeepStuffs',
    handTo: on.luggagesPlace,
    does: [release('H'), bothAtEase],
  }),
  carryChild({
    name: 'kirro1',
    who: 'A',
    asks: 'fr_pickMe',
    take: 'Dkirro',
    to: 'hitPlaceKeepKirro',
    handTo: on.pine,
  }),
  carryChild({
    name: 'pimbo1',
    asks: 'fr_mapleTree',
    take: 'Dpimbo',
    to: 'hitPlaceKeepPimbo',
    handTo: on.maple,
  }),

  // Under the maple.
  { name: 'pimbo2', asks: 'fr_clickMe', does: [pimboDoes('pluckLeaf')] },
  { name: 'pimbo2', asks: 'fr_clickMe2', does: [pimboDoes('sayKirro')] },
  carryChild({
    name: 'pimbo2',
    asks: 'fr_kirro',
    take: 'Dpimbo2',
    to: 'hitPlaceKeepPimbo2',
    handTo: on.thistle,
  }),

  // At the thistle.
  carryFrom({
    name: 'hitPlaceTakePine',
    who: 'A',
    asks: 'fr_keepPine',
    hand: on.cone,
    take: 'Dpine',
    to: 'hitPlaceKeepBasket',
    handTo: on.basketForCone,
    does: [kirro('normal'), release('A')],
  }),
  {
    name: 'pimbo3',
    asks: 'fr_clickMe7',
    does: [pimboDoes('seeThis'), kirro('lookAtPimbo'), countAnew],
  },
  carryFrom({
    name: 'hitPlaceTakeMaple',
    asks: 'fr_keepMaple',
    hand: on.leaves,
    take: 'Dmaple',
    to: 'hitPlaceKeepBasket',
    handTo: on.basketForLeaves,
    does: [unpark('hitPlaceKeepBasket'), pimbo('normal'), release('H')],
  }),
  {
    name: 'hitPlaceInsect',
    hand: on.chameleon,
    does: [hand(0), putAway('hitPlaceInsect'), sound('clickSound'), play('insect3.insect')],
  },
  asked('wood', 'fr_wood', 'Dwood', 'A'),
  carryBoth({
    name: 'hitPlaceBoth',
    asks: 'fr_clickBoth',
    take: 'Dboth',
    to: 'hitPlaceNearBridge',
    handTo: on.bridge,
    does: [hold('H')],
  }),

  // Under the plum tree.
  asked('twig', 'fr_twig', 'Dtwig'),
  {
    ...asked('hitPlaceTwig', 'fr_twig', 'Dtwig2', 'A'),
    does: [putAway('hitPlaceTwig'), pimbo('lookAtKirro')],
  },
  carryFrom({
    name: 'hitPlaceTakeFruits',
    asks: 'fr_keepFruits',
    take: 'Dfruits',
    to: 'hitPlaceKeepFruits',
    handTo: on.basketForPlums,
    does: [remove('fruits')],
  }),
  { name: 'kirro4', who: 'A', asks: 'fr_clickMe7', does: [kirroSays('weGot')] },
  carryFrom({
    name: 'hitPlaceTakeSid',
    who: 'A',
    asks: 'fr_sid',
    take: 'Dsid',
    to: 'hitPlaceKeepFruits',
    handTo: on.basketForPlums,
    does: [unpark('hitPlaceKeepFruits'), remove('sid')],
  }),
  { name: 'pimbo5', hand: on.pimbo, does: [pimboDoes('showNatureCheckList')] },
  {
    name: 'pimbo5',
    hand: on.pimboWithList,
    does: [set({ canPick: false }), pimboDoes('letsCheck')],
  },

  // Back from the board.
  {
    name: 'kirro4',
    who: 'A',
    asks: 'fr_clickMe8',
    does: [set({ canPick: false }), kirroSays('letsMake')],
  },
];
