import type { SymbolList } from '../../library/library.ts';
import { hands } from './hands.ts';
import { hints } from './hints.ts';
import { luggage } from './luggage.ts';
import { photos } from './photos.ts';

/** What several levels place. */
export const shared: SymbolList = [luggage, photos, hints, hands];
