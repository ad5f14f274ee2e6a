import { holds } from '../shell/holds.ts';
import { settleSound } from '../shell/sound-level.ts';
import { playSound } from '../sound/sound.ts';
import type { Clip } from '../stage/clip.ts';
import type { Listeners, Press, Stage } from '../stage/stage.ts';
import { backOut } from '../stage/tween.ts';
import { allBtnLinks, allBtnName, switchFullScreen, toogleFullScreenBtn } from './link-buttons.ts';
import { scenesAfter } from './scenes.ts';

/** The root shows one screen or level at a time, and at a chapter's end the overlay above it. */

let stage: Stage;
let current: Clip | undefined;
let overlay: Clip | undefined;
/** A navigation button has been accepted: no other one counts until the next screen. */
let isLeaving = false;

export function playOn(it: Stage): void {
  stage = it;
  current = overlay = undefined;
}

export const theStage = (): Stage => stage;
export const currentScreen = (): Clip | undefined => current;
/** On the overlay's Next button. */
export const padlock = (): Clip | undefined => overlay?.find('mc.lockMC');

export function settleLinks(): void {
  allBtnName(current ?? null, current?.symbol === 'CreditScreen' ? current : null);
  toogleFullScreenBtn(current ?? null);
}

/** Takes away what is shown, and shows this. */
export function showScreen(symbol: string, listeners: Listeners): Clip {
  removeOverlay();
  if (current) stage.removeScene(current);
  isLeaving = false;
  current = stage.addScene(symbol, listeners);
  stage.prepareFor(scenesAfter(symbol));
  settleLinks();
  return current;
}

export function showOverlay(symbol: string, listeners: Listeners): Clip {
  isLeaving = false;
  overlay = stage.addScene(symbol, listeners);
  stage.prepareFor(scenesAfter(symbol));
  return overlay;
}

/** For a scene that has the next one's pictures wait until its own end is near. */
export function expectNext(): void {
  if (current) stage.prepareFor(scenesAfter(current.symbol, true));
}

function removeOverlay(): void {
  if (overlay) stage.removeScene(overlay);
  overlay = undefined;
}

/** The button gives way and comes back, and then acts. */
export function squeeze(button: Clip, action?: () => void): void {
  stage.tweens.start(
    button,
    [
      { to: { scaleX: 0.9, scaleY: 0.9 }, ms: 100 },
      { to: { scaleX: 1, scaleY: 1 }, ms: 100, ease: backOut },
    ],
    action,
  );
}

/** A button that leads to another screen. The first one pressed counts. */
export function leaveBy(button: Clip, action: () => void): void {
  if (isLeaving) return;
  isLeaving = true;
  playSound('clickSound');
  squeeze(button, action);
}

export const isBeingLeft = (): boolean => isLeaving;

export type Buttons = Readonly<Record<string, (button: Clip) => void>>;

/** Names the buttons, so that a press finds them, and answers with what each one does. */
export function prepare(screen: Clip, buttons: Buttons): void {
  for (const name of Object.keys(buttons)) {
    const button = screen.find(name);
    if (!button) continue;
    button.name = name;
    button.takesPresses = button.whole = true;
  }
}

export const answer =
  (buttons: Buttons, otherwise?: () => void) =>
  ({ target }: Press): void => {
    const act = target ? buttons[target.name] : undefined;
    if (target && act) act(target);
    else if (target?.name === 'fullScreenBtn') switchFullScreen(target);
    else if (target?.name) allBtnLinks(target.name);
    else otherwise?.();
  };

/** The sound button shows whether sound is on; no path turns it on behind the player's back. */
export function setSound(): void {
  const button = current?.seek('BtnSound');
  const [on, off] = [button?.find('s1'), button?.find('s2')];
  if (on) on.visible = holds.isSound;
  if (off) off.visible = !holds.isSound;
  settleSound();
}
