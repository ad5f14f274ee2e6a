/** Times one and the same piece of painting, in milliseconds. */
export type Yardstick = () => number;

/**
 * What it takes tells how fast the machine is at the moment. None of it is the game's own: a game
 * that gets slower must not stretch its measure. Pictures laid on upright and scaled are what slows
 * down as the ticks do; turned ones do not. This runs in the page, and can use nothing from out here.
 */
export function makeYardstick(): Yardstick {
  const penOn = (width: number, height: number) => {
    const canvas = Object.assign(document.createElement('canvas'), { width, height });
    return canvas.getContext('2d') as CanvasRenderingContext2D;
  };
  const picture = penOn(800, 480);
  for (let i = 0; i < 40; i++) {
    picture.fillStyle = `hsla(${i * 9}, 80%, 60%, 0.7)`;
    picture.fillRect(i * 18, i * 8, 250, 200);
  }
  const pen = penOn(1600, 960);
  return () => {
    const before = performance.now();
    for (let i = 0; i < 12; i++) {
      pen.setTransform(0.9, 0, 0, 0.9, 50 * i, 30 * i);
      pen.drawImage(picture.canvas, 0, 0);
    }
    // As in the stopwatch.
    pen.getImageData(0, 0, 1, 1);
    return performance.now() - before;
  };
}
