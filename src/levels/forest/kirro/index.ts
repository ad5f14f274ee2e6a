import type { SymbolList } from '../../../library/library.ts';
import { cone } from './cone.ts';
import { containers } from './containers.ts';
import { underPlumTree } from './plum-tree.ts';
import { talks } from './talks.ts';
import { watching } from './watching.ts';

/** What Kirro does in the forest. */
export const kirroInForest: SymbolList = [containers, cone, watching, talks, underPlumTree];
