import { curve, type Signal } from '../dsp/signal.ts';
import { deliver, isVowel, type Phrase, type Speaker, type Spoken, take } from './take.ts';

const LEAD = 0.03;
const TAIL = 0.1;

/** Has a speaker say a line so that it lasts the given time. */
export function say(speaker: Speaker, text: string, length: number): Signal {
  const line = take(text, speaker.reader);
  pace(line.phrases, length, speaker.drawl);
  const melody = melodyOf(line.phrases, speaker.swing);
  return deliver(speaker, line, { melody, stress: stressOf(line.phrases) }, length);
}

/**
 * How far a sound gives when a line is stretched: vowels sing on, most of all those with weight; the
 * knock of a "p" or "t" stays rather short.
 */
function give(sound: Spoken): number {
  if (isVowel(sound)) return sound.weighty ? 1.15 : 0.95;
  return /^([ptkbdg]|ch|jh)$/.test(sound.name) ? 0.5 : 0.85;
}

/** Moves the sounds so that the line fills its time: the words give a little, the pauses more. */
function pace(phrases: Phrase[], length: number, drawl: number): void {
  const room = length - LEAD - TAIL;
  const rests = phrases.slice(0, -1).map(({ mark }) => (mark === ',' ? 0.12 : 0.3));
  const resting = rests.reduce((sum, rest) => sum + rest, 0);
  const sounds = phrases.flatMap((phrase) => phrase.sounds);
  const speaking = sounds.reduce((sum, { from, to }) => sum + to - from, 0);
  const giving = sounds.reduce((sum, sound) => sum + give(sound) * (sound.to - sound.from), 0);
  const wanted = (room / (speaking + resting)) ** 0.6;
  const rest = resting && Math.min(2.2, Math.max(0.4, (room - wanted * speaking) / resting));
  const more = Math.min(drawl, (room - rest * resting - speaking) / giving);
  let time = LEAD;
  phrases.forEach((phrase, i) => {
    for (const sound of phrase.sounds) {
      sound.start = time;
      time += (sound.to - sound.from) * (1 + more * give(sound));
      sound.end = time;
    }
    time += (rests[i] ?? 0) * rest;
  });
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
    const ending = rises ? 6.5 : mark === ',' ? 1.5 : mark.startsWith('..') ? -1.5 : -3.5;
    const end = Math.max(last.end, points[points.length - 1][0] + 0.05);
    points.push([end, ending]);
  }
  const tune = curve(...points);
  return (time) => swing * tune(time);
}

/**
 * Loudness in decibels: weighty vowels a little up, the end of a phrase a little down. The knock of
 * a "p", "t" or "k" is easily lost on the way to the ear and gets more.
 */
function stressOf(phrases: Phrase[]): (time: number) => number {
  const points: [number, number][] = [];
  for (const { sounds } of phrases) {
    for (const { name, start, end, weighty } of sounds) {
      points.push([(start + end) / 2, weighty ? 1.5 : /^[ptk]$/.test(name) ? 5 : 0]);
    }
    points.push([sounds[sounds.length - 1].end, -3]);
  }
  return curve(...points);
}
