import { reach } from '../../../controller/reach.ts';
import type { Step } from '../../../controller/steps.ts';
import { quadInOut, sineOut } from '../../../stage/tween.ts';

/** Where the children stand with their things when they have left the boat, and how small those look there. */
const HANDS = { x: 424, y: 184, size: 0.26 };
const TICK = 1000 / 24;

/** Shows them as they fly from the children's hands to their places near us, one after the other. */
export const setDown =
  (...paths: readonly string[]): Step =>
  () => {
    paths.forEach((path, i) => {
      const thing = reach(path);
      if (!thing) return;
      const { x, y, scaleX, scaleY } = thing;
      const { tweens } = thing.stage;
      const waits = { to: {}, ms: 3 * i * TICK };
      thing.visible = true;
      [thing.x, thing.y] = [HANDS.x, HANDS.y];
      [thing.scaleX, thing.scaleY] = [scaleX * HANDS.size, scaleY * HANDS.size];
      tweens.start(thing, [waits, { to: { x, scaleX, scaleY }, ms: 12 * TICK, ease: quadInOut }]);
      tweens.start(thing, [
        waits,
        { to: { y: HANDS.y - 30 }, ms: 4 * TICK, ease: sineOut },
        { to: { y }, ms: 8 * TICK, ease: (p) => p * p },
      ]);
    });
  };
