import type { SymbolList } from '../../../library/library.ts';
import { butterfly } from './butterfly.ts';
import { hand } from './hand.ts';
import { hints } from './hints.ts';
import { owl } from './owl.ts';
import { scene } from './scene.ts';
import { things } from './things.ts';

/** What stands at the forest's craft table: the scene, its things, the two crafts and the hints. */
export const place: SymbolList = [scene, hand, things, owl, butterfly, hints];
