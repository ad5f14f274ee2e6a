import type { Clip } from './clip.ts';
import { type Context, drawClip } from './draw.ts';
import { filterPixels } from './filter.ts';
import { type Matrix, multiply } from './matrix.ts';
import type { Filter } from './symbol.ts';

export type Source = CanvasImageSource & { readonly width: number; readonly height: number };
export type Surface = { width: number; height: number };

/** Makes a canvas: the page and Node.js each have their own way. */
export type MakeCanvas = (width: number, height: number) => Surface & Source;

interface Ready {
  image: Source;
  /** Width of `image` as a share of the natural width. */
  share: number;
}

const contextOf = (canvas: Surface): Context =>
  (canvas as HTMLCanvasElement).getContext('2d') as CanvasRenderingContext2D;

/**
 * The loaded pictures. They are stored larger than they are drawn, so each is resampled once for
 * the screen, at the largest size at which it has been shown, and that copy is drawn from then on.
 */
export class Pictures {
  private readonly sources = new Map<string, Source>();
  private readonly ready = new Map<string, Ready>();
  private readonly filtered = new WeakMap<Clip, Ready>();
  private readonly missing = new Set<string>();
  private probe: Context | undefined;

  constructor(
    private readonly makeCanvas: MakeCanvas,
    private readonly complain: (message: string) => void,
  ) {}

  /** Fetches a picture when it is first drawn, where not all are loaded beforehand. */
  load: ((id: string) => Source | undefined) | undefined;

  private source(id: string): Source | undefined {
    const known = this.sources.get(id);
    if (known || this.missing.has(id)) return known;
    const loaded = this.load?.(id);
    if (loaded) this.sources.set(id, loaded);
    else {
      this.missing.add(id);
      this.complain(`picture ${id} is not loaded`);
    }
    return loaded;
  }

  add(id: string, image: Source): void {
    this.sources.set(id, image);
    this.ready.delete(id);
  }

  /** Device pixels of the visible canvas; what lies outside is not drawn. */
  view: Surface = { width: 800, height: 480 };

  draw(context: Context, id: string, m: Readonly<Matrix>): void {
    const source = this.source(id);
    if (!source) return;
    const { width, height } = source;
    if (!this.inView(m, width, height)) return;
    const scale = Math.max(Math.hypot(m[0], m[1]), Math.hypot(m[2], m[3]));
    const ready = this.fit(id, source, scale);
    const up = 1 / ready.share;
    context.setTransform(m[0] * up, m[1] * up, m[2] * up, m[3] * up, m[4], m[5]);
    context.drawImage(ready.image, 0, 0, width * ready.share, height * ready.share);
  }

  private inView(m: Readonly<Matrix>, width: number, height: number): boolean {
    const ax = m[0] * width;
    const cx = m[2] * height;
    const left = m[4] + Math.min(0, ax, cx, ax + cx);
    const right = m[4] + Math.max(0, ax, cx, ax + cx);
    if (right <= 0 || left >= this.view.width) return false;
    const by = m[1] * width;
    const dy = m[3] * height;
    const top = m[5] + Math.min(0, by, dy, by + dy);
    const bottom = m[5] + Math.max(0, by, dy, by + dy);
    return bottom > 0 && top < this.view.height;
  }

  private fit(id: string, source: Source, scale: number): Ready {
    const known = this.ready.get(id);
    if (known && (known.share >= scale || known.share === 1)) return known;
    // A little more than is needed now, so that a breathing figure does not resample on every tick.
    const share = scale >= 0.7 ? 1 : Math.min(1, scale * 1.15);
    const ready = share === 1 ? { image: source, share } : this.shrink(source, share);
    this.ready.set(id, ready);
    return ready;
  }

  /** Halves step by step: one big step would skip pixels and make thin lines flicker. */
  private shrink(source: Source, share: number): Ready {
    const width = Math.max(1, Math.ceil(source.width * share));
    const height = Math.max(1, Math.ceil(source.height * share));
    let image: Source = source;
    let w = source.width;
    let h = source.height;
    while (w > 2 * width) {
      const half = this.makeCanvas(Math.ceil(w / 2), Math.ceil(h / 2));
      const pen = contextOf(half);
      pen.imageSmoothingQuality = 'high';
      pen.drawImage(image, 0, 0, w, h, 0, 0, half.width, half.height);
      image = half;
      w = half.width;
      h = half.height;
    }
    const last = this.makeCanvas(width, height);
    const pen = contextOf(last);
    pen.imageSmoothingQuality = 'high';
    pen.drawImage(image, 0, 0, w, h, 0, 0, source.width * share, source.height * share);
    return { image: last, share };
  }

  /** Whether the picture has anything but full transparency at its pixel (x, y). */
  isDrawn(id: string, x: number, y: number): boolean {
    const source = this.source(id);
    if (!source || x < 0 || y < 0 || x >= source.width || y >= source.height) return false;
    this.probe ??= (this.makeCanvas(1, 1) as unknown as HTMLCanvasElement).getContext('2d', {
      willReadFrequently: true,
    }) as CanvasRenderingContext2D;
    this.probe.clearRect(0, 0, 1, 1);
    this.probe.drawImage(source, -Math.floor(x), -Math.floor(y));
    return (this.probe.getImageData(0, 0, 1, 1).data[3] as number) > 0;
  }

  /** A filtered child is rendered once, when first drawn, and moved as a picture afterwards. */
  drawFiltered(
    context: Context,
    clip: Clip,
    filter: Filter,
    m: Readonly<Matrix>,
    alpha: number,
  ): void {
    const [left, top, width, height] = filter.area;
    let ready = this.filtered.get(clip);
    if (!ready) {
      const share = Math.min(2, Math.max(Math.hypot(m[0], m[1]), Math.hypot(m[2], m[3])));
      const canvas = this.makeCanvas(Math.ceil(width * share), Math.ceil(height * share));
      const pen = contextOf(canvas);
      const view = this.view;
      this.view = canvas;
      drawClip(pen, clip, [share, 0, 0, share, -left * share, -top * share], 1);
      this.view = view;
      filterPixels(pen, canvas.width, canvas.height, filter, share);
      ready = { image: canvas, share };
      this.filtered.set(clip, ready);
    }
    const up = 1 / ready.share;
    const place = multiply(m, [up, 0, 0, up, left, top]);
    context.globalAlpha = alpha;
    context.setTransform(...place);
    context.drawImage(ready.image, 0, 0);
  }

  /** Bytes held by resampled copies. */
  get held(): number {
    let bytes = 0;
    for (const { image } of this.ready.values()) bytes += image.width * image.height * 4;
    return bytes;
  }
}
