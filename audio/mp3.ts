import { createMp3Encoder } from 'wasm-media-encoders';
import { RATE, type Signal, samples } from './dsp/signal.ts';
import type { Cue } from './script.ts';

/** Samples that decoders put before the first one of an MP3 without a gapless header. */
const DECODER_DELAY = 1105;

/**
 * A loop is written with its own end before it and its own start behind it. Wherever a player cuts
 * exactly one round out of that, the ends meet.
 */
const OVERLAP = 0.05;

/**
 * Samples a second, and the encoder's scale of quality, from 0, the best, to 9. Every file is loaded
 * before play and heard from a phone's loudspeaker, so none holds more than that can tell.
 */
const formats = {
  voice: { rate: 24000, quality: 6 },
  effect: { rate: 24000, quality: 6 },
  music: { rate: 32000, quality: 7 },
  ambience: { rate: 32000, quality: 7.5 },
} as const;

const encoder = await createMp3Encoder();

interface Encoded {
  bytes: Uint8Array;
  /** Where the sound begins in what a browser decodes. */
  delay: number;
}

export function encode(sound: Signal, { kind, loop }: Pick<Cue, 'kind' | 'loop'>): Encoded {
  const overlaps = loop === 'yes';
  const { rate, quality } = formats[kind];
  encoder.configure({ sampleRate: RATE, outputSampleRate: rate, channels: 1, vbrQuality: quality });
  const body = Buffer.from(encoder.encode([overlaps ? overlapped(sound) : lengthened(sound)]));
  const rest = Buffer.from(encoder.finalize());
  return {
    bytes: Buffer.concat([body, rest]),
    delay: DECODER_DELAY / rate + (overlaps ? OVERLAP : 0),
  };
}

/** Silence behind the shortest sounds: some players take a file of a few frames for no MP3 at all. */
function lengthened(sound: Signal): Signal {
  const out = new Float32Array(Math.max(sound.length, samples(0.3)));
  out.set(sound);
  return out;
}

function overlapped(sound: Signal): Signal {
  const overlap = samples(OVERLAP);
  const out = new Float32Array(sound.length + 2 * overlap);
  for (let i = 0; i < out.length; i++) {
    out[i] = sound[(i - overlap + sound.length) % sound.length];
  }
  return out;
}
