import type { LevelRules } from '../../../controller/rules.ts';
import { loop } from '../../../controller/steps.ts';
import { cues } from './cues.ts';
import { drops } from './drops.ts';
import { carried, hints } from './hints.ts';
import { moves } from './moves.ts';
import { picks } from './picks.ts';
import { happyEnds } from './spells.ts';
import { firstVisit, returnVisit, setUp } from './visits.ts';
import { wind } from './wind.ts';

/** Level 4. They gather a cone and maple leaves, cross the stream, and find plums and seeds. */
export const rules: LevelRules = {
  delay: 30,
  setUp,
  visits: [firstVisit, returnVisit],
  hints,
  carried,
  drops,
  picks,
  happyTicks: 80,
  happyEnds,
  cues: { ...cues, ...wind, ...moves },
  music: [loop('forestBGSND')],
};
