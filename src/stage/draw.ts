import type { Clip } from './clip.ts';
import { type Matrix, multiply } from './matrix.ts';
import type { Drawing, Gradient, Outline } from './symbol.ts';

export type Context = CanvasRenderingContext2D | OffscreenCanvasRenderingContext2D;

const paths = new WeakMap<Outline, Path2D>();

export function pathOf(outline: Outline): Path2D {
  let path = paths.get(outline);
  if (!path) {
    path = new Path2D(outline.path);
    paths.set(outline, path);
  }
  return path;
}

function paint(context: Context, fill: string | Gradient): string | CanvasGradient {
  if (typeof fill === 'string') return fill;
  const f = fill.from as [number, number, number, number, number, number];
  const gradient =
    f.length === 6
      ? context.createRadialGradient(...f)
      : context.createLinearGradient(f[0], f[1], f[2], f[3]);
  for (const [offset, colour] of fill.stops) gradient.addColorStop(offset, colour);
  return gradient;
}

export function drawOutlines(context: Context, drawing: Drawing): void {
  for (const outline of drawing.outlines) {
    const path = pathOf(outline);
    if (outline.fill) {
      context.fillStyle = paint(context, outline.fill);
      context.fill(path);
    }
    if (outline.stroke) {
      context.strokeStyle = outline.stroke;
      context.lineWidth = outline.width ?? 1;
      context.lineJoin = context.lineCap = 'round';
      context.stroke(path);
    }
  }
}

/** All outlines that a mask shows on its present frame, as one path in the coordinates of `m`. */
export function windowOf(mask: Clip, m: Readonly<Matrix>, into = new Path2D()): Path2D | undefined {
  let any = false;
  const { drawing } = mask.timeline;
  if (drawing) {
    for (const outline of drawing.outlines) {
      into.addPath(pathOf(outline), { a: m[0], b: m[1], c: m[2], d: m[3], e: m[4], f: m[5] });
      any = true;
    }
  }
  mask.eachChild((child) => {
    if (windowOf(child, multiply(m, child.matrix()), into)) any = true;
  });
  return any ? into : undefined;
}

/** Draws a clip and what it holds; `m` takes its coordinates to the canvas's pixels. */
export function drawClip(context: Context, clip: Clip, m: Readonly<Matrix>, alpha: number): void {
  const { picture, drawing } = clip.timeline;
  if (picture) {
    context.globalAlpha = alpha;
    clip.stage.pictures.draw(context, picture, m);
    return;
  }
  if (drawing) {
    context.globalAlpha = alpha;
    context.setTransform(m[0], m[1], m[2], m[3], m[4], m[5]);
    drawOutlines(context, drawing);
    return;
  }
  let masks: Map<string, Path2D | undefined> | undefined;
  clip.eachChild((child, track) => {
    if (track?.layer.mask) {
      masks ??= new Map();
      masks.set(track.layer.mask, windowOf(child, child.matrix()));
    }
  });
  clip.eachChild((child, track) => {
    if (!child.visible || child.alpha <= 0 || track?.layer.mask) return;
    if (child.bornIn === clip.stage.tick) return;
    const place = multiply(m, child.matrix());
    const filter = track?.layer.filter;
    const window = track?.layer.within ? masks?.get(track.layer.within) : undefined;
    if (window) {
      context.save();
      context.setTransform(m[0], m[1], m[2], m[3], m[4], m[5]);
      context.clip(window);
    }
    if (filter)
      clip.stage.pictures.drawFiltered(context, child, filter, place, alpha * child.alpha);
    else drawClip(context, child, place, alpha * child.alpha);
    if (window) context.restore();
  });
}
