import type { Symbols } from '../../library/library.ts';
import { picture, still } from '../../library/picture.ts';

/** The children on the pointer. */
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
};
