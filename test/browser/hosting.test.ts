import { resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import { chromium } from 'playwright-core';
import { expect, onTestFinished, test } from 'vitest';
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
  expect(asked).toBe(830);
  asked = 0;
  await page.goto('about:blank');
  await openGame(page, address);
  expect(asked).toBe(0);
});

const asFile = pathToFileURL(resolve('dist/index.html')).href;

test('opened as a file the page says what it needs', async () => {
  await expect(openGame(await visitor(), asFile)).rejects.toThrow('cannot be opened as a file');
});

test('an app that allows it plays the game from its own folder', async () => {
  const page = await visitor('--allow-file-access-from-files');
  const errors: string[] = [];
  page.on('console', (line) => line.type() === 'error' && errors.push(line.text()));
  await openGame(page, asFile);
  expect(errors).toEqual([]);
});
