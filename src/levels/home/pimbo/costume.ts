import { BODY } from '../../../characters/pimbo/front/places.ts';
import { poseSheet } from '../../../characters/pose-sheet.ts';
import { state } from '../../../controller/state.ts';
import type { Symbols } from '../../../library/library.ts';
import { asDrawn } from '../../../library/picture.ts';
import { corner, within } from '../../../library/places.ts';
import { mirrored } from '../../../library/wrap.ts';

/** Pieces of her outfit that only her clips at home wear. */

/** The last one is bare, the others are in the sleeve of the bathrobe. */
const FOREARMS = ['_125a', '_107a', '_126a', '_127a', '_128a', '_129a', '_130a', '_130a'] as const;
const BARE = 7;
const [left, top] = corner('_106a');
const sleeve = asDrawn('_106a', { at: [-left, top], ...mirrored });

export const costume: Symbols = {
  /** The forearm that throws a kiss. */
  hand: {
    labels: { bathrobe: 0 },
    layers: [
      asDrawn('Bitmap8', { on: [0, 6] }),
      ...(poseSheet(8, { ...FOREARMS }).layers ?? []),
      { ...sleeve, on: [0, 6] },
    ],
    scripts: {
      0: (part) => {
        part.stop();
        part.goTo(state.BATHROBE ? 'bathrobe' : BARE);
      },
    },
  },
  legfull01_2nddress_1: {
    labels: { pant: 0 },
    layers: [
      { child: 'B_leg2copy', frame: 0 },
      { child: 'pimbo_dress_leg_02_1', name: 'pant' },
    ],
  },
  /** As `c_body` on "bag". */
  c_body_withbagdress_1: {
    labels: { bag: 0 },
    layers: [
      { child: 'Bitmap100_1', ...within(BODY, 'Bitmap100_1') },
      { child: '_111a', ...within(BODY, '_111a') },
      { child: 'pimbo_dress_body_02' },
      { child: 'camera_frient' },
      { child: 'bagbeltcopy', at: [22.9, -23.6] },
      { child: 'bagbeltcopy', at: [-15.9, -23.6], ...mirrored },
    ],
  },
};
