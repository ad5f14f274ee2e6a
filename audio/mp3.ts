import { createMp3Encoder } from 'wasm-media-encoders';
import { RATE, type Signal, samples } from './dsp/signal.ts';
import type { Sound } from './master.ts';
import type { Kind } from './script.ts';

/** What every decoder puts before the first sample of an MP3 without a gapless header. */
const DECODER_DELAY = 1105 / RATE;

/**
 * A loop is written with its own end before it and its own start behind it. Wherever a player cuts
 * exactly one round out of that, the ends meet.
 */
const OVERLAP = 0.05;

/** The encoder's scale of quality, from 0, the best, to 9. */
const quality = { voice: 6, effect: 6, music: 7, ambience: 7 } as const;

const encoder = await createMp3Encoder();

export interface Encoded {
  bytes: Uint8Array;
  /** Where the sound begins in what a browser decodes. */
  delay: number;
}

export function encode(sound: Sound, kind: Kind, overlaps: boolean): Encoded {
  encoder.configure({
    sampleRate: RATE,
    outputSampleRate: RATE,
    channels: sound.length,
    vbrQuality: quality[kind],
  });
  const channels = overlaps ? sound.map(overlapped) : sound;
  const body = encoder.encode(channels as Sound).slice();
  const rest = encoder.finalize().slice();
  const bytes = new Uint8Array(body.length + rest.length);
  bytes.set(body);
  bytes.set(rest, body.length);
  return { bytes, delay: DECODER_DELAY + (overlaps ? OVERLAP : 0) };
}

function overlapped(channel: Signal): Signal {
  const overlap = samples(OVERLAP);
  const out = new Float32Array(channel.length + 2 * overlap);
  for (let i = 0; i < out.length; i++) {
    out[i] = channel[(i - overlap + channel.length) % channel.length];
  }
  return out;
}
