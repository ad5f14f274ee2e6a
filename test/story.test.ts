import { createCanvas } from '@napi-rs/canvas';
import { beforeEach, expect, test, vi } from 'vitest';
import { container, PIMBO_LOOPS } from '../src/characters/container.ts';
import { atRandom } from '../src/controller/chance.ts';
import { actHintH } from '../src/controller/hints.ts';
import { callPause, callUnpause, startGame } from '../src/controller/level.ts';
import type { Drop, LevelRules } from '../src/controller/rules.ts';
import { playOn } from '../src/controller/screen.ts';
import { resetGame, resetScore, state } from '../src/controller/state.ts';
import {
  after,
  ask,
  every,
  hand,
  named,
  open,
  openWhole,
  park,
  pimbo,
  pimboIs,
  remove,
  type Step,
  set,
  sound,
  unpark,
  want,
} from '../src/controller/steps.ts';
import { addLevel, cue } from '../src/controller/story.ts';
import { hintBubble } from '../src/levels/shared/hint-sheet.ts';
import { holds } from '../src/shell/holds.ts';
import { SoundLog } from '../src/sound/log.ts';
import { useSoundBackend } from '../src/sound/sound.ts';
import type { Source } from '../src/stage/canvas.ts';
import type { Clip } from '../src/stage/clip.ts';
import { seenBox } from '../src/stage/held-up.ts';
import { drawsAt } from '../src/stage/press.ts';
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
      setUp: [pimboIs('pimbo1'), named('pimbo1', 'twig', 'cone')],
      firstTick: [pimbo('normal'), note('first tick')],
      firstAction: [note('first action')],
    },
  ],
  hints: [{ who: 'H', asks: 'fr_twig', does: [open('twig'), hand(3), note('can act')] }],
  carried: [],
  picks: [{ name: 'twig', asks: 'fr_twig', take: 'Dtwig' }],
  drops: [{ thing: 'Dtwig', on: 'pimbo1', asks: 'fr_twig', does: [pimbo('laugh'), note('given')] }],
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
    pimboAskForTwig: [ask('H', 'fr_twig')],
    laughPimbo: [set({ isHappy: true }), pimbo('laugh'), sound('laughSound', 'laughSND', true)],
    bugEnter: [open('nowhere'), note('went on')],
  },
};

const SYMBOLS: Readonly<Record<string, SymbolData>> = {
  Level2: {
    layers: [
      { child: 'pimbo', name: 'pimbo1', at: [100, 100] },
      { child: box(200), name: 'table', at: [250, 90], presses: 'none' },
      { child: box(40), name: 'twig', at: [300, 100], presses: 'whole' },
      { child: box(40), name: 'cone', at: [345, 100], presses: 'none' },
      { child: box(40), name: 'leaf', at: [300, 145] },
      { child: 'twigcopy', name: 'Dtwig', at: [-300, 0] },
      { child: 'bubble', name: 'bubbleH', presses: 'none' },
      { child: 'bubble', name: 'bubbleA', presses: 'none' },
      { child: box(40), name: 'hitPlaceBasket', at: [500, 100], presses: 'whole' },
      { child: 'hands', name: 'hand1' },
      { child: 'hands', name: 'bigHand' },
    ],
  },
  pimbo: container({
    loops: PIMBO_LOOPS,
    rows: [
      [0, 'blank'],
      [1, 'normal'],
      [2, 'watch'],
      [3, 'tense'],
      [4, 'sobbing'],
      [5, 'laugh'],
      [6, 'ExpNormalBag'],
      [7, 'ExpTenseBag'],
      [8, 'ExpSobbingBag'],
      [9, 'clap'],
    ],
    layers: [{ child: box(80), on: [1, 5] }],
  }),
  twigcopy: { layers: [{ child: box(40) }] },
  bubble: hintBubble('sheet', actHintH),
  sheet: { labels: { other: 0, fr_twig: 1 }, scripts: { 0: stop } },
  hands: {
    frames: 9,
    // It points into the twig.
    layers: [{ child: box(2), name: 'hand1', at: [315, 115], on: 4 }],
    scripts: { 0: stop },
  },
};

let t: Trial;
let born = 0;
const now = () => t.stage.tick - born;
const run = (ticks: number) => {
  for (let i = 0; i < ticks; i++) t.stage.step();
};
const the = (path: string) => state.currentStep?.find(path);
const bubble = () => the('bubbleH');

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

test('a level begins: first tick, then its first request after its delay', () => {
  run(40);
  expect(order).toEqual(['first tick 1', 'first action 30']);
});

test('a new level begins as well, whatever its number', () => {
  addLevel(12, rules);
  t = trial({ frames: 1 }, { ...SYMBOLS, Level12: SYMBOLS.Level2 as SymbolData });
  playOn(t.stage);
  state.currentLevel = 12;
  startGame();
  born = t.stage.tick;
  run(40);
  expect(order).toEqual(['first tick 1', 'first action 30']);
});

test('a bubble opens 30 ticks after it was asked for, shows the wish and lets it be done', () => {
  run(1);
  cue('pimboAskForTwig');
  run(29);
  expect(bubble()?.frame).toBe(0);
  run(1);
  expect([bubble()?.frame, bubble()?.find('hint')?.label]).toEqual([1, 'fr_twig']);
  run(10);
  expect(order).toEqual(['first tick 1', 'first action 30', 'can act 35']);
  expect(state.isWaitingH).toBe(false);
});

test('a bubble that is closed while it opens calls nobody', () => {
  cue('pimboAskForTwig');
  run(33);
  bubble()?.goTo(0);
  run(20);
  expect(bubble()?.frame).toBe(0);
  expect(order).not.toContainEqual(expect.stringContaining('can act'));
});

test('while the game waits for a tap nothing is counted, and clips play on', () => {
  cue('pimboAskForTwig');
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

test.each([
  ['while it grows counts when it has opened', 33, true],
  ['long before is forgotten', 20, false],
])('a press on the thing that a bubble will ask for %s', (_, tick, counts) => {
  cue('pimboAskForTwig');
  run(tick);
  t.stage.press(310, 110);
  expect(state.dragObject).toBeNull();
  run(20);
  expect(state.dragObject?.member).toBe(counts ? 'Dtwig' : undefined);
});

test('picking up and putting down: a press, then another; a miss stays on the pointer', () => {
  const twig = () => state.currentStep?.find('Dtwig');
  cue('pimboAskForTwig');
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

test.each([
  ['just beside the twig, on the table, takes it', 290, 120, 'Dtwig'],
  ['further away takes nothing', 270, 120, undefined],
  ['on the cone beside it means the cone, whose turn comes later', 350, 120, undefined],
  ['closer still to the cone means the cone as well', 352, 93, undefined],
  ['on the leaf beside it means the leaf, of which the story knows nothing', 320, 150, undefined],
])('a press %s', (_, x, y, taken) => {
  cue('pimboAskForTwig');
  run(40);
  t.stage.press(x, y);
  expect(state.dragObject?.member).toBe(taken);
});

test('a press between two things that are both asked for takes neither', () => {
  const picks = ['twig', 'cone'].map((name) => ({ name, take: 'Dtwig' }));
  addLevel(2, { ...rules, picks });
  run(1);
  open('cone')();
  t.stage.press(342, 120);
  expect(state.dragObject).toBeNull();
  t.stage.press(350, 120);
  expect(state.dragObject?.member).toBe('Dtwig');
});

test('where nobody asks, as at the crossroads, a choice needs an exact press', () => {
  addLevel(2, { ...rules, picks: [{ name: 'twig', does: [note('chosen')] }] });
  run(1);
  const choices = [290, 310].map((x) => {
    t.stage.press(x, 120);
    return order.includes('chosen 1');
  });
  expect(choices).toEqual([false, true]);
});

test('a click beside the stage takes nothing up, near as a thing may be', () => {
  cue('pimboAskForTwig');
  run(40);
  Object.assign(the('twig') ?? {}, { x: 2 });
  t.stage.press(-8, 120);
  expect(state.dragObject).toBeNull();
  t.stage.press(0, 120);
  expect(state.dragObject?.member).toBe('Dtwig');
});

test('a press beside Pimbo gives her the twig, and only the next one taps her', () => {
  const picks = [
    { name: 'twig', take: 'Dtwig' },
    { name: 'pimbo1', hand: 3, does: [note('tapped')] },
  ];
  addLevel(2, { ...rules, picks, drops: [{ thing: 'Dtwig', on: 'pimbo1', does: [hand(3)] }] });
  run(1);
  openWhole('pimbo1')();
  const taps = [310, 190, 190].map((x) => {
    t.stage.press(x, 120);
    return order.filter((line) => line.startsWith('tapped')).length;
  });
  expect(taps).toEqual([0, 0, 1]);
});

test('a happy spell ends when it has lasted, with its sound', () => {
  const log = new SoundLog(() => now());
  useSoundBackend(log);
  run(1);
  cue('laughPimbo');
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

test('with something in her hands she goes from frame to frame, and back from sobbing', () => {
  run(1);
  pimbo('ExpNormalBag')();
  state.isWaitingH = false;
  const looks = [121, 120, 120, 120].map((ticks) => {
    run(ticks);
    return state.currentBaby?.label;
  });
  expect(looks).toEqual(['ExpTenseBag', 'ExpSobbingBag', 'ExpTenseBag', 'ExpSobbingBag']);
});

test.each<[string, Step]>([
  ['Level2 (Level2) has no child "nowhere"', () => cue('bugEnter')],
  ['Level2/bubbleH (bubble) has no child "hnt"', () => the('bubbleH.hnt')],
  ['Level2/pimbo1 (pimbo) has no label "laguh"', pimbo('laguh')],
  ['Level2/hand1 (hands) has no frame 41', hand(41)],
  ['level 2 has no branch of the cue seeMaple', () => cue('seeMaple')],
])('a wrong name stops nothing, and is told: %s', (told, step) => {
  const warn = vi
    .spyOn(console, 'warn')
    .mockClear()
    .mockImplementation(() => {});
  step();
  expect(warn.mock.calls).toEqual([[told]]);
  warn.mockRestore();
});

test('the steps after a wrong name are done all the same', () => {
  cue('bugEnter');
  expect(order).toEqual(['went on 0']);
});

/** The twig can be taken at any time, and put down by this row. */
function carryTwig(drop: Drop, ...before: Step[]): void {
  addLevel(2, { ...rules, picks: [{ name: 'twig', take: 'Dtwig' }], drops: [drop] });
  for (const step of before) step();
  run(40);
  t.stage.press(310, 110);
}

const toBasket = { thing: 'Dtwig', place: 'hitPlaceBasket', does: [] };

test.each<[string, Drop, Step, boolean]>([
  ['asks: her bubble is open', { ...toBasket, asks: 'fr_twig' }, ask('H', 'fr_twig'), true],
  ['asks: there is no bubble', { ...toBasket, asks: 'fr_twig' }, want('H', 'fr_twig'), false],
  ['wants: there is no bubble', { ...toBasket, wants: 'fr_twig' }, want('H', 'fr_twig'), true],
  ['wants: Kirro does', { ...toBasket, wants: 'fr_twig' }, want('A', 'fr_twig'), false],
  ['hand: it shows another step', { ...toBasket, hand: 2 }, hand(3), false],
])('a drop waits for its moment; %s', (_, drop, before, isDropped) => {
  carryTwig(drop, before);
  t.stage.press(510, 110);
  expect(state.dragObject === null).toBe(isDropped);
});

test.each<[Drop, number]>([
  [toBasket, -500],
  [{ ...toBasket, stays: true }, 500],
])('a place that has taken a drop is closed, and parked unless it stays', (drop, x) => {
  carryTwig(drop);
  t.stage.press(510, 110);
  expect(the('hitPlaceBasket')).toMatchObject({ takesPresses: false, x });
});

test('what is carried is lifted off its place, grows a little, and is put down as it was', () => {
  const twig = () => seenBox(the('Dtwig') as Clip)?.map(Math.round);
  carryTwig(toBasket);
  // It was 40 wide. Its rim is a part of it.
  expect(twig()).toEqual([294, 88, 345, 140]);
  t.stage.move(799, 479);
  expect(twig()?.slice(2)).toEqual([796, 477]);
  t.stage.press(510, 110);
  expect([the('Dtwig')?.scaleX, the('Dtwig')?.added]).toEqual([1, []]);
});

test('the rim of what is carried is there again when play goes on after the phone has wiped it', () => {
  const width = () => {
    const [left = 0, , right = 0] = seenBox(the('Dtwig') as Clip) ?? [];
    return Math.round(right - left);
  };
  carryTwig(toBasket);
  callPause();
  t.stage.pictures.add('rim', createCanvas(1, 1) as unknown as Source);
  expect(width()).toBe(45);
  callUnpause();
  expect(width()).toBe(51);
});

const [mouse, finger] = [false, true];

test.each([
  ['nothing', [], false],
  ['a mouse', [mouse], true],
  ['a finger', [finger], false],
  ['a mouse after a finger', [finger, mouse], true],
  ['a finger after a mouse', [mouse, finger], false],
])('moved by %s, a thing stays over the hand only if a mouse rests on it', (_, moves, stays) => {
  const hidesHand = () => drawsAt(the('Dtwig') as Clip, 315, 115);
  carryTwig(toBasket, hand(4));
  for (const byFinger of moves) {
    t.stage.move(340, 115, byFinger);
    t.stage.move(315, 115, byFinger);
  }
  expect(hidesHand()).toBe(true);
  run(20);
  expect(hidesHand()).toBe(stays);
});

test.each([
  ['a mouse has brought it there', [mouse], true],
  ['a mouse has brought it to where none is', [mouse], false, 300],
  ['a finger has: that presses where it means', [finger], false],
  ['it still waits elsewhere', [], false],
])(
  'below a place, at the edge that holds a thing up, a press counts if %s',
  (_, moves, isTaken, x = 510) => {
    carryTwig(toBasket);
    Object.assign(the('hitPlaceBasket') as Clip, { y: 400 });
    for (const byFinger of moves) t.stage.move(x, 479, byFinger);
    t.stage.press(x, 479);
    expect(state.dragObject === null).toBe(isTaken);
  },
);

test('the pointer hand goes with a mouse, and with no finger', () => {
  run(1);
  t.stage.move(200, 300, mouse);
  t.stage.move(600, 100, finger);
  expect(the('bigHand')).toMatchObject({ x: 200, y: 300 });
});

test.each([
  ['her', 120, true],
  ['the gap beside her', 190, true],
  ['what she works at', 520, true],
  ['nothing', 400, false],
])('a thing for Pimbo is put down on %s', (_, x, isTaken) => {
  carryTwig({ thing: 'Dtwig', on: 'pimbo1', or: 'hitPlaceBasket', does: [] });
  t.stage.press(x, 120);
  expect(state.dragObject === null).toBe(isTaken);
});

test('Kirro asks and Pimbo receives: it is the bubble of Kirro that closes', () => {
  const drop: Drop = { thing: 'Dtwig', on: 'pimbo1', who: 'A', asks: 'fr_twig', does: [] };
  carryTwig(drop, ask('A', 'fr_twig'), ask('H', 'other'));
  t.stage.press(120, 120);
  expect([state.dragObject, the('bubbleA')?.frame, bubble()?.label]).toEqual([null, 0, 'canAct']);
});

test.each([
  ['twig', 310, false],
  ['hitPlaceBasket', 510, true],
])('what is taken disappears, but a hit place can be pressed again: %s', (name, x, visible) => {
  addLevel(2, { ...rules, picks: [{ name, take: 'Dtwig' }] });
  named(name)();
  run(1);
  t.stage.press(x, 110);
  expect([state.dragObject?.member, the(name)?.visible]).toEqual(['Dtwig', visible]);
});

test('a parked place comes back to its own spot; a removed thing takes no press', () => {
  run(1);
  for (const step of [park('hitPlaceBasket'), unpark('hitPlaceBasket'), remove('twig')]) step();
  expect([t.stage.targetAt(510, 110)?.member, t.stage.targetAt(310, 110)]).toEqual([
    'hitPlaceBasket',
    undefined,
  ]);
});

test('timers go while their flags are set: one again and again, the other once', () => {
  const beforeTick = [
    every({ ticks: 4, while: 'canGlow', counts: 'glowCntr' }, note('again')),
    after({ ticks: 6, while: 'isDoorbin', counts: 'doorbinCntr' }, note('once')),
  ];
  addLevel(2, { ...rules, beforeTick });
  run(1);
  set({ canGlow: true, isDoorbin: true })();
  run(13);
  expect(order.slice(1)).toEqual(['again 5', 'once 7', 'again 9', 'again 13']);
});

test('of the endings of a spell only the first that fits counts', () => {
  const end = (label: string, ...does: Step[]) => ({
    container: ['twig', 'pimbo1'],
    label,
    quiet: [],
    does,
  });
  addLevel(2, {
    ...rules,
    happyEnds: [end('laugh', pimbo('clap'), note('first')), end('clap', note('never'))],
  });
  run(1);
  cue('laughPimbo');
  run(200);
  expect(order.slice(2)).toEqual(['first 81']);
});

test('tasks in random order come once each, in either order, and then what follows them', () => {
  const next = atRandom('activityArray', { a: [note('a')], b: [note('b')] }, [note('done')]);
  const orders = Array.from({ length: 40 }, () => {
    state.activityArray = ['a', 'b'];
    for (let i = 0; i < 3; i++) next();
    return order.splice(0).join();
  });
  expect(new Set(orders)).toEqual(new Set(['a 0,b 0,done 0', 'b 0,a 0,done 0']));
});

test('a level that starts behind the tap overlay waits for the tap', () => {
  run(3);
  callPause();
  startGame();
  run(40);
  expect([holds.Paused, state.orderWait, state.showHand]).toEqual([true, 0, false]);
});

test('what was on the pointer does not follow into the next level', () => {
  cue('pimboAskForTwig');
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
