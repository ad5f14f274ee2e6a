import { AFTER_FARM, type Play, SET_OUT } from '../shared/play.ts';
import { on } from './hand.ts';

export const play: Play = {
  visits: {
    first: { state: { ...SET_OUT, FARM_PLAYED: true }, loops: ['farmBGSND', 'natureAmbienceSND'] },
    return: { state: AFTER_FARM, loops: ['farmBGSND', 'natureAmbienceSND'] },
  },
  rows: [
    { when: 'H fr_pickStuffs', press: 'pimbo1', on: 'hitPlaceKeepStuffs1' },
    { when: 'A fr_pickStuffs2', press: 'kirro1', on: 'hitPlaceKeepStuffs2' },
    // The first of these two flowers brings her into the bed; for the second she is there.
    { when: 'H fr_irisFlower', hand: on.pimboAtTheGate, press: 'pimbo1', on: 'hitPlaceKeepPimbo' },
    { when: 'H fr_tulipFlower', hand: on.pimboAtTheGate, press: 'pimbo1', on: 'hitPlaceKeepPimbo' },
    { when: 'H fr_irisFlower', press: 'pimbo2' },
    { when: 'H fr_tulipFlower', press: 'pimbo2' },
    { when: 'H fr_keepIris', hand: on.iris, press: 'hitPlaceTakeIris', on: 'hitPlaceBasket' },
    { when: 'H fr_keepTulip', hand: on.tulip, press: 'hitPlaceTakeTulip', on: 'hitPlaceBasket' },

    {
      when: 'A fr_pimbo',
      shows: '_403a',
      hand: on.kirroAtTheGate,
      press: 'kirro1',
      on: 'hitPlaceKeepKirro',
    },
    { hand: on.kirro, press: 'kirro2' },
    { hand: on.pupae, press: 'hitPlacePuppa' },
    { when: 'H fr_daffodilsFlower', press: 'pimbo2', on: 'hitPlaceKeepPimbo3' },
    { hand: on.butterfly, press: 'hitPlaceButterfly' },
    { when: 'H fr_daffodilsFlower2', press: 'pimbo4' },
    {
      when: 'H fr_keepDaffodils',
      hand: on.daffodils,
      press: 'hitPlaceTakeDaffodils',
      on: 'hitPlaceBasket',
    },
    { when: 'H fr_clickMe12', press: 'pimbo4' },

    { when: 'H fr_pickBoth', press: 'hitPlacePickBoth', on: 'hitPlaceKeepBoth' },
    { when: 'H fr_clickMe3', press: 'pimbo5' },
    {
      when: 'H fr_keepSunflower',
      hand: on.sunflower,
      press: 'hitPlaceTakeSunflower',
      on: 'hitPlaceBasket',
    },

    { when: 'H fr_pickBoth2', press: 'hitPlacePickBoth2', on: 'hitPlaceKeepBoth2' },
    { when: 'M fr_sugarcane', press: 'hitPlaceSugarcaneBox', on: 'pimbo6' },
    { when: 'M fr_sugarcane2', hand: on.pimbosPiece, press: 'hitPlaceTakeSugarcane', on: 'man' },
    { when: 'A fr_sugarcane', press: 'hitPlaceSugarcaneBox', on: 'kirro4' },
    { when: 'H fr_sugarcane', press: 'hitPlaceSugarcaneBox', on: 'pimbo6' },
    { when: 'M fr_leaf', hand: on.leaf, press: 'leaf', on: 'hitPlaceSugarcaneBox' },
    { when: 'M fr_sugarcane4', hand: on.pimbosPiece, press: 'hitPlaceTakeSugarcane', on: 'man' },
    { when: 'M fr_knife', press: 'knife', on: 'man' },
    { when: 'H fr_eat', shows: 'Bitmap34', press: 'hitPlaceSugarcaneBox', on: 'pimbo6' },
    { hand: on.pimbo, press: 'pimbo6' },
    { hand: on.pimboWithList, press: 'pimbo6' },

    { when: 'H fr_clickUs100', press: 'pimbo6' },
  ],
  looks: {
    basket: {
      'A fr_pimbo': 'tulip, iris',
      'H fr_daffodilsFlower': 'tulip, iris, pupa',
      'H fr_clickMe12': 'tulip, daffodil, iris, pupa',
      'H fr_pickBoth': 'tulip, daffodil, iris, caterpillar',
      'H fr_pickBoth2': 'tulip, daffodil, iris, sunflower, caterpillar',
    },
    box: { 'M fr_sugarcane4': 'leaf', 'H fr_eat': 'leaf, bite ×4' },
  },
};
