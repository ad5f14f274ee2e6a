import type { Pick } from '../../../../controller/rules.ts';
import {
  close,
  hand,
  hide,
  open,
  park,
  playFrom,
  type Steps,
  stepOn,
} from '../../../../controller/steps.ts';
import { asked, carryFrom } from '../../../shared/story.ts';
import { on } from '../hand.ts';

/** All three seeds lie under one place, which hands out the one that Kirro asks for. */
const seed = (n: number, ...then: Steps): Pick => ({
  ...asked('hitPlaceSeed', `fr_seed${n}`, `Dseed${n}`, 'A'),
  does: [close('hitPlaceSeed'), hide(`seed${n}`), ...then],
});

export const picks: readonly Pick[] = [
  carryFrom({
    name: 'hitPlacePickAll',
    hand: on.baskets,
    take: 'Dall',
    to: 'hitPlaceKeepAll',
    handTo: on.table,
    does: [
      hide('basket.pine', 'basket.seeds'),
      hide('basket2.glue', 'basket2.colorSpray', 'basket2.eyesButton', 'basket2.sponge'),
      playFrom('basket2.doorbin', 1),
    ],
  }),

  // For the owl.
  asked('pine', 'fr_pine', 'Dpine'),
  asked('glue', 'fr_glue', 'Dglue'),
  asked('eyes', 'fr_eyes', 'Deyes'),
  asked('sponge', 'fr_sponge', 'Dsponge'),

  // For the butterfly.
  seed(1, hand(on.mat), open('hitPlaceCraft')),
  seed(2, hand(0)),
  seed(3, hand(0)),
  asked('glue', ['fr_glue', 'fr_glue2', 'fr_glue3'], 'Dglue', 'A'),
  asked('blueSpray', 'fr_blueSpray', 'DblueSpray', 'A'),
  asked('redSpray', 'fr_redSpray', 'DredSpray', 'A'),
  asked('greenSpray', 'fr_greenSpray', 'DgreenSpray', 'A'),
  {
    ...asked('hitPlaceTwig', 'fr_twig', 'Dtwig', 'A'),
    does: [stepOn('kirroCraft'), park('hitPlaceTwig')],
  },
  {
    ...asked('hitPlaceCraft', 'fr_craft', 'Dcraft', 'A'),
    does: [hide('kirroCraft'), park('hitPlaceCraft')],
  },
];
