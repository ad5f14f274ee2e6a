import type { Page } from 'playwright-core';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { newPage, openGame, placeOf, stopBrowser } from '../../tools/page.ts';

let page: Page;
const problems: string[] = [];

beforeAll(async () => {
  page = await newPage();
  page.on('console', (message) => {
    if (['error', 'warning'].includes(message.type())) problems.push(message.text());
  });
  await openGame(page, '?ticks=hand');
  await step(1);
});
afterAll(stopBrowser);

const ask = <T>(question: string) => page.evaluate(question) as Promise<T>;
const step = (ticks: number) => ask(`game.step(${ticks})`);
/** The symbol of what is on top, and its frame. */
const shown = () =>
  ask<string>('(({ symbol, frame }) => symbol + " " + frame)(game.root.added.at(-1))');

async function press(...names: string[]): Promise<void> {
  for (const name of names) {
    const { x, y } = await placeOf(page, name);
    await page.mouse.click(x, y);
  }
  // A button gives way and comes back in 200 ms; a new screen needs a tick to show.
  await step(8);
}

const menu = () =>
  ask<boolean[]>(
    `['BtnCredit', 'BtnInstruction', 'BtnSound'].map((name) => game.root.added[0].find(name).visible)`,
  );

test('the menu leads to credits, instructions and back, and turns the sound off and on', async () => {
  expect(await shown()).toBe('Welcome 0');
  for (const [item, screen] of [
    ['BtnCredit', 'CreditScreen 0'],
    ['BtnInstruction', 'InstructionScreen 0'],
  ] as const) {
    await press('BtnSetting');
    await press(item);
    expect(await shown()).toBe(screen);
    await press('BtnBack');
    expect([await shown(), await menu()]).toEqual(['Welcome 0', [false, false, false]]);
  }
  await press('BtnSetting');
  const heard: number[] = [];
  for (let i = 0; i < 2; i++) {
    await press('BtnSound');
    heard.push(await ask('game.sounds.level.volume'));
  }
  expect(heard).toEqual([0.0001, 1]);
  await press('BtnSound', 'BtnSound', 'BtnSound');
  expect(await ask('game.sounds.level.volume')).toBe(0.0001);
  await press('BtnSound');
});

test('opened, closed and opened again in a moment, the menu ends open', async () => {
  await press('BtnSetting', 'BtnSetting');
  expect(await menu()).toEqual([true, true, true]);
  await press('BtnSetting');
  expect(await menu()).toEqual([false, false, false]);
});

test('of two buttons pressed at once the first one counts', async () => {
  await press('BtnSetting');
  await press('BtnPlay', 'BtnInstruction');
  expect(await shown()).toBe('LevelInstruction 0');
  await press('BtnStart', 'BtnStart');
  expect([await shown(), await ask('game.root.added.length')]).toEqual(['Level1 0', 1]);
});

/** Ends the chapter that closes on this level. */
async function endChapter(level: number, more = ''): Promise<void> {
  await ask(`Object.assign(game.state, { currentLevel: ${level} ${more} })`);
  await ask('game.start(), game.step(2), game.cue("showLevelup"), game.step(30)');
  expect(await shown()).toBe('LevelUp 0');
}

test.each([
  [1, '', 'Level1 0', 'LevelInstruction 1'],
  [5, ', FOREST_PLAYED2: true, FARM_PLAYED2: false', 'Level4 0', 'LevelInstruction 2'],
  [7, ', FOREST_PLAYED2: true, FARM_PLAYED2: true', 'Level6 0', 'LevelInstruction 3'],
  [9, '', 'Level8 0', 'YouWinScreen 0'],
])('the chapter that ends on level %i: home, replay, next', async (level, more, first, next) => {
  await endChapter(level, more);
  await press('mc.BtnHome', 'mc.BtnReplay');
  expect(await shown()).toBe('Welcome 0');

  await endChapter(level, more);
  await press('mc.BtnReplay', 'mc.BtnHome');
  expect(await shown()).toBe(first);

  await endChapter(level, more);
  await press('mc.BtnNext');
  expect(await shown()).toBe('LevelUp 0');
  await page.waitForFunction('game.root.added.at(-1).find("mc.lockMC").label === "unlock"');
  await press('mc.BtnNext', 'mc.BtnHome');
  expect(await shown()).toBe(next);
});

test('after the win the game begins anew', async () => {
  expect(await shown()).toBe('YouWinScreen 0');
  await press('BtnPlayAgain');
  expect([await shown(), await ask('game.state.currentLevel')]).toEqual(['Welcome 0', 1]);
  expect(await ask('game.sounds.looping')).toContain('welcomeSound');
  expect(problems).toEqual([]);
});
