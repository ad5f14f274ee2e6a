/*
 * Joins the symbol tables of the board into one list, so that the scene can name pictures from the
 * other tables; the two children have lists of their own.
 */
import type { SymbolList } from '../../library/library.ts';
import { basket } from './basket.ts';
import { boxes } from './boxes.ts';
import { drawer } from './drawer.ts';
import { flights } from './flights.ts';
import { flying } from './flying.ts';
import { hand } from './hand.ts';
import { leaves } from './leaves.ts';
import { scene } from './scene.ts';
import { things } from './things.ts';

export const place: SymbolList = [
  scene,
  hand,
  things,
  boxes,
  drawer,
  basket,
  flights,
  flying,
  leaves,
];
