import type { SymbolList } from '../../library/library.ts';
import { carried } from './carried.ts';
import { chameleon } from './chameleon.ts';
import { chameleonWays } from './chameleon-ways.ts';
import { crossing } from './crossing.ts';
import { echoes } from './echo.ts';
import { flowers } from './flowers.ts';
import { hand } from './hand.ts';
import { hints } from './hints.ts';
import { ladybird } from './ladybird.ts';
import { petals } from './petals.ts';
import { pine } from './pine.ts';
import { plums } from './plums.ts';
import { scene } from './scene.ts';
import { seeds } from './seeds.ts';
import { stream } from './stream.ts';
import { wind } from './wind.ts';

/** What stands in the forest: the scene, its things, creatures and hints. */
export const place: SymbolList = [
  scene,
  hand,
  carried,
  hints,
  stream,
  pine,
  plums,
  seeds,
  crossing,
  echoes,
  wind,
  flowers,
  petals,
  ladybird,
  chameleon,
  chameleonWays,
];
