/*
 * Runs the whole export on a small art folder: a sheet and a list go in, and picture files, a
 * table of places, stamps and a report of faults come out. One temporary folder serves all of
 * these tests, and the later ones depend on their order, since they find the sheets, files and
 * stamps that earlier ones left. Other tests look at the size of files, at the weight and colours
 * of the game's own pictures, and at drawing a picture only where it has ink.
 */
import { mkdirSync, mkdtempSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { createCanvas } from '@napi-rs/canvas';
import sharp from 'sharp';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { exportAll } from '../art/tool/export.ts';
import { inkOf } from '../art/tool/ink.ts';
import { pixelsFor } from '../art/tool/pixels.ts';
import { manifest } from '../src/shell/manifest.ts';
import { sizeOf } from '../src/stage/box.ts';
import type { Context, MakeCanvas, Source } from '../src/stage/canvas.ts';
import { apply } from '../src/stage/matrix.ts';
import { Stage } from '../src/stage/stage.ts';
import type { SymbolSource } from '../src/stage/symbol.ts';

// An arm of 20 x 40 points stands at 100,50 and is turned by 90 degrees; its twin is mirrored at x = 60.
const FIGURE = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 200 100">
  <g transform="translate(100 50)"><g transform="rotate(90)">
    <g id="arm" data-frame="-10 0 20 40" data-size="40 160"><rect x="-8" y="2" width="16" height="60"/></g>
  </g></g>
  <g transform="translate(60 0) scale(-1 1)"><use href="#arm" x="5"/></g>
  <g id="torn" data-frame="0 0 10 10" data-size="10 10"><use href="#nothing"/></g>
  <radialGradient id="fade"><stop stop-color="#fff"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></radialGradient>
  <g id="glow" data-frame="0 0 10 10" data-size="200 200"><circle cx="5" cy="5" r="5" fill="url(#fade)"/></g>
</svg>`;

/**
 * Tabs part the columns. No sheet draws `leaf`, so its row alone gives its size, and the ~ before
 * each number is gone in the table of places.
 */
const LIST = `id	width	height	sheet	chapter	shows
arm	40	160	figure	home	An arm
torn	10	10	figure	home	Refers to a shape that isn't there
glow	200	200	figure	home	Has no edge
leaf	~30	~17	plants	forest	A leaf that nobody has drawn
`;

let folder: string;
let first: Awaited<ReturnType<typeof exportAll>>;
const SHOWN = new Map([['arm', 2 / 3]]);
/**
 * The measurer is handed in, so that a test can count its calls or let it return undefined, as it
 * does when the game does not load. By default it knows a scale for `arm` alone.
 */
const exportFixture = (measure = async (): Promise<typeof SHOWN | undefined> => SHOWN) =>
  exportAll(
    {
      art: join(folder, 'art'),
      images: join(folder, 'images'),
      places: join(folder, 'places.json'),
      stamps: join(folder, 'stamps.json'),
      cache: join(folder, 'cache.json'),
      done: join(folder, 'done'),
    },
    measure,
  );
const stamps = () => JSON.parse(readFileSync(join(folder, 'stamps.json'), 'utf8'));
const places = () => JSON.parse(readFileSync(join(folder, 'places.json'), 'utf8'));

// One export serves all tests; only the last ones change the sheet.
beforeAll(async () => {
  folder = mkdtempSync(join(tmpdir(), 'art-'));
  mkdirSync(join(folder, 'art'));
  writeFileSync(join(folder, 'art/figure.svg'), FIGURE);
  writeFileSync(join(folder, 'art/pictures.tsv'), LIST);
  first = await exportFixture();
});
afterAll(() => rmSync(folder, { recursive: true }));

test('the table of places leads from the pixels to the sheet, turned and mirrored', () => {
  const { arm, leaf } = places();
  // Pixel 0,0 is the frame's corner -10,0. The turn by 90 degrees takes x,y to -y,x, which gives
  // 0,-10, and the shift by 100,50 makes it 100,40. The far corner 10,40 becomes -40,10 and then
  // 60,60.
  expect(apply(arm.at, 0, 0)).toEqual([100, 40]);
  expect(apply(arm.at, 40, 160)).toEqual([60, 60]);
  expect(arm.also).toHaveLength(1);
  // The twin is shifted by 5 before it is mirrored: corner -10 becomes -5, then 5, then 65. The
  // other side goes from 10 to 15, then -15, then 45.
  expect(apply(arm.also[0], 0, 0)).toEqual([65, 0]);
  expect(apply(arm.also[0], 40, 160)).toEqual([45, 40]);
  expect(leaf).toEqual({ size: [30, 17] });
});

test('every picture gets a file with the pixels that it needs, and faults are named', async () => {
  const { cut, problems } = first;
  const [arm, glow] = await Promise.all(
    ['arm', 'glow'].map((id) => sharp(join(folder, `images/${id}.png`)).metadata()),
  );
  // At the scale 2/3 the 40 x 160 picture needs two file pixels for each of its own. Its rectangle
  // reaches down to y = 62 while the frame ends at 40, so the bottom is cut off; the sides, -8 to
  // 8, fit between -10 and 10.
  expect([arm?.width, arm?.height]).toEqual([80, 320]);
  expect(glow?.width).toBeLessThanOrEqual(200);
  expect(cut).toEqual(['figure: arm is cut off: bottom']);
  expect(problems).toEqual([
    'plants: nothing draws leaf.',
    expect.stringMatching(/figure: torn .*#nothing/),
  ]);
});

// In the first two rows a file gets three times the shown scale: 100 x 4/3 x 3 = 400, and 1200 x
// 1/12 x 3 = 300. The last two stay below that: the background is only doubled, and the flash
// grows about 6.3 times instead of 120, with its shape kept to the nearest pixel.
test.each([
  ['a thing stored too small', [100, 50], 4 / 3, [400, 200]],
  ['a thing stored too large', [1200, 600], 1 / 12, [300, 150]],
  ['a background', [800, 480], 1, [1600, 960]],
  ['a flash that grows beyond all bounds', [300, 200], 40, [1897, 1265]],
] as const)('the file of %s', (_, size, scale, pixels) => {
  expect(pixelsFor([...size], scale)).toEqual(pixels);
});

test('all pictures of the game weigh at most 10.5 MB', () => {
  // A `src` may end in a query, which is no part of the file's name on disk, so it is cut off
  // before the file is looked up.
  const bytesOf = (src: string) =>
    statSync(join(import.meta.dirname, '../www', src.replace(/\?.*/, ''))).size;
  expect(manifest.reduce((sum, { src }) => sum + bytesOf(src), 0)).toBeLessThanOrEqual(10.5e6);
});

/**
 * Multiplies a matrix of three columns by a colour, one sum per row. It serves twice: first for
 * the light that is left, then for what the cones make of it.
 */
const times = (matrix: number[][], [r = 0, g = 0, b = 0]: number[]) =>
  matrix.map(([x = 0, y = 0, z = 0]) => x * r + y * g + z * b);
const CONES = [
  [0.412, 0.536, 0.051],
  [0.212, 0.681, 0.107],
  [0.088, 0.282, 0.63],
];

// What is left of red, green and blue light for eyes without one kind of cone (Machado 2009).
test.each([
  ['red', [0.152, 1.053, -0.205], [0.115, 0.786, 0.099], [-0.004, -0.048, 1.052]],
  ['green', [0.367, 0.861, -0.228], [0.28, 0.673, 0.047], [-0.012, 0.043, 0.969]],
  ['blue', [1.256, -0.077, -0.179], [-0.078, 0.931, 0.148], [0.005, 0.691, 0.304]],
])('a child who is blind to %s tells the three spray cans apart', async (_, ...eyes) => {
  const cans = ['_259a', '_257a', '_258a'].map(async (id) => {
    // All three cans are brought to one size first, so that 48,303 is the same spot on each,
    // however many pixels its file has.
    const can = sharp(join(import.meta.dirname, `../www/images/${id}.png`)).resize(114, 363);
    const body = can.extract({ left: 48, top: 303, width: 1, height: 1 }).removeAlpha().raw();
    // The matrices mix amounts of light, so the bytes are first brought from their gamma curve to
    // linear values: 128 becomes about 0.22, not 0.5. The cube root afterwards brings the result
    // nearer to how bright it looks.
    const light = [...(await body.toBuffer())].map((byte) => (byte / 255) ** 2.2);
    return times(CONES, times(eyes, light)).map(Math.cbrt);
  });
  const looks = await Promise.all(cans);
  // For the first can, `at(-1)` picks the last one, so the three steps go round in a ring and
  // compare every pair. A missing value becomes NaN, which makes the test fail instead of passing
  // unseen.
  const apart = looks.map((one, n) =>
    Math.hypot(...one.map((cone, i) => cone - (looks.at(n - 1)?.[i] ?? Number.NaN))),
  );
  expect(Math.min(...apart)).toBeGreaterThan(0.2);
});

test('pictures keep their pixels while the game does not load, and a spoilt file is made anew', async () => {
  const before = stamps();
  expect((await exportFixture(async () => undefined)).drawn).toBe(0);
  // The sheet is as before, so its stamp still fits; the export has to notice by the file itself
  // that the picture is spoilt. Once it is redrawn, the stamps are the same again.
  writeFileSync(join(folder, 'images/arm.png'), 'older');
  expect((await exportFixture()).drawn).toBe(1);
  expect(stamps()).toEqual(before);
});

test('only what has changed is drawn anew, and a broken sheet keeps its pictures', async () => {
  const { arm, ...others } = stamps();
  expect((await exportFixture()).drawn).toBe(0);
  writeFileSync(join(folder, 'art/figure.svg'), FIGURE.replace('width="16"', 'width="15"'));
  expect((await exportFixture()).drawn).toBe(1);
  expect(stamps().arm).not.toBe(arm);
  expect(stamps()).toMatchObject(others);
  const before = [readFileSync(join(folder, 'images/arm.png')), places()];
  // With one closing tag gone the sheet can't be parsed. That must give a single fault for the
  // whole sheet, while the picture and the places from the last good export stay byte for byte.
  writeFileSync(join(folder, 'art/figure.svg'), FIGURE.replace('</g></g>', '</g>'));
  const { drawn, problems } = await exportFixture();
  expect([drawn, problems.filter((text) => text.startsWith('figure')).length]).toEqual([0, 1]);
  expect([readFileSync(join(folder, 'images/arm.png')), places()]).toEqual(before);
});

test('where no sheet has changed, nothing is measured again', async () => {
  // This mends the sheet that the test before left broken. `torn` now refers to a shape that
  // exists and `leaf` is off the list, so the first export works on a changed sheet and the second
  // on the same one.
  writeFileSync(join(folder, 'art/figure.svg'), FIGURE.replace('#nothing', '#arm'));
  writeFileSync(join(folder, 'art/pictures.tsv'), LIST.replace(/leaf.*\n/, ''));
  const measure = vi.fn(async () => SHOWN);
  await exportFixture(measure);
  await exportFixture(measure);
  expect(measure).toHaveBeenCalledTimes(1);
  writeFileSync(join(folder, 'images/arm.png'), 'older');
  expect((await exportFixture(measure)).drawn).toBe(1);
});

test('a row of the list that names the wrong sheet is told, unless that sheet is broken', async () => {
  // Only the row of `glow` contains this text, so it alone is moved to `lamp`. The full list also
  // brings back the fault about `leaf`, which is filtered out below.
  writeFileSync(join(folder, 'art/pictures.tsv'), LIST.replace('200	figure', '200	lamp'));
  const problems = async () =>
    (await exportFixture()).problems.filter((text) => !text.includes('leaf'));
  expect(await problems()).toEqual([
    'pictures.tsv: glow is drawn in figure, and the list says "lamp".',
  ]);
  // While `lamp` can't be read, nobody can tell whether it draws `glow`. So the sheet's own fault
  // is told, and the one about the row is held back.
  writeFileSync(join(folder, 'art/lamp.svg'), '<svg><g>');
  expect(await problems()).toEqual([expect.stringMatching(/^lamp: /)]);
  rmSync(join(folder, 'art/lamp.svg'));
});

test('who has to wait for many pictures is told so before anything slow begins', async () => {
  const told = vi.spyOn(console, 'error').mockImplementation(() => {});
  const ids = Array.from({ length: 16 }, (_, i) => `dot${i}`);
  const dots = ids.map(
    (id) => `<g id="${id}" data-frame="0 0 2 2" data-size="2 2"><rect width="2" height="2"/></g>`,
  );
  writeFileSync(join(folder, 'art/dots.svg'), `<svg viewBox="0 0 2 2">${dots.join('')}</svg>`);
  const rows = ids.map((id) => `${id}	2	2	dots	home	A dot\n`).join('');
  writeFileSync(join(folder, 'art/pictures.tsv'), LIST + rows);
  const measure = vi.fn(async () => {
    // This check sits inside the measurer so that it runs at the very moment when the slow part
    // begins. It runs again for the single spoilt picture, where the list of calls must still hold
    // just the one message.
    expect(told.mock.calls).toEqual([[expect.stringContaining('16 pictures')]]);
    return SHOWN;
  });
  expect((await exportFixture(measure)).drawn).toBe(16);
  // Now only one, which takes a moment.
  writeFileSync(join(folder, 'images/dot7.png'), 'older');
  expect((await exportFixture(measure)).drawn).toBe(1);
  expect(measure).toHaveBeenCalledTimes(2);
  told.mockRestore();
});

test('of a picture that is mostly clear, little is drawn, and yet all is seen', () => {
  const file = createCanvas(400, 400);
  const pen = file.getContext('2d');
  pen.fillRect(2, 2, 30, 3);
  pen.fillRect(201, 97, 1, 1);
  pen.fillRect(120, 300, 278, 98);
  const ink = inkOf({ pixels: file.data(), width: 400, height: 400 }) ?? [];
  // The strokes cover 27335 of 160000 pixels, about 0.17 of the picture. A sum below 0.25 allows
  // the boxes a little clear space around the ink, but not one box around everything, which would
  // come to nearly 1.
  expect(ink.reduce((sum, box) => sum + sizeOf(box), 0)).toBeLessThan(0.25);

  // Draws the same scene with or without the boxes. Without the argument the stage gets no `inkOf`
  // at all. The photo is turned by 7, so the edges of the boxes run aslant over the pixels.
  const painted = (inkOf?: () => typeof ink) => {
    const stage = new Stage({
      symbols: {
        symbol: (name) => ({ scene: { layers: [{ child: 'photo', at: [90, 9], turn: 7 }] } })[name],
        pictureSize: () => [400, 400],
        ...(inkOf && { inkOf }),
      } as SymbolSource,
      makeCanvas: createCanvas as unknown as MakeCanvas,
    });
    stage.pictures.add('photo', file as unknown as Source);
    stage.addScene('scene');
    stage.step();
    const canvas = createCanvas(800, 480);
    stage.draw(canvas, canvas.getContext('2d') as unknown as Context);
    return canvas.data();
  };
  const [whole, inPieces] = [painted(), painted(() => ink)];
  expect(whole.includes(0)).toBe(true);
  // Aslant edges are blended, so pieces may differ slightly from the whole where they meet. A
  // difference below 16 of 255 passes; a lost stroke would be far more.
  expect(inPieces.every((value, i) => Math.abs(value - (whole[i] as number)) < 16)).toBe(true);
});
