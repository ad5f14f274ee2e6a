import { random } from '../dsp/random.ts';
import { curve, decibels, fade, type Signal, semitones } from '../dsp/signal.ts';
import { type Phone, type Reader, read } from './flite.ts';
import { putTogether, takeApart } from './vocoder.ts';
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
}

/** One sound of a line, in its place in the finished line. */
interface Spoken extends Phone {
  /** Where it begins and ends in the reading. */
  from: number;
  to: number;
  weighty: boolean;
}

/** A sentence, or a part of one that ends in a comma. */
interface Phrase {
  mark: string;
  asks: boolean;
  sounds: Spoken[];
}

const FLAT = 180;
const LEAD = 0.03;
const TAIL = 0.1;

/** Has a speaker say a line so that it lasts the given time. */
export function say(speaker: Speaker, text: string, length: number): Signal {
  // The reader stumbles over apostrophes.
  const plain = text.replaceAll("'", '');
  const pitch = speaker.reader === 'slt' ? FLAT : FLAT / 1.7;
  const reading = read(plain, speaker.reader, pitch);
  const phrases = pace(phrasesOf(plain, reading.phones), length);
  const melody = melodyOf(phrases, speaker.swing);
  const stress = stressOf(phrases);
  const signal = putTogether(
    takeApart(reading, pitch),
    {
      seconds: length,
      moment: momentsOf(phrases),
      pitch: (time) => speaker.pitch * semitones(melody(time)),
      loudness: (time) => decibels(stress(time)),
      breath: () => speaker.breath,
      size: speaker.size,
      brightness: speaker.brightness,
    },
    random(text),
  );
  return fade(signal, 0.01, 0.04);
}

/** Cuts a line into phrases and gives each word the sounds that the reader made for it. */
function phrasesOf(text: string, phones: Phone[]): Phrase[] {
  const heard = phones.filter(({ name }) => name !== 'pau');
  const phrases: Phrase[] = [];
  for (const [, part, mark] of text.toLowerCase().matchAll(/([^.,!?]+)([.,!?]+)/g)) {
    const words = part.match(/[a-z]+/g) ?? [];
    const sounds = words.flatMap(soundsOf).map((sound): Spoken => {
      const phone = heard.shift();
      if (!phone) throw new Error(`The reader says fewer sounds than "${text}" has.`);
      const { name, start, end } = phone;
      return { name, start, end, from: start, to: end, weighty: sound.endsWith('1') };
    });
    phrases.push({ mark, asks: /^\s*(what|where|which)/.test(part), sounds });
  }
  if (heard.length) throw new Error(`The reader says more sounds than "${text}" has.`);
  return phrases;
}

/**
 * How far a sound gives when a line is stretched: vowels sing on, but the knock of a "p" or "t" is as
 * short in slow speech as in quick.
 */
function give(name: string): number {
  if (/^[aeiou]/.test(name)) return 1;
  if (/^([mnlrwyvz]|ng)$/.test(name)) return 0.7;
  return /^([ptkbdg]|ch|jh)$/.test(name) ? 0.15 : 0.45;
}

/** Moves the sounds so that the line fills its time: the words give a little, the pauses more. */
function pace(phrases: Phrase[], length: number): Phrase[] {
  const room = length - LEAD - TAIL;
  const rests = phrases.slice(0, -1).map(({ mark }) => (mark === ',' ? 0.12 : 0.3));
  const resting = rests.reduce((sum, rest) => sum + rest, 0);
  const sounds = phrases.flatMap((phrase) => phrase.sounds);
  const speaking = sounds.reduce((sum, { from, to }) => sum + to - from, 0);
  const giving = sounds.reduce((sum, { name, from, to }) => sum + give(name) * (to - from), 0);
  const wanted = (room / (speaking + resting)) ** 0.6;
  const rest = resting && Math.min(2.2, Math.max(0.4, (room - wanted * speaking) / resting));
  const more = (room - rest * resting - speaking) / giving;
  let time = LEAD;
  phrases.forEach((phrase, i) => {
    for (const sound of phrase.sounds) {
      sound.start = time;
      time += (sound.to - sound.from) * (1 + more * give(sound.name));
      sound.end = time;
    }
    time += (rests[i] ?? 0) * rest;
  });
  return phrases;
}

/** Which moment of the reading is heard at each time of the line. */
function momentsOf(phrases: Phrase[]): (time: number) => number {
  const sounds = phrases.flatMap((phrase) => phrase.sounds);
  return (time) => {
    const next = sounds.findIndex(({ end }) => end > time);
    const sound = sounds[next];
    if (!sound) return sounds[sounds.length - 1].to + time - sounds[sounds.length - 1].end;
    if (time < sound.start) {
      const before = sounds[next - 1];
      const sinceLast = before ? time - before.end : Infinity;
      const untilNext = sound.start - time;
      return sinceLast < untilNext ? before.to + sinceLast : sound.from - untilNext;
    }
    const part = (time - sound.start) / (sound.end - sound.start);
    return sound.from + part * (sound.to - sound.from);
  };
}

/**
 * The tune of the line in semitones: each weighty word lifts the voice, the last one most; a
 * statement then falls, a question rises, a comma keeps the voice up.
 */
function melodyOf(phrases: Phrase[], swing: number): (time: number) => number {
  const points: [number, number][] = [];
  for (const { mark, asks, sounds } of phrases) {
    const first = sounds[0];
    const last = sounds[sounds.length - 1];
    const span = last.end - first.start;
    const sink = (time: number): number => 1.2 - (2.4 * (time - first.start)) / span;
    const lift = mark === '!' ? 4.2 : 3;
    const rises = mark === '?' && !asks;
    const weights = sounds.filter(({ weighty }) => weighty);
    points.push([first.start, sink(first.start)]);
    weights.forEach((sound, i) => {
      const final = i === weights.length - 1;
      const dip = sound.start - 0.07;
      const before = points[points.length - 1];
      if (dip > before[0] + 0.09) points.push([dip, sink(dip) - 0.3]);
      const top = sound.start + 0.45 * (sound.end - sound.start);
      const height = final ? (rises ? -1 : lift) : 0.6 * lift;
      if (top > before[0] + 0.03) points.push([top, sink(top) + height]);
    });
    const ending = rises ? 7 : mark === ',' ? 0.5 : mark.startsWith('..') ? -1.5 : -3.5;
    const end = Math.max(last.end, points[points.length - 1][0] + 0.05);
    points.push([end, ending]);
  }
  const tune = curve(...points);
  return (time) => swing * tune(time);
}

/** Loudness in decibels: weighty sounds a little up, the end of a phrase a little down. */
function stressOf(phrases: Phrase[]): (time: number) => number {
  const points: [number, number][] = [];
  for (const { sounds } of phrases) {
    for (const { start, end, weighty } of sounds) {
      points.push([(start + end) / 2, weighty ? 1.5 : 0]);
    }
    points.push([sounds[sounds.length - 1].end, -3]);
  }
  return curve(...points);
}
