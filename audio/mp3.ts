import { createMp3Encoder } from 'wasm-media-encoders';
import { RATE, type Signal, samples } from './dsp/signal.ts';
import type { Sound } from './master.ts';
import type { Cue } from './script.ts';

/** What decoders put before the first sample of an MP3 without a gapless header. */
const DECODER_DELAY = 1105 / RATE;

/**
 * A loop is written with its own end before it and its own start behind it. Wherever a player cuts
 * exactly one round out of that, the ends meet.
 */
const OVERLAP = 0.05;

/** The encoder's scale of quality, from 0, the best, to 9. */
const quality = { voice: 6, effect: 6, music: 6.6, ambience: 7 } as const;

const encoder = await createMp3Encoder();

interface Encoded {
  bytes: Uint8Array;
  /** Where the sound begins in what a browser decodes. */
  delay: number;
}

export function encode(sound: Sound, { kind, loop }: Pick<Cue, 'kind' | 'loop'>): Encoded {
  const overlaps = loop === 'yes';
  encoder.configure({
    sampleRate: RATE,
    outputSampleRate: RATE,
    channels: sound.length,
    vbrQuality: quality[kind],
  });
  const channels = sound.map(overlaps ? overlapped : lengthened);
  const body = Buffer.from(encoder.encode(channels as Sound));
  const rest = Buffer.from(encoder.finalize());
  return {
    bytes: Buffer.concat([body, rest]),
    delay: DECODER_DELAY + (overlaps ? OVERLAP : 0),
  };
}

/** Silence behind the shortest sounds: some players take a file of a few frames for no MP3 at all. */
function lengthened(channel: Signal): Signal {
  const out = new Float32Array(Math.max(channel.length, samples(0.3)));
  out.set(channel);
  return out;
}

function overlapped(channel: Signal): Signal {
  const overlap = samples(OVERLAP);
  const out = new Float32Array(channel.length + 2 * overlap);
  for (let i = 0; i < out.length; i++) {
    out[i] = channel[(i - overlap + channel.length) % channel.length];
  }
  return out;
}
