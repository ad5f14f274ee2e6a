/*
 * Assembles the farm story's rules from five stretches, the cues in `moves` that end a visit, and
 * two visits.
 */
import type { LevelRules } from '../../../controller/rules.ts';
import { loop } from '../../../controller/steps.ts';
import { gathered } from '../../shared/stretch.ts';
import { butterflies } from './butterflies.ts';
import { flowers } from './flowers.ts';
import { leaving } from './leaving.ts';
import { moves } from './moves.ts';
import { sugarcane } from './sugarcane.ts';
import { sunflower } from './sunflower.ts';
import { firstVisit, returnVisit, setUp } from './visits.ts';

/**
 * Of the two visits only `firstVisit` carries a condition; `returnVisit` has none.
 */
export const rules: LevelRules = {
  delay: 30,
  setUp,
  visits: [firstVisit, returnVisit],
  ...gathered([flowers, butterflies, sunflower, sugarcane, leaving], moves),
  carried: [],
  happyTicks: 80,
  music: [loop('farmBGSND')],
};
