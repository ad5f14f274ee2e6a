import { type Box, join, meet } from './box.ts';
import type { Clip } from './clip.ts';
import { type Context, drawMark, isSameMark, type Mark } from './draw.ts';
import { bytesOf, contextOf, type Pictures, type Source, type Surface } from './pictures.ts';

/** After so many pictures a thing counts as still: longer than anyone pauses between two breaths. */
const STILL = 72;

/** Still things come of age together; one picture copies no more of them than this share of the canvas. */
const COPIED_AT_ONCE = 1 / 8;

/** A mark as it stands on the canvas. */
interface Print {
  mark: Mark;
  /** Pictures in which it has looked like this. */
  age: number;
  /**
   * The pixels of a still thing from the top down, as far as they are made. Copying them is several
   * times as fast as drawing it again.
   */
  strips: Source[];
}

/** Adds a box. Those that touch become one, so that nothing is painted twice. */
function include(areas: Box[], box: Box): void {
  const i = areas.findIndex((area) => meet(area, box));
  if (i < 0) areas.push(box);
  else include(areas, join(box, areas.splice(i, 1)[0] as Box));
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
      let print = before.get(mark.clip);
      if (print && isSameMark(print.mark, mark)) before.delete(mark.clip);
      else {
        include(areas, mark.box);
        print = { mark, age: 0, strips: [] };
      }
      print.age++;
      this.prints.set(mark.clip, print);
    }
    for (const { mark } of before.values()) include(areas, mark.box);
    this.allowance = canvas.width * canvas.height * COPIED_AT_ONCE;
    for (const area of areas) this.paintArea(context, area);
  }

  /** Whether the canvas still shows what was last painted. */
  private isKept(canvas: Surface): boolean {
    const size = `${canvas.width} x ${canvas.height}`;
    if (this.canvas === canvas && this.size === size) return true;
    if (this.canvas !== canvas) {
      // A phone may take all canvases away while the game is in the background.
      (canvas as Partial<HTMLCanvasElement>).addEventListener?.('contextrestored', () => {
        this.size = '';
        this.prints.clear();
        this.pictures.forget();
      });
    }
    this.canvas = canvas;
    this.size = size;
    return false;
  }

  private paintArea(context: Context, area: Box): void {
    const [left, top, right, bottom] = area;
    context.save();
    context.setTransform(1, 0, 0, 1, 0, 0);
    context.beginPath();
    context.rect(left, top, right - left, bottom - top);
    context.clip();
    context.globalAlpha = 1;
    context.fillStyle = '#FFFFFF';
    context.fillRect(left, top, right - left, bottom - top);
    for (const print of this.prints.values()) {
      if (!meet(print.mark.box, area)) continue;
      if (print.age > STILL && !print.mark.window) this.copy(context, print);
      else drawMark(context, print.mark);
    }
    context.restore();
  }

  private copy(context: Context, { mark, strips }: Print): void {
    const { view } = this.pictures;
    const left = Math.max(0, mark.box[0]);
    const width = Math.min(view.width, mark.box[2]) - left;
    const bottom = Math.min(view.height, mark.box[3]);
    let top = Math.max(0, mark.box[1]);
    context.globalAlpha = 1;
    context.setTransform(1, 0, 0, 1, 0, 0);
    for (let i = 0; top < bottom && (i < strips.length || this.allowance > 0); i++) {
      const strip = strips[i] ?? this.stripOf(mark, [left, top, left + width, bottom]);
      strips[i] = strip;
      context.drawImage(strip, left, top);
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
    drawMark(contextOf(strip), { ...mark, m: [a, b, c, d, e - left, f - top] });
    this.allowance -= width * height;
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
