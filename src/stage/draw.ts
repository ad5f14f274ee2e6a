import { type Box, meet, overlap, pixelsOf } from './box.ts';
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
  /** The pixels that can be seen through it. */
  box: Box;
}

/** A picture, a drawing or a filtered clip as it lies on the canvas. */
export interface Mark {
  clip: Clip;
  /** Takes the clip's points to the canvas's pixels. */
  m: Readonly<Matrix>;
  alpha: number;
  /** The pixels that it lies on, and those of them that the canvas and its window show. */
  box: Box;
  seen: Box;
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
      const open = window?.box ?? view;
      if (!meet(box, open)) return;
      marks.push({ clip, m, alpha, box, seen: overlap(box, open), window, filter });
      return;
    }
    clip.eachChild((child, track) => {
      if (!child.visible || child.alpha <= 0 || track?.layer.mask) return;
      if (child.bornIn === stage.tick) return;
      const opening = openingIn(clip, track?.layer.within);
      let through = window;
      if (opening) {
        const [box, open] = [pixelsOf(opening.extent, m), window?.box ?? view];
        if (!meet(box, open)) return;
        through = { path: opening.path, m, outer: window, box: overlap(box, open) };
      }
      const place = multiply(m, child.matrix());
      visit(child, place, alpha * child.alpha, through, track?.layer.filter);
    });
  };
  visit(clip, m, alpha, undefined, undefined);
  return marks;
}

const isSameWindow = (a: Window | undefined, b: Window | undefined): boolean =>
  a && b ? a.path === b.path && isSame(a.m, b.m) && isSameWindow(a.outer, b.outer) : a === b;

/** Whether the marks of one clip, made at two times, lie on the same pixels. */
export const isInSamePlace = (a: Mark, b: Mark): boolean =>
  isSame(a.m, b.m) && isSameWindow(a.window, b.window);

function clipTo(context: Context, { path, m, outer }: Window): void {
  if (outer) clipTo(context, outer);
  context.setTransform(...(m as Matrix));
  context.clip(path);
}

/** Paints marks one over the other. A window is dear to cut: those behind the same one share it. */
export function throughWindows(context: Context, marks: readonly Mark[], paint = drawMark): void {
  let open: Window | undefined;
  for (const mark of marks) {
    if (!isSameWindow(open, mark.window)) {
      if (open) context.restore();
      open = mark.window;
      if (open) {
        context.save();
        clipTo(context, open);
      }
    }
    paint(context, mark);
  }
  if (open) context.restore();
}

/** The whole of it, whatever its window. */
export function drawMark(context: Context, { clip, m, alpha, filter }: Mark): void {
  const { stage, timeline } = clip;
  context.globalAlpha = alpha;
  if (filter) stage.pictures.drawFiltered(context, clip, filter, m);
  else if (timeline.picture) stage.pictures.draw(context, clip, timeline.picture, m);
  else if (timeline.drawing) {
    context.setTransform(...(m as Matrix));
    drawOutlines(context, timeline.drawing);
  }
}

/** Draws a clip and what it holds; `m` takes its coordinates to the canvas's pixels. */
export function drawClip(context: Context, clip: Clip, m: Readonly<Matrix>, alpha: number): void {
  throughWindows(context, marksOf(clip, m, alpha));
}
