import { between, type Random } from './random.ts';
import { at, draw, gain, type Moving, RATE, type Signal, silence } from './signal.ts';

/** The raw sounds that everything else is cut from. */

export const noise = (random: Random, length: number): Signal =>
  draw(length, () => between(random, -1, 1));

/** A tone that may slide; `overtones` are the strengths of its 1st, 2nd, 3rd ... partial. */
export function tone(length: number, frequency: Moving, overtones: number[] = [1]): Signal {
  let turn = 0;
  return draw(length, (time) => {
    const pitch = at(frequency, time);
    turn += (2 * Math.PI * pitch) / RATE;
    let sum = 0;
    for (let i = 0; i < overtones.length; i++) {
      if ((i + 1) * pitch < 0.45 * RATE) sum += overtones[i] * Math.sin((i + 1) * turn);
    }
    return sum;
  });
}

/** Partials of a struck body: frequency, seconds until it is gone, strength. */
export type Body = [frequency: number, lasts: number, strength: number][];

export function strike(length: number, body: Body): Signal {
  return draw(length, (time) =>
    body.reduce(
      (sum, [frequency, lasts, strength]) =>
        sum + strength * Math.sin(2 * Math.PI * frequency * time) * Math.exp((-6.9 * time) / lasts),
      0,
    ),
  );
}

/** A loudness that rises, then dies away; both in seconds. */
export const puff =
  (rise: number, fall: number) =>
  (time: number): number =>
    time < rise
      ? 0.5 - 0.5 * Math.cos((Math.PI * time) / rise)
      : Math.exp((-5 * (time - rise)) / fall);

/** A loudness that swells and goes within the given time. */
export const swell =
  (length: number, power = 1) =>
  (time: number): number =>
    time < length ? Math.sin((Math.PI * time) / length) ** power : 0;

/** A bubble in water sings higher while it rises: drops, plops and gurgles are made of these. */
export function bubble(frequency: number, lasts: number, rise = 0.5): Signal {
  const sung = tone(lasts, (time) => frequency * (1 + (rise * time) / lasts));
  return gain(sung, puff(0.002, lasts));
}

/**
 * Dry, crackling things (leaves, skin, sand): many tiny knocks at random moments. `density` tells
 * how many a second at each time, `sharp` how short they are.
 */
export function crackle(
  random: Random,
  length: number,
  density: (time: number) => number,
  sharp = 0.0012,
): Signal {
  const out = silence(length);
  const span = Math.round(6 * sharp * RATE);
  for (let i = 0; i < out.length; i++) {
    if (random() * RATE > density(i / RATE)) continue;
    const force = between(random, 0.2, 1) ** 2;
    for (let k = 0; k < span && i + k < out.length; k++) {
      out[i + k] += force * between(random, -1, 1) * Math.exp(-k / (sharp * RATE));
    }
  }
  return out;
}
