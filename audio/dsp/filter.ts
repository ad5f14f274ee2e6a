import { at, decibels, type Moving, RATE, type Signal } from './signal.ts';

type Part = 'low' | 'band' | 'high';

/**
 * A filter whose frequency may move while it sounds. `width` is how far it rings: 0.7 is plain, 10
 * sings.
 */
function sweep(signal: Signal, part: Part, frequency: Moving, width: number): Signal {
  const out = new Float32Array(signal.length);
  let slow = 0;
  let fast = 0;
  let g = 0;
  for (let i = 0; i < signal.length; i++) {
    if (i % 16 === 0) {
      g = Math.tan(Math.PI * Math.min(0.49, at(frequency, i / RATE) / RATE));
    }
    const high = (signal[i] - slow - (g + 1 / width) * fast) / (1 + g / width + g * g);
    const band = g * high + fast;
    const low = g * band + slow;
    fast = g * high + band;
    slow = g * band + low;
    out[i] = part === 'low' ? low : part === 'band' ? band / width : high;
  }
  return out;
}

export const lowPass = (signal: Signal, frequency: Moving): Signal =>
  sweep(signal, 'low', frequency, 0.7);

export const highPass = (signal: Signal, frequency: Moving, width = 0.7): Signal =>
  sweep(signal, 'high', frequency, width);

/** Run twice: one pass alone leaves so much beside the band that all hisses sound alike. */
export const bandPass = (signal: Signal, frequency: Moving, width = 1): Signal =>
  sweep(sweep(signal, 'band', frequency, width), 'band', frequency, width);

/** Lifts what lies above a frequency by some decibels. */
export function highShelf(signal: Signal, frequency: number, db: number): Signal {
  const above = highPass(signal, frequency, 0.5);
  const more = decibels(db) - 1;
  return signal.map((value, i) => value + more * above[i]);
}
