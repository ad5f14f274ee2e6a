// Turns pixels into the smallest file in which no loss can be seen.
import sharp from 'sharp';
import { calmed, distance } from './calm.ts';
import { type Pixels, pixelsOf } from './render.ts';

/** A drift of colour that the eye notices, out of 255, on average over a small square. */
const DRIFT = 5;
const SQUARE = 8;
/** A step within a smooth shade that the eye notices, and the share of pixels at which it makes bands. */
const STEP = 3;
const BANDS = 0.002;

/** Files hold colours plain. */
function image({ pixels, width, height }: Pixels) {
  const plain = Buffer.from(pixels);
  for (let i = 0; i < plain.length; i += 4) {
    const alpha = plain[i + 3] ?? 0;
    if (alpha === 0 || alpha === 255) continue;
    for (let k = i; k < i + 3; k++)
      plain[k] = Math.min(255, Math.round(((plain[k] ?? 0) * 255) / alpha));
  }
  return sharp(plain, { raw: { width, height, channels: 4 } });
}

/** Whether somewhere a small square looks different as a whole; single dots don't count. */
function hasDrifted({ pixels, width, height }: Pixels, other: Buffer) {
  for (let top = 0; top + SQUARE <= height; top += SQUARE) {
    for (let left = 0; left + SQUARE <= width; left += SQUARE) {
      for (let channel = 0; channel < 4; channel++) {
        let drift = 0;
        for (let y = top; y < top + SQUARE; y++) {
          for (let x = left; x < left + SQUARE; x++) {
            const i = (y * width + x) * 4 + channel;
            drift += (pixels[i] ?? 0) - (other[i] ?? 0);
          }
        }
        if (Math.abs(drift) > DRIFT * SQUARE * SQUARE) return true;
      }
    }
  }
  return false;
}

/** Only in smooth shades: at the edge of a shape the eye takes one step for another. */
function hasBands({ pixels, width, height }: Pixels, other: Buffer) {
  const row = width * 4;
  const isSmooth = (i: number) =>
    [-row, -4, 4, row].every((step) => distance(pixels, i, pixels, i + step) <= STEP);
  const steps = (i: number, j: number) =>
    distance(other, i, other, j) > distance(pixels, i, pixels, j) + STEP;
  let count = 0;
  for (let i = row; i < pixels.length - row; i += 4)
    if ((steps(i, i - 4) || steps(i, i - row)) && isSmooth(i)) count++;
  return count > BANDS * width * height;
}

/** With few colours if that doesn't show, else with 256, else with all. Never dithered. */
export async function toPng(drawn: Pixels) {
  for (const quality of [80, 100]) {
    const file = await image(drawn)
      .png({ palette: true, quality, dither: 0, effort: 5, compressionLevel: 9 })
      .toBuffer();
    const { pixels: seen } = await pixelsOf(file);
    if (!hasDrifted(drawn, seen) && !hasBands(drawn, seen)) return file;
  }
  const isOpaque = drawn.pixels.every((value, i) => i % 4 < 3 || value === 255);
  const all = image(calmed(drawn));
  return (isOpaque ? all.removeAlpha() : all).png({ compressionLevel: 9 }).toBuffer();
}

export const toJpeg = (drawn: Pixels) =>
  image(drawn)
    .flatten({ background: '#fff' })
    .jpeg({ quality: 88, chromaSubsampling: '4:4:4', mozjpeg: true })
    .toBuffer();
