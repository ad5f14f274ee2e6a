/*
 * Collects the symbols of the home level's surroundings, from scene and door to luggage and
 * pointer, into one list for the library.
 */
import type { SymbolList } from '../../library/library.ts';
import { cupboard } from './cupboard.ts';
import { door } from './door.ts';
import { hand } from './hand.ts';
import { list } from './list.ts';
import { luggage } from './luggage.ts';
import { pointer } from './pointer.ts';
import { scene } from './scene.ts';
import { table } from './table.ts';
import { things } from './things.ts';

export const place: SymbolList = [
  scene,
  hand,
  door,
  cupboard,
  things,
  table,
  luggage,
  list,
  pointer,
];
