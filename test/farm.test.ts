import { afterEach, describe, expect, test } from 'vitest';
import { between, type Point } from '../src/characters/geometry.ts';
import { state } from '../src/controller/state.ts';
import { ask, farmer, hide, pimbo, pimboIs, run, send, stepOn } from '../src/controller/steps.ts';
import { on } from '../src/levels/farm/hand.ts';
import { sizeOf } from '../src/library/places.ts';
import type { Clip } from '../src/stage/clip.ts';
import { marksOf } from '../src/stage/draw.ts';
import { apply } from '../src/stage/matrix.ts';
import { placeOf } from '../src/stage/press.ts';
import { InNode } from '../tools/play/in-node.ts';
import { visitNamed } from '../tools/play/walk.ts';
import { the } from './level.ts';
import { apart, cornersOf, NOWHERE } from './seen.ts';

/** What the automatic player cannot tell by getting through the farm. */

let seat: InNode;
afterEach(() => seat.leave());

async function arrive(): Promise<void> {
  seat = new InNode();
  await seat.begin('1', visitNamed('farm/first'));
  await seat.wait(1);
}

test('each photo goes from Pimbo into the basket and stays on top: butterfly, pupa, egg, caterpillar', async () => {
  await arrive();
  const photoIn = (part: Clip): Point | undefined => {
    const card = marksOf(part, placeOf(part), 1).find(({ clip }) => clip.symbol === '_228a');
    return card && apply(card.m, ...between([0, 0], sizeOf('_228a'), 0.5));
  };
  const lying: (number | false)[] = [];
  for (const [who, first] of [
    ['pimbo2', 'takePhoto1'],
    ['pimbo4', 'takePhoto3'],
  ] as const) {
    Object.assign(state, { currentBaby: the(who), isHappy: false });
    the(who).goTo(first);
    for (const _ of ['shown', 'in its slot']) {
      let hers = NOWHERE;
      for (; !the('basket.photo').visible; await seat.wait(1)) hers = photoIn(the(who)) ?? hers;
      expect(photoIn(the(who))).toBeUndefined();
      expect(apart(photoIn(the('basket.photo')) ?? NOWHERE, hers)).toBeLessThan(12);
      await seat.wait(12);
      lying.push(
        the('basket.photo2').visible && !the('basket.photo').visible && the('basket.photo2').frame,
      );
    }
  }
  expect(lying).toEqual([1, 0, 3, 2]);
});

test.each([
  ['pimbo2', 'pluckIris', 'iris', 0],
  ['pimbo4', 'pluckDaffodils', 'daffodils', 1],
  ['pimbo2', 'pluckTulip', 'tulip', 2],
])('%s %s: that flower leaves the bed and stays in her hand', async (who, label, flower, held) => {
  await arrive();
  state.currentBaby = the(who);
  the(who).goTo(label);
  const moods = new Set();
  for (let i = 0; i < 4; i++) {
    await seat.wait(110);
    moods.add(the(who).label);
    const inHand: (number | undefined)[] = [];
    for (const child of the(who).children) inHand.push(child.seek('flower')?.frame);
    expect(inHand).toContain(held);
  }
  expect(moods.size).toBe(3);
  expect(['iris', 'daffodils', 'tulip'].filter((name) => !the(name).visible)).toEqual([flower]);
});

test('a press on the eggs or the caterpillar takes the leaf that they lie on', async () => {
  await arrive();
  run([send('butterfly', 157), send('cater.cater2', 61), ask('M', 'fr_leaf')]);
  await seat.wait(45);
  const { stage } = seat;
  expect([stage.targetAt(292, 452)?.name, stage.targetAt(303, 408)?.name]).toEqual([
    'leaf',
    'leaf',
  ]);
});

describe('a clip that waits for an exact count is not stranded by an old one', () => {
  test.each([
    ['pimbo4', 'lookAtButterfly', 'loopCnt1', () => the('hand1').frame === on.butterfly],
    ['pimbo6', 'tryToTake', 'loopCnt', () => state.nextActionM === 'fr_sugarcane'],
    ['pimbo6', 'sad', 'loopCnt2', () => state.nextActionM === 'fr_leaf'],
  ] as const)('%s %s', async (container, label, counter, hasGoneOn) => {
    await arrive();
    state.currentBaby = the(container);
    state[counter] = 7;
    the(container).goTo(label);
    await seat.wait(400);
    expect(hasGoneOn()).toBe(true);
  });
});

describe('whoever has asked frets step by step, and no step leaves the family of poses', () => {
  test.each([
    {
      who: 'pimbo1',
      begins: [],
      steps: 'ExpWatchBag ExpTenseBag ExpSobbingBag ExpTenseBag',
      heard: 'watchSound tensedSound sobbingSound tensedSound',
    },
    {
      who: 'pimbo5',
      begins: [pimboIs('pimbo5'), pimbo('ExpNormalSunflower')],
      steps: 'ExpTenseSunflower ExpSobbingSunflower ExpTenseSunflower ExpSobbingSunflower',
      heard: 'tensedSound sobbingSound tensedSound sobbingSound',
    },
    {
      who: 'man',
      begins: [pimbo('blank'), farmer('ExpNormalKnife'), ask('M', 'fr_sugarcane')],
      steps: 'ExpTenseKnife ExpTenseKnife ExpTenseKnife ExpTenseKnife',
      heard: '',
    },
  ])('$who', async ({ who, begins, steps, heard }) => {
    await arrive();
    run(begins);
    await seat.wait(80);
    const labels = [];
    for (let i = 0; i < 4; i++) {
      await seat.wait(120);
      labels.push(the(who).label);
    }
    const sounds = seat.sounds.begun.filter(({ at }) => at > 80);
    expect([labels.join(' '), sounds.map(({ id }) => id).join(' ')]).toEqual([steps, heard]);
  });
});

describe('nothing jumps when the farmer goes on to his next clip', () => {
  const corners = (picture: string) => cornersOf(state.currentStep as Clip, picture);

  test.each([
    ['his head', 'come', '_464a'],
    ['his foot', 'come', '_481a'],
    ['the box', 'come', '_458a'],
    ['his head', 'lookAtPimbo', '_464a'],
    ['his head', 'eat', '_464a'],
    ['his head', 'cut', '_464a'],
    ['the leaf', 'cut', '_461a'],
  ])('%s, after %s', async (_, label, picture) => {
    await arrive();
    run([pimboIs('pimbo6'), farmer(label)]);
    if (label === 'cut') run([stepOn('box'), hide('box')]);
    let before = NOWHERE;
    for (let i = 0; i < 200 && the('man').label === label; i++) {
      before = corners(picture).at(-1) ?? NOWHERE;
      await seat.wait(1);
    }
    const moves = corners(picture).map((corner) => apart(corner, before));
    expect(the('man').label).not.toBe(label);
    expect(moves).toHaveLength(1);
    expect(moves[0]).toBeLessThan(1.5);
  });
});
