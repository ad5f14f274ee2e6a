import type { SymbolList } from '../../library/library.ts';
import { arrows } from './arrows.ts';
import { hand } from './hand.ts';
import { hints } from './hints.ts';
import { lakeSign } from './lake-sign.ts';
import { scene } from './scene.ts';

/** What stands at the signpost: the scene, its things, creatures and hints. */
export const place: SymbolList = [scene, hand, arrows, lakeSign, hints];
