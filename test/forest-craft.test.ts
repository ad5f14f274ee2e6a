/*
 * Plays the drops of the forest's craft table directly and compares what is drawn before, during
 * and after a child's work, so that a craft neither jumps nor vanishes when she takes it over. The
 * other tests ask whether presses land where a player would aim, whether bodies end at the table
 * edge, and which level answers a shared cue. They start from a fresh arrival with canShow
 * switched off.
 */
import { beforeEach, expect, test } from 'vitest';
import { state } from '../src/controller/state.ts';
import { hide, pimbo, run } from '../src/controller/steps.ts';
import { drops } from '../src/levels/crafts/forest/story/drops.ts';
import { rules } from '../src/levels/crafts/forest/story/index.ts';
import { levels } from '../src/levels/index.ts';
import { marksOf } from '../src/stage/draw.ts';
import { drawsAt } from '../src/stage/press.ts';
import { arrive, step, the } from './level.ts';
import { changes, isIn, type Place, placesOf } from './seen.ts';

/** What the automatic player cannot see at the forest's craft table. */

beforeEach(() => {
  arrive('crafts/forest');
  step();
  state.canShow = false;
});

const onTheTable = () => placesOf(/^(table_|owlcreated|butterflyready)/);
const BODY = /^(Tween14|Tween2|Kirrydress)$/;
const changedSince = (then: Place[]) => changes(then, onTheTable());

test('table and crafts stay as they are when a child takes over, and when she has done', () => {
  for (const { on, asks, does } of drops) {
    // Done before the snapshot, so that this jump is not counted as a change made by the drop.
    if (asks === 'fr_twig') the('kirroCraft').goTo(5);
    const before = onTheTable();
    run(does);
    // The child is the part of the target's path before the first dot. The fallback to pimbo1 only
    // keeps the lookup valid, since a drop without a target is skipped below.
    const child = the(on?.split('.')[0] ?? 'pimbo1');
    const { label } = child;
    if (!on || label === 'showCraft') continue;
    // The cone comes in her hands.
    if (label !== 'keepPine') expect(changedSince(before), `before ${label}`).toEqual([]);
    let last = before;
    // The snapshot is taken before each step, so last ends as the table in the final tick of her
    // work, and the comparison below sees the first tick after it.
    for (let i = 0; i < 100 && child.label === label; i++, step()) last = onTheTable();
    // The pair for the hind wings is the last seed: from then on the fore wings are one picture.
    if (asks !== 'fr_seed3') expect(changedSince(last), `after ${label}`).toEqual([]);
    state.isHappy = false;
  }
});

test('what is left of the sponge stays where it has dropped', () => {
  const sponge = () => placesOf(/^tranglespang_$/);
  run([hide('sponge'), pimbo('stickSponge')]);
  let dropped = sponge();
  for (; the('pimbo1').label === 'stickSponge'; step()) dropped = sponge();
  // Two empty lists would also show no changes, so the sponge must have been seen at all.
  expect(dropped).not.toEqual([]);
  expect(changes(dropped, sponge())).toEqual([]);
});

test.each(['crafts/forest', 'crafts/farm'])(
  'whatever a child does at %s, her body is cut off at the table',
  (visit) => {
    arrive(visit);
    step();
    for (const child of [the('pimbo1'), the('kirro1')]) {
      for (let frame = 0; frame < child.length; frame++) {
        child.goTo(frame);
        step();
        // A body picture without a window is drawn whole and would show below the table edge.
        const uncut = marksOf(child, child.matrix(), 1).filter(
          ({ clip, window }) => isIn(clip, BODY) && !window,
        );
        expect(uncut.length, `${child.symbol} ${child.label}`).toBe(0);
      }
    }
  },
);

test.each(['crafts/forest', 'crafts/farm'])(
  'at %s a child also takes what lands on her mat',
  (visit) => {
    arrive(visit);
    step();
    for (const [who, x] of [
      ['pimbo1', 300],
      ['kirro1', 500],
    ] as const) {
      expect(drawsAt(the(`${who}.hitMC`), x, 375), who).toBe(true);
    }
  },
);

test('the finished butterfly can be taken by either wing', () => {
  // Put far off first, so that only the hint's own steps can bring it under the two points.
  the('hitPlaceCraft').x = -500;
  run(rules.hints.find(({ asks }) => asks === 'fr_craft')?.does);
  for (const x of [475, 565]) expect(drawsAt(the('hitPlaceCraft'), x, 360), `${x}`).toBe(true);
});

test('no other level answers the cue after the hurray, which asks for the glue', () => {
  const answering = levels.filter((level) => level.rules?.cues.pimboHurrayDone);
  expect(answering.map(({ number }) => number)).toEqual([5]);
});
