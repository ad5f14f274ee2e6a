import { existsSync, mkdirSync, writeFileSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { drawAll } from './crew';
import { exportAll, readSheets } from './export';
import { wordPath } from './letters';
import { readList } from './list';
import { numbersIn } from './matrix';
import { render } from './render';
import { type Frame, readSheet, showOnly } from './sheet';

const USAGE = `npm run art                                    exports what has changed
npm run art -- --missing                       lists the pictures that no sheet draws yet
npm run art -- look SHEET OUT.png [LOOK or -] [SCALE] ["X Y WIDTH HEIGHT"]
npm run art -- pictures SHEET FOLDER [ID ...]
npm run art -- letters "WORDS" SIZE [bold] [arc=RADIUS]`;

const PROJECT = join(import.meta.dirname, '../..');
const ART = join(PROJECT, 'art');

const sheetFile = (name: string) =>
  existsSync(name) ? name : join(ART, name.endsWith('.svg') ? name : `${name}.svg`);

const say = (lines: string[]) => lines.length > 0 && console.log(lines.join('\n'));

async function exportChanges() {
  const start = Date.now();
  const { drawn, missing, cut, problems, bytes } = await exportAll({
    art: ART,
    images: join(PROJECT, 'www/images'),
    places: join(PROJECT, 'src/library/places.json'),
    cache: join(PROJECT, 'node_modules/.cache/art.json'),
  });
  say(cut);
  say(problems.map((problem) => `PROBLEM in ${problem}`));
  console.log(
    `${drawn} pictures made in ${((Date.now() - start) / 1000).toFixed(1)} s; all are ${(bytes / 1e6).toFixed(1)} MB. ` +
      `${missing.length ? `${missing.length} are not yet drawn (--missing lists them).` : ''}`,
  );
  process.exitCode = problems.length > 0 ? 1 : 0;
}

function listMissing() {
  const list = readList(join(ART, 'pictures.tsv'));
  const { found } = readSheets(ART, list);
  const missing = list
    .filter(({ id }) => !found.has(id))
    .sort((a, b) => a.sheet.localeCompare(b.sheet));
  say(missing.map(({ id, sheet, size, shows }) => [sheet, id, size.join(' x '), shows].join('\t')));
}

function look(name: string, file: string, wanted = '-', scale = '3', part?: string) {
  const sheet = readSheet(sheetFile(name));
  const shown = sheet.looks[wanted];
  if (wanted !== '-' && !shown)
    throw new Error(
      `${sheet.name} has no look "${wanted}", but ${Object.keys(sheet.looks).join(', ') || 'none'}.`,
    );
  const art = shown ? showOnly(sheet.art, (id) => shown.includes(id)) : sheet.art;
  // The whole sheet is drawn and the part cut out of it: the renderer fails on clipped groups outside its view.
  const zoom = Number(scale);
  const [x, y, width, height] = part ? (numbersIn(part) as Frame) : sheet.frame;
  const [left, top] = [(x - sheet.frame[0]) * zoom, (y - sheet.frame[1]) * zoom].map(
    Math.round,
  ) as [number, number];
  const crop = {
    left,
    top,
    right: left + Math.round(width * zoom),
    bottom: top + Math.round(height * zoom),
  };
  const options = { background: '#F3EEE2', crop };
  const image = render(art, sheet.frame, sheet.frame[2] * zoom, sheet.frame[3] * zoom, options);
  writeFileSync(file, image.asPng());
}

async function exportSheet(name: string, folder: string, ids: string[]) {
  mkdirSync(folder, { recursive: true });
  const drawings = readSheet(sheetFile(name))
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
else if (command === '--missing') listMissing();
else if (command === 'look' && first && second) look(first, second, ...rest);
else if (command === 'pictures' && first && second) await exportSheet(first, second, rest);
else if (command === 'letters' && first && second) printLetters(first, second, rest);
else {
  console.error(USAGE);
  process.exitCode = 1;
}
