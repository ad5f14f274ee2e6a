/*
 * Checks that shapes, styles and gradients borrowed from another SVG sheet keep the meaning they
 * have at home. The cases write small sheets into one temporary folder, read the sheet `table`
 * through a new shelf and take the art of its first picture. Most draw that art on a strip of four
 * pixels and spell the result as one letter per pixel; the later ones compare the art itself, or
 * look at the error that is thrown.
 */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, expect, test } from 'vitest';
import { render } from '../art/tool/render.ts';
import { readSheet } from '../art/tool/sheet.ts';
import { shelf } from '../art/tool/source.ts';

const folder = mkdtempSync(join(tmpdir(), 'sheets-'));
afterAll(() => rmSync(folder, { recursive: true }));

const write = (name: string, art: string) =>
  writeFileSync(join(folder, `${name}.svg`), `<svg viewBox="0 0 4 1">${art}</svg>`);

// All three sheets have a class `skin` and a shape `dot`, and each means another.
const FRUIT = `<style>.skin{fill:url(#ripe)} .leaf{fill:#0f0}</style>
  <linearGradient id="ripe"><stop stop-color="#f00"/></linearGradient>
  <clipPath id="cut"><rect id="dot" width="1" height="1"/></clipPath>
  <g id="both" transform="translate(1 0)">
    <g id="plum" display="none" transform="translate(2 0)" data-frame="0 0 1 1" data-size="1 1">
      <rect class="skin" width="4" height="1" clip-path="url(#cut)"/></g>
    <g id="leaf" data-frame="0 0 1 1" data-size="1 1"><use href="#dot" class="leaf"/></g>
  </g>`;
write(
  'bowl',
  `<style>.skin{fill:#0f0}</style><rect id="dot" x="1" width="1" height="1"/>
  <g id="bowl"><use href="#dot" class="skin"/><use href="fruit.svg#plum"/></g>
  <g id="loop"><use href="bowl.svg#loop"/></g>`,
);

function artOf(inside: string, fruit = FRUIT) {
  // Both sheets are on disk before the new shelf is made, so each call works on its own `fruit`,
  // not on the one of the case before.
  write('fruit', fruit);
  write(
    'table',
    `<style>rect,.skin{fill:#00f}</style><rect id="dot" x="2" width="1" height="1"/>
    <g id="table" data-frame="0 0 4 1" data-size="4 1">${inside}</g>`,
  );
  return readSheet('table.svg', shelf(folder)).pictures[0]?.art() ?? '';
}

test.each([
  ['a hidden picture, in its own coordinates', '<use href="fruit.svg#plum"/>', 'r...'],
  ['a picture where it stands', '<use href="fruit.svg#plum" data-placed=""/>', '...r'],
  ['a group, whose spare pictures stay hidden', '<use href="fruit.svg#both"/>', '.g..'],
  ['a gradient', '<path d="M0 0H2V1H0Z" fill="url(fruit.svg#ripe)"/>', 'rr..'],
  ['what borrows in turn', '<use href="bowl.svg#bowl"/><use href="#dot" class="skin"/>', 'rgb.'],
])('a sheet borrows %s', async (_, inside, colours) => {
  const { pixels } = await render(artOf(inside), [0, 0, 4, 1], 4, 1);
  // Offsets 0, 4, 8 and 12 start the four pixels. The place of the full byte picks the letter: 0,
  // 255, 0 gives index 1 and so `g`, while no full byte gives -1 and a dot.
  const seen = [0, 4, 8, 12].map((i) => 'rgb'[pixels.subarray(i, i + 3).indexOf(255)] ?? '.');
  expect(seen.join('')).toBe(colours);
});

test('a picture changes with what it borrows from afar, and with nothing else there', () => {
  // The bowl borrows `plum`, whose gradient holds #f00. The #0f0 belongs to `leaf`, which the bowl
  // does not use, so that edit must leave the art equal.
  const bowl = (fruit: string) => artOf('<use href="bowl.svg#bowl"/>', fruit);
  expect(bowl(FRUIT.replace('#f00', '#e00'))).not.toBe(bowl(FRUIT));
  expect(bowl(FRUIT.replace('#0f0', '#0e0'))).toBe(bowl(FRUIT));
});

test.each([
  ['fruit.svg#pear', /fruit.svg#pear/],
  ['nuts.svg#plum', /no sheet nuts.svg/],
  ['bowl.svg#loop', /borrows itself/],
])('a loan of %s is named as a fault', (address, fault) => {
  expect(() => artOf(`<use href="${address}"/>`)).toThrow(fault);
});
