/*
 * Decodes each sound of the script once, measures it, and holds the results against the script,
 * the table and one another. `heard` is filled before the tests and only read by them; most rules
 * go through `breaking`, which lists the offenders, so an empty list is the pass. Loudness is
 * judged relative to the usual voice, not to a fixed level. The test of `place` works on signals
 * made on the spot instead.
 */
import { readdirSync, readFileSync, statSync } from 'node:fs';
import { MPEGDecoder } from 'mpg123-decoder';
import { beforeAll, expect, test } from 'vitest';
import { draw, mix, peak, RATE, samples } from '../audio/dsp/signal.ts';
import { tone } from '../audio/dsp/source.ts';
import { type Cue, fileOf, script } from '../audio/script.ts';
import { place } from '../audio/takes.ts';
import table from '../src/sound/table.json' with { type: 'json' };

const folder = 'www/sounds';

interface Heard {
  cue: Cue;
  /** Left, or the only channel, as a browser decodes it. */
  wave: Float32Array;
  rate: number;
  /**
   * `from` and `to` bound the sound itself within `wave`, as sample indexes: what lies before
   * `from` is the table's delay, and `to` is the first sample after the end.
   */
  from: number;
  to: number;
  peak: number;
  /** Mean level of the louder half second, in decibels. */
  level: number;
}

let heard: Heard[];

beforeAll(async () => {
  const decoder = new MPEGDecoder();
  await decoder.ready;
  heard = [];
  for (const cue of script) {
    const { channelData, sampleRate: rate } = decoder.decode(
      readFileSync(`${folder}/${fileOf(cue.id)}`),
    );
    // One decoder serves all files; without the reset, state from one stream could reach into the
    // next.
    await decoder.reset();
    const wave = channelData[0] as Float32Array;
    const { seconds, delay } = table[cue.id as keyof typeof table];
    const from = Math.round(delay * rate);
    heard.push({
      cue,
      wave,
      rate,
      from,
      to: from + Math.round(seconds * rate),
      ...measure(wave, rate),
    });
  }
  decoder.free();
});

function measure(wave: Float32Array, rate: number): { peak: number; level: number } {
  // Blocks of 50 ms, 2205 samples at a rate of 44,100. The rate must be a multiple of 20, or the
  // remainder below would not hit zero at the end of each block. A last, incomplete block is left
  // out.
  const block = rate / 20;
  const powers: number[] = [];
  let peak = 0;
  let power = 0;
  wave.forEach((value, i) => {
    peak = Math.max(peak, Math.abs(value));
    power += value * value;
    if ((i + 1) % block) return;
    powers.push(power / block);
    power = 0;
  });
  // The ten loudest blocks make half a second. Sounds of fewer than twenty blocks use their louder
  // half, and at least one: 7 blocks give 3.5, which slice cuts to 3. Pauses between words thus
  // hardly lower the level.
  const loud = powers.sort((a, b) => b - a).slice(0, Math.max(1, Math.min(10, powers.length / 2)));
  const mean = loud.reduce((sum, value) => sum + value, 0) / loud.length;
  // The tiny addend keeps the logarithm finite: pure silence comes out as -120 dB.
  return { peak, level: 10 * Math.log10(mean + 1e-12) };
}

/** The ids that break a rule, with what was measured. */
const breaking = (rule: (sound: Heard) => boolean, kinds?: string[]) =>
  heard
    .filter((sound) => (!kinds || kinds.includes(sound.cue.kind)) && !rule(sound))
    .map(({ cue, peak, level }) => `${cue.id} (peak ${peak.toFixed(2)}, ${level.toFixed(0)} dB)`);

const silent = ({ cue }: Heard) => cue.text.startsWith('Silence');

test('every sound of the script has its file, and no file is left over', () => {
  const files = readdirSync(folder).sort();
  expect(files).toEqual(script.map(({ id }) => fileOf(id)).sort());
  // Not sorted, unlike the files above: the table must also list the sounds in the script's order.
  expect(Object.entries(table).map(([id, { file }]) => [id, file])).toEqual(
    script.map(({ id }) => [id, fileOf(id)]),
  );
});

test('sounds last as long as the clips that are timed to them, and are heard', () => {
  // The length may be off by a tenth, so a clip of 2 s accepts 1.8 to 2.2 s, and the file must
  // really reach as far as the table says.
  const long = ({ cue, from, to, wave, rate }: Heard) =>
    Math.abs((to - from) / rate / cue.seconds - 1) <= 0.1 && wave.length >= to;
  expect(breaking(long)).toEqual([]);
  expect(breaking((sound) => (silent(sound) ? sound.peak < 0.001 : sound.peak > 0.03))).toEqual([]);
});

test('nothing clips, and nothing starts or ends with a click', () => {
  expect(breaking(({ peak }) => peak < 0.98)).toEqual([]);
  // Loops are excused, as their end runs on into their start; the seam has a test of its own.
  const ends = ({ cue, wave, to }: Heard) =>
    cue.loop === 'yes' || Math.abs(wave[to - 1] ?? 0) < 0.01;
  expect(breaking(ends)).toEqual([]);
});

test('voices are equally loud, and what plays beneath them is well below', () => {
  const voices = heard.filter(({ cue }) => cue.kind === 'voice').map(({ level }) => level);
  // The median, so that a few odd voices do not shift the measure for the rest. With an even count
  // it is the upper of the middle two.
  const usual = voices.sort((a, b) => a - b)[voices.length >> 1] as number;
  expect(breaking(({ level }) => Math.abs(level - usual) < 5, ['voice'])).toEqual([]);
  // Home and walk music is turned down by the game; these play alone or on purpose in front.
  const inFront = /^(welcome|win|levelUp|wind|ingameSound[12])/;
  const beneath = ({ cue, level }: Heard) => inFront.test(cue.id) || level < usual - 8;
  expect(breaking(beneath, ['music', 'ambience'])).toEqual([]);
  // Laughs and sobs come often, and the farm's work goes on while somebody speaks.
  const isBelow = (ids: RegExp, by: number) =>
    breaking(({ cue, level }) => !ids.test(cue.id) || level < usual - by);
  expect(isBelow(/laugh|sobbing/i, 1)).toEqual([]);
  expect(isBelow(/^(pull|chop)/, 8)).toEqual([]);
});

test.each([
  ['both signs at the crossroads', ['shakeSound', 'shakeSound']],
  ['the children and the farmer laughing', ['laughSound', 'kirroLaughSound', 'manLaugh']],
])('%s do not crackle', (_, ids) => {
  // Each wave is cut at its `from`, so that the sounds begin at the same moment. Their sum must
  // stay below full scale, which the limit for single sounds does not ensure.
  const placed = ids.map((id) => {
    const { wave, from } = heard.find(({ cue }) => cue.id === id) as Heard;
    return { at: 0, sound: wave.subarray(from) };
  });
  expect(peak(mix(4, placed))).toBeLessThan(1);
});

test('all sounds together are light enough to load before play', () => {
  const sizes = readdirSync(folder).map((file) => statSync(`${folder}/${file}`).size);
  expect(sizes.reduce((sum, size) => sum + size)).toBeLessThanOrEqual(3_300_000);
});

test('a recording begins with its clip, whenever the speaker did, and must fit into it', () => {
  // A take of two seconds: faint noise throughout, and the voice, here a tone, only from 0.8 s on.
  const recorded = (length: number) =>
    mix(2, [
      { at: 0, sound: draw(2, () => 0.001) },
      { at: 0.8, sound: tone(length, 300) },
    ]);
  const placed = place('okSound', recorded(0.5), 0.7);
  expect(placed).toHaveLength(samples(0.7));
  expect(placed.findIndex((value) => Math.abs(value) > 0.1) / RATE).toBeLessThan(0.05);
  // The tone begins slightly after the clip does and so still sounds at 0.5 s; a high peak there
  // shows that its end was not cut off.
  expect(peak(placed.subarray(samples(0.5)))).toBeGreaterThan(0.9);
  // A take that is too long is refused, not shortened. The 0.96 s are the tone's 0.9 s and a small
  // margin.
  expect(() => place('okSound', recorded(0.9), 0.7)).toThrow(
    'okSound lasts 0.96 s, its clip 0.7 s',
  );
});

test('the question about the flower starts when the caption changes', () => {
  const { wave, rate, from } = heard.find(({ cue }) => cue.id === 'nameOfTheFlowerSound') as Heard;
  // Times are in seconds from the start of the sound, not of the file, hence the added `from`.
  const loudest = (start: number, end: number) =>
    peak(wave.subarray(from + start * rate, from + end * rate));
  expect(loudest(2.1, 2.25)).toBeLessThan(0.02);
  expect(loudest(2.28, 2.45)).toBeGreaterThan(0.1);
});

test('loops go round without a seam', () => {
  const seamless = ({ cue, wave, from, to }: Heard) => {
    if (cue.loop !== 'yes') return true;
    // What follows the last sample must be what follows the first, on both sides of the cut.
    let both = 0;
    let start = 0;
    let end = 0;
    // Compares 800 samples on either side of the start with as many around the end. The quotient
    // is 1 for equal shapes and near 0 for unrelated ones. Samples beyond the file count as 0, so
    // the file must hold real sound before `from` and after `to` for a match.
    for (let i = -800; i < 800; i++) {
      const a = wave[from + i] ?? 0;
      const b = wave[to + i] ?? 0;
      both += a * b;
      start += a * a;
      end += b * b;
    }
    return both / Math.sqrt(start * end) > 0.9;
  };
  expect(breaking(seamless)).toEqual([]);
});
