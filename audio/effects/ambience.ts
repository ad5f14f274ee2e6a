import { bandPass, highPass, lowPass } from '../dsp/filter.ts';
import { between, type Random } from '../dsp/random.ts';
import { round, wave } from '../dsp/round.ts';
import { curve, gain, mixRound, type Placed, type Signal } from '../dsp/signal.ts';
import { bubble, crackle, noise, swell, tone } from '../dsp/source.ts';
import type { Recipe, Recipes } from './recipe.ts';

/** Places: strips of air and water that run in a circle. */

/** Air or water all round. */
const around = (random: Random, length: number, filter: (signal: Signal) => Signal): Placed => ({
  at: 0,
  sound: round(noise(random, length), filter),
  gain: 1.15,
});

/** A bird's phrase: notes of [length, from, to] in kilohertz, a breath apart. */
function song(notes: [number, number, number][], apart: number): Signal {
  const sung = notes.map(([length, from, to], i) => ({
    at: i * apart,
    sound: gain(
      tone(length, curve([0, 1000 * from], [length, 1000 * to]), [1, 0.06]),
      swell(length, 0.8),
    ),
  }));
  return mixRound(notes.length * apart + 0.3, sung);
}

const again = <T>(times: number, item: T): T[] => Array.from({ length: times }, () => item);

const birds: Signal[] = [
  song(
    [
      [0.09, 3.1, 3.9],
      [0.09, 3.9, 3.2],
      [0.16, 3.4, 4.3],
    ],
    0.13,
  ),
  song(again(5, [0.05, 5.2, 4.4]), 0.085),
  song(
    [
      [0.22, 2.7, 2.5],
      [0.26, 2.2, 2.15],
    ],
    0.3,
  ),
  song(
    [
      [0.06, 4.4, 5.6],
      [0.06, 4.6, 5.8],
      [0.07, 4.2, 3.6],
      [0.07, 4.2, 3.6],
      [0.2, 3.3, 4.6],
    ],
    0.1,
  ),
];

/** Far things lose their top and reach the ear a few times, from the trees around. */
function far(sound: Signal, distance: number): Placed[] {
  const dull = lowPass(sound, 9000 / (1 + 1.5 * distance));
  return [0, 0.037, 0.083, 0.131].map((at, i) => ({
    at,
    sound: dull,
    gain: i ? 0.28 * distance * 0.7 ** i : 1,
  }));
}

const nature: Recipe = (random, length) => {
  const breeze = around(random, length, (strip) =>
    gain(lowPass(lowPass(strip, wave(length, 2, 260, 480)), 900), wave(length, 2, 0.5, 1)),
  );
  const calls = [0.8, 3.4, 6.1, 8.3, 12.2, 14.4, 17.6, 20.1].flatMap((at, i) => {
    const distance = between(random, 0.2, 1);
    return far(birds[(i * 3 + (i > 3 ? 1 : 0)) % birds.length], distance).map((call) => ({
      ...call,
      at: at + call.at,
      gain: ((call.gain ?? 1) * 0.2) / (1 + 2 * distance),
    }));
  });
  const cricket = gain(
    tone(0.9, 4150),
    (time) =>
      Math.max(0, Math.sin(2 * Math.PI * 28 * time)) *
      swell(0.9)(time) *
      (Math.sin(2 * Math.PI * 3.4 * time) > -0.2 ? 1 : 0),
  );
  const crickets = [5, 16.2].map((at) => ({
    at,
    sound: lowPass(cricket, 6000),
    gain: 0.014,
  }));
  return mixRound(length, [breeze, ...calls, ...crickets]);
};

const stream: Recipe = (random, length) => {
  const rush = around(random, length, (strip) => highPass(bandPass(strip, 780, 0.7), 300));
  const gurgles = Array.from({ length: 150 }, () => ({
    at: between(random, 0, length),
    sound: bubble(
      between(random, 380, 1300),
      between(random, 0.05, 0.14),
      between(random, 0.2, 0.7),
    ),
    gain: between(random, 0.05, 0.3) ** 1.3,
  }));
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
  const roll = around(random, length, (strip) =>
    gain(
      lowPass(strip, (time) => 180 + 500 * curve([0, 0], [2, 1], [4, 0.2], [6, 0])(part(time))),
      (time) => curve([0, 0.25], [1.9, 1], [3.4, 0.35], [6, 0.25])(part(time)),
    ),
  );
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
  const cry = (height: number): Signal =>
    mixRound(
      1.6,
      [0, 0.42, 0.78].map((at, i) => ({
        at,
        sound: gain(
          bandPass(
            tone(
              0.36,
              curve([0, height * 0.8], [0.08, height], [0.36, height * 0.72]),
              [1, 0.8, 0.6, 0.3],
            ),
            height * 1.6,
            1,
          ),
          swell(0.36, 0.7),
        ),
        gain: 0.85 ** i,
      })),
    );
  const gulls = [
    ...far(cry(1080), 1).map((call) => ({ ...call, at: 4.6 + call.at })),
    ...far(cry(960), 1).map((call) => ({ ...call, at: 16.9 + call.at })),
  ].map((call) => ({ ...call, gain: 0.035 * (call.gain ?? 1) }));
  return mixRound(length, [roll, foam, ...gulls]);
};

const wind: Recipe = (random, length) => {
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
