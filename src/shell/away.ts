import type { Game } from './game.ts';
import { holds } from './holds.ts';
import { settleSound } from './sound-level.ts';

type Pausing = () => Pick<Game, 'callPause'> | undefined;

/** The player has left: the game falls silent, and a level waits behind the tap overlay. */
function leave(game: Pausing): void {
  settleSound();
  const mayPause = holds.gameStarted && !holds.isAdPlaying && holds.gameMode === 'landscape';
  if (mayPause) game()?.callPause();
}

export function handleVisibilityChange(isHidden: boolean, game: Pausing): void {
  holds.active = !isHidden;
  if (isHidden) leave(game);
  else settleSound();
}

/** The phone puts the app to sleep. Most phones say so and hide the page as well. */
export function onPause(game: Pausing): void {
  console.log('Pause::::::::::::::::');
  holds.isAsleep = true;
  leave(game);
}

export function onResume(): void {
  console.log('Resume::::::::::::::::');
  holds.isAsleep = false;
  settleSound();
}
