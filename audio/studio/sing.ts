import { resample } from '../dsp/resample.ts';
import { MODEL_RATE, type Model, STEP, styleOf } from './model.ts';
import { startOf, VOWEL, whole } from './pace.ts';
import type { Reader } from './read.ts';

/** One syllable of what is no word: a puff of laughter, a sob, a cry. */
export interface Note {
  /** In the model's own sounds. */
  sounds: string;
  /** Seconds that each of them lasts. */
  lasts: number[];
  /** Semitones above the speaker's own pitch, evenly spread over the vowel. */
  pitch?: number[];
  /** How much stronger the vowel is than the model would have it. */
  force?: number;
  /** The same for the breath before it. */
  breath?: number;
}

/** Above this the model's voice breaks into noise. */
const HIGHEST = 440;

/** Seconds that are kept before the first note and behind the last. */
const BEFORE = 0.03;
const AFTER = 0.08;

/**
 * Sings notes in one breath: lengths and tune are theirs, and the model lends its voice. The end of
 * a breath comes out weak, so more can be sung behind the notes, which is cut off.
 */
export async function sing(
  model: Model,
  { voice, size, pitch: own, row }: Pick<Reader, 'voice' | 'size' | 'pitch' | 'row'>,
  notes: Note[],
  behind: Note[] = [],
): Promise<Float32Array> {
  const all = [...notes, ...behind];
  const sounds = `${all.map((note) => note.sounds).join('')}!`;
  const style = styleOf(voice, row ?? sounds.length - 1);
  const around = await model.lengthsOf(sounds, style);
  const steps = [...all.flatMap(({ lasts }) => lasts), AFTER].map(
    (seconds) => (seconds * size) / STEP,
  );
  const lengths = whole([around[0], ...steps, around[around.length - 1]]);
  const { force } = await model.mannerOf(sounds, style, lengths);
  // A silence that rings sounds like a consonant.
  force.fill(-10, 0, 2 * lengths[0] - 2);
  const pitch = force.map(() => 0);
  let sound = 1;
  for (const { sounds, pitch: tune = [], force: more = 0, breath = 0 } of all) {
    for (const letter of sounds) {
      const from = 2 * startOf(lengths, sound++);
      const to = 2 * startOf(lengths, sound);
      for (let i = from; i < to; i++) {
        if (letter === 'h') force[i] += breath;
        if (!isSung(letter)) continue;
        const height = along(tune, (i + 0.5 - from) / (to - from));
        pitch[i] = Math.min(HIGHEST, (own / size) * 2 ** (height / 12));
        force[i] += more;
      }
    }
  }
  const wave = resample(await model.speak(sounds, style, { lengths, pitch, force }), size);
  const start = (lengths[0] * STEP) / size - BEFORE;
  const lasts = notes.flatMap((note) => note.lasts);
  const end = start + BEFORE + lasts.reduce((sum, seconds) => sum + seconds, AFTER);
  return cut(wave, start * MODEL_RATE, end * MODEL_RATE);
}

const isSung = (sound: string): boolean => VOWEL.test(sound) || /[mnbdlɹ]/.test(sound);

/** The height of a line through evenly spread points. */
function along(points: number[], part: number): number {
  const place = part * (points.length - 1);
  const i = Math.floor(place);
  return points[i] + (place - i) * ((points[i + 1] ?? points[i]) - points[i]);
}

/** What the model says behind the last note is none of ours. */
function cut(wave: Float32Array, from: number, to: number): Float32Array {
  const part = wave.slice(Math.round(from), Math.round(to));
  const fade = AFTER * MODEL_RATE;
  return part.map((value, i) => value * Math.min(1, (part.length - i) / fade));
}
