/*
 * Lists the moves of the home level as plain data. A row's `when` pairs the speaker, 'A' or 'H',
 * with the request that is open; `press` names what is taken or tapped and `on` where it is
 * brought. Those names are the layer names of the scene and the requests are the ones the story's
 * `ask` steps set, so a rename on either side has to be repeated here.
 */
import type { Play } from '../shared/play.ts';
import { on } from './hand.ts';

/**
 * The two packing rows carry no `when`, because four things for the bag and five for the basket
 * may go in any order; together they make the nine at which the story turns to the cupboard. A
 * return visit starts with AGAIN_IN_LEVEL1 set, which makes the condition of the first visit fail.
 */
export const play: Play = {
  visits: {
    first: { loops: ['ingame1MSC'] },
    return: { state: { AGAIN_IN_LEVEL1: true }, loops: ['ingame1MSC'] },
  },
  rows: [
    { when: 'A fr_pen', hand: on.pens, press: 'stand', on: ['kirro1.hitMC', 'paper2'] },
    { when: 'H fr_kirro', press: 'pimbo1', on: 'hitPlaceKeepPimbo' },
    { hand: on.kirro, press: 'kirro1.hitMC' },
    { when: 'H fr_paper', press: 'paperMC', on: 'pimbo2' },
    { when: 'A fr_pen2', hand: on.pens, press: 'stand', on: ['kirro1.hitMC', 'paper2'] },
    { when: 'H fr_floor', press: 'pimbo2', on: 'hitPlaceKeepPimbo2' },
    { when: 'H fr_basket', hand: on.shelvedBasket, press: 'dolchi', on: 'hitPlaceBasket' },
    { when: 'H fr_bag', hand: on.shelvedBag, press: 'bag', on: 'hitPlaceBag' },
    { when: 'H fr_openBag', shows: '_19a', press: 'bag2' },
    { press: ['biscuit', 'water', 'card', 'stand'], on: 'bag2' },
    { press: ['doorbin', 'glue', 'eyes', 'sponge', 'colorSpray'], on: 'basket2' },
    { when: 'H fr_cupboard', shows: '_163a', press: 'cupboard.hitPlaceCupboard' },
    { when: 'H fr_shirt', press: 'hitPlaceShirt', on: 'pimbo3' },
    { when: 'H fr_pant', press: 'hitPlacePant', on: 'pimbo3' },
    { when: 'H fr_comb', press: 'comb', on: 'pimbo3' },
    { when: 'H fr_hairClip', press: 'hairClip', on: 'pimbo3' },
    { when: 'H fr_camera', press: 'camera', on: 'pimbo3' },
    { when: 'H fr_socks', press: 'cupboard.socks', on: 'pimbo3' },
    { when: 'H fr_shoes', press: 'shoes1', on: 'pimbo3' },
    { when: 'A fr_pimbo', press: 'kirro1', on: 'hitPlaceKeepKirro' },
    // Back from the checklist.
    { when: 'A fr_camera', press: 'camera2', on: 'kirro2.hitMC' },
    { when: 'H fr_bag2', press: 'bag2', on: 'pimbo3' },
    { when: 'H fr_giveBasket', press: 'basket2', on: 'pimbo3' },
  ],
  looks: {
    bag2: { 'H fr_openBag': 'closed', 'H fr_cupboard': 'closed' },
    basket2: { 'H fr_cupboard': 'binoculars, sponge, glue, eyes, spray cans' },
  },
};
