import { describe, expect, test, vi } from 'vitest';
import { InNode, orderAfter } from '../tools/play/in-node.ts';
import { play } from '../tools/play/player.ts';
import { visits } from '../tools/play/walk.ts';

/**
 * Every visit is played by its level's `play.ts`, at once with a finger and dawdling with a mouse.
 * The player gives up where the hand points beside what is meant, the bubble shows something else, a
 * thing does not look as told or the story stands still, at a word on the console, and at whatever
 * `tools/play/watch.ts` notices.
 */
for (const from of visits) {
  const paces = { 'at once': 0, dawdling: 1 };
  describe(from.name, () => {
    for (const [pace, dawdles] of Object.entries(paces)) {
      test(`plays to its end ${pace}, in every order`, async () => {
        for (let order: number[] | undefined = []; order; ) {
          const seat = new InNode({ order, phone: !dawdles });
          const again = `--from ${from.name} --seed 1 --order ${order.join() || 0}`;
          const prepared = vi.spyOn(seat.stage, 'prepareFor');
          const { scene } = await play(seat, { seed: '1', from, oneScene: true, dawdles })
            .catch((error: Error) => {
              error.message += `\nAgain: npm run play -- ${again}${dawdles ? ' --dawdle' : ' --phone'}`;
              throw error;
            })
            .finally(() => seat.leave());
          // The last call is for what comes after that one.
          const ready = prepared.mock.calls.slice(0, -1).flat(2);
          expect(ready, 'the scenes whose pictures are made ready').toContain(scene);
          order = orderAfter(seat.rolls);
        }
      });
    }
  });
}
