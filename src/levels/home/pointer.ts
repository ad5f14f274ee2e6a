import type { Symbols } from '../../library/library.ts';
import { picture, still } from '../../library/picture.ts';
import { handHint } from '../shared/hands.ts';

/** The children on the pointer, and the hand that shows the way. */
export const pointer: Symbols = {
  /** Pimbo in her bathrobe. */
  Baby_bathrobdragcopy: still(picture('_43a', 0.5, -94.1, -170.3), {
    child: 'Pimbo1Eyefrontblink',
    at: [4.3, -56.9],
    scale: 1.387,
  }),
  Symbol11_1: still(picture('_44a', 0.5, -68.6, -147.2), {
    child: 'Kirsyeye',
    at: [-14, -82.9],
    scale: 1.1,
    turn: -1.5,
  }),
  Symbol51st3: handHint([
    { at: [2.7, 0.3], skew: [-160.3, 19.7] },
    // Pimbo herself is to be picked up.
    null,
    { at: [696.2, 386.6], skew: [-142.6, 37.4] },
    { at: [907.3, 367.2], turn: 156.8, pivot: [-0.1, -0.1] },
    { at: [762.8, 403.8], turn: 197.6 },
    null,
    { at: [613.8, 294.7], skew: [-122.6, 57.4] },
    { at: [1014.7, 293.7], skew: [-114, 66] },
    { at: [596.7, 471], skew: [-122.6, 57.4] },
    { at: [1091.1, 288.7], skew: [-150, 30] },
    { at: [1099.9, 411.4], skew: [-115.8, 64.2] },
    { at: [1110.1, 367.6], turn: 84.7 },
    { at: [596.3, 426.7], turn: 84.3 },
    { at: [753.2, 271], turn: 123.6 },
    { at: [1056.7, 342.2], turn: 125.6 },
    ...Array(10).fill(null),
  ]),
};
