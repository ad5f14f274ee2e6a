import type { Matrix } from '../../src/stage/matrix.ts';

/** What it takes at this moment to lay on a million pixels of the scene, in milliseconds. */
export type Yardstick = () => number;

// biome-ignore lint/suspicious/noExplicitAny: the page's handle has no type out here.
declare const game: any;

/**
 * Lays on all pictures of the scene, each where it lies: that slows down as the ticks do, on whatever
 * machine. A game that gets slower must not stretch its measure. So none of the game's painting is
 * used, and it is the time for a pixel that counts: more pictures take no more. This runs in the page,
 * and can use nothing from out here.
 */
export function makeYardstick(): Yardstick {
  const { width, height } = document.getElementById('canvas') as HTMLCanvasElement;
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  const pen = canvas.getContext('2d', { alpha: false }) as CanvasRenderingContext2D;
  return () => {
    let pixels = 0;
    const before = performance.now();
    for (const { clip, m, alpha, seen } of game.stage.marks) {
      const { picture } = clip.timeline;
      const whole = picture && game.stage.pictures.decoded.get(picture);
      if (!whole) continue;
      const [left, top, right, bottom] = game.stage.pictures.extentOf(picture);
      pen.setTransform(...(m as Matrix));
      pen.globalAlpha = alpha;
      pen.drawImage(whole.image, left, top, right - left, bottom - top);
      pixels += (seen[2] - seen[0]) * (seen[3] - seen[1]);
    }
    // As in the stopwatch.
    pen.getImageData(0, 0, 1, 1);
    const ms = performance.now() - before;
    if (pixels === 0) throw new Error('The scene shows no pictures to measure by.');
    return ms / (pixels / 1e6);
  };
}
