import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { FLACDecoder } from '@wasm-audio-decoders/flac';
import { resample } from './dsp/resample.ts';
import { decibels, peak, RATE, type Signal, samples, seconds, silence } from './dsp/signal.ts';
import type { Cue } from './script.ts';

/** What was recorded for a sound: made in the studio, or spoken by someone into a microphone. */
const takeOf = (id: string): string => join(import.meta.dirname, 'takes', `${id}.flac`);

export async function play({ id, seconds }: Cue): Promise<Signal> {
  if (!existsSync(takeOf(id))) throw new Error(`Nobody has recorded ${id} yet: takes/${id}.flac.`);
  const decoder = new FLACDecoder();
  await decoder.ready;
  const { channelData, sampleRate } = await decoder.decodeFile(readFileSync(takeOf(id)));
  decoder.free();
  return place(id, resample(mono(channelData), sampleRate / RATE), seconds);
}

const mono = (channels: Float32Array[]): Float32Array =>
  channels[0].map(
    (_, i) => channels.reduce((sum, channel) => sum + channel[i], 0) / channels.length,
  );

/** Softer than this beside the loudest moment is a quiet room, not a voice. */
const ROOM = decibels(-40);

/** Seconds that stay of the quiet before the first sound, and behind the last. */
const BEFORE = 0.03;
const BEHIND = 0.03;

/** Clips leave a voice this much more time than the script tells. */
const PATIENCE = 1.1;

/** A take begins with its sound, whenever the speaker did, and fits into the clip that is timed to it. */
export function place(id: string, take: Signal, length: number): Signal {
  const faint = ROOM * peak(take);
  const first = take.findIndex((value) => Math.abs(value) > faint);
  const last = take.findLastIndex((value) => Math.abs(value) > faint);
  const spoken = take.subarray(Math.max(0, first - samples(BEFORE)), last + samples(BEHIND));
  const lasts = seconds(spoken);
  if (lasts > PATIENCE * length) {
    throw new Error(`The take of ${id} lasts ${lasts.toFixed(2)} s, its clip ${length} s.`);
  }
  const out = silence(Math.max(length, lasts));
  out.set(spoken);
  return out;
}
