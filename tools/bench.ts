import { type Browser, chromium, type Page } from 'playwright-core';
import { build, preview } from 'vite';
import { openGame } from '../test/browser/page.ts';
import { findChromium } from './chromium.ts';

/**
 * What the game costs, measured in a real browser as `npm start` serves it. The numbers in
 * brackets are what it may cost on a machine of eight cores without a graphics card. Each figure is
 * the best of several visits, because whatever else runs on the machine only ever adds to it.
 *
 *   npm run bench             the fullest level there is
 *   npm run bench -- 10       level 10, the board
 *   npm run bench -- 1 4      level 1, on a machine that is four times as slow
 */

const LEVEL = Number(process.argv[2] ?? 1);
const SLOWER = Number(process.argv[3] ?? 1);
const VISITS = 3;
const TICKS = 400;

type Figures = Record<keyof typeof ROWS, number>;

const ROWS = {
  timelines: ['a tick, median: timelines', 'ms'],
  drawing: ['a tick, median: drawing', 'ms'],
  tick: ['a tick, 95th percentile: both', 'ms', 8],
  create: ['creating the level', 'ms', 80],
  first: ['its first picture', 'ms'],
  welcome: ['from the address to the welcome screen', 'ms'],
  loaded: ['loaded', 'MB'],
  pictures: ['held by copies of pictures', 'MB'],
  grown: ['grown while the level stood', 'MB', 0.5],
} as const satisfies Record<string, readonly [what: string, unit: string, most?: number]>;

/** Runs in the page: creates the level and plays it by hand, as fast as it goes. */
async function play([level, ticks]: readonly [number, number]) {
  // biome-ignore lint/suspicious/noExplicitAny: the page's handle has no type out here.
  const { stage, state, start } = (window as any).game;
  const canvas = document.createElement('canvas');
  canvas.width = 1600;
  canvas.height = 960;
  const context = canvas.getContext('2d', { alpha: false });
  const timed = (act: () => void) => {
    const before = performance.now();
    act();
    return performance.now() - before;
  };
  const step = () => stage.step();
  const draw = () => {
    stage.draw(canvas, context);
    // Reading one pixel waits until everything is really drawn.
    context?.getImageData(0, 0, 1, 1);
  };
  state.currentLevel = level;
  const create = timed(() => {
    start();
    step();
  });
  const first = timed(draw);
  const timelines: number[] = [];
  const drawing: number[] = [];
  for (let i = 0; i < ticks; i++) {
    timelines.push(timed(step));
    drawing.push(timed(draw));
    if (i % 50 === 0) await new Promise((resolve) => setTimeout(resolve));
  }
  const at = (values: readonly number[], share: number) =>
    [...values].sort((a, b) => a - b)[Math.floor((values.length - 1) * share)] as number;
  return {
    create,
    first,
    timelines: at(timelines, 0.5),
    drawing: at(drawing, 0.5),
    tick: at(
      timelines.map((ms, i) => ms + (drawing[i] as number)),
      0.95,
    ),
    pictures: stage.held / 1e6,
  };
}

async function heap(page: Page): Promise<number> {
  const session = await page.context().newCDPSession(page);
  await session.send('HeapProfiler.collectGarbage');
  const { usedSize } = await session.send('Runtime.getHeapUsage');
  await session.detach();
  return usedSize / 1e6;
}

async function visit(browser: Browser, baseURL: string): Promise<Figures> {
  const page = await browser.newPage({ baseURL, viewport: { width: 1600, height: 960 } });
  // tsx names inner functions by a helper that the page lacks.
  await page.addInitScript('globalThis.__name = (act) => act');
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
  let loaded = 0;
  page.on('response', (response) => {
    loaded += Number(response.headers()['content-length'] ?? 0) / 1e6;
  });
  const before = performance.now();
  await openGame(page, '?ticks=hand');
  const welcome = performance.now() - before;
  const figures = await page.evaluate(play, [LEVEL, TICKS] as const);
  const small = await heap(page);
  await page.evaluate(async (ticks) => {
    // biome-ignore lint/suspicious/noExplicitAny: as above.
    for (let i = 0; i < ticks; i++) (window as any).game.step();
  }, TICKS);
  const grown = (await heap(page)) - small;
  await page.close();
  return { ...figures, welcome, loaded, grown };
}

await build({ configFile: 'vite.config.ts', logLevel: 'warn' });
const server = await preview({ configFile: 'vite.config.ts', preview: { port: 0 } });
const browser = await chromium.launch({ executablePath: findChromium() });
const visits: Figures[] = [];
for (let i = 0; i < VISITS; i++) {
  visits.push(await visit(browser, server.resolvedUrls?.local[0] ?? ''));
}
await browser.close();
await server.close();

console.log(`Level ${LEVEL}${SLOWER > 1 ? `, ${SLOWER} times as slow` : ''}`);
for (const [key, [what, unit, most]] of Object.entries(ROWS)) {
  const value = Math.min(...visits.map((figures) => figures[key as keyof Figures]));
  const isJudged = most !== undefined && SLOWER === 1;
  const verdict = isJudged ? ` (${most})${value > most ? '  too much' : ''}` : '';
  console.log(`${what.padEnd(42)} ${value.toFixed(1).padStart(7)} ${unit}${verdict}`);
}
