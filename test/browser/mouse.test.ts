import type { Frame, Page, Route } from 'playwright-core';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { newPage, onPage, openGame, stopBrowser } from '../../tools/page.ts';
import { visitNamed } from '../../tools/play/walk.ts';
import { withoutMedia } from './media.ts';

let page: Page;
beforeAll(async () => {
  page = await openGame(await newPage(), '?ticks=hand');
});
afterAll(stopBrowser);

/** Returns how large the page is then. */
async function pinch(
  page: Page,
  scaleFactor: number,
  x = 300,
  relativeSpeed = 800,
): Promise<unknown> {
  const trackpad = await page.context().newCDPSession(page);
  await trackpad.send('Input.synthesizePinchGesture', {
    x,
    y: 200,
    scaleFactor,
    relativeSpeed,
    gestureSourceType: 'mouse',
  });
  // The page hears of it later.
  await page.waitForTimeout(200);
  return page.evaluate('Number(visualViewport.scale.toFixed(1))');
}

test('a pinch on a trackpad enlarges nothing', async () => {
  expect(await pinch(page, 2)).toBe(1);
});

test('a page that was enlarged while it loaded can be made small again', async () => {
  const page = await newPage();
  await withoutMedia(page);
  const held: Route[] = [];
  await page.route('**/assets/*.js', (route) => void held.push(route));
  await page.goto('', { waitUntil: 'commit' });
  await expect.poll(() => held.length).toBeGreaterThan(0);
  expect(await pinch(page, 2)).toBe(2);
  await page.unroute('**/assets/*.js');
  for (const route of held) await route.continue();
  await page.locator('#preloader_pimbo.gone').waitFor({ state: 'attached' });
  expect(await pinch(page, 0.4)).toBe(1);
  await page.close();
});

test('so can a site with the game in a frame, which a wheel with Ctrl does not shrink', async () => {
  const site = await newPage();
  await withoutMedia(site);
  const body = '<iframe src="." width="1000" height="600"></iframe>';
  await site.route('**/site', (route) => route.fulfill({ contentType: 'text/html', body }));
  await site.goto('site');
  const game = site.frames()[1] as Frame;
  await game.locator('#preloader_pimbo.gone').waitFor({ state: 'attached' });
  await game.evaluate(`window.kept = [];
    addEventListener('wheel', (event) => event.deltaY === 5 && kept.push(event.defaultPrevented))`);
  const turnWithCtrl = async () => {
    await site.keyboard.down('Control');
    // Some wheels, and two fingers on a trackpad, turn in steps as small as a pinch's.
    await site.mouse.wheel(0, 5);
    await site.keyboard.up('Control');
  };
  const slow = 50;
  const besideTheFrame = 1200;

  await site.mouse.move(600, 400);
  await turnWithCtrl();
  expect(await pinch(site, 1.5, 300, slow)).toBe(1);
  await site.mouse.click(600, 400);
  await turnWithCtrl();
  expect(await pinch(site, 1.5, 300, slow)).toBe(1);
  expect(await pinch(site, 2, besideTheFrame)).toBe(2);
  expect(await pinch(site, 0.4)).toBe(1);
  expect(await game.evaluate('kept')).toEqual([true, true]);

  // Safari's own events.
  const isKept = (scale: number) =>
    game.evaluate(`!dispatchEvent(
      Object.assign(new Event('gesturechange', { cancelable: true }), { scale: ${scale} }))`);
  expect([await isKept(1.5), await isKept(0.5)]).toEqual([true, false]);
  await site.close();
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

/** What the stage hears from now on stands in `happened`. */
async function listen(): Promise<void> {
  await page.evaluate(`window.happened = [];
    for (const what of ['press', 'release']) {
      game.stage[what] = (...at) => {
        happened.push(what);
        return Object.getPrototypeOf(game.stage)[what].apply(game.stage, at);
      };
    }`);
  // A click right after the last press would be taken for the end of a long one.
  await page.waitForTimeout(150);
}

test.each([
  'right down, left down: press, left up: release, right up',
  'right down, left down: press, right up, left up: release',
  'left down: press, right down, left up: release, right up',
  'left down: press, right down, right up, left up: release',
  // So do two fingers on a touchpad.
  'right down, right up: press: release',
])('a small hand closes round the mouse: %s', async (told) => {
  await listen();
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

test.each([
  ['a pen that the hand holds by its button', 1, [['pen', 2, 0.3]]],
  ['a pen that clicks in the air', 0, [['pen', 2, 0]]],
  [
    'a long press that ends in a click by the other button',
    1,
    [
      ['mouse', 0, 0.5],
      ['mouse', 2, 0.5],
    ],
  ],
] as const)('%s presses as often: %i', async (_, often, clicks) => {
  await listen();
  const happened = await page.evaluate(`
    for (const [pointerType, button, pressure] of ${JSON.stringify(clicks)}) {
      for (const type of ['pointerdown', 'pointerup']) {
        const how = { pointerType, button, pressure, clientX: 600, clientY: 400, bubbles: true };
        document.getElementById('canvas').dispatchEvent(new PointerEvent(type, how));
      }
    }
    happened`);
  expect(happened).toEqual(Array(often).fill(['press', 'release']).flat());
});

test('after a click by the other button, too, the way back keeps the walk', async () => {
  await page.evaluate(`history.replaceState(null, '')`);
  await page.mouse.click(600, 400, { button: 'right' });
  expect(await page.evaluate('history.state')).toBe('walk');
});

test('a click that began before the pause picture came does not go through it', async () => {
  await listen();
  await page.mouse.down({ button: 'right' });
  await page.evaluate(`document.documentElement.classList.add('waits-for-tap')`);
  await page.mouse.up({ button: 'right' });
  await page.evaluate(`document.documentElement.classList.remove('waits-for-tap')`);
  expect(await page.evaluate('happened')).toEqual([]);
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

test('a click beside the stage puts down what its edge holds up, and does nothing else', async () => {
  const { level, state } = visitNamed('crossroads/third');
  const visit = JSON.stringify({ ...state, currentLevel: level.number });
  await page.evaluate(`Object.assign(game.state, ${visit}), game.start()`);
  await page.evaluate(
    `while (game.root.added.at(-1).seek('bubbleH').label !== 'canAct') game.step()`,
  );
  const clicked = async (x: number, y: number) => {
    const at = await onPage(page, [x, y]);
    await page.mouse.click(at.x, at.y);
    return page.evaluate('game.state.dragObject?.member');
  };
  const onPimbo = [354, 200] as const;
  const beside = [820, 240] as const;
  expect([await clicked(...beside), await clicked(...onPimbo), await clicked(...beside)]).toEqual([
    undefined,
    'Dboth',
    undefined,
  ]);
});
