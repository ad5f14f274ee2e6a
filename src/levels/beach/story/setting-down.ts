import { reach } from '../../../controller/reach.ts';
import type { Step } from '../../../controller/steps.ts';
import { TICK_MS } from '../../../stage/stage.ts';
import { quadInOut, sineOut } from '../../../stage/tween.ts';

/** Where the children stand with their things when they have left the boat, and how small those look there. */
const HANDS = { x: 424, y: 184, size: 0.26 };

/** Shows them as they fly from the children's hands to their places near us, one after the other. */
export const setDown =
  (...paths: readonly string[]): Step =>
  () => {
    paths.forEach((path, i) => {
      const thing = reach(path);
      if (!thing) return;
      const { x, y, scaleX, scaleY } = thing;
      const { tweens } = thing.stage;
      const waits = { to: {}, ms: 3 * i * TICK_MS };
      thing.visible = true;
      [thing.x, thing.y] = [HANDS.x, HANDS.y];
      [thing.scaleX, thing.scaleY] = [scaleX * HANDS.size, scaleY * HANDS.size];
      tweens.start(thing, [
        waits,
        { to: { x, scaleX, scaleY }, ms: 12 * TICK_MS, ease: quadInOut },
      ]);
      tweens.start(thing, [
        waits,
        { to: { y: HANDS.y - 30 }, ms: 4 * TICK_MS, ease: sineOut },
        { to: { y }, ms: 8 * TICK_MS, ease: (p) => p * p },
      ]);
    });
  };
