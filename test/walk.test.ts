import { afterEach, describe, expect, test } from 'vitest';
import { state } from '../src/controller/state.ts';
import { holds } from '../src/shell/holds.ts';
import { marksOf } from '../src/stage/draw.ts';
import { arrive, stage, step, the, until } from './level.ts';

/** What the automatic player cannot see on the way out and at the crossroads. */

const BASKET = [397, 380] as const;
const SIGNS = { farmBtn: [200, 168], forestBtn: [258, 353] } as const;

/** The corners of a picture on the stage, as a part of the scene draws it now. */
function corners(part: string, picture: string, width = 0, height = 0) {
  const clip = the(part);
  const mark = marksOf(clip, clip.matrix(), 1).find((each) => each.clip.symbol === picture);
  const [a = 0, , , d = 0, left = Number.NaN, top = Number.NaN] = mark?.m ?? [];
  return { left, top, right: left + a * width, bottom: top + d * height };
}

afterEach(() => {
  holds.Paused = false;
});

describe('the binoculars', () => {
  function takeThem(): void {
    arrive('walk');
    until(() => the('hand1').frame === 2);
    stage.press(...BASKET);
  }

  test('stay in the basket until the hand points at them', () => {
    arrive('walk');
    until(() => the('pimbo1').label === 'lookHereAndThere');
    stage.press(...BASKET);
    expect([state.dragObject, the('zoomView').visible]).toEqual([null, false]);
  });

  test.each([
    [0, 0, 0, 0],
    [800, 480, 800, 480],
    [-400, 700, 0, 480],
  ])('follow the pointer to %i, %i and still cover the stage', (toX, toY, x, y) => {
    takeThem();
    stage.move(toX, toY);
    const { left, top, right, bottom } = corners('dView', 'Bitmap95', 2541, 1485);
    expect(Math.hypot((left + right) / 2 - x, (top + bottom) / 2 - y)).toBeLessThan(1);
    expect(Math.min(-left, -top, right - 800, bottom - 480)).toBeGreaterThan(0);
  });

  test('are hers for 150 ticks of play, whatever is pressed and however long a pause lasts', () => {
    takeThem();
    step(50);
    stage.press(...BASKET);
    holds.Paused = true;
    step(200);
    holds.Paused = false;
    expect(until(() => the('pimbo1').label === 'wow')).toBe(100);
    expect([state.dragObject, the('dView').visible]).toEqual([null, false]);
  });
});

test.each([
  ['walk', 'lookHereAndThere'],
  ['crossroads/first', 'normal'],
])('on %s Pimbo stands where she has walked to', (visit, label) => {
  arrive(visit);
  until(() => the('both').frame === 117);
  const walking = corners('both', '_139a');
  step();
  const standing = corners('pimbo1', '_139a');
  expect(the('pimbo1').label).toBe(label);
  expect(Math.hypot(standing.left - walking.left, standing.top - walking.top)).toBeLessThan(5);
});

describe('the crossroads', () => {
  test.each([
    ['after-forest', 'forestBtn', 'farmBtn', 6],
    ['after-farm', 'farmBtn', 'forestBtn', 4],
  ] as const)('%s, %s is still and deaf, and %s calls again', (visit, seen, other, level) => {
    arrive(`crossroads/${visit}`);
    until(() => state.canShake);
    stage.press(SIGNS[seen][0], SIGNS[seen][1]);
    expect(until(() => the(other).frame === 1)).toBeGreaterThanOrEqual(149);
    expect([the(seen).frame, the('pimbo1').label]).toEqual([0, 'normal']);
    stage.press(SIGNS[other][0], SIGNS[other][1]);
    until(() => state.currentLevel !== 3);
    expect(state.currentLevel).toBe(level);
  });

  test('a choice made while both signs wiggle is final, and leaves no clock running', () => {
    arrive('crossroads/first');
    until(() => state.canShake);
    until(() => the('farmBtn').frame === 1);
    stage.press(...SIGNS.forestBtn);
    until(() => the('farmBtn').frame === 0);
    stage.press(...SIGNS.farmBtn);
    until(() => state.currentLevel !== 3);
    expect(state).toMatchObject({ currentLevel: 4, FARM_PLAYED: false, canShake: false });
  });

  test.each([
    ['Pimbo', 354, 200],
    ['Kirro, where the place by the sign begins', 470, 170],
    ['her basket', 482, 285],
  ])('both are picked up by a press on %s', (_, x, y) => {
    arrive('crossroads/third');
    until(() => the('bubbleH').label === 'canAct');
    stage.press(x, y);
    expect(state.dragObject).toBe(the('Dboth'));
  });

  test('the leaves fall before Pimbo cheers, whatever count an earlier clip has left', () => {
    arrive('crossroads/third');
    step();
    state.loopCntA = 1;
    the('kirro2').goTo('checking');
    until(() => the('pimbo2').label === 'hurray');
    const fallen = ['l1', 'l2', 'l3', 'l4'].filter((l) => the(`leavesstep3.${l}`).frame > 10);
    expect(fallen).toHaveLength(4);
  });
});
