import { expect, test } from 'vitest';
import { bestOf, figuresOf, isBeyond } from '../tools/bench/figures.ts';
import type { Lap } from '../tools/bench/stopwatch.ts';

/** A scene's first two ticks and a hundred more, of 5 ms where nothing else is said. */
const laps = (scene: string, ms: (age: number) => number | false, anew = 20): Lap[] =>
  Array.from({ length: 102 }, (_, age) => ({ scene, age, ms: ms(age) || 5, anew }));

const beyond = (scene: string, all: Lap[]) =>
  Object.entries(figuresOf(scene, all)).flatMap(([name, figure]) => (isBeyond(figure) ? name : []));

test.each([
  ['a first picture may take long', 'Level1', laps('Level1', (age) => age === 1 && 99), []],
  ['but not for ever', 'Level1', laps('Level1', (age) => age === 0 && 101), ['change']],
  ['one late tick', 'Level1', laps('Level1', (age) => age === 2 && 43), ['longest']],
  ['five slow ticks in a hundred', 'Level1', laps('Level1', (age) => age > 96 && 13), []],
  ['six of them', 'Level1', laps('Level1', (age) => age > 95 && 13), ['95th']],
  ['too little saved on the lake', 'Level8', laps('Level8', () => 6, 10), ['share']],
  ['as much on the beach', 'Level9', laps('Level9', () => 6, 10), []],
  ['a level that never came', 'Level2', [], ['share', '95th', 'longest']],
])('%s', (_, scene, all, expected) => {
  expect(beyond(scene, all)).toEqual(expected);
});

test('of several runs, only a tick that is slow in all of them counts as slow', () => {
  const runs = [7, 9].map((hiccup) => laps('Level1', (age) => [hiccup, 50].includes(age) && 60));
  expect(bestOf(runs).flatMap(({ age, ms }) => (ms > 5 ? age : []))).toEqual([50]);
});
