import sharp from 'sharp';
import type { Frame } from './sheet.ts';

/** Colours multiplied by their alpha, as the eye meets them. */
export interface Pixels {
  pixels: Buffer;
  width: number;
  height: number;
}

/** Of a picture's file, or of a drawing. */
export async function pixelsOf(file: Buffer): Promise<Pixels> {
  // A drawing may be long.
  const image = sharp(file, { unlimited: true }).ensureAlpha().raw();
  const { data: pixels, info } = await image.toBuffer({ resolveWithObject: true });
  for (let i = 0; i < pixels.length; i += 4) {
    const alpha = pixels[i + 3] ?? 0;
    if (alpha === 255) continue;
    for (let k = i; k < i + 3; k++) pixels[k] = Math.round(((pixels[k] ?? 0) * alpha) / 255);
  }
  return { pixels, width: info.width, height: info.height };
}

/** The part `frame` of the art as a drawing of its own, stretched to width x height pixels. */
export const drawingOf = (art: string, frame: Frame, width: number, height: number): Buffer =>
  Buffer.from(
    `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" viewBox="${frame.join(' ')}"
      width="${width}" height="${height}" preserveAspectRatio="none">${art}</svg>`,
  );

/** What is blurred needs to see beyond the frame, or its edges fade: so much more is drawn, in shares. */
const RIM = 0.1;

export async function render(
  art: string,
  frame: Frame,
  width: number,
  height: number,
): Promise<Pixels> {
  if (!art.includes('<feGaussianBlur')) return pixelsOf(drawingOf(art, frame, width, height));
  const [across, down] = [Math.ceil(width * RIM), Math.ceil(height * RIM)];
  const [x, y] = [(frame[2] * across) / width, (frame[3] * down) / height];
  const wider: Frame = [frame[0] - x, frame[1] - y, frame[2] + 2 * x, frame[3] + 2 * y];
  const whole = sharp(drawingOf(art, wider, width + 2 * across, height + 2 * down));
  return pixelsOf(await whole.extract({ left: across, top: down, width, height }).png().toBuffer());
}

/** The sides on which the art runs out of its frame. It is drawn small, with a rim around the frame. */
export async function cutSides(art: string, [x, y, width, height]: Frame): Promise<string[]> {
  const size = 240;
  const rim = 24;
  const wider: Frame = [x - width / 8, y - height / 8, width * 1.25, height * 1.25];
  const { pixels } = await render(art, wider, size, size);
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
