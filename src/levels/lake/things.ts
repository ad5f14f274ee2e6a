import type { Symbols } from '../../library/library.ts';
import { asDrawn, picture, still } from '../../library/picture.ts';
import type { Layer } from '../../stage/symbol.ts';

const eyesOfBoth: readonly Layer[] = [
  { child: 'Pimbo1Eyefrontblink', at: [54.6, -39.5], scale: 0.627 },
  { child: 'Kirsyeye', at: [-22.4, -61.3], scale: 0.792, skew: [1.5, -178.5] },
];

export const things: Symbols = {
  /** The bottle: upright, and tipped for drinking. */
  waterbottle2: {
    layers: [
      picture('_30a', 0.335, 11.7, -44.2, { turn: 31.5, on: 0 }),
      picture('_580a', 0.25, -59.9, -16.7, { on: 1 }),
    ],
  },

  // On the pointer: Pimbo, who has put her things down; both, without and with theirs.
  Baby_normal_withbasketcopy4: still({ child: 'Baby_normal_withoutbasket' }),
  Symbol23copy7: still(picture('_545a', 0.25, -65.4, -107.6), ...eyesOfBoth),
  Symbol23copy10: still(asDrawn('_546a'), ...eyesOfBoth),
};
