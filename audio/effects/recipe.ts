import type { Random } from '../dsp/random.ts';
import type { Signal } from '../dsp/signal.ts';
import type { Sound } from '../master.ts';

/** Makes one sound. It is cut to the length that the script tells, and its edges are softened. */
export type Recipe = (random: Random, length: number) => Signal | Sound | Promise<Signal | Sound>;

export type Recipes = Record<string, Recipe>;
