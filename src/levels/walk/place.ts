import type { SymbolList } from '../../library/library.ts';
import { hand } from './hand.ts';
import { hints } from './hints.ts';
import { lane } from './lane.ts';
import { scene } from './scene.ts';

/** What stands on the way: the scene, the walking pair and the hints. */
export const place: SymbolList = [scene, hand, lane, hints];
