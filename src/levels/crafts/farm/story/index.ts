import type { LevelRules } from '../../../../controller/rules.ts';
import { ask, hold, openWhole, set } from '../../../../controller/steps.ts';
import { bothAtEase, countAnew } from '../../../shared/story.ts';
import { END_LAUGH } from '../../shared/story.ts';
import { cues } from './cues.ts';
import { drops } from './drops.ts';
import { carried, hints } from './hints.ts';
import { moves } from './moves.ts';
import { picks } from './picks.ts';
import { visit } from './visit.ts';

/** Level 7. Pimbo sticks the farm's four photos on a card, and Kirro makes a life cycle of them. */
export const rules: LevelRules = {
  delay: 30,
  visits: [visit],
  hints,
  carried,
  drops,
  picks,
  happyTicks: 80,
  happyEnds: [
    {
      container: 'pimbo1',
      label: 'clap',
      quiet: ['clapSND'],
      does: [
        bothAtEase,
        hold('H'),
        ask('A', 'fr_cardPaper'),
        countAnew,
        openWhole('pimboCardPaper'),
      ],
    },
    END_LAUGH,
  ],
  cues: { ...cues, ...moves },
  chapterEnd: { first: 6, replay: [set({ step3Replay: true })], next: 3 },
};
