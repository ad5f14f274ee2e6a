import type { Level } from '../level.ts';
import { kirroAtBoard } from './kirro.ts';
import { pimboAtBoard } from './pimbo/index.ts';
import { place } from './place.ts';
import { rules } from './story/index.ts';

/** The checklist of the walk, before it and after each trip. */
export const board: Level = {
  number: 10,
  folder: 'levels/board',
  symbols: [place, pimboAtBoard, kirroAtBoard],
  rules,
};
