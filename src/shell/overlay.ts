/**
 * The layers that the page lays over the game, and the mouse cursor. Without a page, as in tests of
 * the story, these do nothing.
 */
const root = (): HTMLElement | undefined => globalThis.document?.documentElement;

/** Shows (2) or hides (1) the tap overlay, which covers everything else. */
export function showBlackPatch(showVal: 1 | 2): void {
  root()?.classList.toggle('waits-for-tap', showVal !== 1);
}

export function showPortraitHint(shown: boolean): void {
  root()?.classList.toggle('stands-upright', shown);
}

/** Levels draw a pointer hand of their own. */
export function hideMouse(): void {
  root()?.classList.add('hides-mouse');
}

export function showMouse(): void {
  root()?.classList.remove('hides-mouse');
}
