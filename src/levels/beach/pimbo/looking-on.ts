import { mood } from '../../../characters/mood.ts';
import { GAZE, LIPS, PIMBO_SIDE } from '../../../characters/pimbo/side/rig.ts';
import { state } from '../../../controller/state.ts';
import type { Symbols } from '../../../library/library.ts';
import { following } from '../following.ts';

// While Pimbo only stands by at the rock, her face follows what Kirro does.

const AT_WORK = /^(dropGlue|keepShells|keepBlackStone)/;
const UPSET = /tense|sobbing/i;

function kirro() {
  const label = state.currentKirro?.label ?? '';
  if (AT_WORK.test(label)) return 'works';
  return UPSET.test(label) ? 'frets' : 'rests';
}

const eye = (which: 0 | 1) =>
  following(kirro, {
    rests: { child: GAZE.ahead[which] },
    works: { child: GAZE.downLeft[which] },
    frets: { child: GAZE.worriedLeft[which] },
  });
const lips = (frame: number) => ({ child: 'leaps34', frame });

/** For a calm clip of hers. */
export const LOOKING_ON = {
  stands: { eyes: ['farEyeLooksOn', 'nearEyeLooksOn'] },
  parts: { mouth: { child: 'lipsOfLookingOn', mode: 'free' } },
} as const;

export const looksOn: Symbols = {
  pimboLooksOn: mood(PIMBO_SIDE, 'normal', LOOKING_ON),
  farEyeLooksOn: eye(0),
  nearEyeLooksOn: eye(1),
  lipsOfLookingOn: following(kirro, {
    rests: lips(LIPS.smile),
    works: lips(LIPS.smile),
    frets: lips(LIPS.sad),
  }),
};
