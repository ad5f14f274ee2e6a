import { expect, test } from 'vitest';
import { backIn, backOut, quadInOut, sineOut } from '../../src/stage/tween.ts';
import { box, trial } from './fixture.ts';

test.each([
  ['back-out passes its end by a tenth', backOut, 0.58, 1.1],
  ['back-in draws back first', backIn, 0.42, -0.1],
  ['sine-out', sineOut, 0.5, Math.SQRT1_2],
  ['quadratic in-out', quadInOut, 0.25, 0.125],
])('%s', (_, ease, p, value) => {
  expect([ease(0), ease(1)].map((v) => Math.round(v * 1e6) / 1e6 + 0)).toEqual([0, 1]);
  expect(ease(p)).toBeCloseTo(value, 1);
});

test('a tween runs by the clock, ends on a tick, and a new one replaces what it moves', () => {
  const t = trial({ layers: [{ child: box(), name: 'item' }] });
  const item = t.find('item');
  const { tweens } = t.stage;
  const ended: string[] = [];
  let now = 1000;
  const pass = (ms: number) => {
    now += ms;
    t.stage.advanceTo(now);
  };
  pass(0);
  tweens.start(item, [{ to: { y: 90 }, ms: 300 }], () => ended.push('slide'));
  tweens.start(
    item,
    [
      { to: { scaleX: 0.9 }, ms: 100 },
      { to: { scaleX: 1 }, ms: 100 },
    ],
    () => ended.push('squeeze'),
  );
  pass(100);
  expect([item.y, item.scaleX].map(Math.round)).toEqual([30, 1]);
  // Another slide takes over from where the item is; the squeeze goes on.
  tweens.start(item, [{ to: { y: 0 }, ms: 300 }], () => ended.push('back'));
  pass(110);
  expect(ended).toEqual(['squeeze']);
  pass(200);
  expect([ended, item.y]).toEqual([['squeeze', 'back'], 0]);
});

test('a repeated tween goes on until its clip is taken away', () => {
  const t = trial({ layers: [{ child: box(), name: 'play' }] });
  const play = t.find('play');
  t.stage.advanceTo(0);
  t.stage.tweens.start(
    play,
    [
      { to: { scaleX: 0.5 }, ms: 100 },
      { to: { scaleX: 1 }, ms: 100 },
    ],
    undefined,
    true,
  );
  t.stage.advanceTo(500);
  expect(play.scaleX).toBeCloseTo(0.5, 1);
  t.stage.tweens.stop(play);
  t.stage.advanceTo(600);
  expect(play.scaleX).toBeCloseTo(0.5, 1);
});
