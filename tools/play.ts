import { desktop, newPage, stopBrowser } from '../test/browser/page.ts';
import { play } from './play/player.ts';

const USAGE = `npm run play [-- options]    plays the chapters by itself
  --seed WORD     the same word plays the same game
  --watch         in a window, at normal speed
  --shots FOLDER  keeps a picture of each step
  --every N       and one every N ticks between the steps`;

const args = process.argv.slice(2);
const has = (name: string) => args.includes(name);
const value = (name: string) => (has(name) ? args[args.indexOf(name) + 1] : undefined);

if (has('--help')) {
  console.log(USAGE);
  process.exit();
}
const seed = value('--seed') ?? String(Date.now() % 100_000);
const folder = value('--shots');
const size = folder ? { viewport: { width: 800, height: 480 }, deviceScaleFactor: 2 } : desktop;
const page = await newPage(size);
await page.addInitScript('globalThis.__name = (act) => act');
console.log(`seed ${seed}`);
try {
  await play(page, {
    seed,
    atNormalSpeed: has('--watch'),
    ...(folder && { shots: { folder, every: Number(value('--every') ?? Infinity) } }),
    say: console.log,
  });
  console.log('Played to the end of what there is.');
} catch (error) {
  console.error(error instanceof Error ? error.message : error);
  process.exitCode = 1;
} finally {
  await stopBrowser();
}
