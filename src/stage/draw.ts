import { type Box, isSameBox, meet, overlap, pixelsOf } from './box.ts';
import type { Context, Surface } from './canvas.ts';
import type { Clip, Mark, Window } from './clip.ts';
import { extentOf } from './extent.ts';
import type { Drawing, Filter, Gradient } from './layer.ts';
import { openingIn } from './mask.ts';
import { copyInto, isFlat, isSame, type Matrix } from './matrix.ts';
import { pathOf } from './outline.ts';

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

function extentOfClip({ stage, timeline }: Clip, filter: Filter | undefined): Box | undefined {
  if (filter) {
    const [left, top, width, height] = filter.area;
    return [left, top, left + width, top + height];
  }
  if (timeline.picture) return stage.pictures.extentOf(timeline.picture);
  return timeline.drawing && extentOf(timeline.drawing);
}

/** Gathers marks. */
class Survey {
  count = 0;
  private readonly view: Box;

  constructor(
    private readonly tick: number,
    { width, height }: Surface,
    private readonly marks: Mark[],
  ) {
    this.view = [0, 0, width, height];
  }

  visit(
    clip: Clip,
    m: Readonly<Matrix>,
    alpha: number,
    window: Window | undefined,
    filter: Filter | undefined,
  ): void {
    if (isFlat(m)) return;
    const open = window?.box ?? this.view;
    const mark = markOf(clip, m, alpha, open, window, filter);
    if (mark) {
      if (meet(mark.seen, open)) this.marks[this.count++] = mark;
      return;
    }
    // What lies behind one mask shares its window.
    let mask: string | undefined;
    let through = window;
    for (const child of clip.children) {
      const { layer } = child;
      if (!child.visible || child.alpha <= 0 || layer?.mask) continue;
      if (child.bornIn === this.tick) continue;
      if (layer?.within !== mask) {
        mask = layer?.within;
        through = this.windowIn(clip, mask, m, window);
      }
      if (through && !meet(through.box, open)) continue;
      this.visit(child, child.placeIn(m), alpha * child.alpha, through, layer?.filter);
    }
  }

  private windowIn(
    clip: Clip,
    mask: string | undefined,
    m: Readonly<Matrix>,
    outer: Window | undefined,
  ): Window | undefined {
    const opening = openingIn(clip, mask);
    if (!opening) return outer;
    const box = overlap(pixelsOf(opening.extent, m), outer?.box ?? this.view);
    return { path: opening.path, m: [...m], outer, box };
  }
}

function markOf(
  clip: Clip,
  m: Readonly<Matrix>,
  alpha: number,
  open: Box,
  window: Window | undefined,
  filter: Filter | undefined,
): Mark | undefined {
  const { mark } = clip;
  const isKnown =
    mark?.alpha === alpha &&
    isSame(mark.m, m) &&
    mark.filter === filter &&
    isSameBox(mark.open, open) &&
    isSameWindow(mark.window, window);
  if (isKnown) return mark;
  const extent = extentOfClip(clip, filter);
  if (!extent) return undefined;
  const seen = overlap(pixelsOf(extent, m), open);
  // While a filter renders its clip, the clip's own mark is still needed.
  if (!mark || mark.filter !== filter) {
    clip.mark = { clip, changes: 0, m: [...m], alpha, open, seen, window, filter };
    return clip.mark;
  }
  mark.changes++;
  copyInto(mark.m, m);
  mark.alpha = alpha;
  mark.open = open;
  mark.seen = seen;
  mark.window = window;
  return mark;
}

/**
 * All that a clip shows on a canvas of the view's size, from back to front. Writes over `marks`,
 * where they are given.
 */
export function marksOf(
  clip: Clip,
  m: Readonly<Matrix>,
  alpha: number,
  view: Surface = clip.stage,
  marks: Mark[] = [],
): readonly Mark[] {
  const survey = new Survey(clip.stage.tick, view, marks);
  survey.visit(clip, m, alpha, undefined, undefined);
  marks.length = survey.count;
  return marks;
}

const isSameWindow = (a: Window | undefined, b: Window | undefined): boolean =>
  a && b ? a.path === b.path && isSame(a.m, b.m) && isSameWindow(a.outer, b.outer) : a === b;

/** Whether a clip's mark, looked at two times, lies on the same pixels. */
export const isInSamePlace = (a: Pick<Mark, 'm' | 'window'>, b: Mark): boolean =>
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
  if (filter) {
    const render = (pen: Context, at: Readonly<Matrix>) => drawClip(pen, clip, at, 1);
    stage.pictures.drawFiltered(context, clip, filter, m, render);
  } else if (timeline.picture) stage.pictures.draw(context, clip, timeline.picture, m);
  else if (timeline.drawing) {
    context.setTransform(...(m as Matrix));
    drawOutlines(context, timeline.drawing);
  }
}

/** Draws a clip and what it holds; `m` takes its coordinates to the canvas's pixels. */
export function drawClip(context: Context, clip: Clip, m: Readonly<Matrix>, alpha: number): void {
  throughWindows(context, marksOf(clip, m, alpha, context.canvas));
}

/**
 * Gets all pictures that the clip shows now, also what waits beside the stage to be picked up. True
 * if it can be drawn.
 */
export function obtainPictures({ stage, timeline, children }: Clip): boolean {
  if (timeline.picture) return stage.pictures.decoded.obtain(timeline.picture);
  let areThere = true;
  for (const child of children) {
    if (!child.visible || child.alpha <= 0 || child.bornIn === stage.tick) continue;
    // Even if one is not there, all others are asked for, too.
    if (!obtainPictures(child)) areThere = false;
  }
  return areThere;
}
