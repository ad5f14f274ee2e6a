import type { Yardstick } from './yardstick.ts';

/** What one tick cost, in milliseconds. */
export interface Lap {
  /** The screen, level or overlay on top. */
  scene: string;
  /** Ticks since that was put up. Its first picture is painted at 1. */
  age: number;
  /** The tick, its painting, and the presses since the last one. */
  ms: number;
  /** Now and then: what the yardstick told at that moment. */
  measure?: number;
}

type Needs = readonly [tickMs: number, yardstick: Yardstick | undefined];

export type Stopwatch = (ticks: number) => Promise<Lap[]>;

// biome-ignore lint/suspicious/noExplicitAny: the page's handle has no type out here.
declare const game: any;

// These run in the page, so that they can use nothing from out here.

/** Before the page's scripts: its own clock stands still, and its canvases may be looked at. */
export function makeWayForStopwatch(): void {
  window.requestAnimationFrame = () => 0;
  // A browser that is not told warns of many looks, and may begin to paint in another way.
  const { prototype } = HTMLCanvasElement;
  const { getContext } = prototype;
  prototype.getContext = function (this: HTMLCanvasElement, kind: string, options?: object) {
    return getContext.call(this, kind, { willReadFrequently: false, ...options });
  } as typeof getContext;
}

/**
 * The ticks follow each other at once, but for those beside which pictures are decoded: these get
 * the time that they have in real play.
 */
export function makeStopwatch([tickMs, yardstick]: Needs): Stopwatch {
  const { stage, root, step } = game;
  const canvas = document.getElementById('canvas') as HTMLCanvasElement;
  const pen = canvas.getContext('2d', { alpha: false }) as CanvasRenderingContext2D;

  let pressing = 0;
  for (const type of ['pointerdown', 'pointerup']) {
    addEventListener(type, () => void (pressing -= performance.now()), true);
    addEventListener(type, () => void (pressing += performance.now()));
  }

  return async (ticks) => {
    const laps: Lap[] = [];
    while (laps.length < ticks) {
      let before = performance.now();
      stage.step();
      const moving = performance.now() - before;
      // In play, too, a tick is drawn when its pictures have been decoded.
      while (!stage.getReady()) await new Promise((go) => setTimeout(go, 5));
      before = performance.now();
      step(0);
      // The browser puts painting off until somebody looks.
      pen.getImageData(0, 0, 1, 1);
      const ms = pressing + moving + performance.now() - before;
      pressing = 0;
      const { symbol, bornIn } = root.added.at(-1);
      const lap: Lap = { scene: symbol, age: stage.tick - bornIn, ms };
      if (yardstick && lap.age % 10 === 9) lap.measure = yardstick();
      laps.push(lap);
      if (stage.pictures.decoded.isBusy) await new Promise((go) => setTimeout(go, tickMs - ms));
    }
    return laps;
  };
}
