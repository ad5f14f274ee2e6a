import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { type Canvas, createCanvas, Image, Path2D as NodePath } from '@napi-rs/canvas';
import { content } from '../src/content.ts';
import { fileNameOf } from '../src/shell/picture-files.ts';
import type { Context, MakeCanvas, Source } from '../src/stage/canvas.ts';
import { Stage } from '../src/stage/stage.ts';

/** The stage in Node.js: the same code on a canvas of the same interface. */

Object.assign(globalThis, { Path2D: NodePath });

const images = join(import.meta.dirname, '..', 'www', 'images');

export const makeCanvas = ((width: number, height: number) =>
  createCanvas(width, height)) as unknown as MakeCanvas;

export interface NodeStage {
  stage: Stage;
  /** What went wrong so far: unknown names, failed scripts, missing pictures. */
  complaints: string[];
  picture(scale: number): Canvas;
}

export function nodeStage(): NodeStage {
  const complaints: string[] = [];
  const stage = new Stage({
    symbols: content,
    makeCanvas,
    complain: (message, error) => {
      complaints.push(error instanceof Error ? `${message}: ${error.message}` : message);
    },
  });
  stage.pictures.load = loadImage;
  return {
    stage,
    complaints,
    picture(scale) {
      const canvas = createCanvas(stage.width * scale, stage.height * scale);
      stage.draw(canvas, canvas.getContext('2d') as unknown as Context);
      return canvas;
    },
  };
}

/** Only what is drawn is read, so that a preview takes no longer than it must. */
function loadImage(id: string): Source | undefined {
  const file = join(images, fileNameOf(id));
  if (!existsSync(file)) return undefined;
  const image = new Image();
  image.src = readFileSync(file);
  return image as unknown as Source;
}
