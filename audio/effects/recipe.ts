import type { Random } from '../dsp/random.ts';
import type { Signal } from '../dsp/signal.ts';

/**
 * Makes one sound, of exactly this length: any other is refused. Its edges are softened later,
 * unless it loops.
 */
export type Recipe = (random: Random, length: number) => Signal | Promise<Signal>;

export type Recipes = Record<string, Recipe>;
