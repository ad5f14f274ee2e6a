import { poseSheet } from '../../../characters/pimbo/pose-sheet.ts';
import { state } from '../../../controller/state.ts';
import type { Symbols } from '../../../library/library.ts';
import { own } from '../../../library/places.ts';
import { mirrored } from '../../../library/wrap.ts';

/** Pieces of her outfit that only clips at home wear. */

/** The forearm that throws a kiss: in the sleeve of the bathrobe in seven poses, then bare. */
const forearm = poseSheet(8, {
  0: '_125a',
  1: '_107a',
  2: '_126a',
  3: '_127a',
  4: '_128a',
  5: '_129a',
  6: '_130a',
  7: '_130a',
});
const BARE = 7;

export const costume: Symbols = {
  hand: {
    ...forearm,
    labels: { bathrobe: 0 },
    layers: [
      { child: 'Bitmap8', ...own('Bitmap8'), on: [0, 6] },
      ...(forearm.layers ?? []),
      { child: 'robe-sleeve', on: [0, 6], ...mirrored },
    ],
    scripts: { 0: (part) => part.goTo(state.BATHROBE ? 'bathrobe' : BARE) },
  },
  legfull01_2nddress_1: {
    labels: { pant: 0 },
    layers: [
      { child: 'B_leg2copy', frame: 0 },
      { child: 'pimbo_dress_leg_02_1', name: 'pant' },
    ],
  },
  c_body_withbagdress_1: {
    labels: { bag: 0 },
    layers: [],
  },
};
