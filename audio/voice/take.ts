import { between, random } from '../dsp/random.ts';
import { curve, decibels, fade, type Signal, semitones } from '../dsp/signal.ts';
import { takeApart } from './apart.ts';
import { type Phone, type Reader, type Reading, read } from './flite.ts';
import { putTogether } from './together.ts';
import { soundsOf } from './words.ts';

export interface Speaker {
  reader: Reader;
  /** How high the voice lies, in hertz. */
  pitch: number;
  /** How far the voice swings up and down: 1 is a lively grown-up. */
  swing: number;
  size: number;
  brightness: number;
  breath: number;
  /** How much more distinct the vowels are than the reader's. */
  clarity: number;
  /** By how much words may be drawn out to fill a line's time; beyond that it ends early. */
  drawl: number;
}

/** One sound of a line: where it lies in the finished line, and `from` and `to` in the reading. */
export interface Spoken extends Phone {
  from: number;
  to: number;
  weighty: boolean;
}

/** A sentence, or a part of one that ends in a comma. */
export interface Phrase {
  mark: string;
  /** Begins with a word that already asks, so that the voice need not rise at the end. */
  asks: boolean;
  sounds: Spoken[];
}

/** A line read flat, with the sounds of its phrases still to be laid out in time. */
interface Take {
  text: string;
  pitch: number;
  reading: Reading;
  phrases: Phrase[];
}

/** Readers sound best near their own pitch; a higher one would blur the vowels. */
const FLAT: Record<Reader, number> = { slt: 180, rms: 105 };

export function take(text: string, reader: Reader): Take {
  // The reader stumbles over apostrophes.
  const plain = text.replaceAll("'", '');
  const reading = read(plain, reader, FLAT[reader]);
  const heard = reading.phones.filter(({ name }) => name !== 'pau');
  const phrases: Phrase[] = [];
  for (const [, part, mark] of plain.toLowerCase().matchAll(/([^.,!?]+)([.,!?]+)/g)) {
    const sounds = (part.match(/[a-z]+/g) ?? []).flatMap(soundsOf).map((sound): Spoken => {
      const phone = heard.shift();
      if (!phone) throw new Error(`The reader says fewer sounds than "${text}" has.`);
      return { ...phone, from: phone.start, to: phone.end, weighty: sound.endsWith('1') };
    });
    phrases.push({ mark, asks: /^\s*(what|where|which|or)/.test(part), sounds });
  }
  if (heard.length) throw new Error(`The reader says more sounds than "${text}" has.`);
  return { text, pitch: FLAT[reader], reading, phrases };
}

export const isVowel = (sound: Phone): boolean => /^[aeiou]/.test(sound.name);

interface Delivery {
  /** Semitones above the speaker's own pitch. */
  melody: (time: number) => number;
  /** Decibels. */
  stress: (time: number) => number;
  /** More breath than the speaker always has, from 0 to 1. */
  breath?: (time: number) => number;
}

/** Speaks a take whose sounds have found their places. */
export function deliver(
  speaker: Speaker,
  { text, pitch, reading, phrases }: Take,
  { melody, stress, breath = () => 0 }: Delivery,
  length: number,
): Signal {
  const chance = random(text);
  // Nobody holds a tone quite still.
  const steps = Array.from({ length: Math.ceil(length / 0.11) + 1 }, (_, i): [number, number] => [
    i * 0.11,
    between(chance, -0.3, 0.3),
  ]);
  const drift = curve(...steps);
  const spoken = putTogether(
    takeApart(reading, pitch, speaker.clarity),
    {
      seconds: length,
      moment: momentsOf(phrases.flatMap(({ sounds }) => sounds)),
      pitch: (time) => speaker.pitch * semitones(melody(time) + drift(time)),
      loudness: (time) => decibels(stress(time)),
      breath: (time) => Math.min(1, speaker.breath + breath(time)),
      size: speaker.size,
      brightness: speaker.brightness,
    },
    chance,
  );
  return fade(spoken, 0.01, 0.04);
}

/** Which moment of the reading is heard at each time of the line. */
function momentsOf(sounds: Spoken[]): (time: number) => number {
  return (time) => {
    const next = sounds.findIndex(({ end }) => end > time);
    const sound = sounds[next];
    if (!sound) return sounds[sounds.length - 1].to + time - sounds[sounds.length - 1].end;
    if (time < sound.start) {
      const before = sounds[next - 1];
      const ahead = sound.from - (sound.start - time);
      if (!before) return ahead;
      // A rest longer than the reader's waits in the middle of hers, clear of the words around it.
      const middle = (before.to + sound.from) / 2;
      const isEarly = time - before.end < sound.start - time;
      return isEarly ? Math.min(middle, before.to + time - before.end) : Math.max(middle, ahead);
    }
    const part = (time - sound.start) / (sound.end - sound.start);
    return sound.from + part * (sound.to - sound.from);
  };
}
