import { bytesOf } from './bin.ts';
import { type Box, join, meet, overlap, sizeOf, without } from './box.ts';
import type { Clip } from './clip.ts';
import { type Context, drawMark, isInSamePlace, type Mark, throughWindows } from './draw.ts';
import { contextOf, type Pictures, type Source, type Surface } from './pictures.ts';

/**
 * Making a copy of a still thing costs about as much as painting it so many times, and so many
 * pixels more. It is made once that much has been spent on the thing.
 */
const PAINTINGS_FOR_A_COPY = 3;
const PIXELS_FOR_A_COPY = 150_000;

/** Still things become due together; one picture copies no more of them than this share of the canvas. */
const COPIED_AT_ONCE = 1 / 3;

/** To begin one more area costs about as much as to paint so many pixels. */
const PIXELS_FOR_AN_AREA = 4000;

/** A mark as it stands on the canvas. */
interface Print {
  mark: Mark;
  /** Pixels of it that have been painted since it came to this place. */
  spent: number;
  /**
   * The pixels of a still thing from the top down, as far as they are made. Copying them is several
   * times as fast as drawing it again.
   */
  strips: Source[];
}

/** The fills and strokes of a fading drawing shine through each other, if there are several. */
function fadesAsOne({ clip }: Mark): boolean {
  const [first, second] = clip.timeline.drawing?.outlines ?? [];
  return !second && !(first?.fill && first.stroke);
}

/** One shape in one colour, like a veil, is painted faster than it is copied. */
function isPlain(mark: Mark): boolean {
  const fill = mark.clip.timeline.drawing?.outlines[0]?.fill;
  return typeof fill === 'string' && fadesAsOne(mark) && !mark.filter;
}

/** How strongly a mark's copy is laid on: where it can, one copy serves for a whole fade. */
const fadeOf = (mark: Mark): number => (fadesAsOne(mark) ? mark.alpha : 1);

const sharesCopy = (a: Mark, b: Mark): boolean =>
  isInSamePlace(a, b) && (a.alpha === b.alpha || fadesAsOne(a));

/** Adds a box. Two become one where that is no more to paint than both. */
function include(areas: Box[], box: Box): void {
  const i = areas.findIndex(
    (area) => sizeOf(join(area, box)) <= sizeOf(area) + sizeOf(box) + PIXELS_FOR_AN_AREA,
  );
  if (i < 0) areas.push(box);
  else include(areas, join(box, areas.splice(i, 1)[0] as Box));
}

/** The same pixels, each of them once. The larger areas stay whole. */
function apart(areas: readonly Box[]): Box[] {
  const done: Box[] = [];
  for (const area of [...areas].sort((a, b) => sizeOf(b) - sizeOf(a))) {
    const cut = (pieces: Box[], other: Box) =>
      pieces.flatMap((piece) => (meet(piece, other) ? without(piece, other) : [piece]));
    done.push(...done.reduce(cut, [area]));
  }
  return done;
}

/** Paints on a canvas that keeps its picture, and there only what has changed. */
export class Painter {
  private canvas: Surface | undefined;
  private size = '';
  /** From back to front. */
  private prints = new Map<Clip, Print>();
  /** Pixels that may still be copied for the picture at hand. */
  private allowance = 0;

  constructor(private readonly pictures: Pictures) {}

  paint(canvas: Surface, context: Context, marks: readonly Mark[]): void {
    const areas = this.isKept(canvas) ? [] : [[0, 0, canvas.width, canvas.height] as const];
    const before = this.prints;
    this.prints = new Map();
    for (const mark of marks) {
      const print = before.get(mark.clip);
      const stays = print && sharesCopy(print.mark, mark);
      if (!stays || print.mark.alpha !== mark.alpha) include(areas, mark.seen);
      if (stays) before.delete(mark.clip);
      this.prints.set(
        mark.clip,
        stays ? Object.assign(print, { mark }) : { mark, spent: 0, strips: [] },
      );
    }
    for (const { mark } of before.values()) include(areas, mark.seen);
    this.discard(before);
    this.allowance = canvas.width * canvas.height * COPIED_AT_ONCE;
    for (const area of apart(areas)) this.paintArea(context, area, marks);
  }

  /** Whether the canvas still shows what was last painted. */
  private isKept(canvas: Surface): boolean {
    const size = `${canvas.width} x ${canvas.height}`;
    if (this.canvas === canvas && this.size === size) return true;
    if (this.canvas !== canvas) {
      // A phone may take all canvases away while the game is in the background.
      (canvas as Partial<HTMLCanvasElement>).addEventListener?.('contextrestored', () =>
        this.forget(),
      );
    }
    this.canvas = canvas;
    this.size = size;
    this.discard(this.prints);
    return false;
  }

  /** Neither the canvas nor any copy is what it was. */
  forget(): void {
    this.size = '';
    this.pictures.forget();
  }

  private discard(prints: Map<Clip, Print>): void {
    for (const { strips } of prints.values()) {
      for (const strip of strips) this.pictures.discard(strip);
    }
    prints.clear();
  }

  private paintArea(context: Context, area: Box, marks: readonly Mark[]): void {
    const [left, top, right, bottom] = area;
    context.save();
    context.setTransform(1, 0, 0, 1, 0, 0);
    context.beginPath();
    context.rect(left, top, right - left, bottom - top);
    context.clip();
    context.globalAlpha = 1;
    context.fillStyle = '#FFFFFF';
    context.fillRect(left, top, right - left, bottom - top);
    const here = marks.filter(({ seen }) => meet(seen, area));
    throughWindows(context, here, (_, mark) => {
      const print = this.prints.get(mark.clip) as Print;
      const price = sizeOf(mark.seen) * PAINTINGS_FOR_A_COPY + PIXELS_FOR_A_COPY;
      if (print.spent > price && !isPlain(mark)) this.copy(context, print, area);
      else drawMark(context, mark);
      print.spent += sizeOf(overlap(mark.seen, area)) + PIXELS_FOR_AN_AREA;
    });
    context.restore();
  }

  private copy(context: Context, { mark, strips }: Print, area: Box): void {
    const [left, , right, bottom] = mark.seen;
    const width = right - left;
    let top = mark.seen[1];
    context.globalAlpha = fadeOf(mark);
    context.setTransform(1, 0, 0, 1, 0, 0);
    for (let i = 0; top < bottom && (i < strips.length || this.allowance > 0); i++) {
      const strip = strips[i] ?? this.stripOf(mark, [left, top, right, bottom]);
      strips[i] = strip;
      if (top < area[3] && top + strip.height > area[1]) context.drawImage(strip, left, top);
      top += strip.height;
    }
    if (top >= bottom) return;
    context.save();
    context.beginPath();
    context.rect(left, top, width, bottom - top);
    context.clip();
    drawMark(context, mark);
    context.restore();
  }

  /** As much of the top of this area as the allowance gives. */
  private stripOf(mark: Mark, [left, top, right, bottom]: Box): Source {
    const width = right - left;
    const height = Math.min(bottom - top, Math.ceil(this.allowance / width));
    const strip = this.pictures.makeCanvas(width, height);
    const [a, b, c, d, e, f] = mark.m;
    const alpha = mark.alpha / fadeOf(mark);
    drawMark(contextOf(strip), { ...mark, alpha, m: [a, b, c, d, e - left, f - top] });
    this.allowance -= width * height + PIXELS_FOR_A_COPY / PAINTINGS_FOR_A_COPY;
    return strip;
  }

  /** Bytes held by the pixels of still things. */
  get held(): number {
    let bytes = 0;
    for (const { strips } of this.prints.values()) {
      for (const strip of strips) bytes += bytesOf(strip);
    }
    return bytes;
  }
}
