import type { Script } from '../../stage/symbol.ts';

/** A creature of the scene goes on to its next state. */
export const stepsOn =
  (who: string): Script =>
  (clip) => {
    const creature = clip.scene.find(who);
    creature?.goTo(creature.frame + 1);
  };
