import { readdirSync, readFileSync, statSync } from 'node:fs';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import { chromium, type Page } from 'playwright-core';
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
  const server = await serveGame();
  onTestFinished(() => server.close());
  const { httpServer } = server;
  const [answer] = httpServer.listeners('request');
  httpServer.removeAllListeners('request');
  httpServer.on('request', (request: IncomingMessage, response: ServerResponse) => {
    if (!request.url?.startsWith('/sounds/')) answer?.(request, response);
  });
  await openGame(await visitor(), server.resolvedUrls?.local[0]);
});

test('where a browser keeps the page of before an update, trying again gets the new one', async () => {
  const server = await serveGame();
  onTestFinished(() => server.close());
  const { httpServer } = server;
  const [answer] = httpServer.listeners('request');
  const old = readFileSync('dist/index.html', 'utf8').replace(/index-.+?\.js/, 'index-gone.js');
  let visits = 0;
  httpServer.removeAllListeners('request');
  httpServer.on('request', (request: IncomingMessage, response: ServerResponse) => {
    if (request.url !== '/' || visits++ > 0) return answer?.(request, response);
    response.writeHead(200, { 'Content-Type': 'text/html', 'Cache-Control': 'max-age=3600' });
    response.end(old);
  });
  const page = await visitor();
  await expect(openGame(page, server.resolvedUrls?.local[0])).rejects.toThrow('not be loaded');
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
