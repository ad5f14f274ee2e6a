/*
 * Lists the forest as a series of moments with what is pressed at each, along with the state,
 * sound loops and basket contents that go with them. A row is known by an open question, by a
 * value of the hand, or by both; the rows for the chameleon and for Pimbo's list have no question
 * and go by the hand alone. A visit starts from a ready-made state, so the return can begin
 * without walking the first.
 */
import { AFTER_FOREST, type Play, SET_OUT } from '../shared/play.ts';
import { on } from './hand.ts';

/**
 * The `press` names are those of the picks, and the `on` names are those where the drops land, so
 * a name changed there has to change here. A row without `on` is a mere tap. The letter matters:
 * `H fr_clickMe7` presses `pimbo3`, but `A fr_clickMe7` presses `kirro4`.
 */
export const play: Play = {
  visits: {
    first: {
      state: { ...SET_OUT, FOREST_PLAYED: true },
      loops: ['forestBGSND', 'natureAmbienceSND', 'riverAmbienceSND'],
    },
    return: {
      state: AFTER_FOREST,
      loops: ['forestBGSND', 'natureAmbienceSND', 'riverAmbienceSND'],
    },
  },
  rows: [
    { when: 'H fr_pickStuffs', press: 'hitPlaceTakeStuffs', on: 'hitPlaceKeepStuffs' },
    { when: 'A fr_pickMe', press: 'kirro1', on: 'hitPlaceKeepKirro' },
    { when: 'H fr_mapleTree', press: 'pimbo1', on: 'hitPlaceKeepPimbo' },
    { when: 'H fr_clickMe', press: 'pimbo2' },
    { when: 'H fr_clickMe2', press: 'pimbo2' },
    { when: 'H fr_kirro', press: 'pimbo2', on: 'hitPlaceKeepPimbo2' },
    { when: 'A fr_keepPine', hand: on.cone, press: 'hitPlaceTakePine', on: 'hitPlaceKeepBasket' },
    { when: 'H fr_clickMe7', press: 'pimbo3' },
    {
      when: 'H fr_keepMaple',
      hand: on.leaves,
      press: 'hitPlaceTakeMaple',
      on: 'hitPlaceKeepBasket',
    },
    { hand: on.chameleon, press: 'hitPlaceInsect' },
    { when: 'A fr_wood', press: 'wood', on: 'hitPlaceKeepWood' },
    { when: 'H fr_clickBoth', press: 'hitPlaceBoth', on: 'hitPlaceNearBridge' },
    { when: 'H fr_twig', press: 'twig', on: 'pimbo5' },
    { when: 'A fr_twig', press: 'hitPlaceTwig', on: 'kirro4' },
    { when: 'H fr_keepFruits', press: 'hitPlaceTakeFruits', on: 'hitPlaceKeepFruits' },
    { when: 'A fr_clickMe7', press: 'kirro4' },
    { when: 'A fr_sid', press: 'hitPlaceTakeSid', on: 'hitPlaceKeepFruits' },
    { hand: on.pimbo, press: 'pimbo5' },
    { hand: on.pimboWithList, press: 'pimbo5' },
    // Back from the board.
    { when: 'A fr_clickMe8', press: 'kirro4' },
  ],
  looks: {
    basket: {
      'H fr_clickMe7': 'cone',
      'A fr_wood': 'cone, maple leaves',
      'A fr_clickMe7': 'cone, plums, maple leaves',
      [`hand ${on.pimbo}`]: 'cone, plums, maple leaves, maple seeds',
    },
  },
};
