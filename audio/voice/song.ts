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
  /** Decibels that are lost by the end of the syllable. */
  dies?: number;
  /** Seconds of breath before the voice sounds, as in a laugh. */
  airy?: number;
  /** Lips closed: the consonants sound on, and the vowel is left out. */
  hums?: boolean;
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
  syllables.forEach((sounds, i) => {
    lay(sounds, tones[i]);
  });
  const tune = curve(
    ...tones.flatMap(({ at, lasts, pitch }) =>
      pitch.map((height, i): [number, number] => [
        at + (lasts * (i + 0.15)) / Math.max(1, pitch.length - 0.7),
        height,
      ]),
    ),
  );
  const toneAt = (time: number): Tone => tones.findLast(({ at }) => at <= time) ?? tones[0];
  return deliver(
    speaker,
    line,
    {
      melody: (time) => tune(time) + (toneAt(time).shake ?? 0) * Math.sin(2 * Math.PI * 7 * time),
      stress: (time) => {
        const tone = toneAt(time);
        const place = tones.indexOf(tone);
        return loudnessOf(tone, time, tones[place - 1], tones[place + 1]);
      },
      breath: (time) => {
        const { at, airy = 0 } = toneAt(time);
        return time < at + airy ? 1 : breath;
      },
    },
    length,
  );
}

/** Seconds in which a voice takes hold of a syllable and lets go of it, when it stands alone. */
const ATTACK = 0.05;
const RELEASE = 0.09;

function loudnessOf(tone: Tone, time: number, before?: Tone, after?: Tone): number {
  const { at, lasts, loud = 0, dies = 0, airy = 0 } = tone;
  const end = at + lasts;
  const opens = !before || before.at + before.lasts < at - 0.01;
  const closes = !after || after.at > end + 0.01;
  const rise = opens ? Math.max(0, 1 - (time - at) / (ATTACK + airy)) : 0;
  const fall = closes ? Math.max(0, (time - end) / RELEASE + 0.7) : 0;
  return (
    loud - dies * Math.min(1, Math.max(0, (time - at) / lasts)) - 22 * rise ** 2 - 24 * fall ** 2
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
function lay(sounds: Spoken[], { at, lasts, hums = false }: Tone): void {
  const own = ({ from, to }: Spoken): number => to - from;
  const sum = (some: Spoken[]): number => some.reduce((all, sound) => all + own(sound), 0);
  const held = sounds.filter((sound) => isVowel(sound) !== hums);
  const short = hums ? [] : sounds.filter((sound) => !isVowel(sound));
  const scale = Math.min(1, (0.45 * lasts) / (sum(short) || 1));
  const stretch = (lasts - scale * sum(short)) / sum(held);
  let time = at;
  for (const sound of sounds) {
    sound.start = time;
    if (held.includes(sound)) time += stretch * own(sound);
    else if (short.includes(sound)) time += scale * own(sound);
    sound.end = time;
  }
}
