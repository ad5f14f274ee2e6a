/*
 * Sets the forest's children into chosen clips with run, pimboAt and kirroAt, lets a counted
 * number of ticks pass, and then reads labels, visibility, state and the sound log. Presses go
 * through the stage at fixed points, as a player's would. Each test begins on a fresh first visit
 * with its own log, and fails afterwards if complaints were gathered on the way.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { startGame } from '../src/controller/level.ts';
import { resetScore, type State, state } from '../src/controller/state.ts';
import { ask, hide, park, run } from '../src/controller/steps.ts';
import { call } from '../src/controller/story.ts';
import { kirroAt, pimboAt } from '../src/levels/shared/story.ts';
import { SoundLog } from '../src/sound/log.ts';
import { useSoundBackend } from '../src/sound/sound.ts';
import { drawsAt } from '../src/stage/press.ts';
import { arrive, complaints, stage, step, the, until } from './level.ts';

/** What the automatic player cannot see in the forest. */

let log: SoundLog;

beforeEach(() => {
  log = new SoundLog();
  useSoundBackend(log);
  arrive('forest/first');
  step();
  // The walk is joined on its way: nobody asks to put the baskets down.
  state.canShow = false;
  // Drops the lines logged during arrival, so that a test reading them finds only its own.
  log.lines.length = 0;
});
// splice empties the shared list while reading it, so one test's complaints do not fail the next
// one too.
afterEach(() => expect(complaints.splice(0)).toEqual([]));

const heard = () => log.begun.map(({ id }) => id);
const UNTIL_BUBBLE = 50;

test.each([
  ['H', 'fr_keepMaple', 'hitPlaceTakeMaple', 'hitPlaceKeepBasket', 'leaves'],
  ['A', 'fr_sid', 'hitPlaceTakeSid', 'hitPlaceKeepFruits', 'seeds'],
] as const)(
  '%s %s: the second find goes into the right half of the basket too',
  (who, asks, from, to, find) => {
    run([park(to), ask(who, asks)]);
    step(UNTIL_BUBBLE);
    // The first press picks the find up where it lies, and the second sets it down in the basket.
    // The find must stay hidden in the basket between the two.
    stage.press(the(from).x, the(from).y);
    expect(the(`basket.${find}`).visible).toBe(false);
    stage.press(444, 340);
    expect([state.dragObject, the(`basket.${find}`).visible]).toEqual([null, true]);
  },
);

test.each([
  ['kirro2', 'lookAtMaple', 60, { nextActionH: 'fr_clickMe7' }],
  ['kirro4', 'pluck', 170, { nextActionH: 'fr_keepFruits' }],
] as [string, string, number, Partial<State>][])(
  '%s %s leads on, whatever count was left',
  (container, label, ticks, then) => {
    // A count left by another clip must not keep this one from reaching its next action, so the
    // run starts from 7 instead of 0.
    state.loopCnt = 7;
    run([
      pimboAt(container === 'kirro2' ? 'pimbo3' : 'pimbo5', 'normal'),
      kirroAt(container, label),
    ]);
    step(ticks);
    expect(state).toMatchObject(then);
  },
);

test('Kirro tugs at the cone until Pimbo is at the maple, and then gives the tree back', () => {
  the('pineTree').visible = false;
  kirroAt('kirro2', 'pickupPine')();
  // With canBreak unset she must still be in the same clip after 300 ticks, with the tree hidden
  // and no sound begun. Setting the flag is the one thing that changes before the next 36 ticks.
  step(300);
  expect([the('kirro2').label, the('pineTree').visible, heard()]).toEqual([
    'pickupPine',
    false,
    [],
  ]);
  state.canBreak = true;
  step(36);
  expect([the('kirro2').label, the('pineTree').visible, the('pineTree').frame, heard()]).toEqual([
    'bugEnter',
    true,
    2,
    ['pluckSound'],
  ]);
});

test.each([
  ['pimbo2', 'fr_clickMe2'],
  ['pimbo3', 'fr_clickMe7'],
])('%s frets with the leaf in her hand, and a tap ends her sobbing', (container, asks) => {
  run([pimboAt(container, 'ExpNormalLeaf'), kirroAt('kirro2', 'normal'), ask('H', asks)]);
  step(UNTIL_BUBBLE);
  // Looks at her face five times, 120 ticks apart. After the first watching face, tense and
  // sobbing must take turns.
  const faces = [1, 2, 3, 4, 5].map(() => {
    step(120);
    return the(container).label;
  });
  expect(faces.join(' ')).toBe(
    'ExpWatchLeaf ExpTenseLeaf ExpSobbingLeaf ExpTenseLeaf ExpSobbingLeaf',
  );
  // Only the last five sounds count, as others may have begun while the bubble was awaited.
  expect(heard().slice(-5).join(' ')).toBe(
    'watchSound tensedSound sobbingSound tensedSound sobbingSound',
  );
  stage.press(the(container).x, the(container).y);
  expect(log.looping).not.toContain('sobbingSound');
});

test.each([
  ['Dpine', [kirroAt('kirro2', 'ExpNormalPine'), ask('A', 'fr_keepPine')], 703, 330],
  ['Dmaple', [pimboAt('pimbo3', 'ExpNormalLeaf'), ask('H', 'fr_keepMaple')], 622, 412],
  [
    'Dtwig2',
    [pimboAt('pimbo5', 'sadWithTwig'), kirroAt('kirro4', 'normal'), ask('A', 'fr_twig')],
    236,
    298,
  ],
] as const)('%s: a press on it takes it out of the hand that holds it', (thing, steps, x, y) => {
  run(steps);
  step(UNTIL_BUBBLE);
  // The point lies on the thing as drawn in the child's hand, so a change to that pose may need
  // new coordinates here.
  stage.press(x, y);
  expect(state.dragObject?.member).toBe(thing);
});

test('the leaves hang on the bough until Pimbo has them, and do not grow back for her return', () => {
  run([kirroAt('kirro2', 'ExpNormalPine'), pimboAt('pimbo2', 'pluckLeaf')]);
  // The ticks add up: the sprig is looked at after 15 ticks, when it still hangs, and after 25,
  // when it must be gone.
  const hanging = [15, 10].map((ticks) => {
    step(ticks);
    return the('sprig').visible;
  });
  arrive('forest/return');
  step();
  expect([...hanging, the('sprig').visible]).toEqual([true, false, false]);
});

test('played again, the forest begins with an empty basket and a cone that holds fast', () => {
  arrive('forest/return');
  // Left on as if from the game before. The new game must clear it, or the cone would come off at
  // once.
  state.canBreak = true;
  step(10);
  resetScore();
  startGame();
  step(30);
  expect(state).toMatchObject({
    nextActionH: 'fr_pickStuffs',
    canBreak: false,
    FOREST_PLAYED2: false,
  });
  expect(['basket.plums', 'basket.leaves', 'bridge'].filter((path) => the(path).visible)).toEqual(
    [],
  );
});

test('Pimbo hears of the chameleon with empty hands', () => {
  run([pimboAt('pimbo3', 'normal'), kirroAt('kirro2', 'changeColor')]);
  step(20);
  expect(the('pimbo3').label).toBe('lookAtKirro2');
});

test.each([
  ['between her shoes', 181, 282],
  ['beside her arm', 153, 245],
])('far away under the plum tree, Pimbo takes the twig %s too', (_, x, y) => {
  run([pimboAt('pimbo5', 'normal'), ask('H', 'fr_twig')]);
  step(UNTIL_BUBBLE);
  // Takes the twig up first; the press at the row's point then has to count as giving it to her,
  // though it misses the middle of her small figure.
  stage.press(the('twig').x, the('twig').y);
  stage.press(x, y);
  expect(the('pimbo5').label).toBe('tryWithTwig');
});

test('the twig that Kirro tosses away lies on the ground only when it has landed', () => {
  run([hide('twig'), pimboAt('pimbo5', 'normal'), kirroAt('kirro4', 'normal'), call('fruitsFall')]);
  // Looks twice, after 8 ticks while the twig is still in the air and after 24 when it lies on the
  // ground.
  step(8);
  expect(the('twig').visible).toBe(false);
  step(16);
  expect(the('twig').visible).toBe(true);
});

test('neither the plums nor the twig fall across Pimbo’s face', () => {
  run([pimboAt('pimbo5', 'lookAtUp'), kirroAt('kirro4', 'pluck')]);
  // Waits for the plums to start falling, so that the 30 ticks checked below cover the fall and
  // not the plucking before it.
  until(() => the('fruits').frame === 1);
  for (let tick = 0; tick < 30; tick++, step()) {
    const inFront = ['fruits', 'tossed'].filter((thing) =>
      [165, 180, 195].some((x) => drawsAt(the(thing), x, 200)),
    );
    expect(inFront, `${tick}`).toEqual([]);
  }
});

test('her sigh over the twig is not cut off by her own sad face', () => {
  run([pimboAt('pimbo5', 'normal'), kirroAt('kirro4', 'normal'), call('kirroLaugh')]);
  step();
  // Lines of the log include more than starts, so a sigh that was cut off or begun twice would
  // leave a second entry here.
  const sigh = log.lines.filter(({ id }) => id === 'tensedSound');
  expect(sigh.map(({ what }) => what)).toEqual(['play']);
});
