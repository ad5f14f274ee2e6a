import type { Drop } from '../../../../controller/rules.ts';
import {
  ask,
  hide,
  kirro,
  pimbo,
  type Steps,
  send,
  set,
  show,
} from '../../../../controller/steps.ts';
import { bothAtEase } from '../../../shared/story.ts';
import { on } from '../hand.ts';
import { SEEDS, TO_HAND } from './visit.ts';

/** A child sets to work. Her clip draws table and craft, so that her hands can be over them. */
const toPimbo = (thing: string, asks: string, label: string): Drop => ({
  thing,
  on: 'pimbo1.hitMC',
  asks,
  does: [hide('pimboTable', 'pimboCraft'), pimbo(label)],
});
const toKirro = (thing: string, asks: string, label: string, ...then: Steps): Drop => ({
  thing,
  on: 'kirro1.hitMC',
  who: 'A',
  asks,
  does: [hide('kirroTable', 'kirroCraft'), kirro(label), ...then],
});

/** In the order of the story. */
export const drops: readonly Drop[] = [
  {
    thing: 'Dall',
    place: 'hitPlaceKeepAll',
    hand: on.table,
    does: [show(...TO_HAND, ...SEEDS, 'kirroCraft'), send('kirroCraft', 13), pimbo('think')],
  },
  toPimbo('Dpine', 'fr_pine', 'keepPine'),
  toPimbo('Dglue', 'fr_glue', 'applyGlue'),
  {
    thing: 'Dseed1',
    place: 'hitPlaceCraft',
    who: 'A',
    asks: 'fr_seed1',
    hand: on.mat,
    does: [bothAtEase, send('kirroCraft', 8), ask('H', 'fr_eyes')],
  },
  toPimbo('Deyes', 'fr_eyes', 'stickEyes'),
  toKirro('Dglue', 'fr_glue', 'dropGlue'),
  toKirro('Dseed2', 'fr_seed2', 'stickSeed'),
  toPimbo('Dsponge', 'fr_sponge', 'stickSponge'),
  toKirro('Dglue', 'fr_glue2', 'dropGlue2'),
  toKirro('Dseed3', 'fr_seed3', 'stickSeed2'),
  toKirro('DblueSpray', 'fr_blueSpray', 'doingBlueSpray'),
  toKirro('DredSpray', 'fr_redSpray', 'doingRedSpray'),
  toKirro('DgreenSpray', 'fr_greenSpray', 'doingGreenSpray'),
  toKirro('Dglue', 'fr_glue3', 'applyGlue'),
  toKirro('Dtwig', 'fr_twig', 'stickTwig'),
  toKirro('Dcraft', 'fr_craft', 'showCraft', set({ canPick: false })),
];
