import { Bin, bytesOf } from './bin.ts';
import { type Box, join } from './box.ts';
import { type Context, type MakeCanvas, penOn, type Source, type Surface } from './canvas.ts';
import { Decoded, type Pixels } from './decoded.ts';
import { filterPixels } from './filter.ts';
import type { Filter } from './layer.ts';
import { type Matrix, multiply } from './matrix.ts';

/** What the library knows of pictures. */
export interface PictureSource {
  /** Pixel size of a picture, or nothing if the name is no picture's. */
  pictureSize(name: string): readonly [width: number, height: number] | undefined;
  /** Of a picture that is mostly clear: boxes that hold all the rest, as shares of its sides. */
  inkOf?(name: string): readonly Box[] | undefined;
}

/** Whatever stays with its copy of a picture: a clip. */
type Holder = object;

interface Copy extends Pixels {
  /** Pixels of `image` for each pixel of the picture's size in the library. */
  share: number;
  /** The scene, counted from the first, in which it was last drawn. */
  scene: number;
}

/** A clip's frame as a filter shows it. All clips of that symbol share it. */
interface Filtered {
  image: Source;
  /** Pixels of `image` for each of the clip's points. */
  share: number;
  filter: Filter;
  timeline: object;
  frame: number;
}

interface Picture {
  /** Only of one that does not come from a file. */
  whole: Pixels | undefined;
  /** By its size in the library, in which clips place it. */
  size: readonly [width: number, height: number];
  /** The parts that are drawn, as shares of its sides, and the box about them all by its size. */
  ink: readonly Box[];
  extent: Box;
  copies: Copy[];
}

const ALL_OVER: Box = [0, 0, 1, 1];

/** A canvas that is only dropped keeps its pixels until the browser next tidies up. */
function release(canvas: Surface): void {
  canvas.width = canvas.height = 1;
}

const scaleOf = (m: Readonly<Matrix>) =>
  Math.sqrt(Math.max(m[0] ** 2 + m[1] ** 2, m[2] ** 2 + m[3] ** 2));

/** Larger than it is drawn, but not so much that thin lines would flicker. */
const suits = ({ share }: Copy, scale: number) => share >= scale && share <= scale * 1.5;

/**
 * The loaded pictures. One whose file is much larger than it is drawn is resampled once for the
 * screen, and that copy is drawn from then on.
 */
export class Pictures {
  private readonly pictures = new Map<string, Picture | undefined>();
  readonly bin = new Bin();
  readonly decoded = new Decoded(
    this.bin,
    ({ image }) => this.isInked(image, image.width / 2, image.height / 2),
    () => this.forget(),
  );
  /** What has been painted lacks something, or is gone: it is painted anew on the next tick. */
  isOutdated = false;
  /** Clips stay with their copy while it suits them, so a breathing figure keeps its sharpness. */
  private chosen = new WeakMap<Holder, Copy>();
  private filtered: Filtered[] = [];
  private scene = 0;
  private probe: Context | null = null;

  constructor(
    private readonly makeCanvas: MakeCanvas,
    private readonly symbols: PictureSource,
    private readonly complain: (message: string) => void,
  ) {}

  /** Fetches a picture when it is first drawn, where not all are loaded beforehand. */
  load: ((id: string) => Source | undefined) | undefined;

  private picture(id: string): Picture | undefined {
    if (!this.pictures.has(id)) {
      const source = this.load?.(id);
      if (source) this.add(id, source);
      else {
        this.pictures.set(id, undefined);
        this.complain(`picture ${id} is not loaded`);
      }
    }
    return this.pictures.get(id);
  }

  /** By its pixels, or by its file's bytes, which have pixels only while they are wanted. */
  add(id: string, source: Source | ArrayBuffer): void {
    const whole = source instanceof ArrayBuffer ? undefined : { image: source, area: ALL_OVER };
    const own = whole?.image ?? { width: 0, height: 0 };
    const [width, height] = this.symbols.pictureSize(id) ?? [own.width, own.height];
    const ink = this.symbols.inkOf?.(id) ?? [ALL_OVER];
    const part = ink.reduce(join);
    const [left, top, right, bottom] = part;
    const extent = [left * width, top * height, right * width, bottom * height] as const;
    this.pictures.set(id, { whole, size: [width, height], ink, extent, copies: [] });
    // What is clear all along an edge is not kept.
    if (source instanceof ArrayBuffer) this.decoded.add(id, source, part);
  }

  extentOf(id: string): Box | undefined {
    return this.picture(id)?.extent;
  }

  draw(context: Context, clip: Holder, id: string, m: Readonly<Matrix>): void {
    const picture = this.picture(id);
    if (!picture) return;
    const width = picture.size[0];
    const height = picture.size[1];
    const scale = scaleOf(m);
    const whole = this.decoded.get(id) ?? picture.whole;
    if (!whole) return;
    const isSmall = scale * width * (whole.area[2] - whole.area[0]) < whole.image.width / 2;
    const { image, area } = isSmall ? this.copyFor(clip, picture, whole, scale) : whole;
    context.setTransform(...(m as Matrix));
    const left = area[0] * width;
    const top = area[1] * height;
    const across = area[2] * width - left;
    const down = area[3] * height - top;
    if (picture.ink.length === 1) {
      context.drawImage(image, left, top, across, down);
      return;
    }
    for (const ink of picture.ink) {
      const x = ink[0] * width;
      const y = ink[1] * height;
      const w = ink[2] * width - x;
      const h = ink[3] * height - y;
      // Pixels of the image for each point of the picture.
      const columns = image.width / across;
      const rows = image.height / down;
      const column = (x - left) * columns;
      context.drawImage(image, column, (y - top) * rows, w * columns, h * rows, x, y, w, h);
    }
  }

  private copyFor(clip: Holder, { size, copies }: Picture, whole: Pixels, scale: number): Pixels {
    const chosen = this.chosen.get(clip);
    let copy = chosen && suits(chosen, scale) ? chosen : copies.find((copy) => suits(copy, scale));
    if (!copy) {
      // What has outgrown one copy is likely to go on growing.
      const share = scale * (chosen ? 1.4 : 1.1);
      const { image, area } = whole;
      const width = Math.ceil(size[0] * (area[2] - area[0]) * share);
      const height = Math.ceil(size[1] * (area[3] - area[1]) * share);
      const small = this.shrink(image, width, height);
      if (!small) return whole;
      copy = { image: small, area, share, scene: this.scene };
      copies.push(copy);
    }
    copy.scene = this.scene;
    this.chosen.set(clip, copy);
    return copy;
  }

  /**
   * A new canvas, to keep something that has been painted. A phone that is short of memory gives
   * none: then the thing itself is painted, and on the next tick there is another try.
   */
  newPen(width: number, height: number): Context | null {
    const pen = penOn(this.makeCanvas(width, height));
    this.isOutdated ||= !pen;
    return pen;
  }

  /** Halves step by step: one big step would skip pixels and break up thin lines. */
  private shrink(image: Source, width: number, height: number): Source | undefined {
    const isNear = image.width <= 2 * width;
    const pen = isNear
      ? this.newPen(width, height)
      : this.newPen(Math.ceil(image.width / 2), Math.ceil(image.height / 2));
    if (!pen) return undefined;
    const smaller = pen.canvas;
    pen.drawImage(image, 0, 0, smaller.width, smaller.height);
    if (isNear) return smaller;
    const smallest = this.shrink(smaller, width, height);
    release(smaller);
    return smallest;
  }

  discard(canvas: Source): void {
    this.bin.add(bytesOf(canvas), () => release(canvas));
  }

  /** A scene has gone. The next one may need the same copies; those of earlier ones are freed. */
  sweep(): void {
    this.freeBefore(this.scene++);
  }

  /** What has been painted may be gone, and all copies with it. */
  forget(): void {
    this.isOutdated = true;
    this.freeBefore(Number.POSITIVE_INFINITY);
  }

  private freeBefore(scene: number): void {
    for (const picture of this.pictures.values()) {
      if (!picture) continue;
      for (const copy of picture.copies) if (copy.scene < scene) this.discard(copy.image);
      picture.copies = picture.copies.filter((copy) => copy.scene >= scene);
    }
    for (const { image } of this.filtered) this.discard(image);
    this.filtered = [];
    this.chosen = new WeakMap();
  }

  /** Whether the picture has anything but full transparency at its own point (x, y). */
  isDrawn(id: string, x: number, y: number): boolean {
    const picture = this.picture(id);
    if (!picture) return false;
    const [width, height] = picture.size;
    if (x < 0 || y < 0 || x >= width || y >= height) return false;
    const whole = this.decoded.get(id) ?? picture.whole;
    if (!whole) return false;
    const { image, area } = whole;
    const column = ((x / width - area[0]) / (area[2] - area[0])) * image.width;
    const row = ((y / height - area[1]) / (area[3] - area[1])) * image.height;
    return this.isInked(image, column, row);
  }

  private isInked(image: Source, column: number, row: number): boolean {
    this.probe ??= penOn(this.makeCanvas(1, 1), { willReadFrequently: true });
    // Then a press counts wherever a picture lies.
    if (!this.probe) return true;
    this.probe.clearRect(0, 0, 1, 1);
    this.probe.drawImage(image, -Math.floor(column), -Math.floor(row));
    try {
      return (this.probe.getImageData(0, 0, 1, 1).data[3] as number) > 0;
    } catch {
      // A browser that has just lost its pixels may have none to show.
      return false;
    }
  }

  /** A filtered child is rendered when first drawn, and moved as a picture afterwards. */
  drawFiltered(
    context: Context,
    { timeline, frame }: { readonly timeline: object; readonly frame: number },
    filter: Filter,
    m: Readonly<Matrix>,
    render: (context: Context, m: Readonly<Matrix>) => void,
  ): void {
    const [left, top, width, height] = filter.area;
    const scale = Math.min(filter.blur ? 2 : 3, scaleOf(m));
    let copy = this.filtered.find(
      (one) =>
        one.filter === filter &&
        one.timeline === timeline &&
        one.frame === frame &&
        one.share >= scale / 1.5,
    );
    if (!copy) {
      const pen = this.newPen(Math.ceil(width * scale), Math.ceil(height * scale));
      if (!pen) {
        render(context, m);
        return;
      }
      render(pen, [scale, 0, 0, scale, -left * scale, -top * scale]);
      filterPixels(pen, pen.canvas.width, pen.canvas.height, filter, scale);
      copy = { image: pen.canvas, share: scale, filter, timeline, frame };
      this.filtered.push(copy);
    }
    const up = 1 / copy.share;
    context.setTransform(...multiply(m, [up, 0, 0, up, left, top]));
    context.drawImage(copy.image, 0, 0);
  }

  /** Bytes held by decoded pictures and resampled copies. */
  get held(): number {
    let bytes = 0;
    for (const { image } of this.decoded.all.values()) bytes += bytesOf(image);
    for (const { image } of this.filtered) bytes += bytesOf(image);
    for (const picture of this.pictures.values()) {
      for (const { image } of picture?.copies ?? []) bytes += bytesOf(image);
    }
    return bytes;
  }
}
