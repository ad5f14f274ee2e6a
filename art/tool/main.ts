import { existsSync, mkdirSync } from 'node:fs';
import { basename, join, resolve } from 'node:path';
import sharp from 'sharp';
import { picturesIn } from '../../src/stage/shown.ts';
import { drawAll } from './crew.ts';
import { exportAll } from './export.ts';
import { wordPath } from './letters.ts';
import { numbersIn } from './matrix.ts';
import { clearProgress } from './progress.ts';
import { drawingOf } from './render.ts';
import { type Frame, readSheet } from './sheet.ts';
import { shelf } from './source.ts';

const USAGE = `npm run art                                    exports what has changed
npm run art -- look SHEET OUT.png [LOOK or -] [SCALE] ["X Y WIDTH HEIGHT"]
npm run art -- pictures SHEET FOLDER [ID ...]
npm run art -- letters "WORDS" SIZE [bold] [arc=RADIUS]`;

const PROJECT = join(import.meta.dirname, '../..');
const ART = join(PROJECT, 'art');

/** By its name, or by the path of a sketch that lies elsewhere and borrows from the game's sheets. */
const openSheet = (name: string) =>
  readSheet(existsSync(name) ? resolve(name) : `${basename(name, '.svg')}.svg`, shelf(ART));

const say = (lines: string[]) => lines.length > 0 && console.log(lines.join('\n'));

/** The game's code may not load while somebody is writing it. */
async function measure() {
  try {
    const { content } = await import('../../src/content.ts');
    const { scenes } = await import('../../src/controller/scenes.ts');
    return picturesIn(content, scenes);
  } catch (error) {
    clearProgress();
    console.log(`The game's code does not load, so pictures keep their sharpness: ${error}`);
    return undefined;
  }
}

async function exportChanges() {
  const start = Date.now();
  const folders = {
    art: ART,
    images: join(PROJECT, 'www/images'),
    places: join(PROJECT, 'src/library/places.json'),
    stamps: join(PROJECT, 'src/shell/stamps.json'),
    cache: join(PROJECT, 'node_modules/.cache/pictures.json'),
    done: join(PROJECT, 'node_modules/.cache/sheets'),
  };
  const isNewClone = !existsSync(folders.cache);
  const { drawn, cut, problems, bytes } = await exportAll(folders, measure);
  // Some pictures are cut off on purpose. That is news to their painter only.
  if (!isNewClone) say(cut);
  say(problems.map((problem) => `PROBLEM in ${problem}`));
  // Other commands run this one first, and mostly there is nothing to tell.
  if (drawn > 0) {
    const seconds = ((Date.now() - start) / 1000).toFixed(1);
    console.log(`${drawn} pictures made in ${seconds} s; all are ${(bytes / 1e6).toFixed(1)} MB.`);
  }
  process.exitCode = problems.length > 0 ? 1 : 0;
}

function look(name: string, file: string, wanted = '-', scale = '3', part?: string) {
  const sheet = openSheet(name);
  const shown = sheet.looks[wanted];
  if (wanted !== '-' && !shown)
    throw new Error(
      `${sheet.name} has no look "${wanted}", but ${Object.keys(sheet.looks).join(', ') || 'none'}.`,
    );
  const art = sheet.art(shown);
  const frame = part ? (numbersIn(part) as Frame) : sheet.frame;
  const [width, height] = frame.slice(2).map((side) => Math.round(side * Number(scale)));
  return sharp(drawingOf(art, frame, width as number, height as number), { unlimited: true })
    .flatten({ background: '#F3EEE2' })
    .png()
    .toFile(file);
}

async function exportSheet(name: string, folder: string, ids: string[]) {
  mkdirSync(folder, { recursive: true });
  const drawings = openSheet(name)
    .pictures.filter(({ id }) => ids.length === 0 || ids.includes(id))
    .map(({ id, frame, size, art }) => ({
      id,
      frame,
      size,
      art: art(),
      file: resolve(folder, `${id}.png`),
    }));
  await drawAll(drawings, ({ id, size }, { cut = [], error }) => {
    const remark = error ? `PROBLEM: ${error}` : cut.length ? `cut off: ${cut.join(', ')}` : '';
    console.log(`${id} ${size.join(' x ')} ${remark}`);
  });
}

function printLetters(words: string, size: string, options: string[]) {
  const arc = options.find((option) => option.startsWith('arc='))?.slice('arc='.length);
  const { d, width } = wordPath(words, Number(size), {
    bold: options.includes('bold'),
    arc: Number(arc ?? 0),
  });
  console.log(d);
  console.error(`${Math.round(width)} wide`);
}

const [command, first, second, ...rest] = process.argv.slice(2);
if (command === undefined) await exportChanges();
else if (command === 'look' && first && second) await look(first, second, ...rest);
else if (command === 'pictures' && first && second) await exportSheet(first, second, rest);
else if (command === 'letters' && first && second) printLetters(first, second, rest);
else {
  console.error(USAGE);
  process.exitCode = 1;
}
