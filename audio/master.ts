import { highPass, highShelf } from './dsp/filter.ts';
import { decibels, peak, RATE, type Signal, samples } from './dsp/signal.ts';

/** The highest a wave may reach, with room for what the MP3 adds. */
const CEILING = decibels(-2);

/** Brings a sound to a loudness (in LUFS) and rounds off the peaks that would then be too high. */
export function level(sound: Signal, loudness: number): Signal {
  const amount = decibels(loudness - loudnessOf(sound));
  return limit(sound.map((value) => value * amount));
}

/**
 * How loud a sound seems: weighted as ears do, over its louder moments. Blocks are shorter than
 * broadcasters take, as many sounds here are.
 */
export function loudnessOf(sound: Signal): number {
  const block = samples(0.1);
  const hop = samples(0.025);
  const heard = highPass(highShelf(sound, 1500, 4), 38);
  const powers: number[] = [];
  for (let start = 0; start === 0 || start + block <= heard.length; start += hop) {
    let sum = 0;
    const end = Math.min(heard.length, start + block);
    for (let i = start; i < end; i++) sum += heard[i] ** 2;
    powers.push(sum / block);
  }
  const gate = mean(powers) / 10;
  return -0.691 + 10 * Math.log10(mean(powers.filter((power) => power >= gate)) + 1e-12);
}

const mean = (values: number[]): number =>
  values.reduce((sum, value) => sum + value, 0) / values.length;

/** Turns the sound down for the few milliseconds around each peak that is too high. */
function limit(sound: Signal): Signal {
  if (peak(sound) <= CEILING) return sound;
  const { length } = sound;
  const reach = Math.round(0.004 * RATE);
  const allowed = new Float64Array(length).fill(1);
  for (let i = 0; i < length; i++) {
    const most = Math.abs(sound[i]);
    if (most <= CEILING) continue;
    for (let k = -reach; k <= reach; k++) {
      const place = (i + k + length) % length;
      allowed[place] = Math.min(allowed[place], CEILING / most);
    }
  }
  const smooth = new Float64Array(length);
  let sum = 0;
  for (let k = -reach; k <= reach; k++) sum += allowed[(k + length) % length];
  for (let i = 0; i < length; i++) {
    smooth[i] = sum / (2 * reach + 1);
    sum += allowed[(i + reach + 1) % length] - allowed[(i - reach + length) % length];
  }
  return sound.map((value, i) => value * smooth[i]);
}
