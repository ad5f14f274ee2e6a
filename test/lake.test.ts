import { beforeEach, expect, test, vi } from 'vitest';
import type { Point } from '../src/characters/geometry.ts';
import { framesOf } from '../src/characters/voice.ts';
import { state } from '../src/controller/state.ts';
import { ask, run } from '../src/controller/steps.ts';
import { cue } from '../src/controller/story.ts';
import { kirroAt, lift, pimboAt } from '../src/levels/shared/story.ts';
import { SoundLog } from '../src/sound/log.ts';
import { useSoundBackend } from '../src/sound/sound.ts';
import type { Clip } from '../src/stage/clip.ts';
import { marksOf } from '../src/stage/draw.ts';
import { placeOf } from '../src/stage/press.ts';
import { arrive, stage, step, the } from './level.ts';
import { apart, cornersOf, NOWHERE } from './seen.ts';

/** What the automatic player cannot see at the lake. */

let log: SoundLog;

beforeEach(() => {
  const start = stage.tick;
  log = new SoundLog(() => stage.tick - start);
  useSoundBackend(log);
  arrive('lake');
  step();
});

const heard = (id: string) => log.begun.filter((line) => line.id === id).map(({ at }) => at);

/** Both stand at the water, and Pimbo has turned to Kirro. */
function atTheWater(): void {
  state.canShow = false;
  run([lift('pimbo1', 'kirro1'), pimboAt('pimbo3', 'normal'), kirroAt('kirro2', 'normal')]);
}

test('the pictures of the beach are not made ready before the children pack up', () => {
  const prepareFor = vi.spyOn(stage, 'prepareFor');
  arrive('lake');
  cue('pimboAskForBag');
  expect(prepareFor.mock.calls).toEqual([[[]], [['Level9']]]);
  prepareFor.mockRestore();
});

/** The labels through which a container goes in so many ticks. */
function labelsOf(container: string, ticks: number): string {
  const seen: (string | undefined)[] = [];
  for (let i = 0; i < ticks; i++, step()) {
    const label = the(container).label ?? undefined;
    if (label !== seen.at(-1)) seen.push(label);
  }
  return seen.join(' ');
}

test('Pimbo, left standing with her luggage, looks about before she frets and sobs', () => {
  expect(labelsOf('pimbo1', 600)).toBe(
    'ExpNormalBag ExpWatchBag ExpTenseBag ExpSobbingBag ExpTenseBag',
  );
  const fretting = log.begun.filter(({ id }) => /watch|tensed|sobbing/.test(id));
  expect(fretting.map(({ id }) => id)).toEqual([
    'watchSound',
    'tensedSound',
    'sobbingSound',
    'tensedSound',
  ]);
  expect(log.looping).not.toContain('sobbingSound');
});

test('Pimbo plucks the lotus of which she speaks when a child presses it instead of her', () => {
  atTheWater();
  run([lift('pimbo3'), pimboAt('pimbo2', 'normal'), ask('H', 'fr_clickMe')]);
  step(40);
  stage.press(471, 373);
  expect(the('pimbo2').label).toBe('pluckLotus');
  expect(the('lotus1').visible).toBe(false);
});

test('with the lotus in her hand she frets at once, and keeps hold of it', () => {
  atTheWater();
  run([lift('pimbo3'), pimboAt('pimbo2', 'normal')]);
  cue('pimboAskToKeepLotus');
  expect(labelsOf('pimbo2', 450)).toBe(
    'ExpNormalLotus ExpTenseLotus ExpSobbingLotus ExpTenseLotus',
  );
  expect(heard('watchSound')).toEqual([]);
});

test.each([
  ['left', 85],
  ['right', 160],
])('the bag opens at a press on its %s side, each time it is asked for', (_, x) => {
  atTheWater();
  cue('pimboAskToOpenBag');
  step(45);
  stage.press(x, 320);
  expect(the('bag').frame).toBe(1);
  ask('H', 'fr_biscuit')();
  step(45);
  stage.press(x, 320);
  expect(state.dragObject?.member).toBe('Dbiscuit');
});

test('a press on the tip of the lotus takes it out of her hand', () => {
  atTheWater();
  run([lift('pimbo3'), pimboAt('pimbo2', 'normal')]);
  cue('pimboAskToKeepLotus');
  step(45);
  stage.press(424, 284);
  expect(state.dragObject?.member).toBe('Dlotus');
});

test('Kirro calls only when Pimbo has said "Uh-oh"', () => {
  run([lift('pimbo1'), pimboAt('pimbo2', 'goInsideWater')]);
  step(60);
  const [[uhOh = Number.NaN], [wait = Number.NaN]] = [
    heard('tensedSound'),
    heard('kirroWaitSound'),
  ];
  expect(wait - uhOh).toBeGreaterThanOrEqual(framesOf('tensedSound'));
});

test('the heron comes whatever count an earlier clip has left, and the frog croaks no more', () => {
  atTheWater();
  step(310);
  state.loopCnt2 = 5;
  cue('bothInNormal');
  step(50);
  expect([the('bird').visible, the('frog').visible]).toEqual([true, false]);
  step(300);
  // It croaks once more as it is caught; the one due on tick 600 never comes.
  expect([heard('frogSound'), heard('heronSound').slice(0, 1)]).toEqual([[300, 367], [200]]);
});

test('Pimbo begins her plum without a count left over', () => {
  state.loopCntD1 = 5;
  the('pimbo3').goTo('eat');
  expect(state.loopCntD1).toBe(0);
});

test('the plum that Kirro gets is whole until she bites, and then stays bitten', () => {
  atTheWater();
  the('kirro2').goTo('eat');
  const plums: (string | undefined)[] = [];
  for (let i = 0; i < 300; i++) {
    step();
    const eating = the('kirro2').children.find(({ symbol }) => symbol === 'Kirroeatl_plum');
    const plum = eating?.children.find(({ symbol }) => /plum$/i.test(symbol))?.symbol;
    if (plum !== plums.at(-1)) plums.push(plum);
  }
  expect(plums).toEqual(['plum', 'bittenPlum']);
});

/** Where a container draws one of Pimbo's pictures. */
const pimboIn = (container: string) => cornersOf(the(container), '_207a')[0] ?? NOWHERE;

test.each([
  ['scared', 'frogIsBad', 'normal55'],
  ['scared2', 'foodChain', 'ok'],
])(
  'Pimbo stays where she is when Kirro takes hold of her after %s, and lets go',
  (fright, hold, after) => {
    atTheWater();
    the('pimbo3').goTo(fright);
    for (const [from, to, label] of [
      ['pimbo3', 'kirro2', hold],
      ['kirro2', 'pimbo3', after],
    ] as const) {
      let before = NOWHERE;
      for (let i = 0; i < 200 && the(to).label !== label; i++, step()) before = pimboIn(from);
      expect(apart(before, pimboIn(to))).toBeLessThan(2);
    }
  },
);

test('the water closes round her ankles when she is set down, and again after her jump', () => {
  expect(the('shallows').label).toBe('still');
  run([lift('pimbo1'), pimboAt('pimbo2', 'goInsideWater')]);
  step(20);
  the('pimbo2').goTo('iGotLotus');
  expect(labelsOf('shallows', 50)).toBe('wading drip still splash wading');
});

test('with the lotus in her hand she gets up from where she stood, not from her reflection', () => {
  run([lift('pimbo1'), pimboAt('pimbo2', 'pluckLotus')]);
  const trunks = () =>
    marksOf(the('pimbo2'), the('pimbo2').matrix(), 1)
      .filter(({ clip }) => clip.symbol === '_371a')
      .map(({ m }) => (m[3] > 0 ? 'upright' : 'upside down'));
  step(20);
  expect(trunks()).toEqual(['upside down', 'upright']);
  the('pimbo2').goTo('iGotLotus');
  for (let i = 0; i < 6; i++) {
    step();
    expect(trunks()).toEqual(['upright']);
  }
});

test('no rings stay behind when she is carried out of the water', () => {
  atTheWater();
  the('shallows').goTo('wading');
  ask('H', 'fr_goBehind')();
  step(45);
  stage.press(340, 280);
  expect(labelsOf('shallows', 30)).toBe('drip still');
});

/** The middle of each fish, on the stage. */
const fishIn = (part: Clip): Point[] =>
  part.children.flatMap((each) => {
    const [, , , , x, y] = placeOf(each);
    return each.symbol.startsWith('fis_01') ? [[x, y] as const] : fishIn(each);
  });

test.each([0, 9, 16, 23, 31])(
  'the fish swim to the food from where they are: %i ticks into their round',
  (ticks) => {
    atTheWater();
    the('fish').goTo(1);
    step(ticks);
    run([lift('pimbo3'), pimboAt('pimbo2', 'throwBiscuit')]);
    const jumps: string[] = [];
    let before = fishIn(the('fish'));
    for (let tick = 0; tick < 110; tick++) {
      step();
      const now = fishIn(the('fish'));
      const furthest = Math.max(
        ...now.map((fish) => Math.min(...before.map((other) => apart(fish, other)))),
      );
      if (now.length !== 5 || furthest > 18) jumps.push(`${tick}: ${now.length}, ${furthest}`);
      before = now;
    }
    expect([the('fish').frame, jumps]).toEqual([2, []]);
  },
);
