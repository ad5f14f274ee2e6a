import type { Page } from 'playwright-core';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { newPage, openGame, stopBrowser } from '../../tools/page.ts';

let page: Page;
beforeAll(async () => {
  page = await openGame(await newPage(), '?ticks=hand');
});
afterAll(stopBrowser);

test('a pinch on a trackpad enlarges nothing', async () => {
  const trackpad = await page.context().newCDPSession(page);
  await trackpad.send('Input.synthesizePinchGesture', {
    x: 600,
    y: 400,
    scaleFactor: 2,
    gestureSourceType: 'mouse',
  });
  expect(await page.evaluate('visualViewport.scale')).toBe(1);
});

test('a wheel without a pinch is left to the page around the game', async () => {
  await page.evaluate(
    `addEventListener('wheel', (event) => (window.wheel = event), { once: true })`,
  );
  await page.mouse.move(600, 400);
  await page.mouse.wheel(0, 100);
  await page.waitForFunction('window.wheel');
  expect(await page.evaluate('wheel.defaultPrevented')).toBe(false);
});

test.each([
  'right down, left down: press, left up: release, right up',
  'right down, left down: press, right up, left up: release',
  'left down: press, right down, left up: release, right up',
  'left down: press, right down, right up, left up: release',
])('a small hand closes round the mouse: %s', async (told) => {
  await page.evaluate(`for (const what of ['press', 'release']) {
    game.stage[what] = (...at) => {
      happened.push(what);
      return Object.getPrototypeOf(game.stage)[what].apply(game.stage, at);
    };
  }`);
  const happened: string[] = [];
  for (const step of told.split(', ')) {
    const [button, way] = step.split(/\W/) as ['left' | 'right', 'down' | 'up'];
    await page.evaluate('window.happened = []');
    await page.mouse[way]({ button });
    const what = await page.evaluate<string[]>('happened');
    happened.push([`${button} ${way}`, ...what].join(': '));
  }
  expect(happened.join(', ')).toBe(told);
});

test('the pointer gives way to the drawn hand over the stage alone', async () => {
  await page.evaluate('game.start(), game.step(2)');
  const cursors: unknown[] = [];
  for (const x of [600, 20]) {
    await page.mouse.move(x, 400);
    cursors.push(
      await page.evaluate(`getComputedStyle(document.elementFromPoint(${x}, 400)).cursor`),
    );
  }
  expect(cursors).toEqual(['none', 'auto']);
});
