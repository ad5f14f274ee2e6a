/*
 * Records the script's voice cues one after another with a single opened model, and writes each as
 * a FLAC file named after its id, replacing an earlier take.
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { script } from '../script.ts';
import { flac } from './flac.ts';
import { perform } from './lines.ts';
import { MODEL_RATE, openModel } from './model.ts';
import { wordless } from './wordless.ts';

/** Records the lines whose ids are given, or all. */

const folder = join(import.meta.dirname, '../takes');
const wanted = process.argv.slice(2);

mkdirSync(folder, { recursive: true });
const model = await openModel();
for (const cue of script.filter(({ kind }) => kind === 'voice')) {
  if (wanted.length && !wanted.includes(cue.id)) continue;
  // An entry in `wordless` goes first and sees neither the cue's text nor its time.
  const take = await (wordless[cue.id]?.(model) ?? perform(model, cue));
  writeFileSync(join(folder, `${cue.id}.flac`), await flac(take, MODEL_RATE));
  console.log(`${cue.id} ${(take.length / MODEL_RATE).toFixed(2)} s`);
}
