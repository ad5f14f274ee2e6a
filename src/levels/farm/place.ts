import type { SymbolList } from '../../library/library.ts';
import { bees } from './bees.ts';
import { box } from './box.ts';
import { butterflies } from './butterflies.ts';
import { caterpillar } from './caterpillar.ts';
import { hand } from './hand.ts';
import { hints } from './hints.ts';
import { pupae } from './pupae.ts';
import { scene } from './scene.ts';
import { stalk } from './stalk.ts';
import { sugarcane } from './sugarcane.ts';
import { things } from './things.ts';

/** What stands on the farm: the scene, its things, creatures and hints. */
export const place: SymbolList = [
  scene,
  hand,
  hints,
  things,
  pupae,
  butterflies,
  caterpillar,
  bees,
  sugarcane,
  stalk,
  box,
];
