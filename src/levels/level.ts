import type { LevelRules } from '../controller/rules.ts';
import type { Folder } from '../library/library.ts';

/** A level as one value: what stands there, and what happens there. Its scene is `Level<number>`. */
export interface Level extends Folder {
  readonly number: number;
  readonly rules: LevelRules;
}
