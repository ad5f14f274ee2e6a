// Makes one picture's file. Each core runs it in a process of its own.
import sharp from 'sharp';
import type { Box } from '../../src/stage/box.ts';
import { toJpeg, toPng } from './encode.ts';
import { stampOf, writeWhole } from './files.ts';
import { inkOf } from './ink.ts';
import { fewestPixels, type Size } from './pixels.ts';
import { cutSides, render } from './render.ts';
import type { Frame } from './sheet.ts';

export interface Drawing {
  /** Ends in .png or .jpg. */
  file: string;
  art: string;
  frame: Frame;
  /** Pixels of the file; a picture without edges gets fewer. */
  size: Size;
}

export interface Drawn {
  stamp?: number;
  ink?: Box[] | undefined;
  /** Where the art runs out of the frame. */
  cut?: string[];
  error?: string;
}

async function draw({ file, art, frame, size }: Drawing): Promise<Drawn> {
  const picture = await render(art, frame, ...(await fewestPixels(art, frame, size)));
  const content = await (file.endsWith('.jpg') ? toJpeg : toPng)(picture);
  writeWhole(file, content);
  return { stamp: stampOf(content), ink: inkOf(picture), cut: await cutSides(art, frame) };
}

if (process.send) {
  sharp.concurrency(1);
  process.on('message', async (drawing: Drawing) => {
    const drawn = await draw(drawing).catch(
      (error): Drawn => ({ error: String(error?.message ?? error) }),
    );
    process.send?.(drawn);
  });
}
