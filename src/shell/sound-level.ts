import { type SoundLevel, setSoundLevel } from '../sound/sound.ts';
import { type Holds, holds } from './holds.ts';

const ON = 1;
const BEHIND_AD = 0.001;
/** Not 0: some players stop a sound at 0, and music has to go on from where it would be. */
const OFF = 0.0001;

/** The one place that decides whether the game is heard. */
export function soundLevel(now: Readonly<Holds>): SoundLevel {
  const ad = now.isAdPlaying || now.isAdShown;
  const heard = now.isSound && now.active && !now.isAsleep && !now.lockGame && !now.Paused;
  return { volume: ad ? BEHIND_AD : heard ? ON : OFF, muted: ad || now.isAsleep };
}

/** To be called after a change of `holds`. */
export function settleSound(): void {
  setSoundLevel(soundLevel(holds));
}
