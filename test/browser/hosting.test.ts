import { readdirSync, readFileSync, statSync } from 'node:fs';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import { chromium, type Page } from 'playwright-core';
import sharp from 'sharp';
import { expect, onTestFinished, test } from 'vitest';
import { manifest, sound_manifest } from '../../src/shell/manifest.ts';
import { findChromium } from '../../tools/chromium.ts';
import { openGame, serveGame } from '../../tools/page.ts';

async function visitor(...args: string[]) {
  // With a profile on disk: a private window keeps too little between two visits.
  const browser = await chromium.launchPersistentContext('', {
    executablePath: findChromium(),
    args,
  });
  onTestFinished(() => browser.close());
  return browser.newPage();
}

/** A host of the built game that answers some requests in a way of its own; returns its address. */
async function hostThat(
  answers: (request: IncomingMessage, response: ServerResponse, asUsual: () => void) => void,
): Promise<string> {
  const server = await serveGame();
  onTestFinished(() => server.close());
  const { httpServer } = server;
  const [usual] = httpServer.listeners('request');
  httpServer.removeAllListeners('request');
  httpServer.on('request', (request: IncomingMessage, response: ServerResponse) =>
    answers(request, response, () => usual?.(request, response)),
  );
  return server.resolvedUrls?.local[0] ?? '';
}

test('no picture or sound is published that the game does not ask for', () => {
  const published = ['images', 'sounds'].flatMap((folder) =>
    readdirSync(`dist/${folder}`).map((file) => `${folder}/${file}`),
  );
  const asked = [...manifest, ...sound_manifest].map(({ src }) => src.split('?')[0]);
  expect(published.sort()).toEqual(asked.sort());
});

test('a build leaves a picture its date, and gives a sound a new one', () => {
  const [picture, sound] = ['images/_30.png', 'sounds/DoorOpen.mp3'].map(
    (file) => statSync(`dist/${file}`).mtimeMs - statSync(`www/${file}`).mtimeMs,
  );
  expect(Math.abs(picture as number)).toBeLessThan(1);
  expect(sound).toBeGreaterThan(0);
});

test('a second visit asks for no picture', async () => {
  const server = await serveGame();
  onTestFinished(() => server.close());
  const address = server.resolvedUrls?.local[0] ?? '';
  let asked = 0;
  server.httpServer.prependListener('request', ({ url }: { url?: string }) => {
    if (url?.startsWith('/images/')) asked++;
  });
  const page = await visitor();
  await openGame(page, address);
  expect(asked).toBe(manifest.length);
  asked = 0;
  await page.goto('about:blank');
  await openGame(page, address);
  expect(asked).toBe(0);
});

/** Every level in turn, until its pictures have been decoded. */
async function seeAllLevels(page: Page): Promise<void> {
  for (let level = 1; level <= 10; level++) {
    await page.evaluate(`game.state.currentLevel = ${level}; game.start()`);
    await expect.poll(() => page.evaluate('game.stage.pictures.decoded.isBusy')).toBe(false);
  }
}

test('on a strict host that forbids keeping anything all levels are seen, and nothing is asked for twice', async () => {
  const [, policy = ''] =
    /Content-Security-Policy: (.+)/.exec(readFileSync('docs/hosting.md', 'utf8')) ?? [];
  const server = await serveGame();
  onTestFinished(() => server.close());
  const asked: string[] = [];
  server.httpServer.prependListener('request', ({ url }, response: ServerResponse) => {
    asked.push(url);
    const set = response.setHeader.bind(response);
    response.setHeader = (name, value) => set(name, name === 'Cache-Control' ? 'no-store' : value);
    set('Cache-Control', 'no-store');
    set('Content-Security-Policy', policy);
  });
  const page = await visitor();
  const problems: string[] = [];
  page.on('console', (line) => line.type() === 'error' && problems.push(line.text()));
  await page.addInitScript(`localStorage.setItem('saved', 'by another page')`);
  await openGame(page, server.resolvedUrls?.local[0]);
  await seeAllLevels(page);
  expect(problems).toEqual([]);
  expect(asked.filter((url, i) => asked.indexOf(url) !== i)).toEqual([]);
  expect(await page.evaluate('localStorage.length')).toBe(1);
});

test('a host that never answers for sounds does not hold up the game', async () => {
  const address = await hostThat(({ url }, _, asUsual) => {
    if (!url?.startsWith('/sounds/')) asUsual();
  });
  await openGame(await visitor(), address);
});

test('a host that refuses everything for ten seconds once it is asked too fast gives the whole game', async () => {
  let [second, asked, blockedUntil] = [0, 0, 0];
  const given = new Set<string>();
  const address = await hostThat(({ url = '' }, response, asUsual) => {
    const now = Date.now();
    if (now - second >= 1000) [second, asked] = [now, 0];
    if (++asked > 50 || now < blockedUntil) {
      blockedUntil = now + 10_000;
      response.writeHead(403).end();
    } else {
      given.add(url.replace(/^\//, ''));
      asUsual();
    }
  });
  await openGame(await visitor(), address);
  const missing = () => [...manifest, ...sound_manifest].filter(({ src }) => !given.has(src));
  await expect.poll(missing).toEqual([]);
});

test.for([
  ['is down for two seconds', 'images', 2000],
  ['has no sounds', 'sounds', Number.POSITIVE_INFINITY],
] as const)('a host that %s is asked on without a pause', async ([, folder, ms]) => {
  const refusals: number[] = [];
  let [last, silence] = [Date.now(), 0];
  const address = await hostThat(({ url }, response, asUsual) => {
    const now = Date.now();
    silence = Math.max(silence, now - last);
    last = now;
    if (!url?.startsWith(`/${folder}/`) || now - (refusals[0] ?? now) > ms) return asUsual();
    refusals.push(now);
    response.writeHead(503).end();
  });
  await openGame(await visitor(), address);
  expect(refusals.length).toBeGreaterThan(10);
  expect(silence).toBeLessThan(10_000);
});

test('where a host makes another kind of the pictures, all of them look the same', async () => {
  const shots = [false, true].map(async (isOther) => {
    const address = await hostThat(async ({ url = '' }, response, asUsual) => {
      const [file] = url.split('?');
      if (!isOther || !file?.endsWith('.png')) return asUsual();
      response.writeHead(200, { 'Content-Type': 'image/webp' });
      response.end(await sharp(`dist${file}`).webp({ lossless: true, effort: 0 }).toBuffer());
    });
    const page = await visitor();
    await openGame(page, `${address}?ticks=hand`);
    await page.evaluate('game.start(); game.step(1)');
    return page.locator('#canvas').screenshot();
  });
  const [before, after] = await Promise.all(shots);
  const difference = sharp(before).composite([{ input: after as Buffer, blend: 'difference' }]);
  const { channels } = await sharp(await difference.toBuffer()).stats();
  expect(Math.max(...channels.slice(0, 3).map(({ mean }) => mean))).toBeLessThan(0.1);
});

test('where a browser keeps the page of before an update, trying again gets the new one', async () => {
  const old = readFileSync('dist/index.html', 'utf8').replace(/index-.+?\.js/, 'index-gone.js');
  let visits = 0;
  const address = await hostThat(({ url }, response, asUsual) => {
    if (url !== '/' || visits++ > 0) return asUsual();
    response.writeHead(200, { 'Content-Type': 'text/html', 'Cache-Control': 'max-age=3600' });
    response.end(old);
  });
  const page = await visitor();
  await expect(openGame(page, address)).rejects.toThrow('not be loaded');
  await page.getByText('Try again').click();
  await expect.poll(() => visits).toBe(2);
});

const asFile = pathToFileURL(resolve('dist/index.html')).href;

test('opened as a file the page says what it needs', async () => {
  await expect(openGame(await visitor(), asFile)).rejects.toThrow('cannot be opened as a file');
});

test('an app that allows it plays the game from its own folder', async () => {
  const page = await visitor('--allow-file-access-from-files');
  const errors: string[] = [];
  page.on('console', (line) => line.type() === 'error' && errors.push(line.text()));
  const asked: string[] = [];
  page.on('request', (request) => asked.push(request.url()));
  await openGame(page, asFile);
  await seeAllLevels(page);
  expect(errors).toEqual([]);
  expect(asked.filter((url, i) => asked.indexOf(url) !== i)).toEqual([]);
});
