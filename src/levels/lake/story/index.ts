import type { LevelRules } from '../../../controller/rules.ts';
import { ask, every, pimbo, set, sound } from '../../../controller/steps.ts';
import { call } from '../../../controller/story.ts';
import { bothAtEase, countAnew } from '../../shared/story.ts';
import { cues } from './cues.ts';
import { drops } from './drops.ts';
import { hints } from './hints.ts';
import { moves } from './moves.ts';
import { picks } from './picks.ts';
import { visit } from './visit.ts';

/** Level 8. A lotus, a lesson on who eats whom, a picnic, the fish, the waterfall, and the boat. */
export const rules: LevelRules = {
  delay: 30,
  visits: [visit],
  hints,
  carried: [],
  drops,
  picks,
  beforeTick: [
    every(
      { ticks: 300, while: 'canFrogSound', counts: 'frogLoopCntr' },
      sound('frogSound', 'frogSND'),
    ),
    every(
      { ticks: 200, while: 'canHeronSound', counts: 'heronLoopCntr' },
      sound('heronSound', 'heronSND'),
    ),
  ],
  happyTicks: 80,
  happyEnds: [
    {
      container: 'pimbo3',
      label: 'clap',
      quiet: ['clapSND'],
      does: [pimbo('normal'), ask('H', 'fr_camera'), countAnew],
    },
    {
      container: 'pimbo2',
      label: 'clap3',
      quiet: ['clapSND', 'kirroLaughSND'],
      does: [bothAtEase, ask('H', 'fr_goBehind'), countAnew],
    },
    {
      container: 'kirro2',
      label: 'laugh12',
      quiet: ['laughSND'],
      does: [pimbo('normal'), call('pimboAskToKeepLotus')],
    },
    // Never: no step begins these two.
    {
      container: 'pimbo2',
      label: 'clap2',
      quiet: ['clapSND'],
      does: [bothAtEase, set({ waitingTimeH: 0 })],
    },
    { container: 'pimbo4', label: 'laugh5', quiet: ['laughSND'], does: [pimbo('normal')] },
  ],
  cues: { ...cues, ...moves },
};
