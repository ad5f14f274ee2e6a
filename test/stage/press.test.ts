/*
 * Asks in two ways what lies under a point. `targetAt` and `press` search the stage from the front
 * and pass over what takes no presses, while `drawsAt` asks one given clip and ignores whatever
 * covers it. The trials are moved to tick 0 before they are asked, because a scene that has not
 * ticked yet hears no press.
 */
import { expect, test } from 'vitest';
import { apply, Placement } from '../../src/stage/matrix.ts';
import { drawsAt } from '../../src/stage/press.ts';
import type { Press } from '../../src/stage/stage.ts';
import type { SymbolData } from '../../src/stage/symbol.ts';
import { box, stop, type Trial, trial } from './fixture.ts';

/** Drawn, and hardly to be seen. */
const faint = box(100, 'rgba(69,69,69,0.004)');

/** Things that all cover the point (50, 50), the last one in front. */
const PILE: SymbolData = {
  labels: { first: 0, second: 1 },
  layers: [
    { child: box(100), name: 'ground' },
    { child: 'figure', name: 'whole', presses: 'whole' },
    { child: 'figure', name: 'open' },
    { child: faint, name: 'hitPlace' },
    { child: box(100), name: 'clear', alpha: 0 },
    { child: box(100), name: 'hidden', hidden: true },
    { child: box(100), name: 'closed', presses: 'none' },
    { child: box(100), name: 'absent', on: 'second' },
    { child: box(20), mask: 'window' },
    { child: box(100), name: 'cutAway', within: 'window' },
    { child: box(100), name: 'parked', at: [-500, 0] },
  ],
  scripts: { 0: stop },
};
/**
 * Used for both `whole` and `open`, which differ just in `presses`: the first is reported as
 * itself, the second by its inner `hitMC`.
 */
const FIGURE: SymbolData = { layers: [{ child: box(100), name: 'hitMC' }] };

/**
 * Built afresh for each test, because one of them switches `takesPresses` off and would spoil a
 * shared pile.
 */
const pile = (): Trial => {
  const t = trial(PILE, { figure: FIGURE });
  t.to(0);
  return t;
};

test('a press finds the front-most thing that draws there and takes presses', () => {
  const t = pile();
  const found = () => t.stage.targetAt(50, 50)?.path.replace('scene/', '');
  const seen: (string | undefined)[] = [];
  for (const name of ['hitPlace', 'open', 'whole', 'ground']) {
    seen.push(found());
    // Switching a clip off uncovers the next one. For `open` it must also shut out the `hitMC`
    // inside, or the search would not fall through to `whole`.
    t.find(name).takesPresses = false;
  }
  expect([...seen, found()]).toEqual(['hitPlace', 'open/hitMC', 'whole', 'ground', undefined]);
});

test('what waits beside the stage takes no press', () => {
  const t = pile();
  // Proves that `parked` does draw here, so the empty answer below comes from lying off the stage
  // and not from a miss.
  expect(drawsAt(t.find('parked'), -450, 50)).toBe(true);
  expect(t.stage.targetAt(-450, 50)).toBeUndefined();
});

test.each([
  ['hidden by a script', 'hidden', true],
  ['closed to presses', 'closed', true],
  ['behind other things', 'ground', true],
  ['hardly drawn', 'hitPlace', true],
  ['parked off the stage', 'parked', false],
  ['not on this frame', 'absent', false],
])('a drop on what is %s', (_, name, hits) => {
  const t = pile();
  expect(drawsAt(t.find(name), 50, 50)).toBe(hits);
});

test('a drop misses what a container does not draw, and what its mask cuts away', () => {
  const t = trial(
    {
      layers: [
        { child: 'container', name: 'pimbo' },
        { child: 'cut', name: 'cut' },
      ],
    },
    {
      container: {
        labels: { normal: 0, blank: 1 },
        layers: [{ child: box(100), on: 'normal' }],
        scripts: { 0: stop },
      },
      cut: {
        layers: [
          { child: box(20), mask: 'window' },
          { child: box(100), within: 'window' },
        ],
      },
    },
  );
  t.to(0);
  const hits = [drawsAt(t.find('pimbo'), 50, 50), drawsAt(t.find('cut'), 10, 10)];
  // No tick follows, so `drawsAt` must see the new frame at once. `blank` has no layer, and (50,
  // 50) lies outside the mask of `cut`.
  t.find('pimbo').goTo('blank');
  hits.push(drawsAt(t.find('pimbo'), 50, 50), drawsAt(t.find('cut'), 50, 50));
  expect(hits).toEqual([true, true, false, false]);
});

test('the screen on top alone gets the press, also where it has nothing, and not before its first tick', () => {
  const heard: string[] = [];
  const note =
    (who: string) =>
    ({ target }: Press) =>
      heard.push(`${who}: ${target?.member ?? 'nothing'}`);
  const t = trial(
    { layers: [{ child: box(100), name: 'below' }] },
    { overlay: { layers: [{ child: box(20), name: 'button' }] } },
    { press: note('level') },
  );
  t.to(0);
  t.stage.press(50, 50);
  t.stage.addScene('overlay', { press: note('overlay'), click: note('click') });
  // Falls between `addScene` and the overlay's first tick: neither scene hears it, so `heard`
  // gains nothing.
  t.stage.press(10, 10);
  t.to(1);
  // The inner `press` runs first and hands its result to `release`. Letting go over the same
  // button makes a click; the next line lets go beside it and makes none.
  t.stage.release(10, 10, t.stage.press(10, 10));
  t.stage.release(50, 50, t.stage.press(10, 10));
  t.stage.press(50, 50);
  expect(heard).toEqual([
    'level: below',
    'overlay: button',
    'click: button',
    'overlay: button',
    'overlay: nothing',
  ]);
});

test('a mirrored, scaled child with a pivot lies where it is told', () => {
  const child = Object.assign(new Placement(), {
    x: 398.3,
    y: 449.9,
    scaleX: 2.039,
    scaleY: 2.039,
    skewY: 180,
    pivotY: 7.2,
  });
  // The pivot is taken off before scaling, and a `skewY` of 180 turns x round but not y: 398.3 +
  // 1.5 * 2.039 = 401.36, and 449.9 + (-8.5 - 7.2) * 2.039 = 417.89.
  const [x, y] = apply(child.matrix(), -1.5, -8.5);
  expect([x, y].map((value) => Math.round(value * 10) / 10)).toEqual([401.4, 417.9]);
});

test('a button is pressed by its last frame and lights up under a mouse', () => {
  const t = trial(
    { layers: [{ child: 'logo', name: 'BtnZWM', button: true }] },
    {
      logo: {
        frames: 4,
        layers: [
          { child: box(10), on: [0, 2] },
          { child: box(60), on: 3 },
        ],
        scripts: { 0: stop },
      },
    },
  );
  t.to(0);
  const frames = [
    [50, false],
    [50, true],
    [80, false],
  ].map(([x, isDown]) => {
    // At x 50 the pointer is outside the drawn box of 10 but inside the box of 60 on frame 3,
    // which serves as the button's area. It shows frame 1 when over, 2 when down, and 0 again at x
    // 80.
    t.stage.point(x as number, 50, isDown as boolean);
    return t.find('BtnZWM').frame;
  });
  expect(frames).toEqual([1, 2, 0]);
});
