import { playAd } from '../shell/ads.ts';
import { showMouse } from '../shell/overlay.ts';
import type { Clip } from '../stage/clip.ts';
import { backOut } from '../stage/tween.ts';
import { putHandAway } from './carry.ts';
import { playInto, stopHandle } from './handles.ts';
import { startGame } from './level.ts';
import { loopAnew, stopBGMusic, stopOtherMusic } from './music.ts';
import {
  answer,
  type Buttons,
  isBeingLeft,
  leaveBy,
  levelUp,
  prepare,
  showOverlay,
  theStage,
} from './screen.ts';
import { backToWelcome, createLevelInstruction, createWinScreen } from './screens.ts';
import { resetScore, state } from './state.ts';

/** The overlay at a chapter's end: Home, Replay, and Next behind a padlock. */

export function showLevelup(): void {
  stopBGMusic();
  state.showHand = false;
  putHandAway(-300);
  showMouse();
  state.levelupDone = true;
  playInto('levelupSND', 'levelUpSound');
  stopHandle('laughSND');
  const buttons: Buttons = { BtnHome: home, BtnReplay: replay, BtnNext: next };
  const overlay = showOverlay('LevelUp', { press: answer(buttons) });
  const { tweens } = theStage();
  const [panel, veil] = [overlay.find('mc'), overlay.find('alphaPatch')];
  if (panel) {
    tweens.start(panel, [{ to: { y: 0 }, ms: 1000, ease: backOut }]);
    prepare(panel, buttons);
  }
  if (veil) tweens.start(veil, [{ to: { alpha: 0.5 }, ms: 500, ease: backOut }]);
}

const padlock = () => levelUp()?.find('mc.lockMC');

/** A video has begun: the padlock opens, and shows nothing that could catch a press. */
export function levelupLockUnlock(): void {
  const lock = padlock();
  if (!lock) return;
  lock.goTo('unlock');
  lock.takesPresses = true;
}

function home(button: Clip): void {
  if (isBeingLeft()) return;
  stopOtherMusic();
  stopHandle('levelupSND');
  leaveBy(button, backToWelcome);
}

/** Which level a chapter begins with, by the one that it ends on. */
const CHAPTERS: Readonly<Record<number, () => void>> = {
  1: () => {},
  5: () => {
    state.currentLevel = 4;
    state.step2Replay = true;
  },
  7: () => {
    state.currentLevel = 6;
    state.step3Replay = true;
  },
  9: () => {
    state.currentLevel = 8;
    state.step4Replay = true;
    loopAnew('lakeBGSND', 'lakeBGSound');
    loopAnew('natureAmbienceSND', 'natureAmbienceSound');
    loopAnew('waterfallAmbienceSND', 'waterfallAmbienceSound');
  },
};

function replay(button: Clip): void {
  if (isBeingLeft()) return;
  stopOtherMusic();
  stopHandle('levelupSND');
  leaveBy(button, () => {
    resetScore();
    state.isReplay = true;
    CHAPTERS[state.currentLevel]?.();
    startGame();
  });
}

function next(button: Clip): void {
  if (isBeingLeft()) return;
  const lock = padlock();
  if (lock) lock.takesPresses = false;
  if (lock?.label === 'lock') {
    playAd('rewardvideo', 'levelup');
    stopHandle('levelupSND');
    return;
  }
  leaveBy(button, () => {
    state.currentLevel++;
    if (state.currentLevel === 10) createWinScreen();
    else {
      // Both trips lead back to the crossroads.
      if (state.currentLevel === 6 || state.currentLevel === 8) state.currentLevel = 3;
      createLevelInstruction();
    }
  });
}
