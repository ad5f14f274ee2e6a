import { expect, test } from 'vitest';
import type { Clip } from '../src/stage/clip.ts';
import { marksOf } from '../src/stage/draw.ts';
import { apply, multiply } from '../src/stage/matrix.ts';
import { nodeStage } from '../tools/node-stage.ts';

function farm() {
  const { stage } = nodeStage();
  const scene = stage.addScene('Level6');
  const run = (ticks: number) => {
    for (let i = 0; i < ticks; i++) stage.step();
  };
  run(1);
  return { stage, run, part: (path: string) => scene.find(path) as Clip };
}

/** Where the first picture of this name lies in the clip's parent, in whole points. */
function placeOf(picture: string, clip: Clip, outer = clip.matrix()): number[] | undefined {
  if (clip.symbol === picture) return apply(outer, 0, 0).map(Math.round);
  let found: number[] | undefined;
  for (const child of clip.children) {
    found ??= placeOf(picture, child, multiply(outer, child.matrix()));
  }
  return found;
}

test.each(['p1', 'p2', 'p3'])(
  '%s opens alone, and its butterfly leaves the stage for good',
  (name) => {
    const { run, part } = farm();
    part(name).goTo(1);
    run(120);
    for (const pupa of ['p1', 'p2', 'p3']) expect(part(pupa).frame).toBe(pupa === name ? 2 : 0);
    expect(placeOf('_422a', part(name))?.[0]).toBeGreaterThan(830);
  },
);

test('Kirro has one camera on every tick, also while her hands are on their way to it', () => {
  const { run, part } = farm();
  const kirro = part('kirro2');
  const cameras = () =>
    marksOf(kirro, kirro.matrix(), 1)
      .map(({ clip }) => clip.symbol)
      .filter((symbol) => ['_177a', '_62a', '_438a'].includes(symbol));
  for (const label of ['normal', 'takeVideos', 'itsEgg', 'takeVideos2', 'normal']) {
    kirro.goTo(label);
    for (let tick = 0; tick < 8; tick++) {
      run(1);
      expect([label, tick, cameras().length]).toEqual([label, tick, 1]);
    }
  }
});

test('the eggs stay where they were laid: when the butterfly is gone, and on the second visit', () => {
  const { part } = farm();
  const butterfly = part('butterfly');
  butterfly.goTo(157);
  const laid = placeOf('_495a', butterfly);
  expect(laid).toBeDefined();
  butterfly.goTo(158);
  expect(placeOf('_495a', butterfly)).toEqual(laid);
  expect(placeOf('_495a', part('eggCater'))).toEqual(laid);
});

test('a press goes through the planting to what stands behind it', () => {
  const { stage, part } = farm();
  const knife = part('knife');
  // Behind the milkweed's leaves.
  [knife.x, knife.y] = [50, 350];
  expect(stage.targetAt(40, 350)?.member).toBe('knife');
});

test.each([
  ['just above the knife', 'knife', undefined, 620, 338],
  ['between Kirro’s legs', 'kirro4', 'normal', 413, 332],
  ['on Pimbo’s trousers, above the plants', 'pimbo2', 'normal', 565, 400],
  ['beside little Pimbo at the sunflowers', 'pimbo5', 'normal', 240, 228],
])('a finger finds its mark %s', (_, name, label, x, y) => {
  const { stage, part } = farm();
  // As in play, where the story has closed all else that is asked for at other times.
  for (const child of part(name).container.children) {
    if (child.member && child.member !== name) child.takesPresses = false;
  }
  if (label) part(name).goTo(label);
  part(name).whole = true;
  expect(stage.targetAt(x, y)?.member).toBe(name);
});

test('the stalk that Pimbo tugs at is the one that stood there', () => {
  const { part } = farm();
  part('pimbo6').goTo('tryToTake');
  const standing = placeOf('_447a', part('stalk'));
  expect(standing).toBeDefined();
  expect(placeOf('_447a', part('pimbo6'))).toEqual(standing);
});
