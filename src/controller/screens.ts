/*
 * Puts up the screens around play and wires their buttons. Each creator goes through show, which
 * hands showScreen the press and tick listeners and then names the buttons so that presses find
 * them. Most ways out use leaveBy, which accepts one press per screen. setSound comes after show,
 * because it looks for the sound button on the current screen.
 */
import { loadAd, playAd } from '../shell/ads.ts';
import { holds } from '../shell/holds.ts';
import { showMouse } from '../shell/overlay.ts';
import { loopAnew, playInto, stopAllHandles, stopHandle } from '../sound/handles.ts';
import { playSound } from '../sound/sound.ts';
import type { Clip } from '../stage/clip.ts';
import type { Listeners } from '../stage/stage.ts';
import { backIn, quadInOut, sineOut } from '../stage/tween.ts';
import { startGame } from './level.ts';
import { decideMusic, stopOtherMusic } from './music.ts';
import {
  answer,
  type Buttons,
  currentScreen,
  isBeingLeft,
  leaveBy,
  prepare,
  setSound,
  settleLinks,
  showScreen,
  squeeze,
  theStage,
} from './screen.ts';
import { resetGame, state } from './state.ts';

/** Welcome, instructions, credits, the page before a chapter, and the win screen. */

function show(symbol: string, buttons: Buttons, more?: { first?: () => void; other?: () => void }) {
  // resetGame leaves currentStep alone, so it is cleared here; otherwise reach would go on finding
  // clips in the old level.
  state.currentStep = null;
  const listeners: Listeners = { click: answer(buttons, more?.other) };
  listeners.tick = [
    () => {
      // Emptied before the callback runs, so this happens on the first tick and not again.
      listeners.tick = [];
      more?.first?.();
      settleLinks();
    },
  ];
  const screen = showScreen(symbol, listeners);
  prepare(screen, buttons);
  showMouse();
  return screen;
}

const MENU = ['BtnCredit', 'BtnInstruction', 'BtnSound'] as const;
/** How far above the settings button each item opens, in heights of that button. */
const OPEN_AT = { BtnCredit: 1, BtnInstruction: 1.99, BtnSound: 3 };
let setting_open = false;

/** Slides the menu out of the settings button, or back behind it. */
function slideMenu(screen: Clip, settings: Clip): void {
  const height = settings.timeline.bounds?.[3] ?? 0;
  for (const name of MENU) {
    const item = screen.find(name);
    if (!item) continue;
    item.visible = true;
    // Up is a smaller y. With the settings button at y 500 and a height of 100, BtnInstruction
    // opens at 500 - 199 = 301 and closes back to 500.
    const y = settings.y - (setting_open ? OPEN_AT[name] * height : 0);
    theStage().tweens.start(
      item,
      [{ to: { y }, ms: 300, ease: setting_open ? sineOut : backIn }],
      () => {
        // Read when the slide ends, so a closing item stays in view until it is back at the
        // settings button.
        item.visible = setting_open;
      },
    );
  }
}

function toggleMenu(): void {
  const screen = currentScreen();
  const settings = screen?.find('BtnSetting');
  if (!screen || !settings) return;
  setting_open = !setting_open;
  slideMenu(screen, settings);
}

/** Every way to the welcome screen starts a new game. */
export function createWelcome(): void {
  resetGame();
  stopHandle('laughSND', 'kirroLaughSND');
  // A welcome screen that is up and not being left is kept; then only the game state and the sound
  // button are settled anew.
  if (currentScreen()?.symbol !== 'Welcome' || isBeingLeft()) {
    setting_open = false;
    const buttons: Buttons = {
      BtnPlay: (button) => leaveBy(button, createLevelInstruction),
      BtnInstruction: (button) => leaveBy(button, createInstruction),
      BtnCredit: (button) => leaveBy(button, createCreditScreen),
      // Squeezed without leaveBy, so the screen does not count as being left and its other buttons
      // still work.
      BtnSound: (button) => {
        squeeze(button);
        toggleSound();
      },
      BtnSetting: (button) => {
        playSound('clickSound');
        squeeze(button);
        toggleMenu();
      },
    };
    const screen = show('Welcome', buttons, {
      first: () => loadAd('rewardvideo', false),
      other: () => {
        if (setting_open) toggleMenu();
      },
    });
    for (const name of MENU) {
      const item = screen.find(name);
      if (item) item.visible = false;
    }
    const play = screen.find('BtnPlay');
    if (play) {
      theStage().tweens.start(
        play,
        [
          { to: { scaleX: 0.9, scaleY: 0.9 }, ms: 700, ease: quadInOut },
          { to: { scaleX: 1, scaleY: 1 }, ms: 700, ease: quadInOut },
        ],
        undefined,
        true,
      );
    }
  }
  setSound();
}

function toggleSound(): void {
  holds.isSound = !holds.isSound;
  setSound();
}

const BACK: Buttons = { BtnBack: (button) => leaveBy(button, createWelcome) };

function createInstruction(): void {
  show('InstructionScreen', BACK);
  setSound();
}

function createCreditScreen(): void {
  const screen = show('CreditScreen', BACK);
  const area = screen.find('orvoURL');
  if (area) {
    // BACK does not list this area, so prepare has not named it.
    area.name = 'orvoURL';
    area.whole = true;
  }
  setSound();
}

/** Nothing of the walk is heard any more: the next game begins indoors. */
export function backToWelcome(): void {
  stopAllHandles();
  // Has to follow stopAllHandles, which would silence this loop too.
  loopAnew('welcomeMSC');
  createWelcome();
}

/** The page before a chapter. */
export function createLevelInstruction(): void {
  stopOtherMusic();
  const screen = show('LevelInstruction', { BtnStart: (button) => leaveBy(button, startGame) });
  const isBothDone = state.FOREST_PLAYED2 && state.FARM_PLAYED2;
  // Level 1 gives frame 0 and level 2 frame 1; with both flags set it is frame 3, whatever the
  // level.
  screen.goTo(isBothDone ? 3 : state.currentLevel - 1);
  decideMusic();
  setSound();
}

export function createWinScreen(): void {
  stopOtherMusic();
  // winMSC is in the group just stopped, so it must start afterwards.
  playInto('winMSC', 'winSound', true);
  show('YouWinScreen', { BtnPlayAgain: playAgain });
  playInto('kirroLaughSND', 'kirroLaughSound');
  playInto('laughSND', 'laughSound');
  setSound();
}

function playAgain(): void {
  if (isBeingLeft()) return;
  playAd('interstitial', 'welcome');
  backToWelcome();
}
