// Keeps the game's pictures and the table of their places in step with the sheets.
import { createHash } from 'node:crypto';
import {
  existsSync,
  mkdirSync,
  readdirSync,
  readFileSync,
  renameSync,
  statSync,
  writeFileSync,
} from 'node:fs';
import { basename, dirname, join } from 'node:path';
import { jpegs } from '../../src/shell/manifest.ts';
import type { Matrix } from '../../src/stage/matrix.ts';
import { drawAll } from './crew';
import type { Drawing } from './draw';
import { type Listed, readList } from './list';
import { pixelsToSheet, readSheet, type SheetPicture } from './sheet';
import { standIn } from './stand-in';

/** Where a picture sits: matrices from its pixels to the points of its sheet. */
export interface Place {
  size: [width: number, height: number];
  /** Missing while no sheet draws the picture. */
  sheet?: string;
  /** What the picture covers in the coordinates of its own group: x, y, width, height. */
  frame?: number[];
  at?: Matrix;
  /** The same for each further `<use>` of the picture in its sheet. */
  also?: Matrix[];
}

export interface Folders {
  /** The sheets, and the list of pictures. */
  art: string;
  images: string;
  /** The table of places. */
  places: string;
  /** Remembers what each file was made from. */
  cache: string;
}

interface Job extends Drawing {
  id: string;
  sheet: string;
  /** Names what the file is made from. */
  mark: string;
}

type Found = SheetPicture & { sheet: string };

const readJson = <T>(file: string): Record<string, T> =>
  existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')) : {};

function writeIfNew(file: string, text: string) {
  if (existsSync(file) && readFileSync(file, 'utf8') === text) return;
  mkdirSync(dirname(file), { recursive: true });
  // Moved into place whole, since others may read it or run this tool meanwhile.
  const draft = `${file}.${process.pid}`;
  writeFileSync(draft, text);
  renameSync(draft, file);
}

/** Changes with the code that draws, so that a better tool draws everything anew. */
const toolMark = () => {
  const hash = createHash('sha1');
  for (const file of ['draw.ts', 'render.ts', 'stand-in.ts'])
    hash.update(readFileSync(join(import.meta.dirname, file)));
  return hash.digest('hex');
};

/** All pictures of all sheets, and what is wrong with the sheets. */
export function readSheets(folder: string, list: Listed[]) {
  const problems: string[] = [];
  const broken = new Set<string>();
  const found = new Map<string, Found>();
  const listed = new Map(list.map((entry) => [entry.id, entry]));
  for (const file of readdirSync(folder).sort()) {
    if (!file.endsWith('.svg')) continue;
    const sheet = basename(file, '.svg');
    try {
      for (const picture of readSheet(join(folder, file)).pictures) {
        const entry = listed.get(picture.id);
        if (!entry) {
          problems.push(`${sheet}: the game has no picture ${picture.id}.`);
          continue;
        }
        if (!entry.isSizeOpen && picture.size.join() !== entry.size.join()) {
          problems.push(
            `${sheet}: ${picture.id} must be ${entry.size.join(' x ')}, not ${picture.size.join(' x ')}.`,
          );
          picture.size = entry.size;
        }
        // A hand may stand in several figures. The sheet that the list names is its home, else the first.
        if (!found.has(picture.id) || entry.sheet === sheet)
          found.set(picture.id, { ...picture, sheet });
      }
    } catch (error) {
      broken.add(sheet);
      problems.push(`${sheet}: ${(error as Error).message}`);
    }
  }
  return { found, problems, broken };
}

const rounded = (matrix: Matrix) => matrix.map((value) => Number(value.toFixed(6))) as Matrix;

const placeOf = (picture: Found): Place => ({
  sheet: picture.sheet,
  size: picture.size,
  frame: picture.frame,
  at: rounded(pixelsToSheet(picture, picture.place)),
  ...(picture.also.length > 0 && {
    also: picture.also.map((place) => rounded(pixelsToSheet(picture, place))),
  }),
});

export async function exportAll(folders: Folders) {
  const list = readList(join(folders.art, 'pictures.tsv'));
  const { found, problems, broken } = readSheets(folders.art, list);
  const earlier = readJson<Place>(folders.places);
  const marks = readJson<string>(folders.cache);
  const fileOf = (id: string) => join(folders.images, `${id}.${jpegs.has(id) ? 'jpg' : 'png'}`);
  const tool = toolMark();
  const jobFor = (id: string, sheet: string, drawing: Omit<Drawing, 'file'>): Job => ({
    ...drawing,
    id,
    sheet,
    file: fileOf(id),
    mark: createHash('sha1')
      .update(JSON.stringify([tool, drawing.art, drawing.frame, drawing.size]))
      .digest('hex'),
  });
  const standInFor = (entry: Listed) => jobFor(entry.id, entry.sheet, standIn(entry));

  const places: Record<string, Place> = {};
  const jobs: Job[] = [];
  const missing: Listed[] = [];

  for (const entry of list) {
    const { id } = entry;
    const picture = found.get(id);
    const before = earlier[id];
    if (picture) {
      places[id] = placeOf(picture);
      try {
        const { sheet, frame, size } = picture;
        jobs.push(jobFor(id, sheet, { art: picture.art(), frame, size }));
      } catch (error) {
        problems.push(`${picture.sheet}: ${(error as Error).message}`);
      }
    } else if (before?.sheet && broken.has(before.sheet)) {
      places[id] = before; // until its sheet can be read again
    } else {
      places[id] = { size: entry.size };
      missing.push(entry);
      jobs.push(standInFor(entry));
    }
  }
  writeIfNew(
    folders.places,
    `{\n${Object.entries(places)
      .map(([id, place]) => `${JSON.stringify(id)}: ${JSON.stringify(place)}`)
      .join(',\n')}\n}\n`,
  );

  mkdirSync(folders.images, { recursive: true });
  const cut: string[] = [];
  const drawJobs = (all: Job[]) =>
    drawAll(all, (job, drawn) => {
      if (drawn.error) problems.push(`${job.sheet}: ${job.id} can't be drawn. ${drawn.error}`);
      else marks[job.id] = job.mark;
      if (drawn.cut?.length)
        cut.push(`${job.sheet}: ${job.id} is cut off: ${drawn.cut.join(', ')}`);
    });
  const stale = jobs.filter(({ id, file, mark }) => marks[id] !== mark || !existsSync(file));
  await drawJobs(stale);
  await drawJobs(list.filter(({ id }) => !existsSync(fileOf(id))).map(standInFor));
  writeIfNew(folders.cache, JSON.stringify(marks));

  return {
    drawn: stale.length,
    missing,
    cut: cut.sort(),
    problems,
    bytes: list.reduce(
      (sum, { id }) => sum + (statSync(fileOf(id), { throwIfNoEntry: false })?.size ?? 0),
      0,
    ),
  };
}
