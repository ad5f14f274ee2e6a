import type { Signal } from './signal.ts';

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

/** A slow wave that comes round `times` times in a strip of the given length. */
export const wave =
  (length: number, times: number, from: number, to: number) =>
  (time: number): number => {
    const turn = 2 * Math.PI * ((times * time) / length);
    return from + (to - from) * (0.5 - 0.5 * Math.cos(turn));
  };
