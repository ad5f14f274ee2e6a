import { Fourier } from '../dsp/fft.ts';
import type { Reading } from './flite.ts';

/**
 * A voice taken apart. Every few milliseconds it keeps what the mouth does (how loud each height of
 * sound is) and whether the vocal cords ring, but not how high they ring: pitch, pace and the size
 * of the speaker are chosen anew when the voice is put together again.
 */
export interface Mouth {
  step: number;
  /** Natural logarithm of the power at each bin, from 0 Hz to half the reading's rate. */
  shapes: Float64Array[];
  /** From 0, only breath, to 1, the cords ring. */
  ringing: Float64Array;
  top: number;
}

const STEP = 0.004;

/**
 * The reader mumbles: its vowels are averages of many. Waves in the spectrum that are narrow enough
 * to be a vowel's own are made higher, by the speaker's `clarity`.
 */
const VOWEL_RIPPLE = 5;

const ANALYSIS = 1024;
const BINS = ANALYSIS / 2 + 1;

/** Takes apart a reading whose pitch stays near the given one. */
export function takeApart({ wave, rate }: Reading, pitch: number, clarity: number): Mouth {
  const fourier = new Fourier(ANALYSIS);
  const count = Math.floor(wave.length / rate / STEP);
  const shapes: Float64Array[] = [];
  const ringing = new Float64Array(count);
  for (let frame = 0; frame < count; frame++) {
    const centre = Math.round(frame * STEP * rate);
    const beat = beatAt(wave, centre, Math.round(rate / pitch));
    ringing[frame] = beat.ringing;
    // A hiss has no periods to catch, and the knock of a "p" or "t" must stay short.
    const span = beat.ringing > 0.5 ? beat.period : rate / pitch / 2.2;
    shapes.push(shapeAt(wave, centre, span, clarity, fourier));
  }
  return { step: STEP, shapes, ringing, top: rate / 2 };
}

/**
 * The smooth shape behind the harmonics: a window of three periods, averaged over two thirds of the
 * pitch, with the ripple that is left over lifted out of the cepstrum.
 */
function shapeAt(
  wave: Float32Array,
  centre: number,
  period: number,
  clarity: number,
  fourier: Fourier,
): Float64Array {
  const re = new Float64Array(ANALYSIS);
  const im = new Float64Array(ANALYSIS);
  const half = Math.round(1.5 * period);
  let energy = 0;
  for (let i = -half; i <= half; i++) {
    const window = 0.5 + 0.5 * Math.cos((Math.PI * i) / half);
    energy += window * window;
    re[i + half] = (wave[centre + i] ?? 0) * window;
  }
  fourier.forward(re, im);
  const power = new Float64Array(BINS);
  for (let k = 0; k < BINS; k++) power[k] = (re[k] ** 2 + im[k] ** 2) / energy + 1e-12;

  const width = ANALYSIS / period / 3;
  const sums = new Float64Array(BINS + 1);
  for (let k = 0; k < BINS; k++) sums[k + 1] = sums[k] + power[k];
  const sumTo = (bin: number): number => {
    const mirrored = Math.abs(bin);
    const whole = Math.min(BINS - 1, Math.floor(mirrored));
    const sum = sums[whole] + (Math.min(BINS, mirrored) - whole) * power[whole];
    return bin < 0 ? -sum : sum;
  };
  for (let k = 0; k < ANALYSIS; k++) {
    const bin = Math.min(k, ANALYSIS - k);
    re[k] = Math.log((sumTo(bin + 0.5 + width) - sumTo(bin + 0.5 - width)) / (2 * width));
    im[k] = 0;
  }
  fourier.inverse(re, im);
  for (let k = 1; k < ANALYSIS; k++) {
    const ripple = Math.min(k, ANALYSIS - k);
    const turn = (Math.PI * ripple) / period;
    re[k] *= (Math.sin(turn) / turn) * (1.18 - 0.18 * Math.cos(2 * turn));
    if (ripple > VOWEL_RIPPLE) re[k] *= clarity;
    im[k] = 0;
  }
  fourier.forward(re, im);
  return re.slice(0, BINS);
}

/** The period after which the sound repeats itself best, and how well it does. */
function beatAt(wave: Float32Array, centre: number, usual: number) {
  let period = usual;
  let best = 0;
  for (let lag = Math.round(0.7 * usual); lag <= 1.4 * usual; lag++) {
    const alike = likeness(wave, centre - usual, usual, lag);
    if (alike > best) [best, period] = [alike, lag];
  }
  return { period, ringing: Math.min(1, Math.max(0, (best - 0.55) / 0.25)) };
}

function likeness(wave: Float32Array, from: number, length: number, lag: number): number {
  let both = 0;
  let early = 1e-6;
  let late = 1e-6;
  for (let i = from; i < from + length; i++) {
    const a = wave[i] ?? 0;
    const b = wave[i + lag] ?? 0;
    both += a * b;
    early += a * a;
    late += b * b;
  }
  return both / Math.sqrt(early * late);
}
