// Keeps the game's pictures and the table of their places in step with the sheets.
import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import { isDeepStrictEqual } from 'node:util';
import sharp from 'sharp';
import { fileNameOf } from '../../src/shell/picture-files.ts';
import type { Box } from '../../src/stage/box.ts';
import type { Matrix } from '../../src/stage/matrix.ts';
import { areaOf, drawAll } from './crew.ts';
import type { Drawing } from './draw.ts';
import { readJson, stampOf, writeTable, writeWhole } from './files.ts';
import { type Listed, readList } from './list.ts';
import { pixelsFor } from './pixels.ts';
import { begin, clearProgress } from './progress.ts';
import { pixelsToSheet, readSheet, type SheetPicture } from './sheet.ts';
import { shelf } from './source.ts';

/** Where a picture sits: matrices from its pixels to the points of its sheet. */
interface Place {
  size: [width: number, height: number];
  /** Missing where no sheet draws the picture, which the export tells as a problem. */
  sheet?: string;
  /** What the picture covers in the coordinates of its own group: x, y, width, height. */
  frame?: number[];
  at?: Matrix;
  /** The same for each further `<use>` of the picture in its sheet. */
  also?: Matrix[];
  /** Where a picture that is mostly clear has anything to show. */
  ink?: Box[] | undefined;
}

interface Folders {
  /** The sheets, and the list of pictures. */
  art: string;
  images: string;
  /** The table of places. */
  places: string;
  /** The table of the stamps in the pictures' addresses. */
  stamps: string;
  /** Remembers what each file was made from. */
  cache: string;
  /** Remembers the sheets from which all was made without a fault. */
  done: string;
}

interface Job extends Drawing {
  id: string;
  sheet: string;
  /** Names what the file is made from. */
  mark: string;
  scale: number;
}

type Found = SheetPicture & { sheet: string };

/** What a file was made from, and how large the game showed it then. */
interface Made {
  mark: string;
  stamp: number | undefined;
  ink: Place['ink'];
  scale: number;
}

/** The largest scale at which the game's scenes show each picture. */
type Scales = ReadonlyMap<string, number> | undefined;

/** Nothing if the scales can't be told now. */
type Measure = () => Promise<Scales>;

/** Changes with the code and the libraries that draw, so that a better tool draws everything anew. */
const toolMark = () => {
  const hash = createHash('sha1').update(JSON.stringify(sharp.versions));
  for (const file of ['calm.ts', 'draw.ts', 'encode.ts', 'ink.ts', 'pixels.ts', 'render.ts'])
    hash.update(readFileSync(join(import.meta.dirname, file)));
  return hash.digest('hex');
};

/** Changes with any sheet, and with the list. */
function sheetsMark(folder: string) {
  const hash = createHash('sha1').update(toolMark());
  for (const file of readdirSync(folder).sort())
    if (/\.(svg|tsv)$/.test(file)) hash.update(file).update(readFileSync(join(folder, file)));
  return hash.digest('hex');
}

/** All pictures of all sheets, and what is wrong with the sheets. */
function readSheets(folder: string, list: Listed[]) {
  const problems: string[] = [];
  const broken = new Set<string>();
  const found = new Map<string, Found>();
  const listed = new Map(list.map((entry) => [entry.id, entry]));
  const open = shelf(folder);
  for (const file of readdirSync(folder).sort()) {
    if (!file.endsWith('.svg')) continue;
    const sheet = basename(file, '.svg');
    try {
      for (const picture of readSheet(file, open).pictures) {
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

export async function exportAll(folders: Folders, measure: Measure) {
  const list = readList(join(folders.art, 'pictures.tsv'));
  const fileOf = (id: string) => join(folders.images, fileNameOf(id));
  const contentOf = (id: string) =>
    existsSync(fileOf(id)) ? readFileSync(fileOf(id)) : Buffer.alloc(0);

  const filesNow = () => {
    const files = list.map(({ id }) => [id, contentOf(id)] as const);
    const stamps = Object.fromEntries(files.map(([id, file]) => [id, stampOf(file)]));
    return { stamps, bytes: files.reduce((sum, [, file]) => sum + file.length, 0) };
  };

  // To measure the game's scenes takes seconds, and mostly nobody has touched a sheet.
  const mark = sheetsMark(folders.art);
  if (existsSync(folders.done) && readFileSync(folders.done, 'utf8') === mark) {
    const { stamps, bytes } = filesNow();
    if (existsSync(folders.places) && isDeepStrictEqual(stamps, readJson(folders.stamps)))
      return { drawn: 0, cut: [], problems: [], bytes };
  }

  const { found, problems, broken } = readSheets(folders.art, list);

  const earlier = readJson<Place>(folders.places);
  const places: Record<string, Place> = {};
  for (const { id, size } of list) {
    const [picture, before] = [found.get(id), earlier[id]];
    // A picture stays as it was until its sheet can be read again.
    const kept = before?.sheet && broken.has(before.sheet) ? before : { size };
    places[id] = picture ? { ...placeOf(picture), ink: before?.ink } : kept;
  }
  writeTable(folders.places, places);
  for (const { id, sheet } of list) {
    if (broken.has(sheet)) continue;
    const home = places[id]?.sheet;
    if (!home) problems.push(`${sheet}: nothing draws ${id}.`);
    else if (home !== sheet)
      problems.push(`pictures.tsv: ${id} is drawn in ${home}, and the list says "${sheet}".`);
  }

  const arts: { entry: Listed; picture: Found; art: string }[] = [];
  for (const entry of list) {
    const picture = found.get(entry.id);
    try {
      if (picture) arts.push({ entry, picture, art: picture.art() });
    } catch (error) {
      problems.push(`${picture?.sheet}: ${(error as Error).message}`);
    }
  }

  const tool = toolMark();
  /** What must be drawn anew, by the scales as far as they are known. */
  const staleAt = (shown?: Scales): Job[] => {
    // Read each time, since another run may draw meanwhile.
    const made = readJson<Made>(folders.cache);
    const jobs = arts.map(({ entry, picture, art }): Job => {
      const { id } = entry;
      const scale = (shown ? shown.get(id) : made[id]?.scale) ?? entry.scale;
      const { sheet, frame, size } = picture;
      const drawing = { art, frame, size: pixelsFor(size, scale) };
      const mark = createHash('sha1')
        .update(JSON.stringify([tool, drawing]))
        .digest('hex');
      return { ...drawing, id, sheet, file: fileOf(id), mark, scale };
    });
    // By the stamp as well: the other run may have put an older drawing there.
    return jobs.filter(
      ({ id, mark }) => made[id]?.mark !== mark || made[id].stamp !== stampOf(contentOf(id)),
    );
  };

  // To measure takes seconds, so whoever has to wait long is told before.
  const show = begin(staleAt().length, 'pictures');
  // Only now: the clips take their poses from the table of places.
  const stale = staleAt(await measure());

  const cut: string[] = [];
  const fresh: Record<string, Made> = {};
  const pixels = stale.reduce((sum, job) => sum + areaOf(job), 0);
  let pixelsDrawn = 0;
  await drawAll(stale, (job, drawn) => {
    const { id, sheet, mark, scale } = job;
    // The largest come first: counted one by one, they would seem to take for ever.
    pixelsDrawn += areaOf(job);
    show(pixelsDrawn / pixels);
    if (drawn.error) problems.push(`${sheet}: ${id} can't be drawn. ${drawn.error}`);
    else fresh[id] = { mark, scale, stamp: drawn.stamp, ink: drawn.ink };
    if (drawn.cut?.length) cut.push(`${sheet}: ${id} is cut off: ${drawn.cut.join(', ')}`);
  });
  clearProgress();
  const allMade = { ...readJson<Made>(folders.cache), ...fresh };
  writeTable(folders.cache, allMade);
  for (const [id, place] of Object.entries(places)) place.ink = allMade[id]?.ink;
  writeTable(folders.places, places);

  const { stamps, bytes } = filesNow();
  writeTable(folders.stamps, stamps);
  writeWhole(folders.done, problems.length === 0 ? mark : '');
  return { drawn: stale.length, cut: cut.sort(), problems, bytes };
}
