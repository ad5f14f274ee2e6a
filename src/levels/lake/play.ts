/*
 * Lists what the player can do at the lake, as data. A row joins a moment of the story to the
 * thing to press and, where something is carried, to the place where it is let go. The names in
 * `press` and `on` are those of layers in the scene, so renaming one means changing both.
 */
import { AFTER_BOTH, type Play } from '../shared/play.ts';
import { on } from './hand.ts';

/**
 * The same place can serve both ways: `hitPlaceBasket` receives the lotus, and is later pressed
 * for plums and water. `looks` is keyed by the same moments as the rows: the bag is closed, opens
 * at `H fr_water` and is closed again at `H fr_goBehind`.
 */
export const play: Play = {
  visits: {
    first: { state: AFTER_BOTH, loops: ['lakeBGSND', 'natureAmbienceSND', 'waterfallAmbienceSND'] },
  },
  rows: [
    { when: 'H fr_pickBag', press: 'hitPlaceTakeBag', on: 'hitPlaceKeepBag' },
    { when: 'H fr_pickMe', press: 'pimbo1', on: 'hitPlaceKeepPimbo' },
    { when: 'A fr_pickMe', press: 'kirro1', on: 'hitPlaceKeepKirro' },
    // For the lotus, and later for the photo of the waterfall.
    { when: 'H fr_clickMe', press: 'pimbo2' },
    { when: 'H fr_clickMe', press: 'pimbo4' },
    { when: 'H fr_keepLotus', hand: on.lotus, press: 'hitPlaceTakeLotus', on: 'hitPlaceBasket' },
    { when: 'H fr_turn', press: 'pimbo2' },
    { when: 'H fr_camera', press: 'pimbo3' },
    { hand: on.frog, press: 'frog' },
    { when: 'H fr_clickMe100', press: 'pimbo3' },
    { when: 'A fr_giveFruit', hand: on.plums, press: 'hitPlaceBasket', on: 'pimbo3' },
    { when: 'A fr_plumFruit', hand: on.plums, press: 'hitPlaceBasket', on: 'kirro2' },
    { when: 'H fr_openBag', shows: '_19a', hand: on.bag, press: 'hitPlaceBag' },
    { when: 'H fr_water', hand: on.openBag, press: 'hitPlaceBasket', on: 'pimbo3' },
    { when: 'A fr_water', hand: on.openBag, press: 'hitPlaceBasket', on: 'kirro2' },
    { when: 'H fr_clickMe10', press: 'pimbo3' },
    { when: 'H fr_biscuit', hand: on.bag, press: 'hitPlaceBag', on: 'pimbo2' },
    { when: 'H fr_goBehind', press: 'hitPlacePickBoth', on: 'hitPlaceKeepBoth' },
    { when: 'H fr_stuff', press: 'hitPlaceStuff1', on: 'pimbo4' },
    { when: 'A fr_stuff', press: 'hitPlaceStuff2', on: 'kirro3' },
    {
      when: 'H fr_boat',
      shows: 'Bitmap59',
      hand: on.both,
      press: 'hitPlacePickBoth2',
      on: 'hitPlaceBoat',
    },
  ],
  looks: {
    basket: { 'H fr_pickMe': 'flowers', 'H fr_turn': 'flowers, lotus' },
    bag: { 'H fr_pickMe': 'closed', 'H fr_water': 'open', 'H fr_goBehind': 'closed' },
  },
};
