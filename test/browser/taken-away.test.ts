import type { Page } from 'playwright-core';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { hidePage, newPage, openGame, stopBrowser } from '../../tools/page.ts';
import { seeded } from '../../tools/play/seeded.ts';

/** What a phone takes from a page that is in the background, or when its memory is short. */
const PHONE = `
  window.taken = { files: false, memory: false, canvases: 0, pixels: () => {} };
  const files = new WeakSet();
  const { get } = Object.getOwnPropertyDescriptor(XMLHttpRequest.prototype, 'response');
  Object.defineProperty(XMLHttpRequest.prototype, 'response', {
    get() {
      const response = get.call(this);
      if (response instanceof Blob) files.add(response);
      return response;
    },
  });
  const bitmaps = new Set();
  const decode = createImageBitmap;
  window.createImageBitmap = async (file, ...part) => {
    if (taken.memory || (taken.files && files.has(file))) throw new Error('taken away');
    const bitmap = await decode(file, ...part);
    bitmaps.add(bitmap);
    return bitmap;
  };
  const emptied = new WeakSet();
  const pens = new Set();
  let isShocked = false;
  for (const { prototype } of [CanvasRenderingContext2D, OffscreenCanvasRenderingContext2D]) {
    const { drawImage, getImageData } = prototype;
    prototype.drawImage = function (image, ...where) {
      if (!emptied.has(image)) drawImage.call(this, image, ...where);
    };
    prototype.getImageData = function (...where) {
      if (isShocked) {
        isShocked = false;
        throw new DOMException('taken away', 'InvalidStateError');
      }
      return getImageData.apply(this, where);
    };
  }
  for (const { prototype } of [HTMLCanvasElement, OffscreenCanvas]) {
    const { getContext } = prototype;
    prototype.getContext = function (...how) {
      if (this.id !== 'canvas' && taken.canvases > 0) {
        taken.canvases--;
        return null;
      }
      const pen = getContext.apply(this, how);
      pens.add(pen);
      return pen;
    };
  }
  taken.pixels = () => {
    isShocked = true;
    for (const bitmap of bitmaps) emptied.add(bitmap);
    for (const pen of pens) {
      pen.setTransform(1, 0, 0, 1, 0, 0);
      pen.clearRect(0, 0, pen.canvas.width, pen.canvas.height);
    }
  };`;

afterAll(stopBrowser);

/** The forest after its first ticks. */
async function forest(taken = ''): Promise<Page> {
  const page = await newPage();
  await page.addInitScript(`{${PHONE}}`);
  await openGame(page, '?ticks=hand');
  await page.evaluate(`
    ${taken};
    Math.random = (${seeded})('forest');
    game.state.currentLevel = 4;
    game.start();
    game.step(60)`);
  return page;
}

/** The mean colours of the squares that a child sees, 40 by 24. */
const seen = (page: Page) =>
  page.evaluate<number[]>(`game.step(0).then(() => {
    const small = new OffscreenCanvas(40, 24).getContext('2d');
    small.imageSmoothingQuality = 'high';
    small.drawImage(canvas, 0, 0, 40, 24);
    return [...small.getImageData(0, 0, 40, 24).data];
  })`);

let whole: number[];
beforeAll(async () => {
  whole = await seen(await forest());
});

async function becomesWhole(page: Page): Promise<void> {
  const lacking = async () =>
    (await seen(page)).filter((shade, i) => Math.abs(shade - (whole[i] as number)) > 3).length;
  await expect.poll(lacking, { timeout: 10_000 }).toBe(0);
  await page.close();
}

const noMemoryFor = (ms: number) =>
  `taken.memory = true; setTimeout(() => { taken.memory = false; }, ${ms})`;

test.each([
  ['the files that it keeps for the page', 'taken.files = true'],
  ['all memory for a moment', noMemoryFor(700)],
  ['all memory for longer than a scene waits', noMemoryFor(4000)],
  ['one canvas', 'taken.canvases = 1'],
  ['many canvases', 'taken.canvases = 30'],
])('a phone takes away %s, and the scene is whole again', async (_, taken) => {
  await becomesWhole(await forest(taken));
});

test('a phone takes away all pixels while nobody looks, and the scene is whole again', async () => {
  const page = await forest();
  await hidePage(page, true);
  await page.evaluate('taken.pixels()');
  await hidePage(page, false);
  await becomesWhole(page);
});

test('a browser that makes pixels up now and then, to guard its user, keeps its pictures', async () => {
  const page = await forest();
  await page.evaluate(`{
    let looks = 0;
    for (const { prototype } of [CanvasRenderingContext2D, OffscreenCanvasRenderingContext2D]) {
      const { getImageData } = prototype;
      prototype.getImageData = function (...where) {
        const pixels = getImageData.apply(this, where);
        if (looks++ % 3 < 2) pixels.data.fill(0);
        return pixels;
      };
    }
  }`);
  const [before, after] = await page.evaluate<number[]>(`(() => {
    const { decoded } = game.stage.pictures;
    const before = decoded.all.size;
    for (let second = 0; second < 5; second++) decoded.look();
    return [before, decoded.all.size];
  })()`);
  expect(before).toBeGreaterThan(20);
  expect(after).toBe(before);
  await page.close();
});
