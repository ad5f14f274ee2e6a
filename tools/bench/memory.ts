import { execFileSync, spawnSync } from 'node:child_process';
import { statSync } from 'node:fs';
import { join } from 'node:path';
import type { Browser, Page } from 'playwright-core';
import { TICKS_A_SECOND } from '../../src/stage/stage.ts';
import { newPage, openGame, phone } from '../page.ts';
import { inBrowser } from '../play/in-browser.ts';
import { play, playAgain } from '../play/player.ts';
import { visitNamed } from '../play/walk.ts';
import { A_LOOK } from './ticks.ts';
import { timedSeat } from './timed-seat.ts';

// All in megabytes.

const BUILT = join(import.meta.dirname, '../../dist');

/** Every file that is asked for up to the welcome screen, once, as a host without compression sends it. */
export async function loadedBeforePlay(): Promise<number> {
  const page = await newPage(phone);
  const files = new Set<string>();
  page.on('request', (request) => {
    const { protocol, pathname } = new URL(request.url());
    if (protocol === 'http:') files.add(pathname === '/' ? 'index.html' : pathname);
  });
  await openGame(page);
  await page.close();
  const sizes = [...files].map((file) => statSync(join(BUILT, decodeURIComponent(file))).size);
  return sizes.reduce((sum, size) => sum + size) / 1e6;
}

const SIZE = ['-o', 'rss=', '-p'];

/** Windows has no `ps`, or one that knows no sizes. */
export const knowsSizes = spawnSync('ps', [...SIZE, `${process.pid}`]).status === 0;

/**
 * All that is resident: also the browser's own code, and a copy of every file that the page has asked
 * for, which a browser under remote control keeps. Beside the page's there are only idle ones.
 */
async function sizeOfProcess(page: Page): Promise<number> {
  const session = await (page.context().browser() as Browser).newBrowserCDPSession();
  const { processInfo } = await session.send('SystemInfo.getProcessInfo');
  await session.detach();
  const ids = processInfo.filter(({ type }) => type === 'renderer').map(({ id }) => id);
  const lines = execFileSync('ps', [...SIZE, ids.join()], { encoding: 'utf8' });
  return (Math.max(...lines.split('\n').map(Number)) * 1024) / 1e6;
}

async function tidyUp(page: Page): Promise<void> {
  const session = await page.context().newCDPSession(page);
  await session.send('HeapProfiler.collectGarbage');
  await session.detach();
  await page.waitForTimeout(3000);
}

const sharpPhone = { ...phone, deviceScaleFactor: 3 };

/** The page's process on the win screen of two walks. They are played as fast as the machine can. */
export async function memoryOfTwoWalks(seed: string) {
  const page = await newPage(sharpPhone);
  const seat = timedSeat(page);
  const after = async (walk: typeof play) => {
    await walk(seat, { seed });
    await seat.wait(A_LOOK);
    const untidy = await sizeOfProcess(page);
    await tidyUp(page);
    return { untidy, tidy: await sizeOfProcess(page) };
  };
  const [first, second] = [await after(play), await after(playAgain)];
  await page.close();
  return { first, second };
}

/**
 * The most that the game's pixels and the page's process take where they need most, from the last
 * crossroads over lake and beach to the win screen. It is played at a child's speed: a hurried game
 * leaves more litter than the browser can clear away.
 */
export async function mostAtRealSpeed(seed: string) {
  const page = await newPage(sharpPhone);
  const seat = inBrowser(page, true);
  // A child does not look for things four times a second, and the player's looking leaves litter.
  const child = { ...seat, wait: (ticks: number) => seat.wait(Math.max(ticks, TICKS_A_SECOND)) };
  const most = { pixels: 0, process: 0 };
  let isOver = false;
  const watch = async () => {
    await page.waitForFunction('globalThis.game?.stage');
    while (!isOver) {
      const pixels = await page.evaluate<number>('game.stage.held');
      most.pixels = Math.max(most.pixels, pixels / 1e6);
      if (knowsSizes) most.process = Math.max(most.process, await sizeOfProcess(page));
      await page.waitForTimeout(200);
    }
  };
  const playing = play(child, { seed, from: visitNamed('crossroads/third') });
  await Promise.all([playing.finally(() => void (isOver = true)), watch()]);
  await page.close();
  return most;
}
