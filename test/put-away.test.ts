/*
 * Follows a tool from the hand that used it to its place in the scene. While one picture fades out
 * and the other fades in, their alphas must add up to about one, so the tool neither vanishes nor
 * shows twice.
 */
import { expect, test } from 'vitest';
import { state } from '../src/controller/state.ts';
import { marksOf } from '../src/stage/draw.ts';
import { arrive, step, the, until } from './level.ts';

test.each([
  ['crafts/forest', 'pimbo1', 'applyGlue', 'glue', '_222a'],
  ['crafts/forest', 'kirro1', 'dropGlue', 'glue', '_269a'],
  ['crafts/forest', 'kirro1', 'doingRedSpray', 'redSpray', '_267a'],
  ['crafts/farm', 'pimbo1', 'dropGlue', 'glue', '_222a'],
  ['crafts/farm', 'kirro1', 'write', 'pen', '_239a'],
  ['beach/return', 'kirro6', 'dropGlue', 'glue', '_25a'],
])(
  '%s: after %s %s the %s fades from her hand into its place',
  (visit, who, work, name, picture) => {
    arrive(visit);
    step(2);
    state.canShow = false;
    const tool = the(name);
    // Hidden by hand, so that its coming back marks the start of the fade.
    tool.visible = false;
    the(who).goTo(work);
    /** How much of it there is in her hand. */
    const held = () =>
      marksOf(the(who), the(who).matrix(), 1).find(({ clip }) => clip.symbol === picture)?.alpha ??
      0;
    until(held);
    until(() => tool.visible);
    // 0.4 in the hand and 0.6 in place pass as 1.0; both gone would give 0.
    for (let tick = 0; tick < 6; tick++, step()) {
      const there = held() + tool.alpha;
      expect(there, `${tick}`).toBeGreaterThan(0.7);
      expect(there, `${tick}`).toBeLessThan(1.3);
    }
    expect([held(), tool.alpha]).toEqual([0, 1]);
  },
);
