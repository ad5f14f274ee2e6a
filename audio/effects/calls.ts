import { bandPass, lowPass } from '../dsp/filter.ts';
import type { Random } from '../dsp/random.ts';
import { curve, gain, mix, type Placed, type Signal, seconds } from '../dsp/signal.ts';
import { crackle, noise, swell, tone } from '../dsp/source.ts';

/**
 * The calls of animals, each true to its kind: whoever knows the real one by ear knows it here.
 */

/** Far things lose their top and reach the ear a few times, from the trees around. */
export function far(sound: Signal, distance: number): Placed[] {
  const dull = lowPass(sound, 9000 / (1 + 1.5 * distance));
  return [0, 0.037, 0.083, 0.131].map((at, i) => ({
    at,
    sound: dull,
    gain: i ? 0.28 * distance * 0.7 ** i : 1,
  }));
}

interface Throat {
  /** Knocks a second, and how soon each is over: 3 hums on, 12 is dry. */
  rattle: number;
  dry: number;
  /** The two hollows in which they ring, in hertz, and for how long they do. */
  hollows: [number, number];
  ring: number;
}

/** A throat that rattles, and opens a little while it does. */
function croak(breath: Signal, { rattle, dry, hollows, ring }: Throat): Signal {
  const length = seconds(breath);
  const knocks = gain(breath, (time) => Math.exp(-dry * ((rattle * time) % 1)));
  const [low, high] = hollows.map((height) =>
    bandPass(knocks, (time) => height * (1 + (0.2 * time) / length), ring),
  );
  return gain(
    mix(length, [
      { at: 0, sound: low },
      { at: 0, sound: high, gain: 1.25 },
    ]),
    curve([0, 0], [0.24 * length, 1], [0.86 * length, 1], [length, 0]),
  );
}

/** A great blue heron: one hoarse kraak that sinks. */
export function heron(random: Random): Signal {
  const length = 0.34;
  const voice = tone(length, curve([0, 480], [length, 350]), new Array(14).fill(1));
  const breath = mix(length, [
    { at: 0, sound: noise(random, length) },
    { at: 0, sound: voice, gain: 0.22 },
  ]);
  return croak(breath, { rattle: 86, dry: 3.1, hollows: [1010, 1900], ring: 1.7 });
}

/** A Pacific chorus frog, the one that says ribbit. */
export function frog(random: Random): Signal {
  const throat = { dry: 12.5, ring: 10 };
  const [rib, bit] = [0.26, 0.09].map((length) => noise(random, length));
  return mix(0.4, [
    { at: 0, sound: croak(rib, { ...throat, rattle: 65, hollows: [880, 1690] }) },
    { at: 0.28, sound: croak(bit, { ...throat, rattle: 109, hollows: [1150, 2200] }), gain: 0.7 },
  ]);
}

/** A bush katydid, a grasshopper with long feelers: one dry rasp of its wings. */
export const katydid = (random: Random): Signal =>
  gain(
    bandPass(
      crackle(random, 0.106, () => 600, 0.00045),
      9000,
      2.6,
    ),
    curve([0, 0], [0.076, 1], [0.106, 0]),
  );

/** A herring gull: three cries, each shorter, that leap up, stay, and drop. */
export const gull = (random: Random, height: number): Signal =>
  mix(
    1.2,
    [0.36, 0.25, 0.17].map((length, i) => {
      const pitch = curve([0, 0.5], [0.15 * length, 1], [0.8 * length, 0.87], [length, 0.4]);
      const throat = mix(length, [
        {
          at: 0,
          sound: tone(length, (time) => height * pitch(time), [1, 0.7, 0.5, 0.4, 0.35, 0.3]),
        },
        { at: 0, sound: noise(random, length), gain: 0.5 },
      ]);
      const cry = mix(length, [
        { at: 0, sound: bandPass(throat, 1000, 3) },
        { at: 0, sound: bandPass(throat, 3500, 3), gain: 0.7 },
      ]);
      const force = curve([0, 0], [0.3 * length, 1], [0.8 * length, 0.6], [length, 0]);
      return { at: 0.38 * i, sound: gain(cry, force) };
    }),
  );

/**
 * A bird's phrase, whistled: notes of [length, from, to] in kilohertz, `apart` seconds from each
 * other. Each comes to its height at once and stays there.
 */
function song(apart: number, notes: [number, number, number][]): Signal {
  const sung = notes.map(([length, from, to], i) => ({
    at: i * apart,
    sound: gain(
      tone(length, curve([0, 1000 * from], [0.2 * length, 1000 * to]), [1, 0.06]),
      swell(length, 0.8),
    ),
  }));
  return mix(notes.length * apart + 0.3, sung);
}

const again = <T>(times: number, items: T[]): T[] =>
  Array.from({ length: times }, () => items).flat();

export const songbirds = {
  chickadee: song(
    0.314,
    again(2, [
      [0.24, 7.9, 6],
      [0.23, 3, 3.56],
    ]),
  ),
  titmouse: song(
    0.147,
    again(4, [
      [0.053, 5.85, 2.72],
      [0.197, 2.14, 2.51],
    ]),
  ),
  sparrow: song(0.636, [
    [0.46, 3.3, 3.3],
    [0.5, 4.32, 4.32],
    [0.67, 3.95, 3.95],
  ]),
  junco: song(0.095, again(15, [[0.08, 6.4, 5]])),
};

/** A snowy tree cricket's chirp: eight pulses of a pure tone. */
export const cricket = (): Signal =>
  gain(
    tone(0.15, 2600, [1, 0.1]),
    (time) => Math.max(0, Math.sin(2 * Math.PI * 56 * time)) * curve([0, 0.3], [0.09, 1])(time),
  );
