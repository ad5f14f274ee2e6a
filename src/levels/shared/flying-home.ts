import { reach } from '../../controller/reach.ts';
import type { Step } from '../../controller/steps.ts';
import { TICK_MS } from '../../stage/stage.ts';
import { quadInOut, sineOut } from '../../stage/tween.ts';

/** Where a hand is on the stage, and how things look in it: their size and turn beside their own. */
interface Hand {
  x: number;
  y: number;
  size: number;
  turn?: number;
  /** So many points above the hand is the top of their way. */
  rises?: number;
}

/** Shows things as they fly from a child's hand to their places, one after the other. */
export const flyHome =
  (hand: Hand, ...paths: readonly string[]): Step =>
  () => {
    paths.forEach((path, i) => {
      const thing = reach(path);
      if (!thing) return;
      const { x, y, scaleX, scaleY, skewX, skewY } = thing;
      const { turn = 0, rises = 30 } = hand;
      const { tweens } = thing.stage;
      const waits = { to: {}, ms: 3 * i * TICK_MS };
      thing.visible = true;
      [thing.x, thing.y] = [hand.x, hand.y];
      [thing.scaleX, thing.scaleY] = [scaleX * hand.size, scaleY * hand.size];
      [thing.skewX, thing.skewY] = [skewX + turn, skewY + turn];
      tweens.start(thing, [
        waits,
        { to: { x, scaleX, scaleY, skewX, skewY }, ms: 12 * TICK_MS, ease: quadInOut },
      ]);
      tweens.start(thing, [
        waits,
        { to: { y: hand.y - rises }, ms: 4 * TICK_MS, ease: sineOut },
        { to: { y }, ms: 8 * TICK_MS, ease: (p) => p * p },
      ]);
    });
  };
