/*
 * Steps two parts of the home tick by tick: the packing list as it comes, waits and leaves, and
 * the basket whose things must stay shown once packed.
 */
import { beforeEach, expect, test } from 'vitest';
import { SoundLog } from '../src/sound/log.ts';
import { useSoundBackend } from '../src/sound/sound.ts';
import { begin, step, the } from './level.ts';

beforeEach(() => {
  begin();
  step();
});

test('the packing list comes, stays while she packs, and frees the shoes as it leaves', () => {
  const list = the('packingList');
  // The log's clock is the list's own frame, so the times checked below are frames and not ticks.
  const log = new SoundLog(() => list.frame);
  useSoundBackend(log);
  the('shoes1').takesPresses = false;
  for (let times = 0; times < 2; times++) {
    list.playFrom(1);
    step(40);
    // In the first round the shoes are still blocked while the list waits at 17; in the second
    // they were freed already.
    expect([list.frame, the('shoes1').takesPresses]).toEqual([17, times > 0]);
    list.play();
    step(40);
    expect([list.frame, the('shoes1').takesPresses]).toEqual([0, true]);
  }
  const heard = log.lines.filter(({ id }) => id === 'checklistAppearSound');
  expect(heard.map(({ at }) => at)).toEqual([3, 23, 3, 23]);
});

test('a packed thing stays in the basket, though its first frame empties it', () => {
  const sponge = the('basket2.sponge');
  expect(sponge.visible).toBe(false);
  the('basket2').visible = sponge.visible = true;
  step(5);
  expect([sponge.visible, the('basket2.eyesButton').visible]).toEqual([true, false]);
});
