import type { Page } from 'playwright-core';
import { afterAll, test } from 'vitest';
import { desktop, newPage, phone, stopBrowser } from '../../tools/page.ts';
import { inBrowser } from '../../tools/play/in-browser.ts';
import type { Sight } from '../../tools/play/look.ts';
import { play, playAgain } from '../../tools/play/player.ts';
import type { Seat } from '../../tools/play/seat.ts';

afterAll(stopBrowser);

interface Entry extends Sight {
  /** The looks that went before it, the pictures on the stage, and the sounds since the last one. */
  looks: number;
  shown: string[];
  heard: string[];
}

const SHOWN_AND_HEARD = `(() => {
  const shown = [];
  const visit = (clip) => {
    if (!clip.visible) return;
    if (clip.timeline.picture) shown.push(clip.symbol);
    for (const child of clip.children) visit(child);
  };
  visit(game.root);
  const heard = game.sounds.lines.splice(0).filter(({ what }) => what !== 'stop');
  return { shown, heard: heard.map(({ id }) => id) };
})()`;

/** What tablets of 2022 don't have. The compiler sees to the language itself, but not to the page. */
const AS_ON_AN_OLD_TABLET = `
  delete globalThis.OffscreenCanvas;
  delete Navigator.prototype.userActivation;
  delete Document.prototype.fullscreenEnabled;
  delete Element.prototype.requestFullscreen;
  for (const name of ['roundRect', 'reset', 'createConicGradient', 'filter', 'letterSpacing'])
    delete CanvasRenderingContext2D.prototype[name];`;

/** Plays a game, and writes down each change that the player sees from the first level on. */
async function diaryOf(page: Page, seat: Seat, game: (seat: Seat) => Promise<unknown>) {
  const diary: Entry[] = [];
  let [looks, last] = [0, ''];
  const look = async () => {
    const sight = await seat.look();
    if (looks === 0 && sight.scene !== 'Level1') {
      await page.evaluate('game.sounds.lines.length = 0');
      return sight;
    }
    if (JSON.stringify(sight) !== last) {
      const more = await page.evaluate<Pick<Entry, 'shown' | 'heard'>>(SHOWN_AND_HEARD);
      diary.push({ ...sight, looks, ...more });
    }
    [looks, last] = [looks + 1, JSON.stringify(sight)];
    return sight;
  };
  await game({ ...seat, look });
  return diary;
}

test.concurrent.for([
  {
    first: 'forest',
    by: 'a mouse',
    device: desktop,
    order: [1, 10, 2, 3, 4, 5, 6, 7, 8, 9],
    againUntil: 'YouWinScreen',
  },
  {
    first: 'farm',
    by: 'a finger on an old tablet',
    device: phone,
    order: [1, 10, 2, 3, 6, 7, 4, 5, 8, 9],
    againUntil: 'Level2',
  },
])(
  'from Play to Play Again, $first first, with $by, and the same again up to $againUntil',
  { timeout: 3_600_000 },
  async ({ first, device, order, againUntil }, { expect, onTestFailed }) => {
    // Another game every time.
    const seed = process.env.SEED ?? String(Date.now() % 100_000);
    onTestFailed(() =>
      console.error(`Again: SEED=${seed} npx vitest run browser/play -t ${first}`),
    );
    const options = { seed, prefers: `${first}Btn`, dawdles: 0.05 };
    const page = await newPage(device);
    if (device === phone) await page.addInitScript(AS_ON_AN_OLD_TABLET);
    const seat = inBrowser(page);

    const walk = await diaryOf(page, seat, (seat) => play(seat, options));
    expect(walk.at(-1)?.scene).toBe('YouWinScreen');
    expect([...new Set(walk.map(({ level }) => level))]).toEqual(order);

    const again = await diaryOf(page, seat, (seat) =>
      playAgain(seat, { ...options, until: againUntil }),
    );
    expect(again.at(-1)?.scene).toBe(againUntil);
    // One by one: the first difference tells more than all that follow from it.
    for (const [i, entry] of again.entries()) expect(entry).toEqual(walk[i]);
  },
);
