import { resolve } from 'node:path';
import { type Browser, type BrowserContextOptions, chromium, type Page } from 'playwright-core';
import { createServer, type ViteDevServer } from 'vite';
import { findChromium } from '../../tools/chromium.ts';

const root = resolve(import.meta.dirname, '../..');

let started: Promise<{ server: ViteDevServer; browser: Browser }> | undefined;

async function start() {
  // Files may change while a test runs; the page it looks at must not.
  const server = await createServer({
    root: resolve(root, 'www'),
    configFile: resolve(root, 'vite.config.ts'),
    server: { port: 0, hmr: false, watch: null },
    logLevel: 'error',
  });
  await server.listen();
  const browser = await chromium.launch({ executablePath: findChromium() });
  return { server, browser };
}

export const desktop: BrowserContextOptions = { viewport: { width: 1280, height: 720 } };
export const phone: BrowserContextOptions = {
  viewport: { width: 844, height: 390 },
  deviceScaleFactor: 2,
  hasTouch: true,
  isMobile: true,
  userAgent: 'Mozilla/5.0 (Linux; Android 14; Pixel 8) AppleWebKit/537.36 Chrome/130.0 Mobile',
};

/** An empty page of a new visitor. The server and the browser start with the first one. */
export async function newPage(device: BrowserContextOptions = desktop): Promise<Page> {
  started ??= start();
  const { server, browser } = await started;
  return browser.newPage({ baseURL: server.resolvedUrls?.local[0] ?? '', ...device });
}

/** Opens the game and waits for the welcome screen; fails with what the page says instead. */
export async function openGame(page: Page, address = ''): Promise<Page> {
  const errors: string[] = [];
  page.on('pageerror', ({ message }) => errors.push(message));
  await page.goto(address);
  const end = page.locator('#preloader_pimbo.gone, #message.shown').first();
  await end.waitFor({ state: 'attached', timeout: 60_000 });
  const message = page.locator('#message.shown');
  if (await message.isVisible()) errors.unshift(await message.innerText());
  if (errors.length > 0) throw new Error(errors.join('\n'));
  return page;
}

/** Where on the page a press reaches the instance of this name; waits until it can be pressed. */
export async function placeOf(page: Page, name: string): Promise<{ x: number; y: number }> {
  // The middle of all that is found lies safely inside a button.
  const search = `(() => {
    const found = [];
    for (let y = 4; y < 480; y += 8)
      for (let x = 4; x < 800; x += 8)
        if (game.targetAt(x, y) === ${JSON.stringify(name)}) found.push([x, y]);
    if (found.length === 0) return null;
    const [x, y] = found[found.length >> 1];
    const area = document.getElementById('canvas').getBoundingClientRect();
    return { x: area.left + (x / 800) * area.width, y: area.top + (y / 480) * area.height };
  })()`;
  const place = await page.waitForFunction(search);
  return (await place.jsonValue()) as { x: number; y: number };
}

export async function stopBrowser(): Promise<void> {
  const running = await started;
  started = undefined;
  await running?.browser.close();
  await running?.server.close();
}
