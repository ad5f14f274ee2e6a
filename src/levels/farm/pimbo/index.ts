import type { SymbolList } from '../../../library/library.ts';
import { checklist } from './checklist.ts';
import { frontContainers } from './front-containers.ts';
import { looks } from './looks.ts';
import { photographing } from './photographing.ts';
import { plucking } from './plucking.ts';
import { sideContainers } from './side-containers.ts';
import { sunflower } from './sunflower.ts';
import { tasting } from './tasting.ts';
import { tugging } from './tugging.ts';

/** What Pimbo does on the farm. */
export const pimboOnFarm: SymbolList = [
  frontContainers,
  plucking,
  looks,
  photographing,
  sideContainers,
  sunflower,
  tugging,
  tasting,
  checklist,
];
