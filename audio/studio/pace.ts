import { STEP } from './model.ts';

export const VOWEL = /[AIOWYaeiouæɑɒɔəɛɜɪʊʌᵊᵻ]/;

const sum = (values: number[]): number => values.reduce((all, value) => all + value, 0);

/** The step with which a sound begins. */
export const startOf = (lengths: number[], sound: number): number => sum(lengths.slice(0, sound));

/** Rounds lengths so that the sounds stay where they belong. */
export function whole(lengths: number[]): number[] {
  let end = 0;
  let done = 0;
  return lengths.map((length) => {
    end += length;
    const steps = Math.max(1, Math.round(end) - done);
    done += steps;
    return steps;
  });
}

/** Seconds by which a rest within a line can grow. */
const REST_GROWS: Record<string, number> = { ',': 0.2, '.': 0.5, '!': 0.5, '?': 0.5 };

/** How much longer a vowel may become to fill a line's time. */
const DRAWL = 0.35;

/** The least that hurry leaves of a vowel. */
const SHORTEST = 0.5;

/**
 * Fits a line into its room: vowels give more than consonants, and rests grow with them. `heard` is
 * how much of each length is more than silence.
 */
export function fitted(sounds: string, lengths: number[], heard: number[], room: number): number[] {
  const gives = heard.map((length, i) => {
    const sound = sounds[i - 1] ?? '';
    return length * (VOWEL.test(sound) || /[ˈˌ]/.test(sound) ? 1 : 0.35);
  });
  const missing = room - sum(heard);
  if (missing < 0) {
    const less = Math.max(SHORTEST - 1, missing / sum(gives));
    return lengths.map((length, i) => length + less * gives[i]);
  }
  const grows = heard.map((length, i) => (length ? (REST_GROWS[sounds[i - 1]] ?? 0) / STEP : 0));
  const more = Math.min(1, missing / (DRAWL * sum(gives) + sum(grows)));
  return lengths.map((length, i) => length + more * (DRAWL * gives[i] + grows[i]));
}
