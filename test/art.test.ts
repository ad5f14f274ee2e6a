import { mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import sharp from 'sharp';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { exportAll } from '../art/tool/export.ts';
import { apply } from '../src/stage/matrix.ts';

// An arm of 20 x 40 points stands at 100,50 and is turned by 90 degrees; its twin is mirrored at x = 60.
const FIGURE = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 200 100">
  <g transform="translate(100 50)"><g transform="rotate(90)">
    <g id="arm" data-frame="-10 0 20 40" data-size="40 160"><rect x="-8" y="2" width="16" height="60"/></g>
  </g></g>
  <g transform="translate(60 0) scale(-1 1)"><use href="#arm" x="5"/></g>
  <g id="torn" data-frame="0 0 10 10" data-size="10 10"><use href="#nothing"/></g>
</svg>`;

const LIST = `id	width	height	sheet	chapter	shows
arm	40	160	figure	home	An arm
torn	10	10	figure	home	Refers to a shape that isn't there
leaf	~30	~17	plants	forest	A leaf that nobody has drawn
`;

// Each export starts a process, which takes its time on a busy machine.
vi.setConfig({ testTimeout: 30_000, hookTimeout: 30_000 });

let folder: string;
let first: Awaited<ReturnType<typeof exportAll>>;
const exportFixture = () =>
  exportAll({
    art: join(folder, 'art'),
    images: join(folder, 'images'),
    places: join(folder, 'places.json'),
    cache: join(folder, 'cache.json'),
  });
const places = () => JSON.parse(readFileSync(join(folder, 'places.json'), 'utf8'));

// One export serves all tests; only the last one changes the sheet.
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
  expect(apply(arm.at, 0, 0)).toEqual([100, 40]);
  expect(apply(arm.at, 40, 160)).toEqual([60, 60]);
  expect(arm.also).toHaveLength(1);
  expect(apply(arm.also[0], 0, 0)).toEqual([65, 0]);
  expect(apply(arm.also[0], 40, 160)).toEqual([45, 40]);
  expect(leaf).toEqual({ size: [30, 17] });
});

test('every picture gets a file of its size, and faults are named', async () => {
  const { cut, problems, missing } = first;
  const sizes = await Promise.all(
    ['arm', 'torn', 'leaf'].map(async (id) => {
      const { width, height } = await sharp(join(folder, `images/${id}.png`)).metadata();
      return [width, height];
    }),
  );
  expect(sizes).toEqual([
    [40, 160],
    [10, 10],
    [30, 17],
  ]);
  expect(cut).toEqual(['figure: arm is cut off: bottom']);
  expect(problems).toEqual([expect.stringMatching(/figure: torn .*#nothing/)]);
  expect(missing.map(({ id }) => id)).toEqual(['leaf']);
});

test('only what has changed is drawn anew, and a broken sheet keeps its pictures', async () => {
  expect((await exportFixture()).drawn).toBe(0);
  writeFileSync(join(folder, 'art/figure.svg'), FIGURE.replace('width="16"', 'width="15"'));
  expect((await exportFixture()).drawn).toBe(1);
  const before = [readFileSync(join(folder, 'images/arm.png')), places()];
  writeFileSync(join(folder, 'art/figure.svg'), FIGURE.replace('</g></g>', '</g>'));
  const { drawn, problems } = await exportFixture();
  expect([drawn, problems.length]).toEqual([0, 1]);
  expect([readFileSync(join(folder, 'images/arm.png')), places()]).toEqual(before);
});
