import { stops } from '../../../characters/scripts.ts';
import type { Symbols } from '../../../library/library.ts';
import { picture, still } from '../../../library/picture.ts';
import { touchableWithin } from '../../../library/shape.ts';
import { basketWithHandle } from '../../shared/packed-basket.ts';
import { carriedPicture } from '../shared/scenery.ts';

/** The pencil on the farm's table, and the basket that things come from. */
export const things: Symbols = {
  pinkpencil: still(picture('_240a', 0.25, -27.6, -1), picture('_239a', 0.25, -27.6, -4.8), {
    child: touchableWithin('-35.7 -13 30 -16.7 31.6 11 -33 13.3'),
  }),
  allobj_copy: carriedPicture('_242a', 0.25, -63.9, -46.2),
  /** Pimbo's basket, with its handle up. */
  pembobasketcopy_1: {
    ...still(
      ...basketWithHandle(
        ['Bitmap101', 'Bitmap100', 'Bitmap98'],
        {
          sponge: 'tfanglespang_basketcopy5',
          glue: 'yellowcolourbottle_basketcopy5',
          eyesButton: 'Eyesbtn_basketcopy5',
        },
        picture('fdsv', 0.333, -37.4, -5.1),
      ),
    ),
    scripts: { 0: stops },
  },
};
