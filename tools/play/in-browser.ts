import type { Page } from 'playwright-core';
import { TICKS_A_SECOND } from '../../src/stage/stage.ts';
import { onPage, openGame } from '../page.ts';
import { find, look } from './look.ts';
import type { Seat } from './seat.ts';
import { seeded } from './seeded.ts';

/** The padlock opens by the page's timers, and ticks that are run by hand must not outrun them. */
const AFTER_THE_VIDEO = `game.state.levelupDone && new Promise((done) => setTimeout(done, 200))`;

/**
 * The page's own pointer and clock: a finger, where it has one. Unless it plays at normal speed,
 * ticks are run by hand.
 */
export function inBrowser(
  page: Page,
  atNormalSpeed = false,
  address = atNormalSpeed ? '' : '?ticks=hand',
): Seat {
  const complaints: string[] = [];
  page.on('pageerror', ({ message }) => complaints.push(message));
  page.on('console', (line) => {
    if (['error', 'warning'].includes(line.type())) complaints.push(line.text());
  });
  const sow = async (seed: string) => {
    await page.evaluate(`Math.random = (${seeded})(${JSON.stringify(seed)}), undefined`);
  };
  let hasFinger = false;
  let pointer = { x: 0, y: 0 };
  return {
    complaints,
    sow,
    async begin(seed, from) {
      await openGame(page, address);
      hasFinger = await page.evaluate<boolean>('navigator.maxTouchPoints > 0');
      await sow(seed);
      if (!from) return;
      const state = JSON.stringify({ ...from.state, currentLevel: from.level.number });
      await page.evaluate(`Object.assign(game.state, ${state}), game.start()`);
    },
    look: () => page.evaluate(look),
    find: (paths, toPress) => page.evaluate(find, [paths, toPress] as const),
    async point(at) {
      pointer = await onPage(page, at);
      if (!hasFinger)
        await page.mouse.move(pointer.x, pointer.y, { steps: atNormalSpeed ? 30 : 1 });
    },
    async press() {
      if (hasFinger) await page.touchscreen.tap(pointer.x, pointer.y);
      else await page.mouse.down().then(() => page.mouse.up());
      await page.evaluate(AFTER_THE_VIDEO);
    },
    async wait(ticks) {
      if (atNormalSpeed) await page.waitForTimeout((ticks * 1000) / TICKS_A_SECOND);
      else await page.evaluate(`game.step(${ticks})`);
    },
    async shot(path) {
      await page.screenshot({ path });
    },
  };
}
