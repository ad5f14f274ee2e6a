import type { LevelRules } from '../../../../controller/rules.ts';
import { ask, hold, loop, set } from '../../../../controller/steps.ts';
import { call } from '../../../../controller/story.ts';
import { bothAtEase, countAnew, LAUGHS } from '../../../shared/story.ts';
import { END_LAUGH } from '../../shared/story.ts';
import { cues } from './cues.ts';
import { drops } from './drops.ts';
import { hints } from './hints.ts';
import { moves } from './moves.ts';
import { picks } from './picks.ts';
import { visit } from './visit.ts';

/** Level 5. By turns, Pimbo makes an owl of the pine cone and Kirro a butterfly of the seeds. */
export const rules: LevelRules = {
  delay: 30,
  visits: [visit],
  hints,
  carried: [],
  drops,
  picks,
  happyTicks: 80,
  happyEnds: [
    {
      container: 'pimbo1',
      label: 'laugh',
      quiet: LAUGHS,
      does: [bothAtEase, ask('A', 'fr_craft'), countAnew, hold('H')],
    },
    END_LAUGH,
    { container: 'kirro1', label: 'laugh55', quiet: LAUGHS, does: [call('pimboHurrayDone')] },
  ],
  cues: { ...cues, ...moves },
  chapterEnd: { first: 4, replay: [set({ step2Replay: true }), loop('riverAmbienceSND')], next: 3 },
};
