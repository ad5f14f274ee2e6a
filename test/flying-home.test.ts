/*
 * Lets a child do the work that gives up a tool and follows that tool back to its place. The tool
 * must appear near the hand picture that held it, and 13 ticks later stand exactly as it did
 * before the work.
 */
import { expect, test } from 'vitest';
import { state } from '../src/controller/state.ts';
import { arrive, step, the, until } from './level.ts';
import { apart, cornersOf, NOWHERE } from './seen.ts';

test.each([
  ['crafts/forest', 'pimbo1', 'applyGlue', 'glue', '_222a'],
  ['crafts/forest', 'kirro1', 'dropGlue', 'glue', '_269a'],
  ['crafts/forest', 'kirro1', 'doingRedSpray', 'redSpray', '_267a'],
  ['crafts/farm', 'pimbo1', 'dropGlue', 'glue', '_222a'],
  ['crafts/farm', 'kirro1', 'write', 'pen', '_239a'],
  ['beach/return', 'kirro6', 'dropGlue', 'glue', '_25a'],
  ['beach/return', 'pimbo8', 'redDoing', 'redMarker', '_309a'],
])('%s: after %s %s the %s flies from her hand to its place', (visit, who, work, name, picture) => {
  arrive(visit);
  step(2);
  state.canShow = false;
  const tool = the(name);
  const { x, y, skewX } = tool;
  tool.visible = false;
  the(who).goTo(work);
  // The picture may be gone in the tick that shows the tool, so the last corner seen is kept.
  let hand = NOWHERE;
  until(() => {
    hand = cornersOf(the(who), picture)[0] ?? hand;
    return tool.visible;
  });
  expect(apart(hand, [tool.x, tool.y])).toBeLessThan(60);
  step(13);
  expect([tool.x, tool.y, tool.skewX]).toEqual([x, y, skewX]);
});
