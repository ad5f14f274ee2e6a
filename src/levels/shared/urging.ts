import { release } from '../../controller/steps.ts';
import type { Script } from '../../stage/symbol.ts';

/** A line without words of its own. */
export const MUMBLE = ['talkSND', 'talkSound', true] as const;

/** Pimbo has urged the player on, and waits again. */
export const waitsOn: Script = (clip) => {
  release('H')();
  clip.container.goTo('normal2');
};
