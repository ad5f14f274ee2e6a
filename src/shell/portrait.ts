import { holds } from './holds.ts';
import { showBlackPatch, showPortraitHint } from './overlay.ts';
import { settleSound } from './sound-level.ts';

/** After every change of the window: an upright window locks the game and asks to be turned. */
export function settleOrientation(isPortrait: boolean): void {
  holds.gameMode = isPortrait ? 'portrait' : 'landscape';
  showPortraitHint(isPortrait);
  if (isPortrait) showBlackPatch(1);
  else if (holds.lockGame && holds.Paused) showBlackPatch(2);
  holds.lockGame = isPortrait ? 1 : null;
  settleSound();
}
