import { parseArgs } from 'node:util';
import { desktop, newPage, stopBrowser } from '../test/browser/page.ts';
import { play } from './play/player.ts';

const USAGE = `npm run play [-- options]    plays the chapters by itself
  --seed WORD     the same word plays the same game
  --watch         in a window, at normal speed
  --shots FOLDER  keeps pictures of each step
  --every N       and one every N ticks between the steps`;

const { values } = parseArgs({
  options: {
    seed: { type: 'string', default: String(Date.now() % 100_000) },
    watch: { type: 'boolean', default: false },
    shots: { type: 'string' },
    every: { type: 'string', default: 'Infinity' },
    help: { type: 'boolean' },
  },
});

async function run(): Promise<void> {
  const { seed, watch, shots, every } = values;
  const sharp = { viewport: { width: 800, height: 480 }, deviceScaleFactor: 2 };
  const page = await newPage(shots ? sharp : desktop, watch);
  console.log(`seed ${seed}`);
  await play(page, {
    seed,
    atNormalSpeed: watch,
    ...(shots && { shots: { folder: shots, every: Number(every) } }),
    say: console.log,
  });
  console.log('Played to the end of what there is.');
}

if (values.help) console.log(USAGE);
else {
  try {
    await run();
  } catch (error) {
    console.error(error instanceof Error ? error.message : error);
    process.exitCode = 1;
  }
  await stopBrowser();
}
