import { bytesOf } from './bin.ts';
import { type Box, join, meet, sizeInCommon, sizeOf, sizeOfBoth, without } from './box.ts';
import type { Context, Source, Surface } from './canvas.ts';
import type { Clip, Mark } from './clip.ts';
import { drawMark, isInSamePlace, throughWindows } from './draw.ts';
import { copyInto, type Matrix } from './matrix.ts';
import type { Pictures } from './pictures.ts';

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

/** A mark, and how it looked when it was last painted. */
interface Print extends Pick<Mark, 'changes' | 'm' | 'alpha' | 'seen' | 'window'> {
  mark: Mark;
  /** Pixels of it that have been painted since it came to this place. */
  spent: number;
  /**
   * The pixels of a still thing from the top down, as far as they are made. Copying them is several
   * times as fast as drawing it again.
   */
  strips: Source[];
  /** The last picture that it was part of, counted from the first. */
  seenIn: number;
}

/** The fills and strokes of a fading drawing shine through each other, if there are several. */
function fadesAsOne({ clip }: Mark): boolean {
  const outlines = clip.timeline.drawing?.outlines;
  return !outlines?.[1] && !(outlines?.[0]?.fill && outlines[0].stroke);
}

/** One shape in one colour, like a veil, is painted faster than it is copied. */
function isPlain(mark: Mark): boolean {
  const fill = mark.clip.timeline.drawing?.outlines[0]?.fill;
  return typeof fill === 'string' && fadesAsOne(mark) && !mark.filter;
}

/** How strongly a mark's copy is laid on: where it can, one copy serves for a whole fade. */
const fadeOf = (mark: Mark): number => (fadesAsOne(mark) ? mark.alpha : 1);

const sharesCopy = (print: Print, mark: Mark): boolean =>
  isInSamePlace(print, mark) && (print.alpha === mark.alpha || fadesAsOne(mark));

/** Adds a box. Two become one where that is no more to paint than both. */
function include(areas: Box[], box: Box): void {
  for (let i = 0; i < areas.length; i++) {
    const area = areas[i] as Box;
    const both = sizeOfBoth(area, box);
    if (both === sizeOf(area)) return;
    if (both > sizeOf(area) + sizeOf(box) + PIXELS_FOR_AN_AREA) continue;
    areas.splice(i, 1);
    include(areas, join(area, box));
    return;
  }
  areas.push(box);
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
  private readonly prints = new Map<Clip, Print>();
  private count = 0;
  /** Pixels that may still be copied for the picture at hand. */
  private allowance = 0;

  constructor(private readonly pictures: Pictures) {}

  paint(canvas: Surface, context: Context, marks: readonly Mark[]): void {
    const areas: Box[] = this.isKept(canvas) ? [] : [[0, 0, canvas.width, canvas.height]];
    this.count++;
    for (const mark of marks) this.print(mark, areas);
    this.prints.forEach((print, clip) => {
      if (print.seenIn === this.count) return;
      include(areas, print.seen);
      this.discardCopy(print);
      this.prints.delete(clip);
    });
    this.allowance = canvas.width * canvas.height * COPIED_AT_ONCE;
    for (const area of apart(areas)) this.paintArea(context, area, marks);
  }

  /** Notes a mark, and adds the areas in which it looks new. */
  private print(mark: Mark, areas: Box[]): void {
    const print = this.prints.get(mark.clip);
    if (!print) {
      include(areas, mark.seen);
      const { changes, m, alpha, seen, window } = mark;
      const look = { changes, m: [...m] as Matrix, alpha, seen, window };
      this.prints.set(mark.clip, { mark, ...look, spent: 0, strips: [], seenIn: this.count });
      return;
    }
    print.seenIn = this.count;
    if (print.mark === mark && print.changes === mark.changes) return;
    const stays = sharesCopy(print, mark);
    if (!stays || print.alpha !== mark.alpha) include(areas, mark.seen);
    if (!stays) {
      include(areas, print.seen);
      print.spent = 0;
      this.discardCopy(print);
    }
    print.mark = mark;
    print.changes = mark.changes;
    copyInto(print.m, mark.m);
    print.alpha = mark.alpha;
    print.seen = mark.seen;
    print.window = mark.window;
  }

  /** Whether the canvas still shows what was last painted. */
  private isKept(canvas: Surface): boolean {
    const { pictures } = this;
    const size = `${canvas.width} x ${canvas.height}`;
    if (this.canvas === canvas && this.size === size && !pictures.isOutdated) return true;
    if (this.canvas !== canvas) {
      // A phone may take all canvases away while the game is in the background.
      (canvas as Partial<HTMLCanvasElement>).addEventListener?.('contextrestored', () =>
        pictures.forget(),
      );
    }
    this.canvas = canvas;
    this.size = size;
    pictures.isOutdated = false;
    for (const print of this.prints.values()) this.discardCopy(print);
    this.prints.clear();
    return false;
  }

  private discardCopy({ strips }: Print): void {
    for (const strip of strips) this.pictures.discard(strip);
    strips.length = 0;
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
      print.spent += sizeInCommon(mark.seen, area) + PIXELS_FOR_AN_AREA;
    });
    context.restore();
  }

  private copy(context: Context, { mark, strips }: Print, area: Box): void {
    const left = mark.seen[0];
    const right = mark.seen[2];
    const bottom = mark.seen[3];
    const width = right - left;
    let top = mark.seen[1];
    context.globalAlpha = fadeOf(mark);
    context.setTransform(1, 0, 0, 1, 0, 0);
    for (let i = 0; top < bottom && (i < strips.length || this.allowance > 0); i++) {
      const strip = strips[i] ?? this.stripOf(mark, [left, top, right, bottom]);
      if (!strip) break;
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
  private stripOf(mark: Mark, [left, top, right, bottom]: Box): Source | undefined {
    const width = right - left;
    const height = Math.min(bottom - top, Math.ceil(this.allowance / width));
    const pen = this.pictures.newPen(width, height);
    if (!pen) return undefined;
    const [a, b, c, d, e, f] = mark.m;
    const alpha = mark.alpha / fadeOf(mark);
    drawMark(pen, { ...mark, alpha, m: [a, b, c, d, e - left, f - top] });
    this.allowance -= width * height + PIXELS_FOR_A_COPY / PAINTINGS_FOR_A_COPY;
    return pen.canvas;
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
