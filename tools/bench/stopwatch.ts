/** What one tick cost, in milliseconds. */
export interface Lap {
  /** The screen, level or overlay on top. */
  scene: string;
  /** Ticks since that was put up. Its first picture is painted at 1. */
  age: number;
  /** The tick, its painting, and the presses since the last one. */
  ms: number;
  /** Now and then: what the tick would cost if its picture were painted from nothing. */
  anew?: number;
}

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
export function makeStopwatch([tickMs, anewEvery]: readonly [number, number]): Stopwatch {
  const { stage, root, step, drawClip } = game;
  const canvas = document.getElementById('canvas') as HTMLCanvasElement;
  const spare = document.createElement('canvas');
  const penOf = (on: HTMLCanvasElement) =>
    on.getContext('2d', { alpha: false }) as CanvasRenderingContext2D;

  const timed = (on: HTMLCanvasElement, paint: () => void) => {
    const before = performance.now();
    paint();
    // The browser puts painting off until somebody looks.
    penOf(on).getImageData(0, 0, 1, 1);
    return performance.now() - before;
  };
  const paintAnew = () => {
    const { width, height } = canvas;
    if (spare.width !== width) Object.assign(spare, { width, height });
    const m = [width / stage.width, 0, 0, height / stage.height, 0, 0];
    return timed(spare, () => drawClip(penOf(spare), root, m, 1));
  };

  let pressing = 0;
  for (const type of ['pointerdown', 'pointerup']) {
    addEventListener(type, () => void (pressing -= performance.now()), true);
    addEventListener(type, () => void (pressing += performance.now()));
  }

  return async (ticks) => {
    const laps: Lap[] = [];
    while (laps.length < ticks) {
      const before = performance.now();
      stage.step();
      const moving = performance.now() - before;
      const ms = pressing + moving + timed(canvas, () => step(0));
      pressing = 0;
      const { symbol, bornIn } = root.added.at(-1);
      const lap: Lap = { scene: symbol, age: stage.tick - bornIn, ms };
      if (anewEvery > 0 && lap.age % anewEvery === anewEvery - 1) lap.anew = moving + paintAnew();
      laps.push(lap);
      if (stage.pictures.decoded.isBusy) await new Promise((go) => setTimeout(go, tickMs - ms));
    }
    return laps;
  };
}
