import type { Box } from './box.ts';
import type { Clip } from './clip.ts';
import { type Context, drawClip } from './draw.ts';
import { filterPixels } from './filter.ts';
import { type Matrix, multiply } from './matrix.ts';
import type { Filter } from './symbol.ts';

export type Source = CanvasImageSource & { readonly width: number; readonly height: number };
export type Surface = { width: number; height: number };

/** Makes a canvas: the page and Node.js each have their own way. */
export type MakeCanvas = (width: number, height: number) => Surface & Source;

interface Copy {
  image: Source;
  /** Width of `image` as a share of the natural width. */
  share: number;
  /** The scene, counted from the first, in which it was last drawn. */
  scene: number;
}

interface Picture {
  whole: Copy;
  extent: Box;
  copies: Copy[];
}

export const contextOf = (canvas: Surface): Context =>
  (canvas as HTMLCanvasElement).getContext('2d') as CanvasRenderingContext2D;

export const bytesOf = ({ width, height }: Source): number => width * height * 4;

const scaleOf = (m: Readonly<Matrix>) => Math.max(Math.hypot(m[0], m[1]), Math.hypot(m[2], m[3]));

/** Larger than it is drawn, but not so much that thin lines would flicker. */
const suits = ({ share }: Copy, scale: number) => share >= scale && share <= scale * 1.5;

/**
 * The loaded pictures. They are stored larger than they are drawn, so each is resampled once for
 * the screen, and that copy is drawn from then on.
 */
export class Pictures {
  private readonly pictures = new Map<string, Picture | undefined>();
  /** Clips stay with their copy while it suits them, so a breathing figure keeps its sharpness. */
  private chosen = new WeakMap<Clip, Copy>();
  private filtered = new WeakMap<Clip, Copy>();
  private scene = 0;
  private probe: Context | undefined;

  constructor(
    readonly makeCanvas: MakeCanvas,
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

  add(id: string, source: Source): void {
    this.pictures.set(id, {
      whole: { image: source, share: 1, scene: 0 },
      extent: [0, 0, source.width, source.height],
      copies: [],
    });
  }

  extentOf(id: string): Box | undefined {
    return this.picture(id)?.extent;
  }

  /** Device pixels of the visible canvas; what lies outside is not drawn. */
  view: Surface = { width: 800, height: 480 };

  draw(context: Context, clip: Clip, id: string, m: Readonly<Matrix>): void {
    const picture = this.picture(id);
    if (!picture) return;
    const copy = this.copyFor(clip, picture, scaleOf(m));
    copy.scene = this.scene;
    const up = 1 / copy.share;
    context.setTransform(m[0] * up, m[1] * up, m[2] * up, m[3] * up, m[4], m[5]);
    context.drawImage(copy.image, 0, 0);
  }

  private copyFor(clip: Clip, { whole, copies }: Picture, scale: number): Copy {
    if (scale >= 0.7) return whole;
    const chosen = this.chosen.get(clip);
    if (chosen && suits(chosen, scale)) return chosen;
    let copy = copies.find((copy) => suits(copy, scale));
    if (!copy) {
      // What has outgrown one copy is likely to go on growing.
      const share = scale * (chosen ? 1.4 : 1.1);
      copy = { image: this.shrink(whole.image, share), share, scene: this.scene };
      copies.push(copy);
    }
    this.chosen.set(clip, copy);
    return copy;
  }

  /** Halves step by step: one big step would skip pixels and break up thin lines. */
  private shrink(image: Source, share: number): Source {
    if (share < 0.5) return this.shrink(this.shrink(image, 0.5), 2 * share);
    const smaller = this.makeCanvas(
      Math.ceil(image.width * share),
      Math.ceil(image.height * share),
    );
    const pen = contextOf(smaller);
    pen.imageSmoothingQuality = 'high';
    pen.scale(share, share);
    pen.drawImage(image, 0, 0);
    return smaller;
  }

  /** A scene has gone. The next one may need the same copies; those of earlier ones are freed. */
  sweep(): void {
    for (const picture of this.pictures.values()) {
      if (picture) picture.copies = picture.copies.filter(({ scene }) => scene === this.scene);
    }
    this.scene++;
  }

  /** The browser has taken all canvases away. */
  forget(): void {
    this.chosen = new WeakMap();
    this.filtered = new WeakMap();
    for (const picture of this.pictures.values()) if (picture) picture.copies = [];
  }

  /** Whether the picture has anything but full transparency at its pixel (x, y). */
  isDrawn(id: string, x: number, y: number): boolean {
    const picture = this.picture(id);
    if (!picture) return false;
    const [, , width, height] = picture.extent;
    if (x < 0 || y < 0 || x >= width || y >= height) return false;
    this.probe ??= (this.makeCanvas(1, 1) as unknown as HTMLCanvasElement).getContext('2d', {
      willReadFrequently: true,
    }) as CanvasRenderingContext2D;
    this.probe.clearRect(0, 0, 1, 1);
    this.probe.drawImage(picture.whole.image, -Math.floor(x), -Math.floor(y));
    return (this.probe.getImageData(0, 0, 1, 1).data[3] as number) > 0;
  }

  /** A filtered child is rendered when first drawn, and moved as a picture afterwards. */
  drawFiltered(context: Context, clip: Clip, filter: Filter, m: Readonly<Matrix>): void {
    const [left, top, width, height] = filter.area;
    const scale = Math.min(2, scaleOf(m));
    let copy = this.filtered.get(clip);
    if (!copy || copy.share < scale / 1.5) {
      const image = this.makeCanvas(Math.ceil(width * scale), Math.ceil(height * scale));
      const pen = contextOf(image);
      const { view } = this;
      this.view = image;
      drawClip(pen, clip, [scale, 0, 0, scale, -left * scale, -top * scale], 1);
      this.view = view;
      filterPixels(pen, image.width, image.height, filter, scale);
      copy = { image, share: scale, scene: this.scene };
      this.filtered.set(clip, copy);
    }
    const up = 1 / copy.share;
    context.setTransform(...multiply(m, [up, 0, 0, up, left, top]));
    context.drawImage(copy.image, 0, 0);
  }

  /** Bytes held by resampled copies. */
  get held(): number {
    let bytes = 0;
    for (const picture of this.pictures.values()) {
      for (const { image } of picture?.copies ?? []) bytes += bytesOf(image);
    }
    return bytes;
  }
}
