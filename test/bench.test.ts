import { expect, test } from 'vitest';
import { bestOf, figuresOf, isBeyond, LIMITS } from '../tools/bench/figures.ts';
import type { Lap } from '../tools/bench/stopwatch.ts';

const { Level1: USUAL = 0 } = LIMITS.usualTick;

/** A scene's first two ticks and a hundred more, in measures of so many milliseconds. */
const laps = (scene: string, cost: (age: number) => number | false, measure = 10): Lap[] =>
  Array.from({ length: 102 }, (_, age) => {
    const ms = (cost(age) || USUAL) * measure;
    return { scene, age, ms, ...(age % 10 === 9 && { measure }) };
  });

const beyond = (scene: string, all: Lap[]) =>
  Object.entries(figuresOf(scene, all)).flatMap(([name, figure]) => (isBeyond(figure) ? name : []));

test.each([
  ['a slow machine', 'Level1', laps('Level1', () => false, 400), []],
  ['a dearer tick', 'Level1', laps('Level1', () => USUAL * 1.1), ['usual']],
  ['one late tick', 'Level1', laps('Level1', (age) => age === 2 && 6), ['longest']],
  ['a first picture may take long', 'Level1', laps('Level1', (age) => age === 1 && 9), []],
  ['but not for ever', 'Level1', laps('Level1', (age) => age === 0 && 11), ['change']],
  ['a level that never came', 'Level2', [], ['usual', 'longest']],
  ['a level without a limit', 'Level99', laps('Level99', () => false), ['usual']],
])('%s', (_, scene, all, expected) => {
  expect(beyond(scene, all)).toEqual(expected);
});

test('of several runs, only a tick that is slow in all of them counts as slow', () => {
  const runs = [7, 9].map((hiccup) => laps('Level1', (age) => [hiccup, 50].includes(age) && 6));
  expect(bestOf(runs).flatMap(({ age, ms }) => (ms > 50 ? age : []))).toEqual([50]);
});
