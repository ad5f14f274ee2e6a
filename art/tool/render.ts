import { Resvg, type ResvgRenderOptions } from '@resvg/resvg-js';
import type { Frame } from './sheet.ts';

/** Draws the part `frame` of the art, stretched to width x height pixels. */
export const render = (
  art: string,
  frame: Frame,
  width: number,
  height: number,
  options?: ResvgRenderOptions,
) =>
  new Resvg(
    `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" viewBox="${frame.join(' ')}"
      width="${width}" height="${height}" preserveAspectRatio="none">${art}</svg>`,
    { font: { loadSystemFonts: false }, ...options },
  ).render();

/** The sides on which the art runs out of its frame. It is drawn small, with a rim around the frame. */
export function cutSides(art: string, [x, y, width, height]: Frame): string[] {
  const size = 240;
  const rim = 24;
  const wider: Frame = [x - width / 8, y - height / 8, width * 1.25, height * 1.25];
  const { pixels } = render(art, wider, size, size);
  const sides = new Set<string>();
  for (let i = 0; i < size * size; i++) {
    if ((pixels[i * 4 + 3] ?? 0) < 60) continue;
    const column = i % size;
    const row = Math.floor(i / size);
    if (column < rim - 2) sides.add('left');
    if (column > size - rim + 1) sides.add('right');
    if (row < rim - 2) sides.add('top');
    if (row > size - rim + 1) sides.add('bottom');
  }
  return sides.size < 4 ? [...sides] : []; // a backdrop runs out on all sides, and should
}
