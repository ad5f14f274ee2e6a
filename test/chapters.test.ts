import { afterEach, beforeEach, expect, test } from 'vitest';
import { content } from '../src/content.ts';
import { go } from '../src/controller/level.ts';
import { showLevelup } from '../src/controller/level-up.ts';
import { padlock } from '../src/controller/screen.ts';
import { state } from '../src/controller/state.ts';
import { cue } from '../src/controller/story.ts';
import { holds } from '../src/shell/holds.ts';
import { loopAnew } from '../src/sound/handles.ts';
import { SoundLog } from '../src/sound/log.ts';
import { type SoundHandle, useSoundBackend } from '../src/sound/sound.ts';
import { Stage } from '../src/stage/stage.ts';
import { makeCanvas } from '../tools/node-stage.ts';
import { arrive, stage, step } from './level.ts';

/** The ways between levels that the automatic player does not take, and what is heard on them. */

let log: SoundLog;
const latest = new Map<string, SoundHandle>();

beforeEach(() => {
  log = new SoundLog();
  useSoundBackend({
    play: (id, loop) => latest.set(id, log.play(id, loop)).get(id) as SoundHandle,
    setLevel: () => {},
  });
});
afterEach(() => Object.assign(holds, { isInstantGames: false, isMobile: false }));

function endOf(visit: string): void {
  arrive(visit);
  step();
  showLevelup();
  step(30);
}

function press(name: string): void {
  for (let y = 0; y < 480; y += 20) {
    for (let x = 0; x < 800; x += 20) {
      if (stage.targetAt(x, y)?.name !== name) continue;
      stage.press(x, y);
      step(6);
      return;
    }
  }
  throw new Error(`${name} cannot be pressed`);
}

const scene = () => stage.root.added.at(-1)?.symbol;

test('back from the board, the music of the home comes back in full', () => {
  arrive('board/first');
  cue('goBackToRoom');
  expect([log.looping, latest.get('ingameSound1')?.volume]).toEqual([['ingameSound1'], 1]);
});

test.each(['crafts/forest', 'crafts/farm', 'beach/first'])(
  'Home after %s: no ambience and no wind follows to the welcome screen',
  (visit) => {
    endOf(visit);
    loopAnew('windSND');
    press('BtnHome');
    expect([scene(), log.looping]).toEqual(['Welcome', ['welcomeSound']]);
  },
);

test.each([
  ['home/return', 'Level1', 'ingameSound1', {}],
  [
    'crafts/forest',
    'Level4',
    'forestBGSound natureAmbienceSound riverAmbienceSound',
    { step2Replay: true },
  ],
  ['crafts/farm', 'Level6', 'farmBGSound natureAmbienceSound', { step3Replay: true }],
  [
    'beach/return',
    'Level8',
    'lakeBGSound natureAmbienceSound waterfallAmbienceSound',
    { step4Replay: true },
  ],
])('Replay after %s starts %s with its sounds', (visit, first, loops, flag) => {
  endOf(visit);
  press('BtnReplay');
  expect([scene(), log.looping.sort().join(' ')]).toEqual([first, loops]);
  expect(state).toMatchObject(flag);
});

test.each([
  ['crafts/forest', {}, 'farmBtn'],
  ['crafts/farm', {}, 'forestBtn'],
  ['crafts/forest', { FARM_PLAYED: true }, 'bubbleH'],
  ['crafts/farm', { FOREST_PLAYED: true }, 'bubbleH'],
])('after Replay of %s %o the crossroads calls with %s alone', (visit, before, calling) => {
  endOf(visit);
  Object.assign(state, before);
  press('BtnReplay');
  go(3)();
  step(36);
  const calls = (name: string) => state.currentStep?.find(name)?.frame !== 0;
  expect(['farmBtn', 'forestBtn', 'bubbleH'].filter(calls)).toEqual([calling]);
});

test.each([
  ['home/return', 'LevelInstruction', 2],
  ['crafts/forest', 'LevelInstruction', 3],
  ['crafts/farm', 'LevelInstruction', 3],
  ['beach/return', 'YouWinScreen', 10],
])('Next after %s leads to %s', (visit, next, level) => {
  endOf(visit);
  padlock()?.goTo('unlock');
  press('BtnNext');
  expect([scene(), state.currentLevel]).toEqual([next, level]);
});

/** Where the buttons come to rest. */
const REPLAY = [407, 343] as const;
const NEXT = [518, 343] as const;
const pause = () => step(36);
const tapThePanel = () => stage.press(407, 250);

test.each([
  ['taps that go on', 'LevelUp', REPLAY, 6],
  ['slow taps that go on', 'LevelUp', REPLAY, 24],
  ['taps that go on where Home falls past', 'LevelUp', [297, 285], 6],
  ['taps, a pause and another', 'Level8', REPLAY, 6, pause],
  ['taps, one elsewhere and another', 'Level8', REPLAY, 6, tapThePanel],
  ['taps that go on upon Next', 'YouWinScreen', NEXT, 6],
] as const)('as the overlay comes, %s lead to %s', (_, end, [x, y], every, then?: () => void) => {
  const tapOn = (ticks: number) => {
    // Small fingers scatter.
    for (let i = 0; i < ticks; i += every, step(every)) stage.press(x + (i % 4 ? 25 : -25), y);
  };
  arrive('beach/return');
  tapOn(48);
  showLevelup();
  padlock()?.goTo('unlock');
  tapOn(96);
  then?.();
  if (then) stage.press(x, y);
  step(6);
  expect(scene()).toBe(end);
});

test.each(['BtnHome', 'BtnReplay'])('one press on %s counts while the panel falls', (name) => {
  arrive('beach/return');
  step();
  showLevelup();
  step(8);
  press(name);
  expect(scene()).not.toBe('LevelUp');
});

test.each([
  [{ isInstantGames: true, isMobile: false }, 'unlock'],
  [{ isInstantGames: true, isMobile: true }, 'lock'],
  [{ isInstantGames: false, isMobile: false }, 'lock'],
])('the padlock opens by itself among instant games on a desktop alone: %o', (where, label) => {
  Object.assign(holds, where);
  endOf('home/return');
  expect(padlock()?.label).toBe(label);
});

test("the root's first tick sets up the story, once, and shows no screen", () => {
  const stage = new Stage({ symbols: content, root: 'Tandrel', makeCanvas });
  const levels = [5, 7].map((level) => {
    state.currentLevel = level;
    stage.step();
    return state.currentLevel;
  });
  expect([levels, stage.root.added]).toEqual([[1, 7], []]);
});
