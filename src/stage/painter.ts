import { type Box, join, meet } from './box.ts';
import type { Clip } from './clip.ts';
import { type Context, drawMark, isSameMark, type Mark } from './draw.ts';
import { bytesOf, contextOf, type Pictures, type Source, type Surface } from './pictures.ts';

/** After so many pictures a thing counts as still: longer than anyone pauses between two breaths. */
const STILL = 72;

/** A mark as it stands on the canvas. */
interface Print {
  mark: Mark;
  /** Pictures in which it has looked like this. */
  age: number;
  /** The pixels of a still thing. Copying them is several times as fast as drawing it again. */
  pixels: Source | undefined;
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
        print = { mark, age: 0, pixels: undefined };
      }
      print.age++;
      this.prints.set(mark.clip, print);
    }
    for (const { mark } of before.values()) include(areas, mark.box);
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

  private copy(context: Context, print: Print): void {
    const { mark } = print;
    const { view } = this.pictures;
    const [left, top] = [Math.max(0, mark.box[0]), Math.max(0, mark.box[1])];
    if (!print.pixels) {
      const right = Math.min(view.width, mark.box[2]);
      const bottom = Math.min(view.height, mark.box[3]);
      const pixels = this.pictures.makeCanvas(right - left, bottom - top);
      const [a, b, c, d, e, f] = mark.m;
      drawMark(contextOf(pixels), { ...mark, m: [a, b, c, d, e - left, f - top] });
      print.pixels = pixels;
    }
    context.globalAlpha = 1;
    context.setTransform(1, 0, 0, 1, 0, 0);
    context.drawImage(print.pixels, left, top);
  }

  /** Bytes held by the pixels of still things. */
  get held(): number {
    let bytes = 0;
    for (const { pixels } of this.prints.values()) if (pixels) bytes += bytesOf(pixels);
    return bytes;
  }
}
