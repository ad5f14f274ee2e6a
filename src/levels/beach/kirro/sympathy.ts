import { eyes } from '../../../characters/kirro/eyes.ts';
import { KIRRO, LIPS } from '../../../characters/kirro/rig.ts';
import { mood } from '../../../characters/mood.ts';
import { state } from '../../../controller/state.ts';
import type { Symbols } from '../../../library/library.ts';
import type { Layer, Script, SymbolData } from '../../../stage/symbol.ts';
import { SEES_SNAIL } from '../pimbo/snail.ts';

// While Kirro only stands by, her face follows what happens to Pimbo.

const FEELINGS = ['calm', 'curious', 'sorry'] as const;
type Feeling = (typeof FEELINGS)[number];

const UPSET = /^(sadWithTwig|scared|tense|sobbing|ExpTense|ExpSobbing)/;

function feeling(): Feeling {
  const label = state.currentBaby?.label ?? '';
  if (label === 'writeName') return 'curious';
  if (label !== 'getScare') return UPSET.test(label) ? 'sorry' : 'calm';
  let seen = false;
  state.currentBaby?.eachChild(({ frame }) => {
    seen ||= frame >= SEES_SNAIL;
  });
  return seen ? 'sorry' : 'curious';
}

/** Two frames for each feeling, round which it goes for as long as that lasts. */
function following(looks: Readonly<Record<Feeling, Layer>>): SymbolData {
  const follows: Script = (clip) => {
    const first = 2 * FEELINGS.indexOf(feeling());
    if (clip.frame !== first) clip.playFrom(first);
  };
  return {
    layers: FEELINGS.map((name, i) => ({ ...looks[name], on: [2 * i, 2 * i + 1] })),
    scripts: { ...FEELINGS.flatMap(() => [follows, follows]) },
  };
}

const eyesOn = (curious: string, sorry: string) =>
  following({ calm: { child: 'Kirsyeye' }, curious: { child: curious }, sorry: { child: sorry } });
const lips = (frame: number): Layer => ({ child: 'Kirsylips', frame });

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
  kirroFeelingLips: following({
    calm: lips(LIPS.resting),
    curious: lips(LIPS.resting),
    sorry: lips(LIPS.tense),
  }),
};
