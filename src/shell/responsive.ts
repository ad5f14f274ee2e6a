import { isScreenFilled, mayFillScreen } from './full-screen.ts';
import { holds } from './holds.ts';
import { settleOrientation } from './portrait.ts';
import type { ScaleType } from './scaling.ts';
import type { View } from './view.ts';

/** Phones report a turn before the window has its new size. */
const RESIZE_DELAY = 100;

let resizeCanvas: () => void = () => {};
let margins: ResizeObserver | undefined;

/** Keeps the stage fitted to the window from now on, in place of any earlier arrangement. */
export function makeResponsive(view: View, type: ScaleType): void {
  removeEventListener('resize', resizeCanvas);
  margins?.disconnect();
  const container = document.getElementById('container') as HTMLElement;
  resizeCanvas = () => {
    setTimeout(() => {
      view.fit(type);
      const { offsetWidth, offsetHeight } = container;
      settleOrientation(offsetHeight > offsetWidth);
    }, RESIZE_DELAY);
  };
  addEventListener('resize', resizeCanvas);
  // A phone may tell of the margins beside its camera after the turn.
  margins = new ResizeObserver(resizeCanvas);
  margins.observe(container);
  resizeCanvas();
}

/** A full screen is filled; leaving it goes back to the stage's own proportions. */
export function followFullScreen(view: View, hideButton: () => void): void {
  document.addEventListener('fullscreenchange', () => {
    if (holds.detectDevice === 'IOS') return;
    makeResponsive(view, isScreenFilled() ? 3 : 1);
    hideButton();
  });
  if (mayFillScreen()) {
    document.addEventListener('fullscreenerror', () => alert('Please try after sometime'));
  }
}
