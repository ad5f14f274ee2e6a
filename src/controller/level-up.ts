import { playAd } from '../shell/ads.ts';
import { showMouse } from '../shell/overlay.ts';
import { playInto, stopHandle } from '../sound/handles.ts';
import type { Clip } from '../stage/clip.ts';
import { backOut } from '../stage/tween.ts';
import { putHandAway } from './carry.ts';
import { startGame } from './level.ts';
import { stopBGMusic, stopOtherMusic } from './music.ts';
import {
  answer,
  type Buttons,
  isBeingLeft,
  leaveBy,
  padlock,
  prepare,
  showOverlay,
  theStage,
} from './screen.ts';
import { backToWelcome, createLevelInstruction, createWinScreen } from './screens.ts';
import { resetScore, state } from './state.ts';
import { run } from './steps.ts';
import { rulesOf } from './story.ts';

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

/** A video has begun: the padlock opens, and shows nothing that could catch a press. */
export function levelupLockUnlock(): void {
  const lock = padlock();
  if (!lock) return;
  lock.goTo('unlock');
  lock.takesPresses = true;
}

/**
 * Home and Replay give up what has been played. A child who still taps where the last thing was, as
 * the overlay comes, means neither.
 */
const isTappingOn = ({ scene }: Clip): boolean => theStage().tapsSince <= scene.bornIn;

function home(button: Clip): void {
  if (isBeingLeft() || isTappingOn(button)) return;
  stopOtherMusic();
  stopHandle('levelupSND');
  leaveBy(button, backToWelcome);
}

const chapterEnd = () => rulesOf(state.currentLevel)?.chapterEnd;

function replay(button: Clip): void {
  if (isBeingLeft() || isTappingOn(button)) return;
  stopOtherMusic();
  stopHandle('levelupSND');
  leaveBy(button, () => {
    resetScore();
    state.isReplay = true;
    const { first = state.currentLevel, replay } = chapterEnd() ?? {};
    state.currentLevel = first;
    run(replay);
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
    const { next = 'win' } = chapterEnd() ?? {};
    state.currentLevel = next === 'win' ? state.maxLevel : next;
    if (next === 'win') createWinScreen();
    else createLevelInstruction();
  });
}
