import { execFileSync } from 'node:child_process';
import { statSync } from 'node:fs';
import { join } from 'node:path';
import type { Browser, Page } from 'playwright-core';
import { newPage, openGame, phone } from '../page.ts';
import { play, playAgain } from '../play/player.ts';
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

/** All that is resident, the browser's own code included. Beside the page's there are only idle ones. */
async function sizeOfProcess(page: Page): Promise<number> {
  const session = await (page.context().browser() as Browser).newBrowserCDPSession();
  const { processInfo } = await session.send('SystemInfo.getProcessInfo');
  await session.detach();
  const ids = processInfo.filter(({ type }) => type === 'renderer').map(({ id }) => id);
  const lines = execFileSync('ps', ['-o', 'rss=', '-p', ids.join()], { encoding: 'utf8' });
  return (Math.max(...lines.split('\n').map(Number)) * 1024) / 1e6;
}

/** The player's searching and the hurried ticks leave more litter than a child's game does. */
async function tidyUp(page: Page): Promise<void> {
  const session = await page.context().newCDPSession(page);
  await session.send('HeapProfiler.collectGarbage');
  await session.detach();
  await page.waitForTimeout(3000);
}

/** The page's process in a phone's window: on the win screen of two walks, and at its largest. */
export async function memoryOfTwoWalks(seed: string) {
  const page = await newPage({ ...phone, deviceScaleFactor: 3 });
  const seat = timedSeat(page);
  let largest = 0;
  let seen = 0;
  const mischief = {
    isHasty: false,
    async act() {
      if (seat.laps.length < seen + A_LOOK) return;
      seen = seat.laps.length;
      largest = Math.max(largest, await sizeOfProcess(page));
    },
  };
  const after = async (walk: typeof play) => {
    await walk(seat, { seed, mischief });
    await seat.wait(A_LOOK);
    const untidy = await sizeOfProcess(page);
    await tidyUp(page);
    return { untidy, tidy: await sizeOfProcess(page) };
  };
  const [first, second] = [await after(play), await after(playAgain)];
  await page.close();
  return { first, second, largest };
}
