import type { Symbols } from '../../library/library.ts';
import type { SymbolData } from '../../stage/symbol.ts';
import { layersOf } from './figure.ts';
import { FROM_THE_SIDE } from './side-figure.ts';

const standing = (): SymbolData => ({ frames: 24, layers: layersOf(FROM_THE_SIDE, {}) });

export const sideStanding: Symbols = { Babystnd34normal: standing() };
