/** One channel of sound, at `RATE` samples a second. */
export type Signal = Float32Array;

export const RATE = 44100;

/** How many samples a time in seconds takes. */
export const samples = (seconds: number): number => Math.round(seconds * RATE);

export const silence = (seconds: number): Signal => new Float32Array(samples(seconds));

export const seconds = (signal: Signal): number => signal.length / RATE;

export const decibels = (db: number): number => 10 ** (db / 20);

/** A value that may move in time, in seconds from the start of the sound. */
export type Moving = number | ((time: number) => number);

export const at = (value: Moving, time: number): number =>
  typeof value === 'number' ? value : value(time);

/** A line through points of [time, value], with soft corners: what most gestures look like. */
export function curve(...points: [time: number, value: number][]): (time: number) => number {
  return (time) => {
    const next = points.findIndex(([t]) => t > time);
    if (next === 0) return points[0][1];
    if (next < 0) return points[points.length - 1][1];
    const [t0, v0] = points[next - 1];
    const [t1, v1] = points[next];
    const part = (time - t0) / (t1 - t0);
    return v0 + (v1 - v0) * (0.5 - 0.5 * Math.cos(Math.PI * part));
  };
}

/** Writes a sound sample by sample. */
export function draw(length: number, sample: (time: number, index: number) => number): Signal {
  const out = silence(length);
  for (let i = 0; i < out.length; i++) out[i] = sample(i / RATE, i);
  return out;
}

export const gain = (signal: Signal, amount: Moving): Signal =>
  signal.map((value, i) => value * at(amount, i / RATE));

export interface Placed {
  at: number;
  sound: Signal;
  gain?: number;
}

/** Lays sounds over each other on a strip of the given length; what runs past its end is cut. */
export function mix(length: number, placed: Placed[]): Signal {
  const out = silence(length);
  for (const { at: start, sound, gain: level = 1 } of placed)
    add(out, sound, samples(start), level);
  return out;
}

export function add(into: Signal, sound: Signal, from: number, level = 1): void {
  const end = Math.min(sound.length, into.length - from);
  for (let i = Math.max(0, -from); i < end; i++) into[from + i] += sound[i] * level;
}

/**
 * Lays sounds on a strip that runs in a circle: what passes the end goes on at the start, so the
 * strip loops without a seam.
 */
export function mixRound(length: number, placed: Placed[]): Signal {
  const out = silence(length);
  for (const { at: start, sound, gain: level = 1 } of placed) {
    const from = samples(start);
    for (let i = 0; i < sound.length; i++) {
      out[(((from + i) % out.length) + out.length) % out.length] += sound[i] * level;
    }
  }
  return out;
}

/** Soft edges, so that nothing starts or ends with a click. */
export function fade(signal: Signal, into: number, out: number): Signal {
  const head = samples(into);
  const tail = samples(out);
  return signal.map((value, i) => {
    const left = signal.length - 1 - i;
    const rise = i < head ? 0.5 - 0.5 * Math.cos((Math.PI * i) / head) : 1;
    const fall = left < tail ? 0.5 - 0.5 * Math.cos((Math.PI * left) / tail) : 1;
    return value * rise * fall;
  });
}

export const peak = (signal: Signal): number =>
  signal.reduce((most, value) => Math.max(most, Math.abs(value)), 0);
