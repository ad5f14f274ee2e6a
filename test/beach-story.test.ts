/*
 * Lets the automatic player go through a beach visit up to a chosen step, then takes over with
 * presses and waits of its own. The tests check what the player would miss: which press counts
 * where, where the empty boat lies, when counters start again, how often a find chimes, and that
 * the crafts are finished in every order. Player and tests share one seat, which `playTo` replaces
 * at each call, so later calls go on from where the player stopped.
 */
import { afterEach, expect, test } from 'vitest';
import { state } from '../src/controller/state.ts';
import { on } from '../src/levels/beach/hand.ts';
import { InNode } from '../tools/play/in-node.ts';
import { play } from '../tools/play/player.ts';
import { visitNamed } from '../tools/play/walk.ts';
import { the } from './level.ts';
import { placesOf } from './seen.ts';

/** What the automatic player cannot see of the beach: it finds any press that works, and is deaf. */

class Reached extends Error {}

let seat: InNode;
afterEach(() => seat.leave());

/** Plays a visit up to the step that this sign shows, or to its end. */
async function playTo(visit: string, sign?: string, order = [0, 0]): Promise<void> {
  seat = new InNode({ order });
  // The player reports its steps as lines. Throwing from here stops it right at the step with the
  // sign, and the game stays as it was then. The space before the sign makes it match only at the
  // start of a word.
  const say = (line: string) => {
    if (sign && line.includes(` ${sign}`)) throw new Reached();
  };
  // Only the stop made above is swallowed; a real failure of the player still fails the test.
  // Without a sign nothing is thrown and the visit runs to its end.
  await play(seat, { seed: '1', from: visitNamed(visit), oneScene: true, say }).catch((error) => {
    if (!(error instanceof Reached)) throw error;
  });
}

async function press(x: number, y: number): Promise<void> {
  await seat.point([x, y]);
  await seat.press();
}

const heard = (among: RegExp) => seat.sounds.begun.filter(({ id }) => among.test(id));

test.each([
  ['Pimbo', 196, 190],
  ['Kirro', 305, 190],
])('at the turtle a press on %s takes both to the waves', async (_, x, y) => {
  await playTo('beach/first', `hand ${on.bothAtTheTurtle}`);
  await press(x, y);
  expect(state.dragObject?.member).toBe('Dboth');
});

test.each([
  ['first', `hand ${on.boat}`, "Pimbo's pony tail in the boat", 580, 116, 'Dboth1'],
  ['first', 'fr_pimbo', 'the gap beside the legs of the far Kirro', 465, 190, 'Dkirro'],
  ['first', 'fr_rock', "the gap beside Pimbo's legs", 335, 250, 'Dpimbo2'],
  ['return', `hand ${on.bigShell}`, 'the edge of the big shell', 268, 272, 'DbiggerShells'],
])('on the %s visit at %s a press on %s is not lost', async (visit, sign, _, x, y, carried) => {
  await playTo(`beach/${visit}`, sign);
  await press(x, y);
  expect(state.dragObject?.member).toBe(carried);
});

test('the empty boat stays where they left it, clear of the children in the water', async () => {
  const boats = [];
  for (const sign of ['fr_turtle', 'fr_twig', 'fr_rock']) {
    // Each sign needs a visit played from the start, so the three places come from separate runs
    // that must agree.
    await playTo('beach/first', sign);
    boats.push(placesOf(/^Symbol99$/));
  }
  const [landed, wading, left] = boats;
  expect(wading).toEqual(landed);
  expect(left).toEqual(landed);
  expect(Math.max(...(landed ?? []).map(([, x]) => x))).toBeLessThan(600);
});

test('the rock in front of Pimbo lets a press through to her', async () => {
  await playTo('beach/first', `hand ${on.pimbo}`);
  await press(156, 340);
  expect(the('pimbo8').label).toBe('showChecklist');
});

test.each([
  ['pimbo2', 'normal', 'loopCnt'],
  ['pimbo5', 'sadWithTwig', 'loopCnt'],
  ['pimbo5', 'lookAtPeb2', 'loopCnt'],
  ['pimbo7', 'sobbing2', 'loopCnt2'],
] as const)('%s counts the passes of "%s" from none', async (who, label, counter) => {
  await playTo('beach/first', `hand ${on.boat}`);
  // The counter is set to 5 first, so a 0 afterwards can only come from entering the label.
  state[counter] = 5;
  the(who).goTo(label);
  expect(state[counter]).toBe(0);
});

test('a find chimes every 150 ticks until it is taken', async () => {
  await playTo('beach/first', 'fr_shells2');
  await seat.wait(320);
  await press(502, 326);
  await seat.wait(320);
  // Sounds are timed from the first chime. Two more come within the first 320 ticks, at 150 and
  // 300. After the press another 320 pass, in which one at 450 would show up if the find still
  // chimed. Times are rounded to tens, so a few ticks either way don't matter.
  const [first = 0, ...later] = heard(/highlight2/).map(({ at }) => at);
  expect(later.map((at) => Math.round((at - first) / 10) * 10)).toEqual([150, 300]);
});

test.each([[[0, 0]], [[1, 0]], [[0, 1]], [[1, 1]]])(
  'in the order %j both crafts are finished before the last marker, and lie on the rock',
  async (order) => {
    // The pair sets in which order the player takes its choices. All four pairs must come to the
    // same finished crafts by the time the last marker is asked for.
    await playTo('beach/return', 'fr_whiteMarker', order);
    const seen = ['finalPebble', 'biggerShells2', 'pimboRock', 'kirroRock', 'glue', 'redMarker'];
    expect(seen.filter((name) => !the(name).visible)).toEqual([]);
    expect([the('finalPebble').frame, the('biggerShells2').frame]).toEqual([2, 14]);
  },
);
