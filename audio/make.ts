/*
 * Checks the ids from the command line against the script, shares the sounds out among child
 * processes and writes their rows to `table.json`. A process holds one id at a time, answers with
 * its row and is then sent the next. The table is written only when they are through, so a worker
 * that exits with an error code leaves the old one as it was.
 */
import { fork } from 'node:child_process';
import { existsSync, mkdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { join } from 'node:path';
import { begin, clearProgress } from '../art/tool/progress.ts';
import { fileOf, script } from './script.ts';
import type { Row } from './worker.ts';

/** Makes the sounds of the game: all of them, or those whose ids are given. */

const folder = join(import.meta.dirname, '../www/sounds');
const table = join(import.meta.dirname, '../src/sound/table.json');

/** Every processor takes the next sound from the list as soon as it is free. */
async function make(ids: string[]): Promise<Record<string, Row>> {
  const rows: Record<string, Row> = {};
  const waiting = [...ids];
  const show = begin(ids.length, 'sounds');
  const work = (): Promise<void> =>
    new Promise((done, fail) => {
      const worker = fork(join(import.meta.dirname, 'worker.ts'));
      // The sound this worker has in hand: the answer is filed under it, and an error names it, so
      // a second id may only be sent after the first is answered.
      let id: string | undefined;
      const next = (): void => {
        id = waiting.shift();
        if (id) worker.send({ id, folder });
        else worker.disconnect();
      };
      worker.on('message', (row: Row) => {
        rows[id as string] = row;
        show(Object.keys(rows).length / ids.length);
        next();
      });
      worker.on('exit', (code) => (code ? fail(new Error(`${id} could not be made.`)) : done()));
      next();
    });
  await Promise.all(Array.from({ length: Math.min(ids.length, availableParallelism()) }, work));
  return rows;
}

const ids = script.map(({ id }) => id);
const wanted = process.argv.slice(2);
const strange = wanted.filter((id) => !ids.includes(id));
if (strange.length) throw new Error(`The script has no sound named ${strange.join(', ')}.`);

mkdirSync(folder, { recursive: true });
const known = existsSync(table) ? JSON.parse(readFileSync(table, 'utf8')) : {};
const made = await make(wanted.length ? wanted : ids);
/**
 * Rows follow the order of the script. A sound not made this time keeps its known row, and ids
 * that have left the script drop out.
 */
const rows = Object.fromEntries(ids.map((id) => [id, made[id] ?? known[id]]));
writeFileSync(table, `${JSON.stringify(rows, null, 2)}\n`);

const bytes = ids.reduce((sum, id) => sum + statSync(join(folder, fileOf(id))).size, 0);
clearProgress();
console.log(`${Object.keys(made).length} made; all ${ids.length}: ${(bytes / 1e6).toFixed(2)} MB`);
