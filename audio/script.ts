import { readFileSync } from 'node:fs';
import { join } from 'node:path';

type Kind = 'voice' | 'effect' | 'music' | 'ambience';

/** One sound of the game, as `script.tsv` tells it. */
export interface Cue {
  id: string;
  kind: Kind;
  speaker: string;
  /** The words that are said, or what the sound is like. */
  text: string;
  seconds: number;
  /** Whether it runs round without a seam; `both` is played once, too, and begins and ends quietly. */
  loop: 'no' | 'yes' | 'both';
}

export const script: Cue[] = readFileSync(join(import.meta.dirname, 'script.tsv'), 'utf8')
  .trim()
  .split('\n')
  .slice(1)
  .map((line) => {
    const [id, kind, speaker, text, seconds = '', loop] = line.split('\t');
    return { id, kind, speaker, text, seconds: Number(seconds.replace('~', '')), loop } as Cue;
  });

/** The file of a sound: its id with a capital first letter. */
export const fileOf = (id: string): string => `${id.charAt(0).toUpperCase()}${id.slice(1)}.mp3`;
