import { resample } from '../dsp/resample.ts';
import { type Manner, MODEL_RATE, type Model, STEP, styleOf } from './model.ts';
import { fitted, startOf, VOWEL, whole } from './pace.ts';
import { soundsOf } from './words.ts';

/** How a line is read. */
export interface Reader {
  /** A voice of the model, or several mixed: "af_nova*3+af_bella". */
  voice: string;
  /** How much smaller the throat is than that voice's own. */
  size: number;
  /** Hertz, in the middle of the line. */
  pitch: number;
  /** How far the voice moves up and down: 1 is as the model would. */
  swing: number;
  /** Semitones by which the last word with weight rises to the end of the line, where it would fall. */
  rise?: number;
  /** Force taken off a consonant that ends the line: behind it a small throat adds a vowel. */
  ease?: number;
  /** Seconds after which that consonant is cut off, where the vowel comes all the same. */
  shut?: number;
  /** The model keeps a style for each length of text. Words that stand alone sound better in a longer one's. */
  row?: number;
}

/** Above this the model's voice breaks into noise. */
const HIGHEST = 440;

/** Where the voice only slides to or from a silence it is low: its middle lies above that of all moments. */
const MIDDLE = 0.6;

/** Seconds that stay before the first sound and behind the last. */
const BEFORE = 0.03;
const AFTER = 0.08;

/** Reads a text so that it fills the given time, as far as it sounds natural. */
export async function read(
  model: Model,
  text: string,
  reader: Reader,
  seconds: number,
  aim = seconds,
): Promise<Float32Array> {
  const { voice, size, ease = 0, shut, row } = reader;
  const sounds = soundsOf(text);
  const style = styleOf(voice, row ?? sounds.length - 1);
  const last = [...sounds].findLastIndex((sound) => !/[,.!?… ]/.test(sound)) + 1;

  const own = (await model.lengthsOf(sounds, style)).map((length) => length * size);
  const first = await model.mannerOf(sounds, style, whole(own));
  // The silence behind a line counts as part of its last sound.
  const silence = startOf(first.lengths, last + 1) - endOf(first) / 2;
  const heard = own.map((length, i) => (i < 1 || i > last ? 0 : length));
  heard[last] -= Math.max(0, silence);
  const room = (size * (aim - BEFORE - AFTER)) / STEP;
  const plan = await model.mannerOf(sounds, style, whole(fitted(sounds, own, heard, room)));

  const closing = VOWEL.test(sounds[last - 1]) ? Infinity : 2 * startOf(plan.lengths, last);
  const force = hushed(plan, sounds, last);
  const wave = await model.speak(sounds, style, {
    lengths: plan.lengths,
    pitch: melodyOf(plan, reader, 2 * startOf(plan.lengths, sounds.lastIndexOf('ˈ') + 1)),
    force: force.map((value, i) => (i >= closing ? value - ease : value)),
  });
  if (shut) fadeOut(wave, (startOf(plan.lengths, last) * STEP + shut) * MODEL_RATE);
  const from = (plan.lengths[0] - 4) * STEP;
  const to = (endOf(plan) / 2 + 5) * STEP;
  const take = trim(resample(wave.subarray(from * MODEL_RATE, to * MODEL_RATE), size));
  // Some sounds ring on for longer than they were given.
  const over = take.length / MODEL_RATE - seconds;
  return over > 0 && aim === seconds ? read(model, text, reader, seconds, aim - over - 0.01) : take;
}

/** The last moment that is more than breath. */
const endOf = ({ force }: Manner): number => force.findLastIndex((value) => value > -1) + 1;

/** Brings the model's melody to the speaker's height; a question may rise from its last weighty word on. */
function melodyOf(plan: Manner, { pitch, size, swing, rise }: Reader, from: number): number[] {
  const sung = plan.pitch.filter((hertz, i) => hertz > 80 && plan.force[i] > 1);
  const middle = sung.sort((a, b) => a - b)[Math.floor(MIDDLE * sung.length)];
  const melody = plan.pitch.map((hertz) =>
    hertz > 60 ? (pitch / size) * (hertz / middle) ** swing : 0,
  );
  if (rise !== undefined) {
    const base = Math.max(...melody.slice(from, from + 4));
    const end = endOf(plan);
    for (let i = from + 2; i < end; i++) {
      if (melody[i]) melody[i] = base * 2 ** ((rise * ((i - from) / (end - from)) ** 1.5) / 12);
    }
  }
  return melody.map((hertz) => Math.min(HIGHEST, hertz));
}

/**
 * Before a line, and in a rest within it that grew, all must be still: what the voice would let ring
 * there sounds like one more word.
 */
function hushed({ lengths, force }: Manner, sounds: string, last: number): number[] {
  const still = force.map((value, i) => (i < 2 * lengths[0] - 6 ? -10 : value));
  for (let i = 1; i < last; i++) {
    const [from, to] = [2 * startOf(lengths, i), 2 * startOf(lengths, i + 1)];
    if (!/[,.!?]/.test(sounds[i - 1]) || to - from < 8) continue;
    for (let k = from; k < to; k++) still[k] = Math.min(force[k], Math.max(-8, 4 - 3 * (k - from)));
  }
  return still;
}

function fadeOut(wave: Float32Array, from: number): void {
  const lasts = 0.04 * MODEL_RATE;
  for (let i = Math.round(from); i < wave.length; i++)
    wave[i] *= Math.max(0, 1 - (i - from) / lasts);
}

/** Cuts the silence around a line, and lets what is left of it fade. */
function trim(wave: Float32Array): Float32Array {
  const faint = 0.01 * wave.reduce((most, value) => Math.max(most, Math.abs(value)), 0);
  const first = wave.findIndex((value) => Math.abs(value) > faint);
  const last = wave.findLastIndex((value) => Math.abs(value) > faint);
  const tail = Math.round(AFTER * MODEL_RATE);
  const from = Math.max(0, first - Math.round(BEFORE * MODEL_RATE));
  const take = wave.slice(from, last + tail);
  return take.map((value, i) => value * Math.min(1, (take.length - i) / tail));
}
