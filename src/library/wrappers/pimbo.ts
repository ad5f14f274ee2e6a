import { BODY } from '../../characters/pimbo/places.ts';
import { within } from '../places.ts';
import { wrapAll } from '../wrap.ts';

/** Parts of Pimbo's figure. */
export const pimboWrappers = wrapAll({
  // Clothes at home: they lie on the body as the front-view sheet draws them.
  pimbo_dress_body_01: { picture: '_114a', scale: 0.25, origin: within(BODY, '_114a') },
  pimbo_dress_body_02: { picture: '_115a', scale: 0.25, origin: within(BODY, '_115a') },
  camera_frient: { picture: '_116a', scale: 0.25, origin: within(BODY, '_116a') },
  bagbelt: { picture: '_112a', scale: 0.25, origin: within(BODY, '_112a') },
  pimbo_dress_leg_02: { picture: 'p7', scale: 0.5, origin: 'sheet' },
  B_leg1copy: { picture: 'p6', scale: 0.3, origin: 'sheet', frames: 3, clip: true },
  B_leg2copy: { picture: 'p8', scale: 0.3, origin: 'sheet' },
  hand_1: { picture: '_107a', scale: 0.25, origin: 'sheet', frames: 5, clip: true },
});
