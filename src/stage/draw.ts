import { type Box, meet, pixelsOf } from './box.ts';
import type { Clip } from './clip.ts';
import { extentOf } from './extent.ts';
import { openingIn } from './mask.ts';
import { isFlat, isSame, type Matrix, multiply } from './matrix.ts';
import { pathOf } from './outline.ts';
import type { Drawing, Filter, Gradient } from './symbol.ts';

export type Context = CanvasRenderingContext2D | OffscreenCanvasRenderingContext2D;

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

function drawOutlines(context: Context, drawing: Drawing): void {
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

/** Nothing is seen outside the path, nor outside the windows around it. */
interface Window {
  path: Path2D;
  m: Readonly<Matrix>;
  outer: Window | undefined;
}

/** A picture, a drawing or a filtered clip as it lies on the canvas. */
export interface Mark {
  clip: Clip;
  /** Takes the clip's points to the canvas's pixels. */
  m: Readonly<Matrix>;
  alpha: number;
  /** The pixels that it may touch. */
  box: Box;
  window: Window | undefined;
  filter: Filter | undefined;
}

function extentOfClip({ stage, timeline }: Clip, filter: Filter | undefined): Box | undefined {
  if (filter) {
    const [left, top, width, height] = filter.area;
    return [left, top, left + width, top + height];
  }
  if (timeline.picture) return stage.pictures.extentOf(timeline.picture);
  return timeline.drawing && extentOf(timeline.drawing);
}

/** All that a clip shows on the canvas, from back to front. */
export function marksOf(clip: Clip, m: Readonly<Matrix>, alpha: number): Mark[] {
  const { stage } = clip;
  const view = [0, 0, stage.pictures.view.width, stage.pictures.view.height] as const;
  const marks: Mark[] = [];
  const visit = (
    clip: Clip,
    m: Readonly<Matrix>,
    alpha: number,
    window: Window | undefined,
    filter: Filter | undefined,
  ) => {
    if (isFlat(m)) return;
    const extent = extentOfClip(clip, filter);
    if (extent) {
      const box = pixelsOf(extent, m);
      if (meet(box, view)) marks.push({ clip, m, alpha, box, window, filter });
      return;
    }
    clip.eachChild((child, track) => {
      if (!child.visible || child.alpha <= 0 || track?.layer.mask) return;
      if (child.bornIn === stage.tick) return;
      const path = openingIn(clip, track?.layer.within);
      const through = path ? { path, m, outer: window } : window;
      const place = multiply(m, child.matrix());
      visit(child, place, alpha * child.alpha, through, track?.layer.filter);
    });
  };
  visit(clip, m, alpha, undefined, undefined);
  return marks;
}

const isSameWindow = (a: Window | undefined, b: Window | undefined): boolean =>
  a && b ? a.path === b.path && isSame(a.m, b.m) && isSameWindow(a.outer, b.outer) : a === b;

/** Whether the marks of one clip, made at two times, look the same. */
export const isSameMark = (a: Mark, b: Mark): boolean =>
  a.alpha === b.alpha && isSame(a.m, b.m) && isSameWindow(a.window, b.window);

function clipTo(context: Context, { path, m, outer }: Window): void {
  if (outer) clipTo(context, outer);
  context.setTransform(...(m as Matrix));
  context.clip(path);
}

export function drawMark(context: Context, { clip, m, alpha, window, filter }: Mark): void {
  const { stage, timeline } = clip;
  if (window) {
    context.save();
    clipTo(context, window);
  }
  context.globalAlpha = alpha;
  if (filter) stage.pictures.drawFiltered(context, clip, filter, m);
  else if (timeline.picture) stage.pictures.draw(context, clip, timeline.picture, m);
  else if (timeline.drawing) {
    context.setTransform(...(m as Matrix));
    drawOutlines(context, timeline.drawing);
  }
  if (window) context.restore();
}

/** Draws a clip and what it holds; `m` takes its coordinates to the canvas's pixels. */
export function drawClip(context: Context, clip: Clip, m: Readonly<Matrix>, alpha: number): void {
  for (const mark of marksOf(clip, m, alpha)) drawMark(context, mark);
}
