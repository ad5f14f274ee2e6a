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

/** How a PNG begins. */
const PNG = 0x89504e47;

/** Decodes this part of a file, in shares of its sides, beside the ticks. */
async function decode(bytes: ArrayBuffer, part: Box): Promise<Ready> {
  // Not kept: a phone may end the process that holds it for the page.
  const file = new Blob([bytes]);
  const header = new DataView(bytes);
  // Only a PNG has clear edges, and some hosts make another kind of it.
  if (sizeOf(part) === 1 || header.getUint32(0) !== PNG) {
    return { image: await createImageBitmap(file), area: [0, 0, 1, 1] };
  }
  // Here it tells its width and height.
  const [columns, rows] = [header.getUint32(16), header.getUint32(20)];
  const [x, y] = [Math.floor(part[0] * columns), Math.floor(part[1] * rows)];
  const [w, h] = [Math.ceil(part[2] * columns) - x, Math.ceil(part[3] * rows) - y];
  const area = [x / columns, y / rows, (x + w) / columns, (y + h) / rows] as const;
  return { image: await createImageBitmap(file, x, y, w, h), area };
}

/** More at once would take the cores from the painting. */
const AT_ONCE = 2;

/** A decoding fails where memory is short. It is tried again after so many milliseconds. */
const PAUSE = 100;
/** After so many failures a scene goes on without the picture. */
const PATIENCE = 10;

/**
 * The pixels of the pictures that are wanted now: those of all would fill a phone's memory. What a
 * phone takes away of them comes back from here alone.
 */
export class Decoded {
  private readonly decoders = new Map<string, () => Promise<Ready>>();
  private readonly ready = new Map<string, Ready>();
  private readonly underWay = new Set<string>();
  private wanted = new Set<string>();
  private readonly failures = new Map<string, number>();
  /** How often all pixels have been lost. */
  private losses = 0;
  /** A picture that is not clear at its middle. */
  private witness = '';

  /** `hasMiddle`: whether they show anything there. `paintAnew`: what is painted lacks something. */
  constructor(
    private readonly bin: Bin,
    private readonly hasMiddle: (pixels: Pixels) => boolean,
    private readonly paintAnew: () => void,
  ) {}

  add(id: string, bytes: ArrayBuffer, part: Box): void {
    this.decoders.set(id, () => decode(bytes, part));
  }

  get(id: string): Pixels | undefined {
    return this.ready.get(id);
  }

  /** Gets it before all others. True if a scene need not wait for it any more. */
  obtain(id: string): boolean {
    const decode = this.decoders.get(id);
    if (!decode || this.ready.has(id)) return true;
    this.wanted.add(id);
    if (!this.underWay.has(id)) void this.take(id, decode);
    return this.isGivenUp(id);
  }

  /** Decodes these in their order, and lets all others go. */
  keepOnly(ids: Iterable<string>): void {
    this.wanted = new Set(ids);
    for (const [id, { image }] of this.ready) {
      if (this.wanted.has(id)) continue;
      this.bin.add(bytesOf(image), () => image.close());
      this.ready.delete(id);
    }
    if (!this.ready.has(this.witness)) this.look();
    this.goOn();
  }

  /** Decodes this one too, after those that are wanted already. */
  want(id: string): void {
    if (this.wanted.has(id) || !this.decoders.has(id)) return;
    this.wanted.add(id);
    this.goOn();
  }

  private isGivenUp(id: string): boolean {
    return (this.failures.get(id) ?? 0) >= PATIENCE;
  }

  private goOn(): void {
    for (const id of this.wanted) {
      if (this.underWay.size >= AT_ONCE) return;
      const decode = this.decoders.get(id);
      if (decode && !this.ready.has(id) && !this.underWay.has(id)) void this.take(id, decode);
    }
  }

  /**
   * A phone that ends its graphics process empties all pixels at once, and tells nobody. So one
   * picture is looked at now and then. If it has gone, all that are wanted are decoded anew.
   */
  look(): void {
    const witness = this.ready.get(this.witness);
    if (!witness) {
      const found = [...this.ready].find(([, pixels]) => this.hasMiddle(pixels));
      if (found) [this.witness] = found;
    } else if ([1, 2, 3].every(() => !this.hasMiddle(witness))) {
      // Some browsers make pixels up, to guard their user: one look in 256 finds nothing.
      this.losses++;
      for (const { image } of this.ready.values()) image.close();
      this.ready.clear();
      this.goOn();
      this.paintAnew();
    }
  }

  private async take(id: string, decode: () => Promise<Ready>): Promise<void> {
    this.underWay.add(id);
    const { losses } = this;
    try {
      const pixels = await decode();
      this.bin.makeRoomFor(bytesOf(pixels.image));
      if (this.wanted.has(id) && losses === this.losses) this.ready.set(id, pixels);
      else pixels.image.close();
      if (this.isGivenUp(id)) this.paintAnew();
      this.failures.delete(id);
      if (!this.ready.has(this.witness)) this.look();
    } catch (error) {
      const failures = 1 + (this.failures.get(id) ?? 0);
      this.failures.set(id, failures);
      if (failures === PATIENCE) console.error(`picture ${id} cannot be decoded`, error);
      // A scene that shows it asks for it again on each tick.
      this.wanted.delete(id);
      await new Promise((done) => setTimeout(done, PAUSE));
    }
    this.underWay.delete(id);
    this.goOn();
  }

  get isBusy(): boolean {
    return this.underWay.size > 0;
  }

  get all(): ReadonlyMap<string, Pixels> {
    return this.ready;
  }
}
