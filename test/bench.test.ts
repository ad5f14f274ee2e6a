/*
 * Feeds made-up laps to the figures of the benchmark and a made-up clock to its yardstick, so that
 * no result depends on the machine that runs the tests. Costs are given in measures, not
 * milliseconds, and compared with the limits in use. One group shows which figures go beyond their
 * limit, the next how several runs are merged, and the last that the yardstick follows the speed
 * of drawing and not the amount.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { bestOf, figuresOf, isBeyond, LIMITS } from '../tools/bench/figures.ts';
import type { Lap } from '../tools/bench/stopwatch.ts';
import { makeYardstick } from '../tools/bench/yardstick.ts';

const { longestTick: LONGEST, changeOfScene: CHANGE } = LIMITS;
const { Level1: USUAL = 0 } = LIMITS.usualTick;

/** A scene's first two ticks and a hundred more, in measures of so many milliseconds. */
const laps = (scene: string, cost: (age: number) => number | false, measure = 10): Lap[] =>
  Array.from({ length: 102 }, (_, age) => {
    // A cost of false stands for a usual tick. So a case can write `age === 2 && LONGEST * 1.1` to
    // make one tick late and leave the others alone. Every tenth lap, from age 9 on, also carries
    // the measure itself.
    const ms = (cost(age) || USUAL) * measure;
    return { scene, age, ms, ...(age % 10 === 9 && { measure }) };
  });

const beyond = (scene: string, all: Lap[]) =>
  Object.entries(figuresOf(scene, all)).flatMap(([name, figure]) => (isBeyond(figure) ? name : []));

test.each([
  ['a slow machine', 'Level1', laps('Level1', () => false, 400), []],
  ['a dearer tick', 'Level1', laps('Level1', () => USUAL * 1.1), ['usual']],
  ['one late tick', 'Level1', laps('Level1', (age) => age === 2 && LONGEST * 1.1), ['longest']],
  [
    'a first picture may take long',
    'Level1',
    laps('Level1', (age) => age === 1 && CHANGE * 0.9),
    [],
  ],
  ['but not for ever', 'Level1', laps('Level1', (age) => age === 0 && CHANGE * 1.1), ['change']],
  ['a level that never came', 'Level2', [], ['usual', 'longest']],
  ['a new level', 'Level99', laps('Level99', () => false), []],
  ['but not a slow one', 'Level99', laps('Level99', () => 3), ['usual']],
])('%s', (_, scene, all, expected) => {
  expect(beyond(scene, all)).toEqual(expected);
});

test('of several runs, only a tick that is slow in all of them counts as slow', () => {
  // Each run has a hiccup of its own, at 7 or at 9, and both are slow at 50. Merging must drop the
  // first two and keep the last.
  const runs = [7, 9].map((hiccup) =>
    laps('Level1', (age) => [hiccup, 50].includes(age) && LONGEST),
  );
  expect(bestOf(runs).flatMap(({ age, ms }) => (ms > USUAL * 10 ? age : []))).toEqual([50]);
});

test('a slower machine stretches the measure, and a scene that holds more does not', () => {
  onTestFinished(() => void vi.unstubAllGlobals());
  let now = 0;
  let nsForAPixel = 5;
  // Drawing is the only thing that moves the clock: 400 x 100 pixels at 5 ns each add 0.2 ms.
  const drawImage = (_: unknown, _x: number, _y: number, width: number, height: number) =>
    void (now += (width * height * nsForAPixel) / 1e6);
  const pen = { setTransform() {}, getImageData() {}, drawImage };
  const canvas = { width: 800, height: 480, getContext: () => pen };
  vi.stubGlobal('document', { getElementById: () => canvas, createElement: () => ({ ...canvas }) });
  vi.stubGlobal('performance', { now: () => now });
  const hill = { clip: { timeline: { picture: 'hill' } }, m: [], seen: [0, 0, 400, 100] };
  // The second mark has no picture, so the yardstick also meets a clip that gives it nothing to
  // draw.
  const marks = [hill, { ...hill, clip: { timeline: {} } }];
  const pictures = { decoded: new Map([['hill', {}]]), extentOf: () => hill.seen };
  vi.stubGlobal('game', { stage: { marks, pictures } });
  const yardstick = makeYardstick();
  expect(yardstick()).toBeCloseTo(5);
  // Two more hills mean more pixels and more time alike, so the cost of one pixel must stay at 5.
  marks.push(hill, hill);
  expect(yardstick()).toBeCloseTo(5);
  nsForAPixel = 20;
  expect(yardstick()).toBeCloseTo(20);
});
