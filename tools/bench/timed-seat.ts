import type { Page } from 'playwright-core';
import { TICK_MS } from '../../src/stage/stage.ts';
import { inBrowser } from '../play/in-browser.ts';
import type { Seat } from '../play/seat.ts';
import { type Lap, makeStopwatch, makeWayForStopwatch, type Stopwatch } from './stopwatch.ts';
import { makeYardstick } from './yardstick.ts';

interface TimedSeat extends Seat {
  readonly laps: Lap[];
}

/**
 * A seat before the page as a child has it, sounds and all, on which every tick is painted and
 * timed, and now and then the yardstick beside them if it `isMeasured`.
 */
export function timedSeat(page: Page, isMeasured = false): TimedSeat {
  const laps: Lap[] = [];
  const run = async () => {
    const yardstick = isMeasured ? await page.evaluateHandle(makeYardstick) : undefined;
    return page.evaluateHandle(makeStopwatch, [TICK_MS, yardstick] as const);
  };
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
