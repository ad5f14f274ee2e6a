import type { SymbolList } from '../../../library/library.ts';
import { inTheMeadow } from './container.ts';
import { lookOut } from './look-out.ts';

/** What Pimbo does on the way. */
export const pimboOnWalk: SymbolList = [inTheMeadow, lookOut];
