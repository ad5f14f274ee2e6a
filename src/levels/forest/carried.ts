import { EYES } from '../../characters/pimbo/front/places.ts';
import { PIMBO_FRONT } from '../../characters/pimbo/front/rig.ts';
import type { Symbols } from '../../library/library.ts';
import { picture, still } from '../../library/picture.ts';
import type { Layer } from '../../stage/symbol.ts';

const pimbosEyes: Layer = { child: 'Pimbo1Eyefrontblink', ...EYES };

/** What hangs on the pointer, where it is more than one picture. */
export const carried: Symbols = {
  /** The bag and both baskets. */
  Symbol46copy: still(
    picture('_81a', 0.272, -69.3, -32, { turn: -18.7 }),
    picture('DREGGGGG', 0.3, -8.4, -2.7),
    { child: 'kirelbasketemptydall', at: [-12.3, 23.3], scale: 1.21, pivot: [0, 2.5] },
  ),
  /** Pimbo on her way to the maple, her basket set down, and back with its leaves. */
  Baby_normal_withbasketcopy2: still(...Object.values(PIMBO_FRONT.parts)),
  Baby_normal_withbasketcopy9: still(picture('_508a', 0.94, -126.5, -195.4), pimbosEyes),
  /** Both children. */
  Symbol23copy4: still(
    picture('_509a', 0.5, -101.8, -107.7),
    { ...pimbosEyes, at: [-43, -36.4], scale: 0.627 },
    { child: 'Kirsyeye', at: [46.4, -61.3], scale: 0.792, turn: -1.5 },
  ),
};
