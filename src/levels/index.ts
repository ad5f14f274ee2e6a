import { beach } from './beach/index.ts';
import { board } from './board/index.ts';
import { farmCraft } from './crafts/farm/index.ts';
import { forestCraft } from './crafts/forest/index.ts';
import { crossroads } from './crossroads/index.ts';
import { farm } from './farm/index.ts';
import { forest } from './forest/index.ts';
import { home } from './home/index.ts';
import { lake } from './lake/index.ts';
import type { Level } from './level.ts';
import { walk } from './walk/index.ts';

/** A new level is one more row here. */
export const levels: readonly Level[] = [
  home,
  walk,
  crossroads,
  forest,
  forestCraft,
  farm,
  farmCraft,
  lake,
  beach,
  board,
];
