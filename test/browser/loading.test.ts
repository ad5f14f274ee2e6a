import type { Page, Route } from 'playwright-core';
import sharp from 'sharp';
import { afterAll, expect, test } from 'vitest';
import { manifest, sound_manifest } from '../../src/shell/manifest.ts';
import { newPage, openGame, stopBrowser } from '../../tools/page.ts';
import { POINT, withoutMedia } from './media.ts';

afterAll(stopBrowser);

const TEN_SECONDS = 10_000;
const ALL_FILES = manifest.length + sound_manifest.length;

const lose = (route: Route) => route.abort();

/** How often each picture and sound has arrived. */
function arrivals(page: Page): Map<string, number> {
  const files = new Map<string, number>();
  page.on('requestfinished', async (request) => {
    const file = /^http.*\/((images|sounds)\/.+)/.exec(request.url())?.[1];
    if (file && (await request.response())?.ok()) files.set(file, (files.get(file) ?? 0) + 1);
  });
  return files;
}

test.for([
  ['sounds', 50],
  ['pictures', 500],
] as const)('ten seconds without a line, while %s come, lose nothing', async ([, already]) => {
  const page = await newPage();
  const files = arrivals(page);
  const opened = openGame(page);
  await expect.poll(() => files.size, { interval: 5 }).toBeGreaterThan(already);
  await page.context().setOffline(true);
  await page.waitForTimeout(TEN_SECONDS);
  expect(files.size).toBeLessThan(ALL_FILES);
  await page.context().setOffline(false);
  await opened;
  await expect.poll(() => files.size).toBe(ALL_FILES);
  await page.close();
});

test('nor do they while the first files come', async () => {
  const page = await newPage();
  await withoutMedia(page);
  await page.route('**/assets/*', lose);
  setTimeout(() => page.unroute('**/assets/*', lose), TEN_SECONDS);
  await openGame(page);
  expect(await page.locator('#preloader_pimbo img').evaluate('(img) => img.naturalWidth')).not.toBe(
    0,
  );
  expect(await page.locator('#message').isVisible()).toBe(false);
  await page.close();
});

test.for([
  ['its own script does not come', /assets\/index-.+js/, lose],
  ['no script comes', /\.js$/, lose],
  ['the game does not come', /assets\/game-.+js/, lose],
  ['nobody answers when it asks for the game', /assets\/game-.+js/, () => {}],
] as const)('where %s, the page offers to try again', async ([, missing, happens]) => {
  const page = await newPage();
  await withoutMedia(page);
  await page.route(missing, happens);
  await page.goto('');
  await page.getByText('The game could not be loaded.').waitFor();
  await page.unroute(missing);
  await page.getByText('Try again').click();
  await page.getByText(/^[1-9]\d?%$/).waitFor();
  await page.close();
});

test('while the game loads, the whole title is seen in a low window, too', async () => {
  const page = await newPage({ viewport: { width: 802, height: 293 } });
  await page.route('**/assets/*.js', () => {});
  await page.goto('', { waitUntil: 'commit' });
  const picture = page.locator('#preloader_pimbo img');
  const box = () => picture.boundingBox();
  await expect.poll(async () => (await box())?.height).toBeGreaterThan(200);
  expect((await box())?.y).toBeGreaterThanOrEqual(0);
  await page.close();
});

test('a browser that darkens pages at night leaves the sky of the loading screen blue', async () => {
  const page = await newPage({ colorScheme: 'dark' });
  const night = await page.context().newCDPSession(page);
  await night.send('Emulation.setAutoDarkModeOverride', { enabled: true });
  await page.route('**/assets/*.js', () => {});
  await page.goto('', { waitUntil: 'commit' });
  await page.locator('#preloader_pimbo img').waitFor();
  // Half way down it is lightest, and would be darkest.
  const sky = await page.screenshot({ clip: { x: 0, y: 300, width: 20, height: 20 } });
  const { channels } = await sharp(sky).stats();
  expect(Math.min(...channels.slice(0, 3).map(({ mean }) => mean))).toBeGreaterThan(150);
  await page.close();
});

test.for(['structuredClone', 'Array.prototype.findLast'])(
  'a browser without %s is told at once that it is too old',
  async (missing) => {
    const page = await newPage();
    await page.addInitScript(`delete ${missing}`);
    const files = arrivals(page);
    await expect(openGame(page)).rejects.toThrow(/^This browser is too old/);
    expect(await page.getByText('Try again').isVisible()).toBe(false);
    expect(files.size).toBe(0);
    await page.close();
  },
);

test('a game that comes when the page has given it up still starts, and the message goes', async () => {
  const page = await newPage();
  await withoutMedia(page);
  const held: Route[] = [];
  await page.route(/assets\/game-.+js/, (route) => void held.push(route));
  await page.goto('');
  await page.getByText('The game could not be loaded.').waitFor();
  for (const route of held) await route.continue();
  await page.locator('#preloader_pimbo.gone').waitFor({ state: 'attached' });
  expect(await page.locator('#message').isVisible()).toBe(false);
  await page.close();
});

test('without one of its pictures the game does not start; tried again, it asks for that one alone', async () => {
  const page = await newPage();
  const files = arrivals(page);
  let asked = 0;
  const fail = (route: Route) => {
    asked++;
    return route.fulfill({ status: 503 });
  };
  await page.route('**/images/_80a.png?*', fail);
  await page.goto('');
  await page.getByText('Some pictures could not be loaded.').waitFor();
  expect(asked).toBeGreaterThan(3);
  await expect.poll(() => files.size).toBe(ALL_FILES - 1);
  expect(await page.locator('#progress_count').innerText()).toBe('99%');
  await page.unroute('**/images/_80a.png?*', fail);
  await page.getByRole('button', { name: 'Try again' }).click();
  await page.locator('#preloader_pimbo.gone').waitFor({ state: 'attached' });
  expect([files.size, Math.max(...files.values())]).toEqual([ALL_FILES, 1]);
  await page.close();
});

test('a picture whose request is never answered is asked for again', async () => {
  const page = await newPage();
  await withoutMedia(page);
  await page.route('**/images/_80a.png?*', () => {}, { times: 1 });
  await openGame(page);
  await page.close();
});

const CUT = POINT.subarray(0, 50);

test('while a site is being copied, a picture that came in part is asked for past all caches until it is whole', async () => {
  const page = await newPage();
  await withoutMedia(page);
  const coming = [Buffer.alloc(0), CUT, undefined, POINT];
  const asked = new Set<string>();
  await page.route('**/images/_80a.png?*', (route) => {
    asked.add(route.request().url());
    const body = coming.shift();
    return route.fulfill(body ? { body } : { status: 403 });
  });
  await openGame(page);
  expect([asked.size, coming]).toEqual([4, []]);
  await page.close();
});

test.for([
  ['has more bytes than it needs', Buffer.concat([POINT, Buffer.alloc(5000)]), 1],
  ['is of another kind', Buffer.from('GIF89a'), 1],
  ['is cut for good', CUT, 2],
  ['is empty for good', Buffer.alloc(0), 2],
] as const)('where every picture %s the game starts soon', async ([, picture, times]) => {
  const page = await newPage();
  await withoutMedia(page, picture);
  let asked = 0;
  page.on('request', (request) => {
    if (request.url().includes('/images/')) asked++;
  });
  await openGame(page);
  // Of the first ones it hopes for more.
  expect(Math.floor(asked / manifest.length)).toBe(times);
  await page.close();
});

test('a page opened in the background gets to the welcome screen, even if no sound arrives', async () => {
  const page = await newPage();
  // Browsers draw no pictures for a page that nobody sees.
  await page.addInitScript(`
    Object.defineProperty(document, 'hidden', { value: true });
    window.requestAnimationFrame = () => 0;`);
  await withoutMedia(page);
  await openGame(page);
  expect(await page.evaluate('game.root.added.at(-1).symbol')).toBe('Welcome');
  await page.close();
});
