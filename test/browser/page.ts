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

/** Opens the game and waits for the welcome screen. */
export async function openGame(page: Page, address = ''): Promise<Page> {
  await page.goto(address);
  await page.locator('#preloader_pimbo.gone').waitFor({ state: 'attached', timeout: 60_000 });
  return page;
}

export async function stopBrowser(): Promise<void> {
  const running = await started;
  started = undefined;
  await running?.browser.close();
  await running?.server.close();
}
