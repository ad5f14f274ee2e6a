import type { Page } from 'playwright-core';
import { TICK_MS } from '../../src/stage/stage.ts';
import { hidePage, onPage, openGame, scriptOf } from '../page.ts';
import { find, look, names, pictures } from './look.ts';
import type { Seat } from './seat.ts';
import { seeded } from './seeded.ts';
import { score } from './walk.ts';

const BY_HAND = '?ticks=hand';

/** The padlock opens by the page's timers, and ticks that are run by hand must not outrun them. */
const AFTER_THE_VIDEO = `game.state.levelupDone && new Promise((done) => setTimeout(done, 200))`;

/** From now on the watch is asked after every tick, and tells the console what it notices. */
async function watchPage(page: Page, listens: boolean): Promise<void> {
  await page.evaluate(`(() => {
    ${await scriptOf('tools/play/watch.ts', 'parent')}
    const newFault = parent.watch(game, ${JSON.stringify(listens ? score : undefined)});
    const step = game.stage.step.bind(game.stage);
    const press = game.stage.press.bind(game.stage);
    let isPressed = false;
    game.stage.press = (...at) => {
      isPressed = true;
      return press(...at);
    };
    game.stage.step = () => {
      step();
      const fault = newFault(isPressed);
      isPressed = false;
      if (fault) console.error(fault);
    };
  })()`);
}

/** What the scene before does in a game that is played from its start. */
async function makeReady(page: Page, scene: string): Promise<void> {
  await page.evaluate(`game.stage.prepareFor(['${scene}'])`);
  do await page.waitForTimeout(2000);
  while (await page.evaluate('game.stage.pictures.decoded.isBusy'));
}

/** Turns the window by a quarter, and waits until the page has followed. */
async function turn(page: Page): Promise<void> {
  const { width, height } = page.viewportSize() as { width: number; height: number };
  await page.setViewportSize({ width: height, height: width });
  await page.locator('#portraitHint').waitFor({ state: width > height ? 'visible' : 'hidden' });
}

/**
 * The page's own pointer and clock: a finger, where it has one. Unless it plays at normal speed,
 * ticks are run by hand.
 */
export function inBrowser(
  page: Page,
  atNormalSpeed = false,
  address = atNormalSpeed ? '' : BY_HAND,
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
  let ticksSoFar = 0;
  const seat: Seat = {
    complaints,
    sow,
    async begin(seed, from) {
      await openGame(page, address);
      hasFinger = await page.evaluate<boolean>('navigator.maxTouchPoints > 0');
      await sow(seed);
      // A game that begins in the middle still has the welcome screen's music.
      if (address === BY_HAND) await watchPage(page, !from);
      if (!from) return;
      // The welcome screen's first tick asks for the video that will open the padlock.
      if (address === BY_HAND) await page.evaluate('game.step()');
      if (atNormalSpeed) await makeReady(page, `Level${from.level.number}`);
      const state = JSON.stringify({ ...from.state, currentLevel: from.level.number });
      await page.evaluate(`Object.assign(game.state, ${state}), game.start()`);
    },
    look: () => page.evaluate(look),
    find: (paths, toPress) => page.evaluate(find, [paths, toPress] as const),
    names: () => page.evaluate(names),
    pictures: (path) => page.evaluate(pictures, path),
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
      ticksSoFar += ticks;
      if (atNormalSpeed) await page.waitForTimeout(ticks * TICK_MS);
      else await page.evaluate(`game.step(${ticks})`);
    },
    async stayAway(ticks, { isHidden, isUpright }) {
      if (isHidden) await hidePage(page, true);
      if (isUpright) await turn(page);
      await seat.wait(ticks);
      if (isHidden) await hidePage(page, false);
      if (isUpright) await turn(page);
      const overlay = page.locator('#blackpatch');
      if (await overlay.isVisible()) await (hasFinger ? overlay.tap() : overlay.click());
    },
    now: () => ticksSoFar,
    async shot(path) {
      await page.screenshot({ path });
    },
  };
  return seat;
}
