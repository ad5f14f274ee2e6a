import type { Random } from './random.ts';
import { type Signal, seconds } from './signal.ts';
import { noise } from './source.ts';

/**
 * Filters a strip that runs in a circle: the filter has already heard the strip once when it begins,
 * so its end flows into its start. Moving values must come round with the strip.
 */
export function round(strip: Signal, filter: (signal: Signal) => Signal): Signal {
  const twice = new Float32Array(2 * strip.length);
  twice.set(strip);
  twice.set(strip, strip.length);
  return filter(twice).slice(strip.length);
}

export const roundNoise = (
  random: Random,
  length: number,
  filter: (signal: Signal) => Signal,
): Signal => round(noise(random, length), filter);

/** A slow wave that comes round `times` times in the strip. */
export const wave =
  (strip: number | Signal, times: number, from: number, to: number, shift = 0) =>
  (time: number): number => {
    const length = typeof strip === 'number' ? strip : seconds(strip);
    const turn = 2 * Math.PI * ((times * time) / length + shift);
    return from + (to - from) * (0.5 - 0.5 * Math.cos(turn));
  };
