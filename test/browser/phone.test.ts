import type { Page } from 'playwright-core';
import sharp from 'sharp';
import { afterAll, expect, test } from 'vitest';
import {
  desktop,
  hidePage,
  newPage,
  openGame,
  phone,
  placeOf,
  stopBrowser,
} from '../../tools/page.ts';
import { withoutMedia } from './media.ts';

afterAll(stopBrowser);

const screenOf = (page: Page) => page.evaluate('game.root.added.at(-1).symbol');

type Finger = { id: number; x: number; y: number };

async function fingersOn(page: Page) {
  const glass = await page.context().newCDPSession(page);
  return (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: Finger[]) =>
    glass.send('Input.dispatchTouchEvent', { type, touchPoints });
}

const thumb = { id: 1, x: 6, y: 200 };

test('a thumb that rests in a corner neither deafens the game nor takes the pointer', async () => {
  const page = await openGame(await newPage(phone));
  const touch = await fingersOn(page);
  const finger = { id: 2, ...(await placeOf(page, 'BtnPlay')) };
  await touch('touchStart', thumb);
  await touch('touchStart', thumb, finger);
  await touch('touchEnd', finger);
  await expect.poll(() => screenOf(page)).toBe('LevelInstruction');

  await page.evaluate('window.moves = 0; game.stage.move = () => moves++; void 0');
  await touch('touchMove', { ...thumb, y: 260 });
  await page.waitForTimeout(200);
  expect(await page.evaluate('moves')).toBe(0);
  await page.close();
});

test('a thumb that lands while a finger presses does not cancel the press', async () => {
  const page = await openGame(await newPage(phone));
  const touch = await fingersOn(page);
  const finger = { id: 2, ...(await placeOf(page, 'BtnPlay')) };
  await touch('touchStart', finger);
  await touch('touchStart', finger, thumb);
  await touch('touchEnd', finger);
  await expect.poll(() => screenOf(page)).toBe('LevelInstruction');
  await page.close();
});

test('a screen that has both tells a finger from a mouse', async () => {
  const page = await openGame(await newPage({ ...desktop, hasTouch: true }));
  const touch = await fingersOn(page);
  await page.evaluate(
    'window.moves = []; game.stage.move = (x, y, byFinger) => moves.push(byFinger); void 0',
  );
  await touch('touchStart', { id: 1, x: 300, y: 200 });
  await touch('touchMove', { id: 1, x: 300, y: 260 });
  await touch('touchEnd');
  await page.mouse.move(400, 300);
  await expect.poll(() => page.evaluate('moves')).toEqual([true, false]);

  // Beside the stage a thumb may rest, while a mouse may put something down.
  await page.evaluate('window.presses = []; game.stage.press = (x) => presses.push(x < 0); void 0');
  await touch('touchStart', { id: 1, x: 20, y: 300 });
  await touch('touchEnd');
  await touch('touchStart', { id: 1, x: 300, y: 300 });
  await touch('touchEnd');
  await page.mouse.click(20, 300);
  await expect.poll(() => page.evaluate('presses')).toEqual([false, true]);
  await page.close();
});

const come = 'window.phoneApp = new EventTarget(); window.asked = [];';
const getReady = `
  phoneApp.ads = { listen() {}, preload: (kind) => void asked.push(kind) };
  phoneApp.isReady = true;
  phoneApp.dispatchEvent(new Event('ready'));`;

test.each([
  ['is ready before the page', come + getReady, ''],
  ['is there before the page and ready after it', come, getReady],
  ['comes after the page', '', come + getReady],
])(
  'an app that %s is asked for an ad, forgets the last visit, and can pause the game',
  async (_, before, after) => {
    const page = await newPage(phone);
    await page.addInitScript(`localStorage.setItem('saved', 'last time'); ${before};`);
    await withoutMedia(page);
    await openGame(page);
    await page.evaluate(`${after};`);
    await expect.poll(() => page.evaluate('asked')).toEqual(['rewardvideo']);
    expect(await page.evaluate('localStorage.length')).toBe(0);
    await page.evaluate(`game.start(); phoneApp.dispatchEvent(new Event('pause'))`);
    await page.getByText('Tap anywhere to start').waitFor();
    await page.close();
  },
);

test('behind the pause picture and the portrait hint timelines go on, and nothing is drawn', async () => {
  const page = await openGame(await newPage(phone));
  await page.evaluate(`${come} game.start();
    const draw = game.stage.draw.bind(game.stage);
    game.stage.draw = (...on) => (draws++, draw(...on));
    window.draws = 0`);
  const drawsInSomeTicks = async () => {
    const from = await page.evaluate<number>('draws = 0; game.stage.tick');
    await page.waitForFunction(`game.stage.tick > ${from + 5}`);
    return page.evaluate<number>('draws');
  };
  await page.evaluate(
    `for (const what of ['pause', 'resume']) phoneApp.dispatchEvent(new Event(what))`,
  );
  expect(await drawsInSomeTicks()).toBe(0);
  await page.touchscreen.tap(400, 200);
  expect(await drawsInSomeTicks()).toBeGreaterThan(0);
  await page.setViewportSize({ width: 390, height: 844 });
  await page.getByAltText('Play in landscape mode').waitFor();
  expect(await drawsInSomeTicks()).toBe(0);
  await page.close();
});

test.each([
  [
    'the page is seen again',
    (page: Page) => hidePage(page, true).then(() => hidePage(page, false)),
  ],
  [
    'the phone wakes',
    (page: Page) =>
      page.evaluate(
        `['pause', 'resume'].forEach((what) => phoneApp.dispatchEvent(new Event(what)))`,
      ),
  ],
])('all canvases that were wiped are painted anew when %s', async (_, comeBack) => {
  const page = await newPage(phone);
  await page.addInitScript(`${come}
    window.canvases = [];
    window.OffscreenCanvas = class extends OffscreenCanvas {
      constructor(...size) {
        super(...size);
        canvases.push(this);
      }
    };`);
  await openGame(page, '?ticks=hand');
  // Long enough for still things to have their copies.
  await page.evaluate(`game.state.currentLevel = 8; game.start(); game.step(60)`);
  await page.evaluate(`window.pen = canvas.getContext('2d');
    window.look = () => {
      game.stage.draw(canvas, pen);
      return pen.getImageData(0, 0, canvas.width, canvas.height).data;
    };
    window.before = look()`);
  const differs = () =>
    page.evaluate('look().filter((shade, i) => Math.abs(shade - before[i]) > 30).length');
  await page.evaluate(`for (const one of [canvas, ...canvases]) {
    const pen = one.getContext('2d');
    pen.setTransform(1, 0, 0, 1, 0, 0);
    pen.clearRect(0, 0, one.width, one.height);
  }`);
  expect(await differs()).toBeGreaterThan(100_000);
  await comeBack(page);
  expect(await differs()).toBeLessThan(1000);
  await page.close();
});

test('an iPhone in silent mode plays on, but not behind its lock screen', async () => {
  const page = await newPage(phone);
  await page.addInitScript(`navigator.audioSession = { type: 'auto' }`);
  await withoutMedia(page);
  await openGame(page);
  const session = () => page.evaluate('navigator.audioSession.type');
  expect(await session()).toBe('playback');
  await hidePage(page, true);
  expect(await session()).toBe('auto');
  await hidePage(page, false);
  expect(await session()).toBe('playback');
  await page.close();
});

/** Keeps the screen on, unless it refuses to. */
const LOCK = `
  window.lock = { asked: 0, held: 0, refuses: false };
  Object.defineProperty(navigator, 'wakeLock', {
    value: {
      async request() {
        lock.asked++;
        if (lock.refuses) throw new DOMException('no', 'NotAllowedError');
        lock.held++;
        return (lock.sentinel = {
          async release() {
            lock.held--;
            this.onrelease();
          },
        });
      },
    },
  });`;

test('the screen stays on until three minutes after the last press', async () => {
  const page = await newPage(phone);
  await page.addInitScript(LOCK);
  await withoutMedia(page);
  await openGame(page);
  await page.clock.install();
  const after = async (seconds: number) => {
    await page.clock.fastForward(1000 * seconds);
    return page.evaluate('[lock.asked, lock.held]');
  };
  const press = () => page.touchscreen.tap(5, 200);
  expect(await after(0)).toEqual([0, 0]);
  await press();
  expect(await after(170)).toEqual([1, 1]);
  await press();
  expect(await after(170)).toEqual([1, 1]);
  expect(await after(20)).toEqual([1, 0]);
  await press();
  expect(await after(1)).toEqual([2, 1]);
  // As a browser does when the page is hidden.
  await page.evaluate('lock.sentinel.release()');
  await press();
  expect(await after(1)).toEqual([3, 1]);
  await page.close();
});

test('where it may not stay on, that is asked once, and again when the page comes back', async () => {
  const page = await newPage(phone);
  await page.addInitScript(`${LOCK} lock.refuses = true;`);
  await withoutMedia(page);
  await openGame(page);
  const pressTwice = async () => {
    await page.touchscreen.tap(5, 200);
    await page.touchscreen.tap(5, 200);
    return page.evaluate('lock.asked');
  };
  expect(await pressTwice()).toBe(1);
  await hidePage(page, true);
  await hidePage(page, false);
  expect(await pressTwice()).toBe(2);
  await page.close();
});

test('the first way back after a press keeps the walk, the second leaves', async () => {
  const page = await newPage(phone);
  await withoutMedia(page);
  await page.goto('notices.txt');
  await openGame(page);
  await page.evaluate('window.walk = true');
  for (let i = 0; i < 2; i++) {
    await page.touchscreen.tap(5, 200);
    await page.touchscreen.tap(5, 200);
    await page.goBack();
    expect(await page.evaluate('window.walk')).toBe(true);
  }
  await page.goBack();
  expect(page.url()).toContain('notices.txt');
  await page.close();
});

/** As a phone with a camera at one side reports it. */
async function setMargins(page: Page, width: number): Promise<void> {
  const glass = await page.context().newCDPSession(page);
  const insets = { left: width, right: width };
  await glass.send('Emulation.setSafeAreaInsetsOverride', { insets });
}

test('in a frame the game fills its place, and leaves the way back alone', async () => {
  const page = await newPage(phone);
  await setMargins(page, 47);
  await withoutMedia(page);
  await page.route('**/site', (route) =>
    route.fulfill({
      contentType: 'text/html',
      body: `<meta name="viewport" content="width=device-width" />
        <iframe src="./" style="width: 800px; height: 380px"></iframe>`,
    }),
  );
  await page.goto('site');
  const frame = page.frameLocator('iframe');
  await frame.locator('#preloader_pimbo.gone').waitFor({ state: 'attached' });
  expect(await frame.locator('#canvas').boundingBox()).toMatchObject({ width: 800 });
  const before = await page.evaluate('history.length');
  await page.touchscreen.tap(400, 200);
  expect(await page.evaluate('history.length')).toBe(before);
  await page.close();
});

test("the stage keeps clear of the phone's camera, between black margins", async () => {
  const page = await newPage(phone);
  await setMargins(page, 47);
  await withoutMedia(page);
  await openGame(page);
  const stage = () => page.locator('#canvas').boundingBox();
  expect(await stage()).toEqual({ x: 47, y: 0, width: 750, height: 390 });
  await page.locator('#preloader_pimbo').waitFor({ state: 'hidden' });
  for (const x of [0, 797]) {
    const margin = await page.screenshot({ clip: { x, y: 0, width: 47, height: 390 } });
    const { channels } = await sharp(margin).stats();
    expect(channels.slice(0, 3).map(({ max }) => max)).toEqual([0, 0, 0]);
  }
  // A thumb that rests there means nothing to the browser.
  await page.evaluate(
    `addEventListener('touchstart', (event) => (window.isKept = event.defaultPrevented))`,
  );
  await page.touchscreen.tap(5, 200);
  expect(await page.evaluate('isKept')).toBe(true);
  await setMargins(page, 0);
  await expect.poll(stage).toEqual({ x: 0, y: 0, width: 844, height: 390 });
  await page.close();
});

test('the full-screen button is hidden; brought out, it switches both ways', async () => {
  const page = await openGame(await newPage(desktop));
  const button = `game.root.added.at(-1).find('fullScreenBtn')`;
  const seen = `[Boolean(document.fullscreenElement), ${button}.visible, ${button}.find('fullScreen2').visible]`;
  for (const isFilled of [true, false]) {
    expect(await page.evaluate(`${button}.visible`)).toBe(false);
    await page.waitForTimeout(300);
    await page.evaluate(`${button}.visible = true`);
    const { x, y } = await placeOf(page, 'fullScreenBtn');
    await page.mouse.click(x, y);
    await expect.poll(() => page.evaluate(seen)).toEqual([isFilled, false, isFilled]);
  }
  await page.close();
});
