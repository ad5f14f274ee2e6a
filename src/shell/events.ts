import type { WebSound } from '../sound/web.ts';
import { startAds } from './ads.ts';
import { adStandIn } from './ads-standin.ts';
import { handleVisibilityChange, onPause, onResume } from './away.ts';
import type { Game } from './game.ts';
import { holds } from './holds.ts';
import type { ShowMessage } from './message.ts';
import { onOffline, onOnline } from './network.ts';
import { followPhone, isOffline, type PhoneApp } from './phone.ts';
import { settings } from './settings.ts';

/** Keeps the browser's own gestures off the page: it is a stage, not a document. */
export function guardPage(): void {
  addEventListener('contextmenu', (event) => {
    event.preventDefault();
    event.stopPropagation();
  });
  const preventDrag = (event: Event) => event.preventDefault();
  document.addEventListener('touchmove', preventDrag, { passive: false });
  document.addEventListener('dragstart', preventDrag);
  guardZoom();
  guardWayBack();
  // A frame hears of the same camera, wherever it stands.
  const fillsWindow = window === window.top;
  document.documentElement.classList.toggle('fills-window', fillsWindow);
  // In a frame, a touch beside the stage gives it the focus.
  const ground = fillsWindow ? 'container' : 'animation_container';
  for (const id of [ground, 'blackpatch', 'portraitHint', 'preloader_pimbo']) {
    document.getElementById(id)?.addEventListener('touchstart', preventDrag, { passive: false });
  }
}

/** Nobody enlarges the game, but a page that is enlarged already can be made small again. */
function guardZoom(): void {
  // A frame is not told whether its page is large. Until it has been pressed it hears no keys either,
  // and can't tell a pinch from a wheel.
  const mayBeLarge = () =>
    window === window.top ? (visualViewport?.scale ?? 1) > 1 : document.hasFocus();
  let isCtrlDown = false;
  const followCtrl = (event: KeyboardEvent | PointerEvent) => {
    isCtrlDown = event.ctrlKey;
  };
  for (const event of ['keydown', 'keyup', 'pointermove'] as const) {
    addEventListener(event, followCtrl);
  }
  // A pinch on a trackpad comes as a wheel with Ctrl, though nobody holds that key. With the key a
  // wheel would shrink the whole site around a frame, and it would stay so.
  const preventZoom = (event: WheelEvent) => {
    // Firefox begins each pinch with -0.1.
    const isSmaller = event.deltaY > 0 || Math.abs(event.deltaY + 0.1) < 1e-5;
    const isWayBack = isSmaller && !isCtrlDown && mayBeLarge();
    if (event.ctrlKey && !isWayBack) event.preventDefault();
  };
  addEventListener('wheel', preventZoom, { passive: false });
  // In Safari a pinch is a gesture, which tells how much larger the page would be.
  const preventGesture = (event: Event & { scale?: number }) => {
    const isSmaller = (event.scale ?? 1) <= 1;
    if (!(isSmaller && mayBeLarge())) event.preventDefault();
  };
  for (const gesture of ['gesturestart', 'gesturechange']) {
    addEventListener(gesture, preventGesture, { passive: false });
  }
}

/** What a page may do only when the player has just done something. */
const isAllowed = (): boolean => navigator.userActivation?.isActive ?? true;

/** When a press has ended. Browsers differ in which event they allow something with. */
function afterPress(act: () => void): void {
  const follow = (event: PointerEvent | TouchEvent) => {
    // Some mice have a button that goes back.
    const isPress = !('button' in event) || event.button < 3;
    if (isPress && isAllowed()) act();
  };
  for (const event of ['pointerup', 'touchend'] as const) addEventListener(event, follow);
}

/**
 * On many phones a hand that wipes in from the edge goes back a page. The first time that costs this
 * entry, not the walk. In a frame it would be the site's way back.
 */
function guardWayBack(): void {
  if (window !== window.top) return;
  afterPress(() => {
    if (history.state !== 'walk') history.pushState('walk', '');
  });
}

/** So long after the last press nobody is playing any more. */
const NOBODY_THERE = 180_000;

/** Up to 27 seconds pass without anything to press, and many phones lock themselves after 30. */
export function keepScreenOn(): void {
  let lock: Promise<WakeLockSentinel | undefined> | undefined;
  let end: ReturnType<typeof setTimeout> | undefined;
  const forget = () => {
    lock = undefined;
  };
  afterPress(() => {
    clearTimeout(end);
    end = setTimeout(() => lock?.then((held) => held?.release()), NOBODY_THERE);
    lock ??= navigator.wakeLock?.request('screen').then(
      (held) => {
        // Browsers take it away when the page is hidden.
        held.onrelease = forget;
        return held;
      },
      // A frame is refused each time, and each time with an error on the console.
      () => void document.addEventListener('visibilitychange', forget, { once: true }),
    );
  });
}

/** Browsers let a page be heard only after a press or a key. */
export function allowSoundOnPress(sound: WebSound): void {
  const allow = () => {
    if (isAllowed()) sound.allow();
  };
  for (const event of ['pointerdown', 'pointerup', 'touchend', 'keydown']) {
    addEventListener(event, allow, { capture: true, passive: true });
  }
}

/** Every walk starts afresh. Only in an app is the storage the game's own: a site's pages share it. */
function forgetLastVisit(): void {
  try {
    localStorage.clear();
  } catch {
    // Some apps allow it no storage at all.
  }
}

/** Follows the player's comings and goings, and brings in the ads, of the phone or made up. */
export function connectDevice(
  story: () => Game | undefined,
  sound: WebSound,
  showMessage: ShowMessage,
): void {
  // Some phones wipe the canvas of a game that nobody sees, and don't say so.
  const paintAnew = () => holds.gameStarted && story()?.paintAnew();
  const followPage = () => {
    // An iPhone in silent mode, as most are, mutes all else that a page plays.
    if (navigator.audioSession) navigator.audioSession.type = document.hidden ? 'auto' : 'playback';
    handleVisibilityChange(document.hidden, story);
    paintAnew();
  };
  document.addEventListener('visibilitychange', followPage);
  // A page opened in the background starts out silent.
  followPage();

  const world = { units: settings.adUnits, isOffline, showMessage, story };
  // Until the phone is ready, and without one, the way on must open, too.
  startAds({ ...world, plugin: adStandIn() });
  const initAd = (phone: PhoneApp) => {
    forgetLastVisit();
    sound.allow();
    if (!phone.ads) return alert('admob plugin not ready');
    const ads = startAds({ ...world, plugin: phone.ads });
    // The welcome screen asks for the first video, and may have asked before the phone could hear.
    if (holds.gameStarted) ads.loadAd('rewardvideo', false);
  };
  followPhone(initAd, {
    pause: () => onPause(story),
    resume: () => {
      onResume();
      paintAnew();
    },
    offline: () => onOffline(showMessage),
    online: () => onOnline(showMessage),
  });
}
