import { AFTER_BOTH, AFTER_FOREST, type Play } from '../../shared/play.ts';
import { on } from './hand.ts';

const loops = ['forestBGSND', 'natureAmbienceSND'] as const;
const [PIMBO, KIRRO] = ['pimbo1.hitMC', 'kirro1.hitMC'];

export const play: Play = {
  visits: {
    first: { state: AFTER_FOREST, loops },
    // The farm has come before the forest.
    second: { state: AFTER_BOTH, loops },
  },
  rows: [
    { hand: on.baskets, press: 'hitPlacePickAll', on: 'hitPlaceKeepAll' },
    { when: 'H fr_pine', press: 'pine', on: PIMBO },
    { when: 'H fr_glue', press: 'glue', on: PIMBO },
    { when: 'A fr_seed1', hand: on.firstSeed, press: 'hitPlaceSeed', on: 'hitPlaceCraft' },
    { when: 'H fr_eyes', press: 'eyes', on: PIMBO },
    { when: 'A fr_glue', press: 'glue', on: KIRRO },
    { when: 'A fr_seed2', hand: on.secondSeed, press: 'hitPlaceSeed', on: KIRRO },
    { when: 'H fr_sponge', press: 'sponge', on: PIMBO },
    { when: 'A fr_glue2', press: 'glue', on: KIRRO },
    { when: 'A fr_seed3', hand: on.seedPair, press: 'hitPlaceSeed', on: KIRRO },
    { when: 'A fr_blueSpray', press: 'blueSpray', on: KIRRO },
    { when: 'A fr_redSpray', press: 'redSpray', on: KIRRO },
    { when: 'A fr_greenSpray', press: 'greenSpray', on: KIRRO },
    { when: 'A fr_glue3', press: 'glue', on: KIRRO },
    { when: 'A fr_twig', press: 'hitPlaceTwig', on: KIRRO },
    { when: 'A fr_craft', press: 'hitPlaceCraft', on: KIRRO },
  ],
  looks: {
    pimboCraft: {
      'H fr_glue': 'cone',
      'A fr_seed1': 'cone, glue ×3',
      'A fr_glue': 'cone, glue, eyes',
      'A fr_glue2': 'cone, glue, eyes, beak',
    },
    kirroCraft: {
      'H fr_eyes': 'seed',
      'A fr_seed2': 'seed, glue',
      'H fr_sponge': 'seed ×2',
      'A fr_seed3': 'seed ×2, glue',
      'A fr_blueSpray': 'wings',
      'A fr_redSpray': 'wings, blue',
      'A fr_greenSpray': 'wings, blue and red',
      'A fr_glue3': 'wings, three colours',
      'A fr_twig': 'wings, three colours, glue',
      'A fr_craft': 'wings, three colours, glue, twig',
    },
  },
};
