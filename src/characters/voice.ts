import type { HeldSound, SoundId } from '../sound/ids.ts';
import sounds from '../sound/table.json' with { type: 'json' };
import { TICKS_A_SECOND } from '../stage/stage.ts';

/** A handle and its sound; `true` behind them makes it a loop. */
export type Voice = HeldSound | readonly [...HeldSound, loop: true];

/** How many frames a voice takes. Whoever speaks shuts her mouth after them. */
export const framesOf = (voice: SoundId): number =>
  Math.round(sounds[voice].heard * TICKS_A_SECOND);
