import type { SymbolList } from '../../../library/library.ts';
import { admiring } from './admiring.ts';
import { arriving } from './arriving.ts';
import { containers } from './containers.ts';
import { feeding } from './feeding.ts';
import { foodChain } from './food-chain.ts';
import { laden } from './laden.ts';
import { lotus } from './lotus.ts';
import { photos } from './photos.ts';
import { picnic } from './picnic.ts';
import { plucking } from './plucking.ts';
import { turning } from './turning.ts';

/** What Pimbo does at the lake. */
export const pimboAtLake: SymbolList = [
  containers,
  arriving,
  plucking,
  lotus,
  admiring,
  turning,
  photos,
  foodChain,
  picnic,
  feeding,
  laden,
];
