import { mood } from '../../../characters/mood.ts';
import { GAZE, PIMBO_SIDE } from '../../../characters/pimbo/side/rig.ts';
import { state } from '../../../controller/state.ts';
import type { Symbols } from '../../../library/library.ts';
import { following } from '../following.ts';

// While Pimbo only stands by at the rock, her eyes follow what Kirro does.

const AT_WORK = /^(dropGlue|keepShells|keepBlackStone)/;

const kirro = () => (AT_WORK.test(state.currentKirro?.label ?? '') ? 'works' : 'rests');

const eye = (which: 0 | 1) =>
  following(kirro, {
    rests: { child: GAZE.ahead[which] },
    works: { child: GAZE.downLeft[which] },
  });

/** For a calm clip of hers. */
export const LOOKING_ON = { stands: { eyes: ['farEyeLooksOn', 'nearEyeLooksOn'] } } as const;

export const looksOn: Symbols = {
  pimboLooksOn: mood(PIMBO_SIDE, 'normal', LOOKING_ON),
  farEyeLooksOn: eye(0),
  nearEyeLooksOn: eye(1),
};
