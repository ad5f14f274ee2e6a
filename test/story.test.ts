import { beforeEach, expect, test } from 'vitest';
import { container, PIMBO_LOOPS } from '../src/characters/container.ts';
import { actHintH } from '../src/controller/hints.ts';
import { callPause, callUnpause, startGame } from '../src/controller/level.ts';
import type { LevelRules } from '../src/controller/rules.ts';
import { playOn } from '../src/controller/screen.ts';
import { resetGame, resetScore, state } from '../src/controller/state.ts';
import {
  ask,
  hand,
  named,
  open,
  pimbo,
  pimboIs,
  type Step,
  set,
  sound,
} from '../src/controller/steps.ts';
import { addLevel, cue } from '../src/controller/story.ts';
import { hintBubble } from '../src/levels/shared/hint-sheet.ts';
import { holds } from '../src/stage/holds.ts';
import { useSoundBackend } from '../src/stage/sound.ts';
import { SoundLog } from '../src/stage/sound-log.ts';
import type { SymbolData } from '../src/stage/symbol.ts';
import { box, stop, type Trial, trial } from './stage/fixture.ts';

/** A small level: Pimbo, a thing and its place. */
const order: string[] = [];
const note =
  (text: string): Step =>
  () =>
    order.push(`${text} ${now()}`);

const rules: LevelRules = {
  delay: 30,
  visits: [
    {
      setUp: [pimboIs('pimbo1'), named('twig')],
      firstTick: [pimbo('normal'), note('first tick')],
      firstAction: [note('first action')],
    },
  ],
  hints: [{ who: 'H', action: 'fr_twig', does: [open('twig'), hand(3), note('can act')] }],
  carried: [],
  picks: [{ name: 'twig', action: 'fr_twig', take: 'Dtwig' }],
  drops: [
    { thing: 'Dtwig', on: 'pimbo1', action: 'fr_twig', does: [pimbo('laugh'), note('given')] },
  ],
  happyTicks: 80,
  happyEnds: [
    {
      container: 'pimbo1',
      label: 'laugh',
      quiet: ['laughSND'],
      does: [pimbo('normal'), note('happy end')],
    },
  ],
  cues: {
    askForTwig: [ask('H', 'fr_twig')],
    laugh: [set({ isHappy: true }), pimbo('laugh'), sound('laughSound', 'laughSND', true)],
    broken: [open('nowhere'), note('went on')],
  },
};

const SYMBOLS: Readonly<Record<string, SymbolData>> = {
  Level2: {
    layers: [
      { child: 'pimbo', name: 'pimbo1', at: [100, 100] },
      { child: box(40), name: 'twig', at: [300, 100], presses: 'whole' },
      { child: box(40), name: 'Dtwig', at: [-300, 0] },
      { child: 'bubble', name: 'bubbleH', presses: 'none' },
      { child: 'hands', name: 'hand1' },
    ],
  },
  pimbo: container({
    labels: { blank: 0, normal: 1, watch: 2, tense: 3, sobbing: 4, laugh: 5 },
    loops: PIMBO_LOOPS,
    keeps: { watch: 'watchSND', tense: 'tensedSND', sobbing: 'sobbingSND', laugh: 'laughSND' },
    layers: [{ child: box(80), on: [1, 5] }],
  }),
  bubble: hintBubble('sheet', actHintH),
  sheet: { labels: { other: 0, fr_twig: 1 }, scripts: { 0: stop } },
  hands: { frames: 9, scripts: { 0: stop } },
};

let t: Trial;
let born = 0;
const now = () => t.stage.tick - born;
const run = (ticks: number) => {
  for (let i = 0; i < ticks; i++) t.stage.step();
};
const bubble = () => state.currentStep?.find('bubbleH');

beforeEach(() => {
  addLevel(2, rules);
  t = trial({ frames: 1 }, SYMBOLS);
  t.stage.removeScene(t.scene);
  playOn(t.stage);
  resetGame();
  Object.assign(holds, { Paused: false, lockGame: null });
  state.currentLevel = 2;
  startGame();
  born = t.stage.tick;
  order.length = 0;
});

test('a level begins: first tick, then its first request on the told tick', () => {
  run(40);
  expect(order).toEqual(['first tick 1', 'first action 30']);
});

test('a bubble opens 30 ticks after it was asked for, shows the wish and lets it be done', () => {
  run(1);
  cue('askForTwig');
  run(29);
  expect(bubble()?.frame).toBe(0);
  run(1);
  expect([bubble()?.frame, bubble()?.find('hint')?.label]).toEqual([1, 'fr_twig']);
  run(10);
  expect(order).toEqual(['first tick 1', 'first action 30', 'can act 35']);
  expect(state.isWaitingH).toBe(false);
});

test('a bubble that is closed while it opens calls nobody', () => {
  cue('askForTwig');
  run(33);
  bubble()?.goTo(0);
  run(20);
  expect(bubble()?.frame).toBe(0);
  expect(order).not.toContainEqual(expect.stringContaining('can act'));
});

test('while the game waits for a tap nothing is counted, and clips play on', () => {
  cue('askForTwig');
  run(10);
  callPause();
  run(100);
  expect(bubble()?.frame).toBe(0);
  callUnpause();
  run(19);
  expect(bubble()?.frame).toBe(0);
  run(1);
  expect(bubble()?.frame).toBe(1);
});

test('picking up and putting down: a press, then another; a miss stays on the pointer', () => {
  const twig = () => state.currentStep?.find('Dtwig');
  cue('askForTwig');
  t.stage.press(310, 110);
  expect(state.dragObject).toBeNull();
  run(40);
  t.stage.press(310, 110);
  t.stage.move(200, 300);
  expect([twig()?.x, twig()?.y]).toEqual([200, 300]);
  t.stage.press(200, 300);
  expect(state.dragObject).toBe(twig());
  t.stage.move(120, 120);
  t.stage.press(120, 120);
  expect([state.dragObject, twig()?.x, bubble()?.frame]).toEqual([null, -300, 0]);
  expect([state.currentBaby?.label, state.isWaitingH]).toEqual(['laugh', true]);
});

test('a happy spell ends when it has lasted, with its sound', () => {
  const log = new SoundLog(() => now());
  useSoundBackend(log);
  run(1);
  cue('laugh');
  run(79);
  expect(state.isHappy).toBe(true);
  run(1);
  expect([state.isHappy, state.currentBaby?.label]).toEqual([false, 'normal']);
  expect(order).toContain('happy end 81');
  expect(log.looping).toEqual([]);
});

test('impatience: she watches, grows tense and sobs; each sound ends with its look', () => {
  const log = new SoundLog(() => now());
  useSoundBackend(log);
  run(1);
  state.isWaitingH = false;
  const looks: (string | null | undefined)[] = [];
  const loops: string[] = [];
  for (let i = 0; i < 5; i++) {
    run(i === 0 ? 121 : 120);
    looks.push(state.currentBaby?.label);
    loops.push(log.looping.join());
  }
  expect(looks).toEqual(['watch', 'tense', 'sobbing', 'tense', 'sobbing']);
  expect(loops).toEqual(['', '', 'sobbingSound', '', 'sobbingSound']);
});

test('a step that reaches for something the level lacks is left out', () => {
  cue('broken');
  cue('unknown here');
  expect(order).toEqual(['went on 0']);
});

test('a level that starts behind the tap overlay waits for the tap', () => {
  run(3);
  callPause();
  startGame();
  run(40);
  expect([holds.Paused, state.orderWait, state.showHand]).toEqual([true, 0, false]);
});

test('what was on the pointer does not follow into the next level', () => {
  cue('askForTwig');
  run(40);
  t.stage.press(310, 110);
  expect(state.dragObject).not.toBeNull();
  startGame();
  expect(state.dragObject).toBeNull();
});

test('a replay undresses her in the home chapter alone', () => {
  const dressed = { BATHROBE: false, SHIRT: true, WETHAIR: false, HAIRCLIP: true };
  Object.assign(state, dressed, { currentLevel: 5, FOREST_PLAYED: true, objCntr: 7 });
  resetScore();
  expect(state).toMatchObject({ ...dressed, FOREST_PLAYED: true, objCntr: 0 });
  state.currentLevel = 1;
  resetScore();
  expect(state).toMatchObject({ BATHROBE: true, SHIRT: false, WETHAIR: true });
});
