import type { WebSound } from '../stage/sound-web.ts';
import { startAds } from './ads.ts';
import { adStandIn } from './ads-standin.ts';
import { handleVisibilityChange, onPause, onResume } from './away.ts';
import type { Game } from './game.ts';
import type { ShowMessage } from './message.ts';
import { onOffline, onOnline } from './network.ts';
import { isOffline, phoneApp, whenPhoneIsReady } from './phone.ts';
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
  for (const id of ['animation_container', 'blackpatch', 'portraitHint', 'preloader_pimbo']) {
    document.getElementById(id)?.addEventListener('touchstart', preventDrag, { passive: false });
  }
}

/** Browsers let a page be heard only after a press or a key. */
export function allowSoundOnPress(sound: WebSound): void {
  const allow = () => {
    if (navigator.userActivation?.isActive ?? true) sound.allow();
  };
  for (const event of ['pointerdown', 'pointerup', 'touchend', 'keydown']) {
    addEventListener(event, allow, { capture: true, passive: true });
  }
}

/** Follows the player's comings and goings, and brings in the ads, of the phone or made up. */
export function connectDevice(
  story: () => Game | undefined,
  sound: WebSound,
  showMessage: ShowMessage,
): void {
  const followPage = () => handleVisibilityChange(document.hidden, story);
  document.addEventListener('visibilitychange', followPage);
  // A page opened in the background starts out silent.
  followPage();

  const world = { units: settings.adUnits, isOffline, showMessage, story };
  // Until the phone is ready, and without one, the way on must open, too.
  startAds({ ...world, plugin: adStandIn() });
  const phone = phoneApp();
  if (!phone) return;
  const initAd = () => {
    sound.allow();
    if (!phone.ads) alert('admob plugin not ready');
    else startAds({ ...world, plugin: phone.ads });
  };
  whenPhoneIsReady(phone, initAd, {
    pause: () => onPause(story),
    resume: onResume,
    offline: () => onOffline(showMessage),
    online: () => onOnline(showMessage),
  });
}
