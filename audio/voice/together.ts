import { Fourier } from '../dsp/fft.ts';
import { between, type Random } from '../dsp/random.ts';
import { RATE, type Signal, silence } from '../dsp/signal.ts';
import type { Mouth } from './apart.ts';

/** How the voice is put together again, at each moment of the new sound. */
interface Manner {
  seconds: number;
  /** The moment of the reading that is heard now. */
  moment: (time: number) => number;
  pitch: (time: number) => number;
  loudness: (time: number) => number;
  /** How much breath is mixed into the ringing voice, 0 to 1. */
  breath: (time: number) => number;
  /** How much shorter the throat is than the reader's: 1.2 makes a woman a child. */
  size: number;
  /** Decibels added for each octave above 1 kHz. */
  brightness: number;
}

const SYNTHESIS = 2048;

/** Consonants carry the words, above all on a small loudspeaker: they come out this much louder. */
const CRISPNESS = 1.3;

/** Puts the voice together: one small burst for each beat of the vocal cords, and breath between. */
export function putTogether(mouth: Mouth, manner: Manner, random: Random): Signal {
  const fourier = new Fourier(SYNTHESIS);
  const out = silence(manner.seconds);
  const re = new Float64Array(SYNTHESIS);
  const im = new Float64Array(SYNTHESIS);
  const noiseRe = new Float64Array(SYNTHESIS);
  const noiseIm = new Float64Array(SYNTHESIS);
  const colour = colourOf(manner);
  const ending = Float64Array.from({ length: SYNTHESIS }, (_, i) =>
    Math.min(1, 4 - (4 * i) / SYNTHESIS),
  );
  let time = 0;
  while (time < manner.seconds) {
    const moment = manner.moment(time);
    const ringing = ringingOf(mouth, moment);
    const period = (RATE / manner.pitch(time)) * between(random, 0.996, 1.004);
    const length = Math.max(1, Math.round(period));
    shapeOf(mouth, moment, manner, colour, re);
    im.fill(0);
    smallestPhase(re, im, fourier);

    noiseRe.fill(0);
    noiseIm.fill(0);
    for (let i = 0; i < length; i++) noiseRe[i] = between(random, -1.732, 1.732);
    fourier.forward(noiseRe, noiseIm);

    const breath = manner.breath(time);
    const crisp = 1 + (CRISPNESS - 1) * (1 - ringing);
    const beat = Math.sqrt(period) * evenness(re, im, period);
    for (let k = 0; k <= SYNTHESIS / 2; k++) {
      const hiss = hissAt((k * RATE) / SYNTHESIS, ringing, breath);
      const pulse = beat * Math.sqrt(1 - hiss);
      const rush = Math.sqrt(hiss) * crisp;
      const x = pulse + rush * noiseRe[k];
      const y = rush * noiseIm[k];
      const re0 = re[k];
      re[k] = re0 * x - im[k] * y;
      im[k] = re0 * y + im[k] * x;
      if (k > 0 && k < SYNTHESIS / 2) {
        re[SYNTHESIS - k] = re[k];
        im[SYNTHESIS - k] = -im[k];
      }
    }
    im[0] = 0;
    im[SYNTHESIS / 2] = 0;
    fourier.inverse(re, im);
    const from = Math.round(time * RATE);
    const level = manner.loudness(time);
    const end = Math.min(SYNTHESIS, out.length - from);
    for (let i = 0; i < end; i++) out[from + i] += re[i] * level * ending[i];
    time += period / RATE;
  }
  return out;
}

/**
 * A vowel swells when one of its harmonics happens to meet it. People even that out as they speak;
 * so does this, by comparing what the harmonics catch with all that the mouth would let through.
 */
function evenness(re: Float64Array, im: Float64Array, period: number): number {
  const spacing = SYNTHESIS / period;
  let all = 0;
  for (let k = 0; k < SYNTHESIS / 2; k++) all += re[k] ** 2 + im[k] ** 2;
  let caught = 0;
  for (let bin = spacing; bin < SYNTHESIS / 2; bin += spacing) {
    const k = Math.round(bin);
    caught += spacing * (re[k] ** 2 + im[k] ** 2);
  }
  return Math.min(2.5, Math.max(0.4, Math.sqrt(all / caught)));
}

/** The share of breath in the sound at a frequency: a ringing voice hisses only at the top. */
function hissAt(frequency: number, ringing: number, breath: number): number {
  const top = Math.min(1, Math.max(0, (frequency - 2500) / 6500));
  const own = 0.002 + 0.55 * top ** 1.5;
  const voiced = own + (1 - own) * breath * Math.min(1, 0.1 + frequency / 5000 + breath ** 2);
  return Math.min(1, 1 - ringing * (1 - voiced));
}

function ringingOf(mouth: Mouth, moment: number): number {
  const frame = Math.round(moment / mouth.step);
  return mouth.ringing[Math.min(mouth.ringing.length - 1, Math.max(0, frame))];
}

/**
 * What brightness adds at each bin, as a logarithm of amplitude. Above 5 kHz nothing is left but the
 * hiss of "s", which a small speaker would make sharp.
 */
function colourOf({ brightness }: Manner): Float64Array {
  return Float64Array.from({ length: SYNTHESIS / 2 + 1 }, (_, k) => {
    const frequency = Math.max(250, (k * RATE) / SYNTHESIS);
    const tilt = brightness * Math.min(2, Math.log2(frequency / 1000));
    const softer = 6 * Math.max(0, Math.log2(frequency / 5000));
    return (Math.LN10 / 20) * (tilt - softer);
  });
}

/** The mouth's shape at a moment, for a speaker of another size, as a logarithm of amplitude. */
function shapeOf(
  mouth: Mouth,
  moment: number,
  { size }: Manner,
  colour: Float64Array,
  into: Float64Array,
): void {
  const place = Math.min(mouth.shapes.length - 1.001, Math.max(0, moment / mouth.step));
  const early = mouth.shapes[Math.floor(place)];
  const late = mouth.shapes[Math.floor(place) + 1];
  const part = place - Math.floor(place);
  const bins = early.length;
  const read = (bin: number): number => {
    const low = Math.min(bins - 2, Math.floor(bin));
    const rest = Math.min(1, bin - low);
    const then = early[low] + (early[low + 1] - early[low]) * rest;
    const next = late[low] + (late[low + 1] - late[low]) * rest;
    return 0.5 * (then + (next - then) * part);
  };
  // The reading ends below 8 kHz; from its last good bin on, the sound dies away evenly.
  const last = 0.93 * (bins - 1);
  for (let k = 0; k <= SYNTHESIS / 2; k++) {
    const frequency = (k * RATE) / SYNTHESIS;
    const bin = (frequency / size / mouth.top) * (bins - 1);
    const beyond = Math.max(0, bin / last - 1);
    into[k] = read(Math.min(bin, last)) - 5 * beyond + colour[k];
  }
  for (let k = 1; k < SYNTHESIS / 2; k++) into[SYNTHESIS - k] = into[k];
}

/** Turns a logarithm of amplitude into the spectrum of the shortest burst that has it. */
function smallestPhase(re: Float64Array, im: Float64Array, fourier: Fourier): void {
  fourier.inverse(re, im);
  for (let i = 1; i < SYNTHESIS / 2; i++) {
    re[i] *= 2;
    re[SYNTHESIS - i] = 0;
  }
  im.fill(0);
  fourier.forward(re, im);
  for (let k = 0; k < SYNTHESIS; k++) {
    const size = Math.exp(re[k]);
    re[k] = size * Math.cos(im[k]);
    im[k] = size * Math.sin(im[k]);
  }
}
