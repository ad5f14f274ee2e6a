import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { decibels, peak, RATE, type Signal, seconds } from './dsp/signal.ts';
import { level } from './master.ts';
import { encode } from './mp3.ts';
import { loudnessFor, render } from './render.ts';
import { fileOf, script } from './script.ts';

/** What the player must know of a file: how long the sound in it is, and where it begins. */
export interface Row {
  file: string;
  seconds: number;
  delay: number;
  /** When the last of it has been heard: a short line ends before its time is up. */
  heard: number;
}

const micro = (value: number): number => Number(value.toFixed(6));

function heardOf(sound: Signal): number {
  const faint = peak(sound) * decibels(-35);
  return (sound.findLastIndex((value) => Math.abs(value) > faint) + 1) / RATE;
}

/** One of the processes that `make.ts` starts: makes each sound that it is told the id of. */
process.on('message', async ({ id, folder }: { id: string; folder: string }) => {
  const cue = script.find((other) => other.id === id);
  if (!cue) throw new Error(`The script has no sound named ${id}.`);
  const sound = level(await render(cue), loudnessFor(cue));
  const { bytes, delay } = encode(sound, cue);
  writeFileSync(join(folder, fileOf(id)), bytes);
  const row: Row = {
    file: fileOf(id),
    seconds: micro(seconds(sound)),
    delay: micro(delay),
    heard: micro(heardOf(sound)),
  };
  process.send?.(row);
});
