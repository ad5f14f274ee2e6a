import { lowPass } from '../dsp/filter.ts';
import { decibels, mix, type Signal } from '../dsp/signal.ts';
import type { Cue } from '../script.ts';
import { cast } from './cast.ts';
import { sing, type Tone } from './song.ts';
import { say } from './speech.ts';

/** Has the speaker of a cue say its words; what is not plain speech is directed here. */
export const speak = (cue: Cue): Signal => {
  const direct = directions[cue.id];
  return direct ? direct(cue) : say(cast[cue.speaker], cue.text, cue.seconds);
};

type Direction = (cue: Cue) => Signal;

/** Sings the words of the script; the tones stand in the order of their syllables. */
const sung =
  (tones: Tone[], breath = 0): Direction =>
  ({ speaker, text, seconds }) =>
    sing(cast[speaker], text, tones, seconds, breath);

/**
 * A bout of laughter: puffs that start high and loud, then sink and soften. `pace` is the time from
 * one puff to the next.
 */
const bout = (at: number, puffs: number, pace: number, top: number, loud = 0): Tone[] =>
  Array.from({ length: puffs }, (_, i) => ({
    at: at + i * pace,
    lasts: pace * (i === puffs - 1 ? 0.95 : 0.7),
    pitch: [top - 1.3 * i + (i ? 0 : -1.5), top - 1.3 * i, top - 1.3 * i - 2.5],
    loud: loud - 1.6 * i,
    dies: 5,
    airy: 0.25 * pace,
  }));

/** "Boo-hoo": a push, then one or two trembling sighs that sink. */
const sob = (at: number, sighs: number, length: number): Tone[] =>
  Array.from({ length: 1 + sighs }, (_, i) => ({
    at: at + (i * length) / (1 + sighs),
    lasts: (0.85 * length) / (1 + sighs),
    pitch: i ? [1.5 - 1.5 * i, -1 - 1.5 * i, -3 - i] : [-1, 2.5, 1.5],
    loud: -2.5 * i,
    shake: i ? 0.5 : 0.15,
  }));

/** Called over the hills as children do, high and then a third lower; the hills answer three times. */
const called =
  (...tones: Tone[]): Direction =>
  ({ speaker, text, seconds }) => {
    const call = sing(cast[speaker], text, tones, 1);
    const answers = [1, 2, 3].map((turn) => ({
      at: 0.15 + 0.6 * turn,
      sound: lowPass(call, 3400 / turn),
      gain: decibels(-6 * turn - 1),
    }));
    return mix(seconds, [{ at: 0, sound: call }, ...answers]);
  };

const directions: Record<string, Direction> = {
  laughSound: sung([...bout(0.01, 3, 0.2, 7), ...bout(0.76, 3, 0.2, 8.5, -1)], 0.15),
  kirroLaughSound: sung(
    [...bout(0.02, 3, 0.21, 6, -2), ...bout(0.98, 4, 0.22, 7), ...bout(2.2, 3, 0.23, 5, -3)],
    0.25,
  ),
  manLaugh: sung([...bout(0.02, 4, 0.34, 5), ...bout(1.6, 4, 0.36, 6.5, -1)], 0.1),
  sobbingSound: sung([...sob(0.01, 1, 0.78), ...sob(0.843, 1, 0.78), ...sob(1.677, 1, 0.78)], 0.2),
  kirroSobbingSound: sung([...sob(0.02, 2, 1.12), ...sob(1.27, 2, 1.12)], 0.3),
  pimboEchoSound1: called(
    { at: 0.03, lasts: 0.26, pitch: [6, 7, 7] },
    { at: 0.29, lasts: 0.6, pitch: [4, 4, 3.5] },
  ),
  pimboEchoSound2: called(
    { at: 0.03, lasts: 0.24, pitch: [6, 7, 7] },
    { at: 0.27, lasts: 0.18, pitch: [4, 4] },
    { at: 0.45, lasts: 0.48, pitch: [4, 4, 3.5] },
  ),
  kirroEchoSound: called(
    { at: 0.03, lasts: 0.28, pitch: [6, 7, 7] },
    { at: 0.31, lasts: 0.6, pitch: [4, 4, 3.5] },
  ),
  hurraySound: sung([
    { at: 0.03, lasts: 0.24, pitch: [0, 2] },
    { at: 0.27, lasts: 0.9, pitch: [4, 9, 8, 5], loud: 1 },
  ]),
  scareSound: sung([{ at: 0.03, lasts: 0.42, pitch: [5, 11, 7] }]),
  screamSound: sung([{ at: 0.03, lasts: 0.82, pitch: [4, 10, 9, 9, 4], shake: 0.5 }]),
  shockSound: sung([{ at: 0.05, lasts: 0.4, pitch: [3, 8, 2] }], 0.2),
  tensedSound: sung([
    { at: 0.03, lasts: 0.2, pitch: [4, 4] },
    { at: 0.3, lasts: 0.46, pitch: [0, 0, -2] },
  ]),
  kirroTenseSound: sung(
    [
      { at: 0.03, lasts: 0.32, pitch: [3, 2] },
      { at: 0.38, lasts: 0.5, pitch: [1, -2, -5], loud: -2 },
    ],
    0.25,
  ),
  watchSound: ({ seconds }) =>
    sing(
      cast.pimbo,
      'Mum! Mum.',
      [
        { at: 0.03, lasts: 0.4, pitch: [-1, 1, 6], hums: true },
        { at: 0.6, lasts: 0.5, pitch: [1, -1, -3], loud: -2, hums: true },
      ],
      seconds,
    ),
  farmOrForestSound: ({ seconds }) => say(cast.pimbo, 'Farm, or forest?', seconds),
  talkSound: sung(
    [0, 2, 4, 0, 2, 5, 0, 2, 4].map((pitch, i) => ({
      at: 0.144 * i + 0.004,
      lasts: 0.136,
      pitch: [pitch - 3, pitch - 3.5],
    })),
  ),
  // The caption changes 54 ticks after the first word, and the question starts with it.
  nameOfTheFlowerSound: ({ seconds }) =>
    mix(seconds, [
      { at: 0, sound: say(cast.pimbo, 'Oh! I love this flower!', 2.2) },
      { at: 2.25, sound: say(cast.pimbo, 'Which flower is this?', seconds - 2.25 - 0.4) },
    ]),
};
