/*
 * Sets up the beach's return visit, runs single rows and cues of its crafts directly, and compares
 * where the pieces lie before and after. The first two tests want a craft to stay in place when
 * another clip takes it over or when it is packed. The last one wants each thing to keep its
 * distance from its holder on the way back.
 */
import { beforeEach, expect, test } from 'vitest';
import { state } from '../src/controller/state.ts';
import { run } from '../src/controller/steps.ts';
import { crafts } from '../src/levels/beach/story/crafts.ts';
import { arrive, step, the } from './level.ts';
import { apart, changes, placesOf } from './seen.ts';

/** What the automatic player cannot see at the big rock. */

beforeEach(() => {
  arrive('beach/return');
  step(2);
  state.canShow = false;
  for (const craft of ['biggerShells2', 'finalPebble']) the(craft).visible = true;
});

/**
 * Drops come after picks, so `findLast` below prefers a drop where both lists ask for the same
 * thing.
 */
const rows = [...crafts.picks, ...crafts.drops];

test.each([
  ['fr_glue', 'kirro6', 0, /^SHALLTOY/],
  ['fr_shells5', 'kirro6', 1, /^SHALLTOY/],
  ['fr_glue2', 'kirro6', 4, /^SHALLTOY/],
  ['fr_blackStone', 'kirro6', 6, /^SHALLTOY/],
  ['fr_redMarker', 'pimbo8', 0, /^birdpabbleinrock/],
  ['fr_blackMarker', 'pimbo8', 1, /^birdpabbleinrock/],
  ['fr_whiteMarker', 'pimbo8', 2, /^birdpabbleinrock/],
])('on %s the craft stays as it is when %s takes it over', (asks, who, stage, craft) => {
  // The craft is put at the stage it has reached by then, because the row itself only starts the
  // handover.
  the(who === 'kirro6' ? 'biggerShells2' : 'finalPebble').goTo(stage);
  const before = placesOf(craft);
  run(rows.findLast((row) => row.asks === asks)?.does);
  expect(the(who).label).not.toBe('normal');
  // Two empty lists would also show no changes, so this makes sure that the pattern has found
  // pieces at all.
  expect(before).not.toEqual([]);
  expect(changes(before, placesOf(craft))).toEqual([]);
});

test.each([
  ['finalPebble', 3, /^birdpabbleinrock/],
  ['biggerShells2', 14, /^SHALLTOY/],
])('the finished %s fades from where it lay, and is in the basket', (name, stage, craft) => {
  the(name).goTo(stage);
  const before = placesOf(craft);
  run(crafts.cues.kirroAskToPackAll);
  expect(changes(before, placesOf(craft))).toEqual([]);
  step(40);
  expect(placesOf(craft)).toHaveLength(before.length);
});

test.each([
  ['finalPebble', 'pimboRock'],
  ['biggerShells2', 'kirroRock'],
  ['packedBird', 'basket'],
  ['packedToy', 'basket'],
])('%s glides back with %s', (thing, holder) => {
  // The distance is taken once the glide is under way and again 14 ticks later; both may move, but
  // only together.
  const way = () => apart([the(thing).x, the(thing).y], [the(holder).x, the(holder).y]);
  run(crafts.cues.kirroAskToPackAll);
  step(2);
  const before = way();
  step(14);
  expect(way()).toBeCloseTo(before);
});
