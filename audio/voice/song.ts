import { curve, type Signal } from '../dsp/signal.ts';
import { deliver, isVowel, type Speaker, type Spoken, take } from './take.ts';

/** One syllable of a call, a laugh or a sob. */
export interface Tone {
  at: number;
  lasts: number;
  /** Semitones above the speaker's own pitch, evenly spread over the syllable. */
  pitch: number[];
  /** Decibels. */
  loud?: number;
  /** Semitones that the voice trembles up and down. */
  shake?: number;
}

/** Gives each syllable of a text its own time and tune: for all that is more sung than said. */
export function sing(
  speaker: Speaker,
  text: string,
  tones: Tone[],
  length: number,
  breath = 0,
): Signal {
  const line = take(text, speaker.reader);
  const syllables = syllablesOf(line.phrases.flatMap(({ sounds }) => sounds));
  if (syllables.length !== tones.length) {
    throw new Error(`"${text}" has ${syllables.length} syllables, not ${tones.length}.`);
  }
  syllables.forEach((sounds, i) => lay(sounds, tones[i]));
  const tune = curve(
    ...tones.flatMap(({ at, lasts, pitch }) =>
      pitch.map((height, i): [number, number] => [
        at + (lasts * (i + 0.15)) / Math.max(1, pitch.length - 0.7),
        height,
      ]),
    ),
  );
  const toneAt = (time: number): Tone | undefined => tones.findLast(({ at }) => at <= time);
  return deliver(
    speaker,
    line,
    {
      melody: (time) => tune(time) + (toneAt(time)?.shake ?? 0) * Math.sin(2 * Math.PI * 7 * time),
      stress: (time) => toneAt(time)?.loud ?? 0,
      breath,
    },
    length,
  );
}

/** Each syllable has one vowel; of the consonants between two, the last goes with the second. */
function syllablesOf(sounds: Spoken[]): Spoken[][] {
  const syllables: Spoken[][] = [[]];
  sounds.forEach((sound, i) => {
    const full = syllables[syllables.length - 1].some(isVowel);
    const leads = isVowel(sound)
      ? isVowel(sounds[i - 1] ?? sound)
      : isVowel(sounds[i + 1] ?? sound);
    if (full && leads) syllables.push([sound]);
    else syllables[syllables.length - 1].push(sound);
  });
  return syllables;
}

/** Consonants keep their length, as far as there is room; the vowel takes the rest. */
function lay(sounds: Spoken[], { at, lasts }: Tone): void {
  const own = (sound: Spoken): number => sound.to - sound.from;
  const consonants = sounds.filter((sound) => !isVowel(sound));
  const said = consonants.reduce((sum, sound) => sum + own(sound), 0);
  const scale = Math.min(1, (0.45 * lasts) / said);
  const vowel = (lasts - scale * said) / (sounds.length - consonants.length);
  let time = at;
  for (const sound of sounds) {
    sound.start = time;
    time += isVowel(sound) ? vowel : scale * own(sound);
    sound.end = time;
  }
}
