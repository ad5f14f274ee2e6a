/*
 * Builds looping backgrounds: a breeze with birds, a stream, a waterfall, a beach and wind. Noise
 * is filtered into ring-shaped strips by `around`, then laid with single sounds into one strip by
 * `mixRound`. Slow movements must meet themselves at the seam, so their periods have to fit a
 * whole number of times into the length.
 */
import { bandPass, highPass, lowPass } from '../dsp/filter.ts';
import { between, type Random } from '../dsp/random.ts';
import { round, wave } from '../dsp/round.ts';
import { curve, gain, mixRound, type Placed, type Signal } from '../dsp/signal.ts';
import { bubble, crackle, noise } from '../dsp/source.ts';
import { cricket, far, gull, songbirds } from './calls.ts';
import type { Recipe, Recipes } from './recipe.ts';

/** Places: strips of air and water that run in a circle. */

/** Air or water all round. */
const around = (random: Random, length: number, filter: (signal: Signal) => Signal): Placed => ({
  at: 0,
  sound: round(noise(random, length), filter),
  gain: 1.15,
});

const nature: Recipe = (random, length) => {
  const breeze = around(random, length, (strip) =>
    gain(lowPass(lowPass(strip, wave(length, 2, 260, 480)), 900), wave(length, 2, 0.5, 1)),
  );
  const { chickadee, junco, sparrow, titmouse } = songbirds;
  const sung: [at: number, bird: Signal, distance: number][] = [
    [0.8, chickadee, 0.2],
    [3.4, junco, 0.2],
    [6.1, sparrow, 0.6],
    [9.3, titmouse, 0.5],
    [12.2, chickadee, 0.9],
    [14.4, titmouse, 0.7],
    [17.2, sparrow, 0.2],
    [20.9, junco, 0.8],
  ];
  // `far` gives four copies of a song, so eight songs become 32 placements, shifted by the start
  // of their song. Level also falls with distance: the first copy gets 0.2 / 1.4 = 0.14 at
  // distance 0.2, but 0.2 / 2.8 = 0.07 at 0.9.
  const calls = sung.flatMap(([at, bird, distance]) =>
    far(bird, distance).map((call) => ({
      ...call,
      at: at + call.at,
      gain: ((call.gain ?? 1) * 0.2) / (1 + 2 * distance),
    })),
  );
  const crickets = [5.2, 5.7, 16, 16.5].map((at) => ({
    at,
    sound: cricket(),
    gain: 0.014,
  }));
  return mixRound(length, [breeze, ...calls, ...crickets]);
};

const stream: Recipe = (random, length) => {
  const rush = around(random, length, (strip) => highPass(bandPass(strip, 780, 0.7), 300));
  // A gurgle may start right up to the end, so its tail is left to `mixRound`. The power 1.3 leans
  // the levels towards quiet: 0.05 becomes 0.02 and 0.3 becomes 0.21.
  const gurgles = Array.from({ length: 150 }, () => ({
    at: between(random, 0, length),
    sound: bubble(
      between(random, 380, 1300),
      between(random, 0.05, 0.14),
      between(random, 0.2, 0.7),
    ),
    gain: between(random, 0.05, 0.3) ** 1.3,
  }));
  // The spread comes first so that 0.52 replaces the 1.15 set by `around`.
  return mixRound(length, [{ ...rush, gain: 0.52 }, ...gurgles]);
};

const waterfall: Recipe = (random, length) =>
  mixRound(length, [
    around(random, length, (strip) => lowPass(lowPass(highPass(strip, 70), 650), 1200)),
    around(random, length, (strip) => gain(bandPass(strip, 4200, 0.6), 0.07)),
  ]);

const sea: Recipe = (random, length) => {
  // A wave rolls in for two seconds, breaks, and draws back over the sand for three.
  const part = (time: number): number => time % 6;
  // Each curve ends at 6 on the value it has at 0, or pitch and loudness would jump whenever
  // `part` wraps.
  const roll = around(random, length, (strip) =>
    gain(
      lowPass(strip, (time) => 180 + 500 * curve([0, 0], [2, 1], [4, 0.2], [6, 0])(part(time))),
      (time) => curve([0, 0.25], [1.9, 1], [3.4, 0.35], [6, 0.25])(part(time)),
    ),
  );
  // Foam peaks at 2.3 seconds, just after the roll does at 1.9, and its band climbs while the
  // water draws back.
  const foam = around(random, length, (strip) =>
    gain(
      bandPass(
        strip,
        (time) => curve([0, 1500], [2, 1800], [5.5, 4200], [6, 1500])(part(time)),
        0.6,
      ),
      (time) =>
        curve([0, 0.02], [1.5, 0.08], [2.3, 0.5], [3.4, 0.3], [5.6, 0.03], [6, 0.02])(part(time)),
    ),
  );
  const gulls = [
    { from: 4.6, height: 1500 },
    { from: 16.9, height: 1400 },
  ].flatMap(({ from, height }) =>
    far(gull(random, height), 0.9).map(({ at, sound, gain = 1 }) => ({
      at: from + at,
      sound,
      gain: 0.086 * gain,
    })),
  );
  return mixRound(length, [roll, foam, ...gulls]);
};

const wind: Recipe = (random, length) => {
  // Zero at even seconds and one at odd ones, so the length should be a multiple of 2. Squaring it
  // again for the leaves makes them lag the air: at half a gust they knock 1500 times a second, at
  // a full one 5250.
  const gust = (time: number): number => Math.sin((Math.PI * (time % 2)) / 2) ** 2;
  const air = around(random, length, (strip) =>
    gain(
      bandPass(strip, (time) => 300 + 600 * gust(time), 5),
      (time) => 0.3 + gust(time),
    ),
  );
  const leaves = {
    at: 0,
    sound: round(
      crackle(random, length, (time) => 250 + 5000 * gust(time) ** 2, 0.0007),
      (strip) => bandPass(strip, 4300, 0.7),
    ),
    gain: 0.42,
  };
  return mixRound(length, [air, leaves]);
};

export const ambience: Recipes = {
  natureAmbienceSound: nature,
  riverAmbienceSound: stream,
  waterfallAmbienceSound: waterfall,
  beachAmbienceSound: sea,
  windSound: wind,
};
