import { stops } from '../../../characters/scripts.ts';
import type { Symbols } from '../../../library/library.ts';
import { picture, still } from '../../../library/picture.ts';
import { touchableWithin } from '../../../library/shape.ts';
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
      picture('_45a', [0.22, 0.22], -35, 19),
      picture('_85a', [0.202, 0.2], -33.3, -1.5),
      picture('Bitmap101', 0.333, -2.6, -19.5),
      {
        child: 'tfanglespang_basketcopy5',
        name: 'sponge',
        at: [2.8, 2],
        scale: [0.259, 0.231],
        skew: [7.8, 11.2],
      },
      {
        child: 'yellowcolourbottle_basketcopy5',
        name: 'glue',
        at: [22.3, 8.9],
        scale: [0.805, 0.608],
        turn: 49.2,
      },
      {
        child: 'Eyesbtn_basketcopy5',
        name: 'eyesButton',
        at: [8.4, 9.7],
        scale: [0.474, 0.52],
        skew: [19.6, 6.6],
      },
      picture('fdsv', 0.333, -37.4, -5.1),
      picture('Bitmap100', 0.333, -20.8, -18.4),
      picture('Bitmap98', 0.333, -33.4, 9.4),
    ),
    scripts: { 0: stops },
  },
};
