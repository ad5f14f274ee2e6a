import { readdirSync, readFileSync, statSync } from 'node:fs';
import { MPEGDecoder } from 'mpg123-decoder';
import { beforeAll, expect, test } from 'vitest';
import { peak, samples } from '../audio/dsp/signal.ts';
import { type Cue, fileOf, script } from '../audio/script.ts';
import { cast } from '../audio/voice/cast.ts';
import { deliver, take } from '../audio/voice/take.ts';
import table from '../src/sound/table.json' with { type: 'json' };

const folder = 'www/sounds';

interface Heard {
  cue: Cue;
  /** Left, or the only channel, as a browser decodes it. */
  wave: Float32Array;
  rate: number;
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
  const loud = powers.sort((a, b) => b - a).slice(0, Math.max(1, Math.min(10, powers.length / 2)));
  const mean = loud.reduce((sum, value) => sum + value, 0) / loud.length;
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
  expect(Object.entries(table).map(([id, { file }]) => [id, file])).toEqual(
    script.map(({ id }) => [id, fileOf(id)]),
  );
});

test('sounds last as long as the clips that are timed to them, and are heard', () => {
  const long = ({ cue, from, to, wave, rate }: Heard) =>
    Math.abs((to - from) / rate / cue.seconds - 1) <= 0.1 && wave.length >= to;
  expect(breaking(long)).toEqual([]);
  expect(breaking((sound) => (silent(sound) ? sound.peak < 0.001 : sound.peak > 0.03))).toEqual([]);
});

test('nothing clips, and nothing starts or ends with a click', () => {
  expect(breaking(({ peak }) => peak < 0.98)).toEqual([]);
  const ends = ({ cue, wave, to }: Heard) =>
    cue.loop === 'yes' || Math.abs(wave[to - 1] ?? 0) < 0.01;
  expect(breaking(ends)).toEqual([]);
});

test('voices are equally loud, and what plays beneath them is well below', () => {
  const voices = heard.filter(({ cue }) => cue.kind === 'voice').map(({ level }) => level);
  const usual = voices.sort((a, b) => a - b)[voices.length >> 1] as number;
  expect(breaking(({ level }) => Math.abs(level - usual) < 5, ['voice'])).toEqual([]);
  // Home and walk music is turned down by the game; these play alone or on purpose in front.
  const inFront = /^(welcome|win|levelUp|wind|ingameSound[12])/;
  const beneath = ({ cue, level }: Heard) => inFront.test(cue.id) || level < usual - 8;
  expect(breaking(beneath, ['music', 'ambience'])).toEqual([]);
});

test('all sounds together are light enough to load before play', () => {
  const sizes = readdirSync(folder).map((file) => statSync(`${folder}/${file}`).size);
  expect(sizes.reduce((sum, size) => sum + size)).toBeLessThanOrEqual(3_300_000);
});

test('a rest that is longer than the reader made it is quiet', () => {
  const line = take("I'm hungry. Let's eat!", 'slt');
  const [first, second] = line.phrases.map(({ sounds }) => sounds);
  for (const sound of second) Object.assign(sound, { start: sound.from + 1, end: sound.to + 1 });
  const [from, to] = [first.at(-1)?.end ?? 0, second[0].start];
  const spoken = deliver(cast.pimbo, line, { melody: () => 0, stress: () => 0 }, to + 1);
  const rest = spoken.subarray(samples(from + 0.1), samples(to - 0.1));
  expect(peak(rest)).toBeLessThan(0.02 * peak(spoken));
});

test('loops go round without a seam', () => {
  const seamless = ({ cue, wave, from, to }: Heard) => {
    if (cue.loop !== 'yes') return true;
    // What follows the last sample must be what follows the first, on both sides of the cut.
    let both = 0;
    let start = 0;
    let end = 0;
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
