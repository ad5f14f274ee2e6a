/*
 * Turns Pimbo's current label into one of four feelings and shows it on Kirro's eyes and lips.
 * `feeling` is the single source for both, so they agree; `feelsWith` only picks the eyes for the
 * side Pimbo is on.
 */
import { eyes } from '../../../characters/kirro/eyes.ts';
import { KIRRO, LIPS } from '../../../characters/kirro/rig.ts';
import { mood } from '../../../characters/mood.ts';
import { state } from '../../../controller/state.ts';
import type { Symbols } from '../../../library/library.ts';
import type { Layer } from '../../../stage/symbol.ts';
import { following } from '../following.ts';
import { SEES_SNAIL } from '../pimbo/snail.ts';

// While Kirro only stands by, her face follows what happens to Pimbo.

type Feeling = 'calm' | 'curious' | 'amazed' | 'sorry';

/**
 * Bound only at the start, so longer labels such as 'ExpTensePebbles' match as well.
 */
const UPSET = /^(sadWithTwig|scared|tense|sobbing|ExpTense|ExpSobbing)/;
const AT_WORK = /^(think|redDoing|doingBlack|doingWhite)/;

function seesSnail(): boolean {
  let seen = false;
  // One child at or past the snail's frame is enough; with no current baby the answer stays false.
  state.currentBaby?.eachChild(({ frame }) => {
    seen ||= frame >= SEES_SNAIL;
  });
  return seen;
}

const bigWaveComes = () => state.currentStep?.seek('bg.waves')?.frame === 1;

function feeling(): Feeling {
  const label = state.currentBaby?.label ?? '';
  // These two labels are settled by what the scene shows at that moment, so they come before the
  // patterns, neither of which lists them. An empty or unknown label falls through to 'calm'.
  if (label === 'writeName') return bigWaveComes() ? 'amazed' : 'curious';
  if (label === 'getScare') return seesSnail() ? 'sorry' : 'curious';
  if (AT_WORK.test(label)) return 'curious';
  return UPSET.test(label) ? 'sorry' : 'calm';
}

const eyesOn = (down: string, sorry: string) =>
  following(feeling, {
    calm: { child: 'Kirsyeye' },
    curious: { child: down },
    amazed: { child: down },
    sorry: { child: sorry },
  });
const lips = (frame: number): Layer => ({ child: 'Kirsylips', frame });
const OH: Layer = { child: 'Kirsylipsing', frame: 23 };

/** The `parts` of a clip in which Pimbo is on this side of her. */
export const feelsWith = (side: 'left' | 'right') =>
  ({
    eyes: { child: side === 'left' ? 'kirroMindsLeft' : 'kirroMindsRight' },
    mouth: { child: 'kirroFeelingLips', mode: 'free' },
  }) as const;

export const sympathy: Symbols = {
  kirroStandsBy: mood(KIRRO, 'normal', { peak: { head: -3.7 }, parts: feelsWith('left') }),
  kirroMindsLeft: eyesOn('Kirsyeyedown', 'kirroSorryLeft'),
  kirroMindsRight: eyesOn('Kirsyeyedown_03', 'kirroSorryRight'),
  kirroSorryLeft: eyes([14, 7.5, -20.6, 7.7], { worried: true }),
  kirroSorryRight: eyes([20.6, 7.2, -14, 7.4], { worried: true }),
  kirroFeelingLips: following(feeling, {
    calm: lips(LIPS.resting),
    curious: lips(LIPS.resting),
    amazed: OH,
    sorry: lips(LIPS.tense),
  }),
};
