import { type Bin, bytesOf } from './bin.ts';
import { type Box, sizeOf } from './box.ts';
import type { Source } from './canvas.ts';

/** Pixels of a picture. */
export interface Pixels {
  readonly image: Source;
  /** What they show of it, as shares of its sides. */
  readonly area: Box;
}

interface Ready extends Pixels {
  readonly image: ImageBitmap;
}

/** Decodes this part of a file, in shares of its sides, beside the ticks. */
async function decode(file: Blob, part: Box): Promise<Ready> {
  if (sizeOf(part) === 1) return { image: await createImageBitmap(file), area: part };
  // Only a PNG has clear edges. Here it tells its width and height.
  const header = new DataView(await file.slice(16, 24).arrayBuffer());
  const [columns, rows] = [header.getUint32(0), header.getUint32(4)];
  const [x, y] = [Math.floor(part[0] * columns), Math.floor(part[1] * rows)];
  const [w, h] = [Math.ceil(part[2] * columns) - x, Math.ceil(part[3] * rows) - y];
  const area = [x / columns, y / rows, (x + w) / columns, (y + h) / rows] as const;
  return { image: await createImageBitmap(file, x, y, w, h), area };
}

/** More at once would take the cores from the painting. */
const AT_ONCE = 2;

/** The pixels of the pictures that are wanted now: those of all would fill a phone's memory. */
export class Decoded {
  private readonly decoders = new Map<string, () => Promise<Ready>>();
  private readonly ready = new Map<string, Ready>();
  private readonly underWay = new Set<string>();
  private wanted = new Set<string>();
  private readonly failed = new Set<string>();

  constructor(private readonly bin: Bin) {}

  add(id: string, file: Blob, part: Box): void {
    this.decoders.set(id, () => decode(file, part));
  }

  get(id: string): Pixels | undefined {
    return this.ready.get(id);
  }

  /** Whether it can be shown. If a scene has to wait for it, it waits for no others. */
  isReady(id: string): boolean {
    const decode = this.decoders.get(id);
    if (!decode || this.ready.has(id)) return true;
    this.wanted.add(id);
    if (!this.underWay.has(id)) void this.take(id, decode);
    return this.failed.has(id);
  }

  /** Decodes these in their order, and lets all others go. */
  keepOnly(ids: Iterable<string>): void {
    this.wanted = new Set(ids);
    for (const [id, { image }] of this.ready) {
      if (this.wanted.has(id)) continue;
      this.bin.add(bytesOf(image), () => image.close());
      this.ready.delete(id);
    }
    this.goOn();
  }

  /** Decodes this one too, after those that are wanted already. */
  want(id: string): void {
    if (this.wanted.has(id) || !this.decoders.has(id)) return;
    this.wanted.add(id);
    this.goOn();
  }

  private goOn(): void {
    for (const id of this.wanted) {
      if (this.underWay.size >= AT_ONCE) return;
      const decode = this.decoders.get(id);
      if (decode && !this.ready.has(id) && !this.underWay.has(id)) void this.take(id, decode);
    }
  }

  private async take(id: string, decode: () => Promise<Ready>): Promise<void> {
    this.underWay.add(id);
    try {
      const pixels = await decode();
      this.failed.delete(id);
      this.bin.makeRoomFor(bytesOf(pixels.image));
      if (this.wanted.has(id)) this.ready.set(id, pixels);
      else pixels.image.close();
    } catch (error) {
      // For want of memory, say. The scene goes on without it, and asks for it again on each tick.
      if (!this.failed.has(id)) console.error(`picture ${id} cannot be decoded`, error);
      this.failed.add(id);
      this.wanted.delete(id);
    }
    this.underWay.delete(id);
    this.goOn();
  }

  get isBusy(): boolean {
    return this.underWay.size > 0;
  }

  get all(): Iterable<Pixels> {
    return this.ready.values();
  }
}
