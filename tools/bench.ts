import { loadavg } from 'node:os';
import { parseArgs } from 'node:util';
import { scenes } from '../src/controller/scenes.ts';
import {
  bestOf,
  type Figure,
  figuresOf,
  isBeyond,
  isTooSlow,
  LIMITS,
  scenesIn,
} from './bench/figures.ts';
import { knowsSizes, loadedBeforePlay, memoryOfTwoWalks, mostAtRealSpeed } from './bench/memory.ts';
import type { Lap } from './bench/stopwatch.ts';
import { timeTicks } from './bench/ticks.ts';
import { buildGame, stopBrowser } from './page.ts';
import { visits } from './play/walk.ts';

const USAGE = `npm run bench [-- options]    what the built game costs while the automatic player plays it
  9, beach, beach/return    only the ticks of this level, or of this visit
  --ticks                   only the ticks of the whole walk
  --memory                  only what is loaded, and the memory: lake and beach at real speed, and two walks
  --runs N                  plays up to N times (5) while a tick is too slow, and takes each at its best
  --seed WORD               another game
It fails if a figure is beyond its limit, and marks that with a !`;

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    ticks: { type: 'boolean', default: false },
    memory: { type: 'boolean', default: false },
    runs: { type: 'string', default: '5' },
    seed: { type: 'string', default: 'bench' },
    help: { type: 'boolean' },
  },
});

const DIGITS: Readonly<Record<string, number>> = { ticks: 0, 'of ms': 1, MB: 1 };
const beyond: string[] = [];

function cell(row: string, column: string, figure: Figure): string {
  const text = figure.value.toFixed(DIGITS[column] ?? 2);
  if (!isBeyond(figure)) return `${text} `.padStart(9);
  beyond.push(`${row}, ${column}: ${text}, and may be ${Number(figure.most?.toFixed(2))}`);
  return `${text}!`.padStart(9);
}

function visitsOf(word: string) {
  const found = visits.filter(
    ({ name, level }) => `${name}/`.startsWith(`${word}/`) || `${level.number}` === word,
  );
  if (found.length > 0) return found;
  throw new Error(`There is no level ${word}. These are: ${visits.map((v) => v.name).join(' ')}`);
}

async function benchTicks(): Promise<void> {
  const laps: Lap[] = [];
  const isWhole = positionals.length === 0;
  for (const visit of isWhole ? [undefined] : positionals.flatMap(visitsOf)) {
    const runs: Lap[][] = [];
    do runs.push(await timeTicks(values.seed, visit));
    while (runs.length < Number(values.runs) && isTooSlow(bestOf(runs)));
    laps.push(...bestOf(runs));
  }
  const columns = Object.keys(figuresOf('', [])).map((name) => `${name} `.padStart(9));
  console.log(`\n${'in measures'.padEnd(18)}${columns.join('')}`);
  for (const scene of isWhole ? scenes : scenesIn(laps)) {
    const figures = Object.entries(figuresOf(scene, laps));
    console.log(scene.padEnd(18) + figures.map((entry) => cell(scene, ...entry)).join(''));
  }
}

async function benchMemory(): Promise<void> {
  const say = (what: string, figure: Figure) =>
    console.log(what.padEnd(54) + cell(what, 'MB', figure));
  console.log("\nMB in a phone's window at pixel ratio 3");
  say('loaded before Play', { value: await loadedBeforePlay(), most: LIMITS.loaded });
  const most = await mostAtRealSpeed(values.seed);
  say('pixels that the game keeps at the most, at real speed', {
    value: most.pixels,
    most: LIMITS.pixels,
  });
  if (!knowsSizes) {
    console.log("  the page's process: left out, for there is no `ps` here that tells its size");
    return;
  }
  say("  the page's process at its largest", { value: most.process });
  const { first, second } = await memoryOfTwoWalks(values.seed);
  say('  at the end of a walk', { value: first.tidy, most: LIMITS.process });
  say('  before its garbage is collected', { value: first.untidy });
  say('  growth by the end of a second walk', {
    value: second.tidy - first.tidy,
    most: LIMITS.growth,
  });
}

async function bench(): Promise<void> {
  const wantsTicks = values.ticks || positionals.length > 0;
  await buildGame();
  if (wantsTicks || !values.memory) await benchTicks();
  if (values.memory || !wantsTicks) await benchMemory();
  console.log(`\nThe machine's load: ${loadavg()[1]?.toFixed(1)}`);
  if (beyond.length > 0) throw new Error(['Beyond the limits:', ...beyond].join('\n  '));
}

if (values.help) console.log(USAGE);
else {
  await bench()
    .finally(stopBrowser)
    .catch((error: Error) => {
      console.error(error.message);
      process.exitCode = 1;
    });
}
