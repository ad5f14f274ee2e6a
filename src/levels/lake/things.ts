import { stops } from '../../characters/scripts.ts';
import type { Symbols } from '../../library/library.ts';
import { picture, still } from '../../library/picture.ts';
import { own } from '../../library/places.ts';
import { stoppedAsOne } from '../../library/whole.ts';
import { mirrored } from '../../library/wrap.ts';
import type { Layer } from '../../stage/symbol.ts';

const eyesOfBoth: readonly Layer[] = [
  { child: 'Pimbo1Eyefrontblink', at: [54.6, -39.5], scale: 0.627 },
  { child: 'Kirsyeye', at: [-22.4, -61.3], scale: 0.792, skew: [1.5, -178.5] },
];

export const things: Symbols = {
  /** Pimbo's basket on the bank. */
  pembobasketcopy2: still(
    picture('Bitmap128', 1, -33.5, 17.1),
    picture('_85a', 0.202, -33.5, -1.5),
    picture('Bitmap130', 0.5, -2.7, -19.4),
    { child: 'binacolurcopy3', name: 'doorbin', at: [-10.8, 5.8], scale: 0.563, turn: 27 },
    {
      child: 'yellowcolourbottle_basketcopy4',
      name: 'glue',
      at: [16.9, 8],
      scale: [0.805, 0.608],
      turn: 34.2,
    },
    { child: 'Symbol42copy', name: 'colorSpray', at: [-9.8, 12.6], scale: 0.803 },
    picture('Bitmap129', 0.5, -20.7, -18.5),
    picture('Bitmap127', 0.33, -33.1, 9.5),
  ),
  /** Kirro's basket on the bank; from frame 1 the lotus is in it. */
  kirelbasketwithlotuswithshadow_1: {
    labels: { photoAppear: 1, photoAppear2: 2, photoAppear3: 3, photoAppear4: 4 },
    layers: [
      picture('Bitmap117', 0.5, -24.3, -23.3),
      picture('Bitmap124', 0.333, -32.3, -42.6),
      {
        child: 'Symbol39copy7',
        name: 'lotus1',
        on: [1, 4],
        at: [-17, -14],
        scale: 0.572,
        turn: 8,
        pivot: [6.4, 0.1],
      },
      picture('Bitmap125', 0.33, -12.6, -16.3),
      picture('tyuuuu', 0.3, -28.6, -23.7),
    ],
    scripts: { 0: stops },
  },
  /** Upright, and tipped for drinking. */
  waterbottle2: {
    layers: [
      picture('_30a', 0.335, 11.7, -44.2, { turn: 31.5, on: 0 }),
      picture('_580a', 0.25, -59.9, -16.7, { on: 1 }),
    ],
  },

  // On the pointer: Pimbo, who has put her things down; children, without and with
  // their things; Kirro's basket.
  Baby_normal_withbasketcopy4: still({ child: 'Baby_normal_withoutbasket' }),
  Symbol23copy7: still(picture('_545a', 0.25, -65.4, -107.6), ...eyesOfBoth),
  Symbol23copy10: still({ child: '_546a', ...own('_546a') }, ...eyesOfBoth),
  kirelbasketcopy: {
    ...still(picture('_375a', 0.303, 33.7, -44.7, mirrored)),
    scripts: { 0: stoppedAsOne },
  },
};
