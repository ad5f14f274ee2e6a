import type { SymbolList } from '../../../library/library.ts';
import { card } from './card.ts';
import { hand } from './hand.ts';
import { hints } from './hints.ts';
import { lifeCycle } from './life-cycle.ts';
import { scene } from './scene.ts';
import { things } from './things.ts';

/** What stands at the farm's craft table: the scene, its things, the card and the hints. */
export const place: SymbolList = [scene, hand, things, card, lifeCycle, hints];
