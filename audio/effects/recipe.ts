import type { Random } from '../dsp/random.ts';
import type { Signal } from '../dsp/signal.ts';

/** Makes one sound. It is cut to the length that the script tells, and its edges are softened. */
export type Recipe = (random: Random, length: number) => Signal | Promise<Signal>;

export type Recipes = Record<string, Recipe>;
