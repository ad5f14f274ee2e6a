import type { Context } from './canvas.ts';
import type { Filter } from './layer.ts';

/** A running mean over one colour of a row or a column, which `line` holds meanwhile. */
function soften(
  data: Uint8ClampedArray,
  line: Uint8Array,
  [start, stride, count]: readonly [number, number, number],
  radius: number,
): void {
  const size = 2 * radius + 1;
  for (let i = 0; i < count; i++) line[i] = data[start + i * stride] as number;
  let sum = 0;
  for (let i = 0; i < Math.min(radius, count); i++) sum += line[i] as number;
  for (let i = 0; i < count; i++) {
    if (i + radius < count) sum += line[i + radius] as number;
    data[start + i * stride] = sum / size;
    if (i >= radius) sum -= line[i - radius] as number;
  }
}

/** Multiplies the colours by their opacity, or with `back` divides them by it. */
function weigh(data: Uint8ClampedArray, back: boolean): void {
  for (let i = 0; i < data.length; i += 4) {
    const alpha = data[i + 3] as number;
    const factor = back && alpha > 0 ? 255 / alpha : alpha / 255;
    for (let c = i; c < i + 3; c++) data[c] = (data[c] as number) * factor;
  }
}

/** Rows then columns, three passes each: close to a Gaussian of the radius. */
function blur({ data, width, height }: ImageData, radius: number): void {
  const line = new Uint8Array(Math.max(width, height));
  // So that the edge does not darken.
  weigh(data, false);
  for (let pass = 0; pass < 3; pass++) {
    for (let c = 0; c < 4; c++) {
      for (let y = 0; y < height; y++) soften(data, line, [y * width * 4 + c, 4, width], radius);
      for (let x = 0; x < width; x++) soften(data, line, [x * 4 + c, width * 4, height], radius);
    }
  }
  weigh(data, true);
}

type Table = Uint8ClampedArray;

function tint({ data }: ImageData, colour: NonNullable<Filter['colour']>): void {
  // What each value of a channel becomes: looking it up is several times as fast as reckoning it.
  const [red, green, blue, alpha] = [0, 2, 4, 6].map((at) =>
    Uint8ClampedArray.from(
      { length: 256 },
      (_, value) => value * (colour[at] as number) + (colour[at + 1] as number),
    ),
  ) as [Table, Table, Table, Table];
  const bytes = new Uint8Array(data.buffer, data.byteOffset, data.length);
  for (let i = 0; i < bytes.length; i += 4) {
    if (bytes[i + 3] === 0) continue;
    bytes[i] = red[bytes[i] as number] as number;
    bytes[i + 1] = green[bytes[i + 1] as number] as number;
    bytes[i + 2] = blue[bytes[i + 2] as number] as number;
    bytes[i + 3] = alpha[bytes[i + 3] as number] as number;
  }
}

function adjust({ data }: ImageData, by: NonNullable<Filter['adjust']>): void {
  const [brightness, contrast, saturation, hue] = by;
  const c = 1 + contrast / 100;
  const s = 1 + saturation / 100;
  const lift = 127 * (1 - c) + brightness;
  const angle = (hue * Math.PI) / 180;
  const [cos, sin] = [Math.cos(angle), Math.sin(angle) / Math.sqrt(3)];
  for (let i = 0; i < data.length; i += 4) {
    if (data[i + 3] === 0) continue;
    const r = data[i] as number;
    const g = data[i + 1] as number;
    const b = data[i + 2] as number;
    const grey = 0.3086 * r + 0.6094 * g + 0.082 * b;
    const u = grey + (r - grey) * s;
    const v = grey + (g - grey) * s;
    const w = grey + (b - grey) * s;
    // The hue turns about the axis of the greys.
    const mean = (u + v + w) / 3;
    data[i] = (mean + (u - mean) * cos + (w - v) * sin) * c + lift;
    data[i + 1] = (mean + (v - mean) * cos + (u - w) * sin) * c + lift;
    data[i + 2] = (mean + (w - mean) * cos + (v - u) * sin) * c + lift;
  }
}

export function filterPixels(
  context: Context,
  width: number,
  height: number,
  filter: Filter,
  share: number,
): void {
  if (!filter.colour && !filter.adjust && !filter.blur) return;
  const image = context.getImageData(0, 0, width, height);
  if (filter.colour) tint(image, filter.colour);
  if (filter.adjust) adjust(image, filter.adjust);
  if (filter.blur) blur(image, Math.max(1, Math.round((filter.blur * share) / 2)));
  context.putImageData(image, 0, 0);
}
