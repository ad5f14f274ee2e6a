import { resample } from '../dsp/resample.ts';
import { cast } from './cast.ts';
import { MODEL_RATE, type Model } from './model.ts';
import { read } from './read.ts';
import { type Note, sing } from './sing.ts';

/** What has no words to read: laughs, sobs, frights, calls. */

/** How someone laughs, puff by puff. */
interface Laughter {
  /** Seconds from one puff to the next, and the part of them that is breath. */
  pace: number;
  airy: number;
  /** Semitones: how high the first puff is, how much lower each next one, how far each falls. */
  top: number;
  sinks: number;
  falls: number;
  /** How much stronger voice and breath are than the model would have them. */
  force: number;
  breath: number;
}

const bright: Laughter = {
  pace: 0.211,
  airy: 0.36,
  top: 8,
  sinks: 1.13,
  falls: 2.67,
  force: 1.4,
  breath: -1.3,
};
const soft: Laughter = {
  pace: 0.19,
  airy: 0.32,
  top: 4.8,
  sinks: 0,
  falls: 5.5,
  force: 1.2,
  breath: 2.5,
};
const deep: Laughter = {
  pace: 0.206,
  airy: 0.5,
  top: 9,
  sinks: 0.7,
  falls: 4,
  force: 3,
  breath: 0,
};

/** A bout of laughter: a puff for each vowel. */
const bout = (vowels: string, { pace, airy, top, sinks, falls, force, breath }: Laughter): Note[] =>
  (vowels.match(/ˈ?./g) ?? []).map((vowel, i) => {
    const high = top - sinks * i;
    const weight = vowel.length > 1 ? [0.02] : [];
    return {
      sounds: `h${vowel}`,
      lasts: [pace * airy, ...weight, pace * (1 - airy) - (weight[0] ?? 0)],
      pitch: [high - 0.4, high - 0.45 * falls, high - falls],
      force: force - 0.17 * i,
      breath,
    };
  });

const rest = (seconds: number): Note => ({ sounds: ',', lasts: [seconds] });

/**
 * The model grows softer the longer it laughs. This brings each bout, from its start in seconds on,
 * to one loudness.
 */
function even(laugh: Float32Array, starts: number[]): Float32Array {
  starts.forEach((start, i) => {
    const end = starts[i + 1] ?? laugh.length;
    const bout = laugh.subarray(start * MODEL_RATE, end * MODEL_RATE);
    const top = bout.reduce((most, value) => Math.max(most, Math.abs(value)), 0);
    bout.set(bout.map((value) => (0.5 * value) / top));
  });
  return laugh;
}

/** "Boo": a push that pouts. */
const boo: Note = { sounds: 'bu', lasts: [0.08, 0.2], pitch: [0, 2.5, 2] };

/** "Hoo": a sigh that sinks. */
const hoo = (lasts: number, ...pitch: number[]): Note => ({
  sounds: 'hˈu',
  lasts: [0.1, 0.02, lasts],
  pitch,
});

const { pimbo, kirro, farmer } = cast;

export const wordless: Record<string, (model: Model) => Promise<Float32Array>> = {
  laughSound: (model) =>
    sing(model, { ...pimbo, row: 4 }, [...bout('ˈɑɑɑɑɑ', bright), ...bout('iiiii', bright)]),
  kirroLaughSound: async (model) => {
    const [hee, ha] = [bout('ˈiiiii', soft), bout('ˈɑɑɑɑɑ', soft)];
    const notes = [...hee, rest(0.18), ...ha, rest(0.18), ...hee];
    return even(await sing(model, { ...kirro, row: 8 }, notes), [0, 1.05, 2.2]);
  },
  manLaugh: async (model) => {
    const notes = bout('ˈəəəəəəə', deep);
    const ho = await sing(model, { ...farmer, row: 2 }, notes, [rest(0.3), ...notes]);
    const ha = resample(ho, 0.95);
    const both = new Float32Array(1.65 * MODEL_RATE + ha.length);
    both.set(ho);
    both.set(ha, 1.65 * MODEL_RATE);
    return both;
  },
  sobbingSound: (model) => {
    const sob = [boo, hoo(0.34, 1, 0.5, 0.8, -0.8, -0.5, -2, -3.5)];
    const more = [rest(0.093), ...sob];
    return sing(model, pimbo, [...sob, ...more, ...more], more);
  },
  kirroSobbingSound: (model) => {
    const sob = [boo, hoo(0.2, 2, 1, 0), hoo(0.36, 0, -1, -0.7, -2.5, -4)];
    const more = [rest(0.18), ...sob];
    return sing(model, kirro, [...sob, ...more], more);
  },
  scareSound: (model) =>
    sing(model, { ...pimbo, row: 18 }, [
      { sounds: 'ˈik', lasts: [0.03, 0.32, 0.1], pitch: [1, 7, 8, 6] },
    ]),
  screamSound: (model) =>
    sing(model, { ...pimbo, row: 10 }, [
      { sounds: 'ˈa', lasts: [0.03, 0.82], pitch: [0, 4, 7, 7, 5, 0] },
    ]),
  shockSound: (model) => read(model, 'Oh!', { ...pimbo, pitch: 310, swing: 1.4, row: 18 }, 0.6),
  // "Uh-oh": the step down is what tells trouble.
  tensedSound: (model) =>
    sing(model, { ...pimbo, row: 10 }, [
      { sounds: 'ˈʌ', lasts: [0.03, 0.17], pitch: [4, 4] },
      { sounds: 'hˈO', lasts: [0.1, 0.03, 0.42], pitch: [0, 0, -1.5, -3], breath: -2 },
    ]),
  watchSound: (model) => read(model, '/hm/? /hm/…', { ...pimbo, row: 18 }, 1.2),
  talkSound: (model) =>
    read(model, '/dɑbədˈi/, /dɑbədˈu/, /dɑbədˈi/.', { ...pimbo, pitch: 255 }, 1.3),
  // Called as children do: high, then a third lower. The hills answer when the sound is made.
  pimboEchoSound1: (model) =>
    sing(model, pimbo, [
      { sounds: 'kˈɪ', lasts: [0.1, 0.02, 0.16], pitch: [6, 7] },
      { sounds: 'ɹO', lasts: [0.08, 0.5], pitch: [4, 4, 3.5] },
    ]),
  pimboEchoSound2: (model) =>
    sing(model, { ...pimbo, row: 12 }, [
      { sounds: 'mˈA', lasts: [0.1, 0.02, 0.18], pitch: [6, 7] },
      { sounds: 'pəl', lasts: [0.08, 0.04, 0.06], pitch: [5, 4.5] },
      { sounds: 'lˈif', lasts: [0.06, 0.02, 0.18, 0.13], pitch: [4, 4, 3.5] },
    ]),
  kirroEchoSound: (model) =>
    sing(model, kirro, [
      { sounds: 'pˈɪm', lasts: [0.1, 0.02, 0.12, 0.08], pitch: [6, 7] },
      { sounds: 'bO', lasts: [0.07, 0.5], pitch: [4, 4, 3.5] },
    ]),
};
