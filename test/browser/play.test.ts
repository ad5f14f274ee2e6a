import { afterAll, test } from 'vitest';
import { desktop, newPage, phone, stopBrowser } from '../../tools/page.ts';
import { inBrowser } from '../../tools/play/in-browser.ts';
import { play, playAgain } from '../../tools/play/player.ts';
import type { Seat } from '../../tools/play/seat.ts';

afterAll(stopBrowser);

/** Writes down all that the player sees of the levels. */
function withDiary(seat: Seat, diary: { level: number }[]): Seat {
  const look = async () => {
    const sight = await seat.look();
    if (sight.scene === `Level${sight.level}`) diary.push(sight);
    return sight;
  };
  return { ...seat, look };
}

test.concurrent.for([
  { first: 'forest', by: 'a mouse', device: desktop, order: [1, 10, 2, 3, 4, 5, 6, 7, 8, 9] },
  { first: 'farm', by: 'a finger', device: phone, order: [1, 10, 2, 3, 6, 7, 4, 5, 8, 9] },
])(
  'from Play to Play Again, $first first, with $by',
  { timeout: 3_600_000 },
  async ({ first, device, order }, { expect, onTestFailed }) => {
    // Another game every time.
    const seed = process.env.SEED ?? String(Date.now() % 100_000);
    onTestFailed(() =>
      console.error(`Again: SEED=${seed} npx vitest run browser/play -t ${first}`),
    );
    const options = { seed, prefers: `${first}Btn`, dawdles: 0.05 };
    const seat = inBrowser(await newPage(device));

    const walk: { level: number }[] = [];
    const { scene } = await play(withDiary(seat, walk), options);
    expect(scene).toBe('YouWinScreen');
    expect([...new Set(walk.map(({ level }) => level))]).toEqual(order);

    // Its first chapter goes as it did, look for look; the rest is held to that without a page.
    const again: typeof walk = [];
    await playAgain(withDiary(seat, again), { ...options, until: 'Level2' });
    expect(again.at(-1)?.level).toBe(2);
    expect(again).toEqual(walk.slice(0, again.length));
  },
);
