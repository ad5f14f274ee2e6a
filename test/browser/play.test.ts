import { afterAll, expect, test } from 'vitest';
import { play } from '../../tools/play/player.ts';
import { newPage, stopBrowser } from './page.ts';

afterAll(stopBrowser);

// Another order every time; a failure names its seed, and `npm run play -- --seed` plays it again.
test('the game plays from the welcome screen to the end of what there is', async () => {
  const seed = String(Date.now() % 100_000);
  console.log(`seed ${seed}`);
  const page = await newPage({ viewport: { width: 800, height: 480 } });
  const end = await play(page, { seed });
  expect(end).toMatchObject({ scene: 'LevelInstruction', level: 2 });
}, 300_000);
