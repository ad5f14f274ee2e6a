import sounds from '../stage/sound-table.json' with { type: 'json' };
import { TICKS_A_SECOND } from '../stage/stage.ts';

export type Voice = keyof typeof sounds;

/** How many frames a voice takes. Whoever speaks shuts her mouth after them. */
export const framesOf = (voice: Voice): number =>
  Math.round(sounds[voice].heard * TICKS_A_SECOND);
