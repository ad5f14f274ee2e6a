import { afterAll, expect, test } from 'vitest';
import { play } from '../../tools/play/player.ts';
import { newPage, placeOf, stopBrowser } from './page.ts';

afterAll(stopBrowser);

// Another order every time; a failure names its seed, and `npm run play -- --seed` plays it again.
test('the game plays from the welcome screen to the end of what there is', async () => {
  const seed = String(Date.now() % 100_000);
  console.log(`seed ${seed}`);
  const page = await newPage({ viewport: { width: 800, height: 480 } });
  const end = await play(page, { seed });
  expect(end).toMatchObject({ scene: 'LevelInstruction', level: 2 });

  // The next chapter is still to come: back to the welcome screen, and to its music alone.
  const { x, y } = await placeOf(page, 'BtnStart');
  await page.mouse.click(x, y);
  await page.evaluate('game.step(10)');
  expect(await page.evaluate('game.root.added.at(-1).symbol')).toBe('Welcome');
  expect(await page.evaluate('game.sounds.looping')).toEqual(['welcomeSound']);
}, 300_000);
