// How many pixels a picture's file gets. Its size in the library has no say in that.
import { render } from './render.ts';
import type { Frame } from './sheet.ts';

export type Size = [width: number, height: number];

/** Pixels a point: a phone's screen has about three. */
const CLOSE = 3;
const SCENERY = 2;
/** In square points: what covers more than a third of the stage is scenery. */
const SCENERY_FROM = (800 * 480) / 3;
const MOST_PIXELS = 2.4e6;

const times = (size: Size, factor: number) =>
  size.map((side) => Math.max(1, Math.round(side * factor))) as Size;

/** For a picture of this size that the stage shows at `scale` at most. */
export function pixelsFor(size: Size, scale: number): Size {
  const area = size[0] * size[1];
  const wanted = scale * (area * scale ** 2 > SCENERY_FROM ? SCENERY : CLOSE);
  // In steps, so that a clip's small change draws nothing anew.
  const stepped = 2 ** (Math.round(Math.log2(wanted) * 6) / 6);
  return times(size, Math.min(stepped, Math.sqrt(MOST_PIXELS / area)));
}

/** A bend of the colours from pixel to pixel, out of 255, that enlarging would visibly smear. */
const EDGE = 17;
const FEWEST = 16;

async function hasEdges(art: string, frame: Frame, size: Size) {
  const { pixels, width } = await render(art, frame, ...size);
  const row = width * 4;
  const bend = (i: number, step: number) =>
    Math.abs((pixels[i - step] ?? 0) - 2 * (pixels[i] ?? 0) + (pixels[i + step] ?? 0));
  for (let start = row; start < pixels.length - row; start += row)
    for (let i = start + 4; i < start + row - 4; i++)
      if (bend(i, 4) > EDGE || bend(i, row) > EDGE) return true;
  return false;
}

/** Glows, fog and veils lose nothing with half the pixels each way, or fewer still. */
export async function fewestPixels(art: string, frame: Frame, size: Size): Promise<Size> {
  let enough = size;
  for (const share of [1 / 2, 1 / 3, 1 / 6, 1 / 12]) {
    const smaller = times(size, share);
    if (Math.min(...smaller) < FEWEST || (await hasEdges(art, frame, smaller))) break;
    enough = smaller;
  }
  return enough;
}
