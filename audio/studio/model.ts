import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import ort from 'onnxruntime-node';
import { cutOut, type Part, RESULTS } from './parts.ts';

/**
 * The speech model, opened where it can be led: it is told, sound by sound, how long each lasts, how
 * high the voice is and how strong. It can be asked for its own idea of all three first.
 */

/** Samples a second of what it speaks. */
export const MODEL_RATE = 24000;

/** Lengths are counted in steps of 25 ms; pitch and force have two values for each step. */
export const STEP = 0.025;

export interface Manner {
  /** In steps. One for each sound, and one each for the silence before the first and after the last. */
  lengths: number[];
  /** Hertz; below 60 there is only breath. Above some 450 the voice breaks into noise. */
  pitch: number[];
  /** From about -10, still, to 10. */
  force: number[];
}

export interface Model {
  /** How long it would make each sound. */
  lengthsOf(sounds: string, style: Float32Array): Promise<number[]>;
  /** With which melody and force it would say them at these lengths. */
  mannerOf(sounds: string, style: Float32Array, lengths: number[]): Promise<Manner>;
  speak(sounds: string, style: Float32Array, manner: Manner): Promise<Float32Array>;
}

/** The sounds that it knows, each at the place of its number. */
const SOUNDS = new Map<string, number>(
  Object.entries({
    ...{ ';': 1, ':': 2, ',': 3, '.': 4, '!': 5, '?': 6, '—': 9, '…': 10, ' ': 16 },
    ...{ A: 24, I: 25, O: 31, W: 39, Y: 41, ᵊ: 42, a: 43, b: 44, c: 45, d: 46, e: 47, f: 48 },
    ...{ h: 50, i: 51, j: 52, k: 53, l: 54, m: 55, n: 56, o: 57, p: 58, q: 59, r: 60, s: 61 },
    ...{ t: 62, u: 63, v: 64, w: 65, x: 66, y: 67, z: 68, ɑ: 69, ɐ: 70, ɒ: 71, æ: 72, ɔ: 76 },
    ...{ ç: 78, ð: 81, ʤ: 82, ə: 83, ɛ: 86, ɜ: 87, ɡ: 92, ɨ: 101, ɪ: 102, ŋ: 112, θ: 119 },
    ...{ ɹ: 123, ɾ: 125, ʃ: 131, ʧ: 133, ʊ: 135, ʌ: 138, ɣ: 139, ɤ: 140, χ: 142, ʒ: 147 },
    ...{ ʔ: 148, ˈ: 156, ˌ: 157, ː: 158, ʰ: 162, ᵻ: 177 },
  }),
);

const folder = join(import.meta.dirname, 'model');

/** Opens a part of the model, which is cut out when it is first needed. */
async function open(name: string, part: Part) {
  const file = join(folder, `${name}.onnx`);
  if (!existsSync(file)) writeFileSync(file, cutOut(join(folder, 'kokoro.onnx'), part));
  const session = await ort.InferenceSession.create(file, { logSeverityLevel: 3 });
  return async (sounds: string, style: Float32Array, manner: Partial<Manner> = {}) => {
    const floats = (data: ArrayLike<number>, ...dims: number[]) =>
      new ort.Tensor('float32', Float32Array.from(data), dims);
    const { lengths = [], pitch = [], force = [] } = manner;
    const all: Record<string, ort.Tensor> = {
      tokens: new ort.Tensor('int64', BigInt64Array.from(numbersOf(sounds), BigInt), [
        1,
        sounds.length + 2,
      ]),
      style: floats(style, 1, 256),
      speed: floats([1], 1),
      lengths: floats(lengths, 1, lengths.length),
      pitch: floats(pitch, 1, 1, pitch.length),
      force: floats(force, 1, 1, force.length),
    };
    return session.run(Object.fromEntries(session.inputNames.map((name) => [name, all[name]])));
  };
}

function numbersOf(sounds: string): number[] {
  const numbers = [...sounds].map((sound) => {
    const number = SOUNDS.get(sound);
    if (!number) throw new Error(`The speech model has no sound "${sound}".`);
    return number;
  });
  return [0, ...numbers, 0];
}

export async function openModel(): Promise<Model> {
  const { lengths, pitch, force, wave } = RESULTS;
  const times = await open('times', { doors: [], results: [lengths] });
  const tunes = await open('tunes', { doors: ['lengths'], results: [pitch, force] });
  const speaks = await open('speaks', { doors: ['lengths', 'pitch', 'force'], results: [wave] });
  const numbers = (tensor: ort.Tensor): number[] => [...(tensor.data as Float32Array)];
  return {
    async lengthsOf(sounds, style) {
      return numbers((await times(sounds, style))[lengths]);
    },
    async mannerOf(sounds, style, steps) {
      const told = await tunes(sounds, style, { lengths: steps });
      return { lengths: steps, pitch: numbers(told[pitch]), force: numbers(told[force]) };
    },
    async speak(sounds, style, manner) {
      return (await speaks(sounds, style, manner))[wave].data as Float32Array;
    },
  };
}

/**
 * A voice, or several mixed: "af_nova*2+af_bella". Each voice has a style for every length of text;
 * `row` tells which.
 */
export function styleOf(voice: string, row: number): Float32Array {
  const parts = voice.split('+').map((part) => part.split('*'));
  const sum = parts.reduce((all, [, weight = '1']) => all + Number(weight), 0);
  const style = new Float32Array(256);
  for (const [name, weight = '1'] of parts) {
    const { buffer } = new Uint8Array(readFileSync(join(folder, `${name}.bin`)));
    const own = new Float32Array(buffer, 4 * 256 * row, 256);
    for (let i = 0; i < 256; i++) style[i] += (Number(weight) / sum) * own[i];
  }
  return style;
}
