import { createCanvas, Path2D as NodePath } from '@napi-rs/canvas';
import { expect, test, vi } from 'vitest';
import type { Context } from '../../src/stage/draw.ts';
import { extentOfPath } from '../../src/stage/extent.ts';
import type { Source } from '../../src/stage/pictures.ts';
import type { SymbolData } from '../../src/stage/symbol.ts';
import { box, stop, type Trial, trial } from './fixture.ts';

const paper = () => createCanvas(800, 480);
type Paper = ReturnType<typeof paper>;

const pen = (canvas: Paper) => canvas.getContext('2d') as unknown as Context;
const draw = (t: Trial, canvas: Paper) => t.stage.draw(canvas, pen(canvas));

/** Everything that can change from one picture to the next. */
const BUSY: SymbolData = {
  frames: 12,
  layers: [
    { child: box(400, '#CDE') },
    { child: box(60, '#C00'), at: [10, 10], keys: { 11: { at: [300, 50], turn: 90 } } },
    { child: box(60, '#080'), at: [200, 200], on: [3, 6] },
    { child: box(60, '#00A'), at: [230, 230], alpha: 1, keys: { 8: { alpha: 0.2 } } },
    { child: 'opening', mask: 'eye', at: [100, 300], mode: 'step' },
    { child: box(60, '#A0A'), at: [80, 280], within: 'eye' },
    { child: box(60, '#AA0'), name: 'scripted', at: [500, 300] },
  ],
};
const OPENING: SymbolData = {
  frames: 12,
  layers: [
    { child: box(30), on: [0, 4] },
    { child: box(15), on: [5, 11] },
  ],
};

/** What scripts do to the scene after each tick. */
const CHANGES: Readonly<Record<number, (t: Trial) => void>> = {
  2: (t) => Object.assign(t.find('scripted'), { visible: false }),
  7: (t) => Object.assign(t.find('scripted'), { visible: true, x: 450 }),
  14: (t) => t.stage.addScene('next'),
  17: (t) => t.stage.removeScene(t.scene),
};

const busy = () =>
  trial(BUSY, { opening: OPENING, next: { layers: [{ child: box(100, '#F80') }] } });

test('a canvas that is painted tick by tick shows what a new one would', () => {
  const t = busy();
  const kept = paper();
  for (let tick = 0; tick < 20; tick++) {
    t.to(tick);
    draw(t, kept);
    const other = busy();
    for (let i = 0; i <= tick; i++) {
      other.to(i);
      if (i < tick) CHANGES[i]?.(other);
    }
    const fresh = paper();
    draw(other, fresh);
    expect(kept.data().equals(fresh.data()), `tick ${tick}`).toBe(true);
    CHANGES[tick]?.(t);
  }
});

test.each([
  ['a page without size', 0, 1],
  ['a picture without size', 480, 0],
])('%s can be drawn', (_, side, scale) => {
  const t = trial({ layers: [{ child: 'photo', scale }] });
  t.stage.pictures.add('photo', createCanvas(400, 400) as unknown as Source);
  t.to(0);
  expect(() => draw(t, createCanvas(side, side))).not.toThrow();
});

test('where nothing changes nothing is painted', () => {
  const t = trial({
    layers: [{ child: box(400, '#CDE') }, { child: box(20, '#C00'), name: 'ball', at: [100, 100] }],
    scripts: { 0: stop },
  });
  t.to(0);
  const canvas = paper();
  draw(t, canvas);
  const fillRect = vi.spyOn(canvas.getContext('2d'), 'fillRect');
  draw(t, canvas);
  expect(fillRect).not.toHaveBeenCalled();
  t.find('ball').x += 10;
  draw(t, canvas);
  const [, , width = 0, height = 0] = fillRect.mock.lastCall ?? [];
  expect([width < 40, height < 30]).toEqual([true, true]);
});

test('a breathing figure keeps its resampled copy, which is freed two scenes later', () => {
  const t = trial({
    layers: [
      { child: 'photo', scale: 0.4 },
      // Now and then the other one's copy would do for it, too.
      { child: 'photo', scale: 0.31, keys: { 12: { scale: 0.29 }, 24: 'rest' } },
    ],
  });
  t.stage.pictures.add('photo', createCanvas(400, 400) as unknown as Source);
  const canvas = paper();
  const drawImage = vi.spyOn(canvas.getContext('2d'), 'drawImage');
  const copies = new Set<unknown>();
  for (let tick = 0; tick < 75; tick++) {
    t.to(tick);
    draw(t, canvas);
    if (tick > 24) copies.add(drawImage.mock.lastCall?.[0]);
  }
  expect(copies.size).toBe(1);
  expect(t.stage.pictures.held).toBeGreaterThan(0);
  t.stage.removeScene(t.scene);
  t.stage.removeScene(t.stage.addScene('scene'));
  expect(t.stage.pictures.held).toBe(0);
});

test.each([
  'M10 20h30v-5H2V40z',
  'M5 5q10 -20 20 0t20 0m3 3l1 9',
  'M0 0C0 0 10 40 30 0S60 0 60 0',
  'M-5.5 3a5.5 8 0 1 0 11 0a5.5 8 0 1 0 -11 0Z',
  'm397-15q11 26 33 36q21 11 47 5M.5.5-3-4',
])('%s stays within its extent', (path) => {
  const [left, top, right, bottom] = new NodePath(path).computeTightBounds();
  const extent = extentOfPath(path);
  expect(extent[0]).toBeLessThanOrEqual(left + 1e-3);
  expect(extent[1]).toBeLessThanOrEqual(top + 1e-3);
  expect(extent[2]).toBeGreaterThanOrEqual(right - 1e-3);
  expect(extent[3]).toBeGreaterThanOrEqual(bottom - 1e-3);
});
