import { resolve } from 'node:path';
import { type Browser, type BrowserContextOptions, chromium, type Page } from 'playwright-core';
import { build, type PreviewServer, preview, type Rolldown } from 'vite';
import { findChromium } from './chromium.ts';
import { find, type Point } from './play/look.ts';

const root = resolve(import.meta.dirname, '..');
const config = {
  root: resolve(root, 'www'),
  configFile: resolve(root, 'vite.config.ts'),
  logLevel: 'error',
} as const;

/** Only what hangs takes so long, however busy the machine is. */
const PATIENCE = 180_000;

/** Makes `dist/`, as `npm start` does. Pages show what was built last. */
export async function buildGame(): Promise<void> {
  // A test runner's own setting would make it a build for development.
  process.env.NODE_ENV = 'production';
  await build(config);
}

/** One module, by its path in the project, as a script that has its exports under this name. */
export async function scriptOf(file: string, name: string): Promise<string> {
  const entry = resolve(root, file);
  const [{ output }] = (await build({
    configFile: false,
    logLevel: 'error',
    build: { write: false, minify: false, lib: { entry, name, formats: ['iife'] } },
  })) as [Rolldown.RolldownOutput];
  return output[0].code;
}

export const serveGame = (): Promise<PreviewServer> => preview({ ...config, preview: { port: 0 } });

let started: Promise<{ server: PreviewServer; browser: Browser }> | undefined;

async function start(inWindow: boolean) {
  const server = await serveGame();
  try {
    const browser = await chromium.launch({ executablePath: findChromium(), headless: !inWindow });
    return { server, browser };
  } catch (error) {
    // As long as it serves, the program does not end.
    await server.close();
    // Chromium says so in the midst of a long log.
    if (!/Missing X server/.test((error as Error).message)) throw error;
    throw new Error(
      "There is no display for the browser's window. Without --watch the game plays unseen; --shots FOLDER keeps pictures.",
    );
  }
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
export async function newPage(device = desktop, inWindow = false): Promise<Page> {
  started ??= start(inWindow);
  const { server, browser } = await started;
  const page = await browser.newPage({
    baseURL: server.resolvedUrls?.local[0] ?? '',
    ...device,
  });
  page.setDefaultTimeout(PATIENCE);
  // Functions that are sent to the page may come with a helper that names their inner functions.
  await page.addInitScript('globalThis.__name = (act) => act');
  return page;
}

/** Opens the game and waits for the welcome screen; fails with what the page says instead. */
export async function openGame(page: Page, address = ''): Promise<Page> {
  const errors: string[] = [];
  page.on('pageerror', ({ message }) => errors.push(message));
  await page.goto(address, { timeout: PATIENCE });
  const end = page.locator('#preloader_pimbo.gone, #message.shown').first();
  await end.waitFor({ state: 'attached', timeout: PATIENCE });
  // Its text, for in its first moment it can't be seen yet.
  const said = await page.locator('#message.shown').allTextContents();
  errors.unshift(...said.map((text) => text.trim()));
  if (errors.length > 0) throw new Error(errors.join('\n'));
  return page;
}

/** As a browser tells it when another tab comes to the front, or this one again. */
export function hidePage(page: Page, isHidden: boolean): Promise<void> {
  return page.evaluate((hidden) => {
    Object.defineProperty(document, 'hidden', { value: hidden, configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
  }, isHidden);
}

/** From stage points to those of the page. */
export async function onPage(page: Page, [x, y]: Point): Promise<{ x: number; y: number }> {
  const area = await page.locator('#canvas').boundingBox();
  if (!area) throw new Error('The page shows no stage.');
  return { x: area.x + (x / 800) * area.width, y: area.y + (y / 480) * area.height };
}

/** Where on the page a press reaches the instance at this path; waits until it can be pressed. */
export async function placeOf(page: Page, path: string): Promise<{ x: number; y: number }> {
  for (;;) {
    const [spot] = await page.evaluate(find, [[path], true] as const);
    if (spot) return onPage(page, spot.point);
    await page.waitForTimeout(50);
  }
}

export async function stopBrowser(): Promise<void> {
  const running = await started;
  started = undefined;
  await running?.browser.close();
  await running?.server.close();
}
