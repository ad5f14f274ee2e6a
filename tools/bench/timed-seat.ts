import type { Page } from 'playwright-core';
import { TICK_MS } from '../../src/stage/stage.ts';
import { inBrowser } from '../play/in-browser.ts';
import type { Seat } from '../play/seat.ts';
import { type Lap, makeStopwatch, makeWayForStopwatch, type Stopwatch } from './stopwatch.ts';

interface TimedSeat extends Seat {
  readonly laps: Lap[];
}

/**
 * A seat before the page as a child has it, sounds and all, on which every tick is painted and
 * timed. With `anewEvery`, one picture in so many is also painted from nothing.
 */
export function timedSeat(page: Page, anewEvery = 0): TimedSeat {
  const laps: Lap[] = [];
  const run = () => page.evaluateHandle(makeStopwatch, [TICK_MS, anewEvery] as const);
  let stopwatch: ReturnType<typeof run> | undefined;
  const seat = inBrowser(page, false, '');
  return {
    ...seat,
    laps,
    async begin(...how) {
      await page.addInitScript(makeWayForStopwatch);
      await seat.begin(...how);
      // Where play begins in the middle, no scene before has had the pictures made ready.
      while (await page.evaluate('game.stage.pictures.decoded.isBusy')) {
        await page.waitForTimeout(50);
      }
    },
    async wait(ticks) {
      stopwatch ??= run();
      laps.push(...(await (await stopwatch).evaluate((time: Stopwatch, n) => time(n), ticks)));
    },
  };
}
