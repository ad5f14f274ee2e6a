import { readFileSync } from 'node:fs';
import { join } from 'node:path';

/** How each word of the game is said, as `words.txt` tells: "pimbo : p ih1 m b ow0". */
const words = new Map(
  readFileSync(join(import.meta.dirname, 'words.txt'), 'utf8')
    .trim()
    .split('\n')
    .map((line) => line.split(' : ') as [string, string]),
);

/** The sounds of a word; a vowel ends in 1 where the word's weight lies, in 0 elsewhere. */
export function soundsOf(word: string): string[] {
  const sounds = words.get(word);
  if (!sounds) throw new Error(`Nobody can say "${word}": add it to audio/voice/words.txt.`);
  return sounds.split(' ');
}
