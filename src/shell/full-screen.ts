/** The browser's full screen. Without a page, as in tests of the story, there is none. */

export const mayFillScreen = (): boolean => globalThis.document?.fullscreenEnabled ?? false;

export const isScreenFilled = (): boolean => Boolean(document.fullscreenElement);

export function fillScreen(isFilled: boolean): void {
  const change = isFilled
    ? document.documentElement.requestFullscreen()
    : document.exitFullscreen();
  // A refusal is also an event of the page, which tells the player.
  change.catch(() => {});
}
