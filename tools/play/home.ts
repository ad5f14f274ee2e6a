import type { Rows } from './rows.ts';

/** The first chapter: they pack, she dresses, they choose what to look for, and off they go. */
export const home: Rows = {
  Level1: [
    { when: 'A fr_pen', press: 'stand', on: 'kirro1.hitMC' },
    { when: 'H fr_kirro', press: 'pimbo1', on: 'hitPlaceKeepPimbo' },
    { when: 'hand 3', press: 'kirro1.hitMC' },
    { when: 'H fr_paper', press: 'paperMC', on: 'pimbo2' },
    { when: 'A fr_pen2', press: 'stand', on: 'kirro1.hitMC' },
    { when: 'H fr_floor', press: 'pimbo2', on: 'hitPlaceKeepPimbo2' },
    { when: 'H fr_basket', press: 'dolchi', on: 'hitPlaceBasket' },
    { when: 'H fr_bag', press: 'bag', on: 'hitPlaceBag' },
    { when: 'H fr_openBag', press: 'bag2' },
    { press: ['biscuit', 'water', 'card', 'stand'], on: 'bag2' },
    { press: ['doorbin', 'glue', 'eyes', 'sponge', 'colorSpray'], on: 'basket2' },
    { when: 'H fr_cupboard', press: 'cupboard.hitPlaceCupboard' },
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
  Level10: [
    {
      press: Array.from({ length: 12 }, (_, i) => `pannel.pannel2.p${i + 1}`),
      on: Array.from({ length: 12 }, (_, i) => `glow${i + 1}`),
    },
  ],
};
