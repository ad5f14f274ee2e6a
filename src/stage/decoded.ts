import { type Bin, bytesOf } from './bin.ts';

/** Decodes a picture's file beside the ticks. */
export type Decode = () => Promise<ImageBitmap>;

/** More at once would take the cores from the painting. */
const AT_ONCE = 2;

/** The pixels of the pictures that are wanted now: those of all would fill a phone's memory. */
export class Decoded {
  private readonly decoders = new Map<string, Decode>();
  private readonly ready = new Map<string, ImageBitmap>();
  private readonly underWay = new Set<string>();
  private wanted = new Set<string>();

  constructor(private readonly bin: Bin) {}

  add(id: string, decode: Decode): void {
    this.decoders.set(id, decode);
  }

  get(id: string): ImageBitmap | undefined {
    return this.ready.get(id);
  }

  /** Decodes these in their order, and lets all others go. */
  keepOnly(ids: Iterable<string>): void {
    this.wanted = new Set(ids);
    for (const [id, bitmap] of this.ready) {
      if (this.wanted.has(id)) continue;
      this.bin.add(bytesOf(bitmap), () => bitmap.close());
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

  private async take(id: string, decode: Decode): Promise<void> {
    this.underWay.add(id);
    try {
      const bitmap = await decode();
      this.bin.makeRoomFor(bytesOf(bitmap));
      if (this.wanted.has(id)) this.ready.set(id, bitmap);
      else bitmap.close();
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

  get all(): Iterable<ImageBitmap> {
    return this.ready.values();
  }
}
