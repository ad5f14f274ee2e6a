import type { SymbolList } from '../../../library/library.ts';
import { containers } from './containers.ts';
import { jumps } from './jumps.ts';
import { underMaple } from './maple.ts';
import { underPlumTree } from './plum-tree.ts';
import { talks } from './talks.ts';
import { atThistle } from './thistle.ts';

/** What Pimbo does in the forest. */
export const pimboInForest: SymbolList = [
  containers,
  underMaple,
  atThistle,
  underPlumTree,
  jumps,
  talks,
];
