import { type Bin, bytesOf } from './bin.ts';
import type { Box } from './box.ts';
import type { Source } from './pictures.ts';

/** Decodes this part of a picture's file beside the ticks. */
export type Decode = (x: number, y: number, width: number, height: number) => Promise<ImageBitmap>;

/** Pixels of a picture. */
export interface Pixels {
  readonly image: Source;
  /** What they show of it, as shares of its sides. */
  readonly area: Box;
}

interface Ready extends Pixels {
  readonly image: ImageBitmap;
}

/** More at once would take the cores from the painting. */
const AT_ONCE = 2;

/** The pixels of the pictures that are wanted now: those of all would fill a phone's memory. */
export class Decoded {
  private readonly decoders = new Map<string, () => Promise<Ready>>();
  private readonly ready = new Map<string, Ready>();
  private readonly underWay = new Set<string>();
  private wanted = new Set<string>();

  constructor(private readonly bin: Bin) {}

  add(id: string, decode: () => Promise<ImageBitmap>, area: Box): void {
    this.decoders.set(id, async () => ({ image: await decode(), area }));
  }

  get(id: string): Pixels | undefined {
    return this.ready.get(id);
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
      this.bin.makeRoomFor(bytesOf(pixels.image));
      if (this.wanted.has(id)) this.ready.set(id, pixels);
      else pixels.image.close();
    } catch {
      // It is still drawn: the browser decodes it then, on the tick.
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
