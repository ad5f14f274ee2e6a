import type { SymbolList } from '../../library/library.ts';
import { baskets } from './baskets.ts';
import { biscuit } from './biscuit.ts';
import { boat } from './boat.ts';
import { fish } from './fish.ts';
import { frog } from './frog.ts';
import { frogCaught } from './frog-caught.ts';
import { frogLeap } from './frog-leap.ts';
import { grasshopper } from './grasshopper.ts';
import { hand } from './hand.ts';
import { herons } from './herons.ts';
import { hints } from './hints.ts';
import { scene } from './scene.ts';
import { shallows } from './shallows.ts';
import { strike } from './strike.ts';
import { things } from './things.ts';
import { waterfall } from './waterfall.ts';

/** What stands at the lake: the scene, its things, creatures and hints. */
export const place: SymbolList = [
  scene,
  hand,
  hints,
  things,
  baskets,
  boat,
  waterfall,
  shallows,
  grasshopper,
  frog,
  frogLeap,
  frogCaught,
  herons,
  strike,
  fish,
  biscuit,
];
