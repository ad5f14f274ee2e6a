import type { Symbols } from '../../library/library.ts';
import { picture, still } from '../../library/picture.ts';
import { touchable, touchableWithin } from '../../library/shape.ts';
import { asOne } from '../../library/whole.ts';
import type { Layer } from '../../stage/symbol.ts';

const pimbosEyes: Layer = { child: 'Pimbo1Eyefrontblink', at: [54.6, -39.5], scale: 0.627 };
const kirrosEyes: Layer = { child: 'Kirsyeye', scale: 0.792 };

/** What lies about on the farm, and the children on the pointer. */
export const things: Symbols = {
  /** Pimbo's basket on the ground. */
  pembobasket12: still(picture('_45a', 0.173, -25.4, 21), picture('_490a', 0.25, -37.5, -19.9)),
  /** The farmer's knife on the path. It is thinner than a finger. */
  Symbol31: {
    ...still(picture('_463a', 0.25, -56, -1), picture('_413a', 0.192, -54, -8.5), {
      child: touchable(-66, -24, 27, 26),
    }),
    scripts: { 0: asOne },
  },
  /** The big leaf. */
  cherrytreleavescopy: still(picture('_412a', 0.193, 21.3, -18.6, { skew: [-8.1, 171.9] }), {
    child: touchableWithin('-25.2 7.6 -21.4 -15.9 27.7 -12.3 23.9 11.2'),
  }),

  /** Pimbo, once she has put her things down. */
  Baby_normal_withbasketcopy8: still(picture('_423a', 0.502, -126.3, -194.2), {
    ...pimbosEyes,
    at: [4.3, -56.9],
    scale: 1.387,
  }),
  /** Both, on the way to the sunflowers. */
  Symbol23copy: still(picture('dreggg__ddd', 0.5, -76.9, -108.5), pimbosEyes, {
    ...kirrosEyes,
    at: [-37.9, -61.3],
    turn: -1.5,
  }),
  /** Both, on the way to the sugarcane. */
  Symbol23copy2: still(picture('KKKK__DDDDD', 0.5, -69.3, -108.2), pimbosEyes, {
    ...kirrosEyes,
    at: [-25.9, -61.3],
    skew: [1.5, -178.5],
  }),
};
