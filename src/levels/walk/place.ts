import type { SymbolList } from '../../library/library.ts';
import { scene } from './scene.ts';

/** What stands on the way: the scene, its things, creatures and hints. */
export const place: SymbolList = [scene];
