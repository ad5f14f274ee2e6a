import { release } from '../../controller/steps.ts';
import type { Script } from '../../stage/symbol.ts';

/** Pimbo has urged the player on, and waits again. */
export const waitsOn: Script = (clip) => {
  release('H')();
  clip.container.goTo('normal2');
};
