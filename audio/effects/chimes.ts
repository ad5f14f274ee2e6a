/*
 * Makes bell runs, a click and a rising whistle, and lends `sparkle` and `pop` to other recipes.
 * Runs of notes go through the band's `perform` and so arrive as promises, while the rest is drawn
 * directly from tones, noise and struck partials.
 */
import { bandPass } from '../dsp/filter.ts';
import { between, type Random } from '../dsp/random.ts';
import { curve, gain, mix, type Signal } from '../dsp/signal.ts';
import { noise, puff, strike, swell, tone } from '../dsp/source.ts';
import { type Instrument, keyOf, perform } from '../music/band.ts';
import type { Recipes } from './recipe.ts';

/** Notes on one instrument, `apart` seconds from each other. */
function run(
  instrument: Instrument,
  notes: string,
  apart: number,
  length: number,
): Promise<Signal> {
  // Names are parted by single spaces. Each note rings on to the common end: three notes 0.2 apart
  // in one second last 1, 0.8 and 0.6, so the length must exceed the last start.
  const played = notes.split(' ').map((name, i) => ({
    at: i * apart,
    key: keyOf(name),
    length: length - i * apart,
    force: 0.75,
  }));
  return perform([{ instrument, notes: played }], length);
}

/** Specks of light: tiny high bells that climb. */
export function sparkle(random: Random, length: number, from: number, to: number): Signal {
  // A length of 0.66 gives 15 bells. The climb stops one step short of `to`: from 2200 to 5200 the
  // last bell sits at 5000 before its random shift of up to 6 percent.
  const count = Math.round(length * 22);
  return mix(
    length,
    Array.from({ length: count }, (_, i) => {
      const height = from + ((to - from) * i) / count;
      const bell = height * between(random, 0.94, 1.06);
      return {
        at: (i / count) * length * 0.8,
        sound: strike(0.25, [
          [bell, 0.22, 1],
          [bell * 2.76, 0.1, 0.25],
        ]),
        gain: between(random, 0.4, 1) * (1 - (0.6 * i) / count),
      };
    }),
  );
}

export const chimes: Recipes = {
  // Bars of steel alone would be sharp so low; a celesta gives them a soft body.
  appearSound: async (_, length) =>
    mix(length, [
      { at: 0, sound: await run('celesta', 'C5 E5 G5 C6 E6', 0.06, length) },
      { at: 0, sound: await run('glockenspiel', 'C6 E6 G6 C7 E7', 0.06, length), gain: 0.35 },
    ]),
  highlight2Sound: (_, length) => run('celesta', 'E5 G5 B5', 0.2, length),
  sparkleSound: (_, length) => run('glockenspiel', 'C7 G6 E7 C7', 0.05, length),
  clickSound: (_, length) =>
    gain(tone(length, curve([0, 430], [0.045, 860]), [1, 0.15]), puff(0.003, 0.075)),
  objSound: async (random, length) => {
    const whistle = gain(
      tone(0.5, curve([0, 620], [0.45, 1750]), [1, 0.08, 0.05]),
      (time) => swell(0.5, 0.6)(time) * (1 + 0.12 * Math.sin(38 * time)),
    );
    const breath = bandPass(noise(random, 0.5), curve([0, 900], [0.45, 2300]), 6);
    // `pop` is a constant defined further down. That works because this body runs only when the
    // recipe is called, after the module has loaded.
    return mix(length, [
      { at: 0, sound: pop(260, 640) },
      { at: 0.09, sound: whistle, gain: 0.4 },
      { at: 0.09, sound: gain(breath, swell(0.5)), gain: 0.12 },
      { at: 0.22, sound: sparkle(random, 0.66, 2200, 5200), gain: 0.13 },
    ]);
  },
};

/** A cork, or anything hollow that lets go. */
export const pop = (from: number, to: number): Signal =>
  gain(tone(0.09, curve([0, from], [0.03, to]), [1, 0.3, 0.1]), puff(0.001, 0.07));
