import type { LevelRules } from '../../controller/rules.ts';

/** A long story is told place by place. Each stretch has its share of every table. */
export type Stretch = Pick<LevelRules, 'hints' | 'picks' | 'drops' | 'happyEnds' | 'cues'>;

/** The level's tables: the rows of its stretches in their order, and its moves among the cues. */
export const gathered = (stretches: readonly Stretch[], moves: Stretch['cues']): Stretch => ({
  hints: stretches.flatMap(({ hints }) => hints),
  picks: stretches.flatMap(({ picks }) => picks),
  drops: stretches.flatMap(({ drops }) => drops),
  happyEnds: stretches.flatMap(({ happyEnds }) => happyEnds),
  cues: Object.assign({}, moves, ...stretches.map(({ cues }) => cues)),
});
