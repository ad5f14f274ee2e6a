/*
 * Scales a mono wave to a fixed peak and encodes it as 16-bit FLAC in memory, once the encoder
 * library reports that it is ready.
 */
import libflac from 'libflacjs/dist/libflac.js';

const LOUDEST = 26000;

const ready = new Promise<void>((done) => {
  if (libflac.isReady()) done();
  else libflac.on('ready', () => done());
});

/** Packs a wave of one channel without loss, in 16 bits that it fills well. */
export async function flac(wave: Float32Array, rate: number): Promise<Uint8Array> {
  await ready;
  const parts: Uint8Array[] = [];
  const keep = (part: Uint8Array): void => {
    parts.push(part.slice());
  };
  const encoder = libflac.create_libflac_encoder(rate, 1, 16, 8, wave.length, true, 0);
  libflac.init_encoder_stream(encoder, keep, () => {});
  const peak = wave.reduce((most, value) => Math.max(most, Math.abs(value)), 0);
  const whole = Int32Array.from(wave, (value) => Math.round((value / peak) * LOUDEST));
  libflac.FLAC__stream_encoder_process_interleaved(encoder, whole, whole.length);
  // Finishing flushes the last, partly filled block through `keep`, so the parts can only be
  // joined after it.
  libflac.FLAC__stream_encoder_finish(encoder);
  libflac.FLAC__stream_encoder_delete(encoder);
  return Buffer.concat(parts);
}
