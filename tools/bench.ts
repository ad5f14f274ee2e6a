import type { Page } from 'playwright-core';
import { newPage, openGame, stopBrowser } from '../test/browser/page.ts';

/**
 * What the game costs, measured in a real browser on the fullest level there is. The numbers in
 * brackets are what it may cost on a machine of eight cores without a graphics card.
 */

const LEVEL = Number(process.argv[2] ?? 1);
const TICKS = 600;

interface Figures {
  create: number;
  timelines: number[];
  drawing: number[];
  pictures: number;
}

/** Runs in the page: creates the level and plays it by hand, as fast as it goes. */
async function play([level, ticks]: readonly [number, number]): Promise<Figures> {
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
  const draw = () => {
    stage.draw(canvas, context);
    // Reading one pixel waits until everything is really drawn.
    context?.getImageData(0, 0, 1, 1);
  };
  state.currentLevel = level;
  const create = timed(() => {
    start();
    stage.step();
  });
  for (let i = 0; i < 60; i++) {
    stage.step();
    draw();
  }
  const timelines: number[] = [];
  const drawing: number[] = [];
  for (let i = 0; i < ticks; i++) {
    timelines.push(timed(() => stage.step()));
    drawing.push(timed(draw));
    if (i % 50 === 0) await new Promise((resolve) => setTimeout(resolve));
  }
  return { create, timelines, drawing, pictures: stage.pictures.held };
}

const at = (values: readonly number[], share: number) =>
  [...values].sort((a, b) => a - b)[Math.floor((values.length - 1) * share)] as number;

async function heap(page: Page): Promise<number> {
  const session = await page.context().newCDPSession(page);
  await session.send('HeapProfiler.collectGarbage');
  const { usedSize } = await session.send('Runtime.getHeapUsage');
  await session.detach();
  return usedSize;
}

const page = await newPage({ viewport: { width: 1600, height: 960 } });
// tsx names inner functions by a helper that the page lacks.
await page.addInitScript('globalThis.__name = (act) => act');
let bytes = 0;
page.on('response', async (response) => {
  bytes += Number(response.headers()['content-length'] ?? 0);
});
const before = performance.now();
await openGame(page, '?ticks=hand');
const welcome = performance.now() - before;
const figures = await page.evaluate(play, [LEVEL, TICKS] as const);
const small = await heap(page);
await page.evaluate(play, [LEVEL, TICKS] as const);
const large = await heap(page);
const both = figures.timelines.map((ms, i) => ms + (figures.drawing[i] as number));

const line = (what: string, value: number, unit: string, most?: number) =>
  console.log(
    `${what.padEnd(44)} ${value.toFixed(value < 100 ? 1 : 0).padStart(7)} ${unit}${
      most === undefined ? '' : ` (${most})${value > most ? '  too much' : ''}`
    }`,
  );
line('a tick, median: timelines', at(figures.timelines, 0.5), 'ms');
line('a tick, median: drawing', at(figures.drawing, 0.5), 'ms');
line('a tick, 95th percentile: both', at(both, 0.95), 'ms', 8);
line(`creating level ${LEVEL}`, figures.create, 'ms', 80);
line('from the address to the welcome screen', welcome / 1000, 's');
line('loaded', bytes / 1e6, 'MB');
line('held by resampled pictures', figures.pictures / 1e6, 'MB');
line(`grown while the level stood for ${TICKS} ticks`, (large - small) / 1e6, 'MB', 1);
await stopBrowser();
