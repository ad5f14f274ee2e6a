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
  /** The captions with these words, each by its sheet and frame: `texb_2ndlevel 3`. */
  captions: string[];
}

/** `texb_2ndlevel 3, 4; texb_teacher 0` */
const captionsIn = (column: string) =>
  column.split('; ').flatMap((part) => {
    const [sheet, ...frames] = part.split(/,? /);
    return frames.map((frame) => `${sheet} ${frame}`);
  });

export const script: Cue[] = readFileSync(join(import.meta.dirname, 'script.tsv'), 'utf8')
  .trim()
  .split('\n')
  .slice(1)
  .map((line) => {
    const [id, kind, speaker, text, seconds = '', loop, caption = ''] = line.split('\t');
    return {
      id,
      kind,
      speaker,
      text,
      seconds: Number(seconds.replace('~', '')),
      loop,
      captions: captionsIn(caption),
    } as Cue;
  });

/** The file of a sound: its id with a capital first letter. */
export const fileOf = (id: string): string => `${id.charAt(0).toUpperCase()}${id.slice(1)}.mp3`;
