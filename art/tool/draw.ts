// Makes one picture's file. Runs in its own process: on some faults the renderer ends the process it runs in.
import { writeFileSync } from 'node:fs';
import sharp from 'sharp';
import { cutSides, render } from './render';
import type { Frame } from './sheet';

export interface Drawing {
  /** Ends in .png or .jpg. */
  file: string;
  art: string;
  frame: Frame;
  size: [width: number, height: number];
}

export interface Drawn {
  /** Where the art runs out of the frame. */
  cut?: string[];
  error?: string;
}

/** A drift of colour that the eye notices, out of 255, on average over a small square. */
const VISIBLE = 4;
const SQUARE = 8;

interface Pixels {
  data: Buffer;
  width: number;
  height: number;
}

// The renderer gives colours multiplied by their alpha, files hold them plain.
function plainColours(data: Buffer) {
  for (let i = 0; i < data.length; i += 4) {
    const alpha = data[i + 3] ?? 0;
    if (alpha === 0 || alpha === 255) continue;
    for (let k = i; k < i + 3; k++)
      data[k] = Math.min(255, Math.round(((data[k] ?? 0) * 255) / alpha));
  }
  return data;
}

const image = ({ data, width, height }: Pixels) =>
  sharp(data, { raw: { width, height, channels: 4 } });

/** Whether somewhere a small square looks different as a whole; single dots don't count, dithering makes them. */
function isDifferent({ data, width, height }: Pixels, other: Buffer) {
  for (let top = 0; top + SQUARE <= height; top += SQUARE) {
    for (let left = 0; left + SQUARE <= width; left += SQUARE) {
      const drift = [0, 0, 0, 0];
      for (let y = top; y < top + SQUARE; y++) {
        for (let x = left; x < left + SQUARE; x++) {
          const i = (y * width + x) * 4;
          const [alpha, otherAlpha] = [data[i + 3] ?? 0, other[i + 3] ?? 0];
          for (let k = 0; k < 3; k++)
            drift[k] =
              (drift[k] ?? 0) +
              ((data[i + k] ?? 0) * alpha - (other[i + k] ?? 0) * otherAlpha) / 255;
          drift[3] = (drift[3] ?? 0) + alpha - otherAlpha;
        }
      }
      if (drift.some((sum) => Math.abs(sum) > VISIBLE * SQUARE * SQUARE)) return true;
    }
  }
  return false;
}

/** With a palette of 256 colours unless that shows. */
async function toPng(pixels: Pixels) {
  const small = await image(pixels).png({ palette: true, compressionLevel: 9 }).toBuffer();
  const decoded = await sharp(small).ensureAlpha().raw().toBuffer();
  return isDifferent(pixels, decoded)
    ? image(pixels).png({ compressionLevel: 9 }).toBuffer()
    : small;
}

const toJpeg = (pixels: Pixels) =>
  image(pixels)
    .flatten({ background: '#fff' })
    .jpeg({ quality: 90, chromaSubsampling: '4:4:4' })
    .toBuffer();

export async function draw({ file, art, frame, size }: Drawing): Promise<Drawn> {
  const { pixels, width, height } = render(art, frame, ...size);
  const plain = { data: plainColours(pixels), width, height };
  writeFileSync(file, await (file.endsWith('.jpg') ? toJpeg(plain) : toPng(plain)));
  return { cut: cutSides(art, frame) };
}

if (process.send) {
  sharp.concurrency(1); // each core has its own process
  process.on('message', async (drawing: Drawing) => {
    const drawn = await draw(drawing).catch(
      (error): Drawn => ({ error: String(error?.message ?? error) }),
    );
    process.send?.(drawn);
  });
}
