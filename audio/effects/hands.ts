/*
 * Layers short bursts of noise, sliding tones, bubbles and crackles into claps, bites, kisses,
 * sniffs, jumps and splashes. Helpers build one gesture of fixed length, and the recipes place it
 * at set seconds within the length they are given. Most randomness is drawn afresh per gesture, so
 * repeats differ slightly, and changing the order of the draws changes the result for the same
 * random source.
 */
import { bandPass, highPass, lowPass } from '../dsp/filter.ts';
import { between, type Random } from '../dsp/random.ts';
import { curve, gain, mix, type Placed, type Signal } from '../dsp/signal.ts';
import { bubble, crackle, noise, puff, strike, swell, tone } from '../dsp/source.ts';
import { pop, sparkle } from './chimes.ts';
import type { Recipe, Recipes } from './recipe.ts';

/** What people do: clap, eat, sniff, jump. */

/** Two palms: a sharp edge, then the small hollow between them. */
function clap(random: Random, hollow: number): Signal {
  // `puff` falls to under one percent once its fall time has passed, so the edge is over in about
  // 23 milliseconds while the hollow rings on for about 114. Separate noises keep the two from
  // moving together.
  const skin = gain(noise(random, 0.16), puff(0.0006, 0.022));
  const rest = gain(noise(random, 0.16), puff(0.004, 0.11));
  return mix(0.16, [
    { at: 0, sound: bandPass(skin, hollow, 1.6), gain: 1.6 },
    { at: 0, sound: bandPass(skin, hollow * 2.3, 1.2), gain: 0.9 },
    { at: 0.002, sound: bandPass(rest, hollow * 0.8, 1.5), gain: 0.22 },
  ]);
}

/** Teeth go through something crisp with juice in it. */
function crunch(random: Random, lasts: number, wet: number): Signal {
  // One crackle feeds both filters below, so the body and the bright edge of the bite share the
  // same knocks. Their rate peaks at 1500 a second after 8 milliseconds, then dies away over most
  // of the bite.
  const bite = crackle(random, lasts, (time) => 1500 * puff(0.008, lasts * 0.9)(time), 0.0016);
  const juice = bandPass(
    noise(random, lasts),
    curve([0, 420], [lasts * 0.5, 1100], [lasts, 600]),
    4,
  );
  // The juice starts 0.02 late and swells for 0.7 of the bite: with `lasts` at 0.2 it is over at
  // 0.16, before the bite ends.
  return mix(lasts, [
    { at: 0, sound: bandPass(bite, 1500, 0.8), gain: 1.2 },
    { at: 0, sound: highPass(bite, 3000), gain: 0.25 },
    { at: 0.02, sound: gain(juice, swell(lasts * 0.7)), gain: wet },
    { at: 0, sound: gain(tone(lasts, 150), puff(0.004, 0.05)), gain: 0.35 },
  ]);
}

/** Lips that part. */
export const smack = (random: Random, height: number): Signal =>
  mix(0.09, [
    { at: 0, sound: gain(noise(random, 0.02), puff(0.001, 0.012)), gain: 0.25 },
    { at: 0.004, sound: bubble(height, 0.045, 1.2), gain: 0.8 },
    { at: 0.012, sound: bubble(height * 1.7, 0.03, 0.8), gain: 0.35 },
  ]);

/**
 * `sound` is called once per start time, with its index, so that each turn can draw new noise or
 * change its shape.
 */
const repeated = (times: number[], sound: (turn: number) => Signal): Placed[] =>
  times.map((at, turn) => ({ at, sound: sound(turn) }));

/**
 * Loudness builds slowly to 0.17 seconds and shuts within 0.06, while the band rises from 1500 to
 * 2700 hertz.
 */
const sniff = (random: Random): Signal =>
  gain(
    mix(0.26, [
      { at: 0, sound: bandPass(noise(random, 0.26), curve([0, 1500], [0.24, 2700]), 1.6) },
      { at: 0, sound: bandPass(noise(random, 0.26), 5200, 1.5), gain: 0.35 },
    ]),
    curve([0, 0], [0.05, 0.5], [0.17, 1], [0.23, 0]),
  );

/** Two feet come down on soft ground. */
const landing: Recipe = (random, length) => {
  // The pitch drops by a factor of 1.7 within 50 milliseconds, for instance from 161.5 to 95
  // hertz, under a short dull burst of ground.
  const foot = (low: number): Signal =>
    mix(0.2, [
      { at: 0, sound: gain(tone(0.2, curve([0, low * 1.7], [0.05, low])), puff(0.002, 0.11)) },
      { at: 0, sound: gain(lowPass(noise(random, 0.2), 900), puff(0.001, 0.05)), gain: 0.8 },
    ]);
  return mix(length, [
    { at: 0, sound: foot(95) },
    { at: 0.022, sound: foot(112), gain: 0.7 },
  ]);
};

export const hands: Recipes = {
  clapSound: (random, length) =>
    mix(
      length,
      repeated([0, 0.46, 0.92, 1.38], () => clap(random, between(random, 1450, 1950))),
    ),
  hiFiSound: (random, length) =>
    mix(length, [
      { at: 0, sound: clap(random, 1750) },
      { at: 0.05, sound: sparkle(random, 0.5, 2600, 4800), gain: 0.1 },
    ]),
  // The fingers rub for 0.03 seconds at a low level, and the snap lands at 0.024, before the rub
  // is gone. The noise and the falling tone share that start and must be moved together.
  fingerSnapSound: (random, length) =>
    mix(length, [
      { at: 0, sound: gain(bandPass(noise(random, 0.03), 3800, 2), swell(0.03)), gain: 0.15 },
      {
        at: 0.024,
        sound: gain(bandPass(noise(random, 0.06), 2300, 2.5), puff(0.0004, 0.018)),
        gain: 3,
      },
      {
        at: 0.024,
        sound: gain(tone(0.05, curve([0, 900], [0.02, 500])), puff(0.001, 0.02)),
        gain: 0.5,
      },
      {
        at: 0.05,
        sound: strike(0.25, [
          [3136, 0.3, 1],
          [6272, 0.16, 0.3],
        ]),
        gain: 0.16,
      },
    ]),
  kissSound: (random, length) =>
    mix(length, [
      {
        at: 0,
        sound: gain(bandPass(noise(random, 0.09), curve([0, 2600], [0.09, 1300]), 5), swell(0.09)),
        gain: 0.35,
      },
      { at: 0.08, sound: smack(random, 900), gain: 1.1 },
      { at: 0.16, sound: sparkle(random, 0.62, 1900, 4400), gain: 0.14 },
    ]),
  smellSound: (random, length) =>
    mix(length, [
      { at: 0.03, sound: sniff(random) },
      { at: 0.38, sound: sniff(random), gain: 1.15 },
    ]),
  // Bites shrink with the turn: 0.2, 0.18 and 0.16 seconds, so the last one is over at 1.0.
  eatSound: (random, length) =>
    mix(
      length,
      repeated([0, 0.42, 0.84], (turn) => crunch(random, 0.2 - 0.02 * turn, 0.9)),
    ),
  // Fibres tear faster and faster, from 150 to 2600 knocks a second at 0.4. The crunch comes in at
  // 0.43, over the last of them, and ends at 0.67.
  sugarcaneEatSound: (random, length) => {
    const threads = crackle(random, 0.48, curve([0, 150], [0.4, 2600], [0.48, 900]), 0.0022);
    return mix(length, [
      { at: 0, sound: bandPass(threads, curve([0, 900], [0.45, 2600]), 1.2), gain: 1.1 },
      { at: 0.43, sound: crunch(random, 0.24, 1), gain: 1.2 },
    ]);
  },
  pimboJumpSound: landing,
  // The middle point of the curve is fixed at 0.25, so the length has to be greater than that to
  // keep the points in order.
  pimboHandMoveSound: (random, length) => {
    const rough = crackle(random, length, curve([0, 300], [0.25, 2200], [length, 300]), 0.0009);
    const soft = gain(noise(random, length), 0.05);
    return gain(
      bandPass(
        mix(length, [
          { at: 0, sound: rough },
          { at: 0, sound: soft },
        ]),
        curve([0, 2100], [length, 3200]),
        0.9,
      ),
      swell(length),
    );
  },
  // The start times of the five droplets are fixed; only their pitch and level are random.
  splashSound: (random, length) =>
    mix(length, [
      { at: 0, sound: pop(210, 480), gain: 0.5 },
      { at: 0.02, sound: bubble(430, 0.11, 1.1) },
      ...[0.14, 0.2, 0.24, 0.31, 0.36].map((at) => ({
        at,
        sound: bubble(between(random, 1100, 2400), 0.04, 0.6),
        gain: between(random, 0.12, 0.3),
      })),
    ]),
};
