import type { LevelRules } from '../../../controller/rules.ts';
import { loop, set } from '../../../controller/steps.ts';
import { gathered } from '../../shared/stretch.ts';
import { carried, crafts } from './crafts.ts';
import { finds, keepChiming } from './finds.ts';
import { moves } from './moves.ts';
import { shore } from './shore.ts';
import { sunset } from './sunset.ts';
import { firstVisit, returnVisit, setUp } from './visits.ts';

/** Level 9. Between the finds and the crafts the children visit the board. */
export const rules: LevelRules = {
  delay: 30,
  setUp,
  visits: [firstVisit, returnVisit],
  ...gathered([shore, finds, crafts, sunset], moves),
  carried,
  beforeTick: [keepChiming],
  happyTicks: 80,
  chapterEnd: {
    first: 8,
    replay: [
      set({ step4Replay: true }),
      loop('lakeBGSND'),
      loop('natureAmbienceSND'),
      loop('waterfallAmbienceSND'),
    ],
    next: 'win',
  },
};
