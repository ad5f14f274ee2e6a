/*
 * Picks Kirro's eyes and lips from the label Pimbo's clip is on. `pimbo` sums that label up in one
 * word, and `following` holds a layer for each word; clips take these parts through `watches`, by
 * the side Pimbo is on.
 */
import { KIRRO, LIPS } from '../../../characters/kirro/rig.ts';
import { mood } from '../../../characters/mood.ts';
import { state } from '../../../controller/state.ts';
import type { Symbols } from '../../../library/library.ts';
import { following } from '../following.ts';

// While Kirro only stands by, her eyes follow what Pimbo does.

const AT_WORK = /^(writeName|getScare|think|redDoing|doingBlack|doingWhite)/;

const bigWaveComes = () => state.currentStep?.seek('bg.waves')?.frame === 1;

function pimbo() {
  const label = state.currentBaby?.label ?? '';
  // Has to come before the pattern, which matches 'writeName' too and would answer 'works' even as
  // the big wave comes. With no current baby the label is empty, and she rests.
  if (label === 'writeName' && bigWaveComes()) return 'amazes';
  return AT_WORK.test(label) ? 'works' : 'rests';
}

const eyesOn = (down: string) =>
  following(pimbo, {
    rests: { child: 'Kirsyeye' },
    works: { child: down },
    amazes: { child: down },
  });

/** The `parts` of a clip in which Pimbo is on this side of her. */
export const watches = (side: 'left' | 'right') =>
  ({
    eyes: { child: side === 'left' ? 'kirroWatchesLeft' : 'kirroWatchesRight' },
    mouth: { child: 'kirroLipsOfWatching', mode: 'free' },
  }) as const;

export const looksOn: Symbols = {
  kirroStandsBy: mood(KIRRO, 'normal', { peak: { head: -3.7 }, parts: watches('left') }),
  kirroWatchesLeft: eyesOn('Kirsyeyedown'),
  kirroWatchesRight: eyesOn('Kirsyeyedown_03'),
  kirroLipsOfWatching: following(pimbo, {
    rests: { child: 'Kirsylips', frame: LIPS.resting },
    works: { child: 'Kirsylips', frame: LIPS.resting },
    amazes: { child: 'Kirsylipsing', frame: 23 },
  }),
};
