import type { SymbolList } from '../../library/library.ts';
import { backdrop } from './backdrop.ts';
import { baskets } from './baskets.ts';
import { boat } from './boat.ts';
import { camera } from './camera.ts';
import { evening } from './evening.ts';
import { finds } from './finds.ts';
import { hand } from './hand.ts';
import { hints } from './hints.ts';
import { pebbleBird } from './pebble-bird.ts';
import { pointer } from './pointer.ts';
import { rock } from './rock.ts';
import { scene } from './scene.ts';
import { waters } from './sea.ts';
import { shellToy } from './shell-toy.ts';
import { snail } from './snail.ts';
import { starfish } from './starfish.ts';
import { turtle } from './turtle.ts';

/** What stands on the beach: the scene, its things, creatures and hints. */
export const place: SymbolList = [
  scene,
  hand,
  backdrop,
  evening,
  waters,
  boat,
  rock,
  finds,
  baskets,
  turtle,
  starfish,
  snail,
  camera,
  hints,
  pointer,
  shellToy,
  pebbleBird,
];
