import type { Context } from './draw.ts';
import type { Filter } from './symbol.ts';

/** Rows then columns, three passes each: close to a Gaussian of the radius. */
function blur(data: Uint8ClampedArray, width: number, height: number, radius: number): void {
  const line = new Float32Array(Math.max(width, height) * 4);
  const pass = (start: number, stride: number, count: number) => {
    const sum = [0, 0, 0, 0];
    const size = 2 * radius + 1;
    const at = (i: number, c: number) =>
      i < 0 || i >= count ? 0 : (data[start + i * stride + c] as number);
    for (let c = 0; c < 4; c++) {
      sum[c] = 0;
      for (let i = -radius; i <= radius; i++) sum[c] = (sum[c] as number) + at(i, c);
      for (let i = 0; i < count; i++) {
        line[i * 4 + c] = (sum[c] as number) / size;
        sum[c] = (sum[c] as number) + at(i + radius + 1, c) - at(i - radius, c);
      }
    }
    for (let i = 0; i < count; i++) {
      for (let c = 0; c < 4; c++) data[start + i * stride + c] = line[i * 4 + c] as number;
    }
  };
  for (let n = 0; n < 3; n++) {
    for (let y = 0; y < height; y++) pass(y * width * 4, 4, width);
    for (let x = 0; x < width; x++) pass(x * 4, width * 4, height);
  }
}

/** Rows of a 3 x 4 matrix: factors of red, green and blue, and an offset. */
function adjustment([brightness, contrast, saturation, hue]: readonly [
  number,
  number,
  number,
  number,
]): (r: number, g: number, b: number) => [number, number, number] {
  const c = 1 + contrast / 100;
  const s = 1 + saturation / 100;
  const angle = (hue * Math.PI) / 180;
  const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
  return (r, g, b) => {
    const grey = 0.3086 * r + 0.6094 * g + 0.082 * b;
    const u = grey + (r - grey) * s;
    const v = grey + (g - grey) * s;
    const w = grey + (b - grey) * s;
    const mean = (u + v + w) / 3;
    const turn = (p: number, q: number, o: number) =>
      mean + (p - mean) * cos + ((q - o) / Math.sqrt(3)) * sin;
    const lift = (value: number) => (value - 127) * c + 127 + brightness;
    return [lift(turn(u, w, v)), lift(turn(v, u, w)), lift(turn(w, v, u))];
  };
}

export function filterPixels(
  context: Context,
  width: number,
  height: number,
  filter: Filter,
  share: number,
): void {
  const image = context.getImageData(0, 0, width, height);
  const { data } = image;
  if (filter.colour) {
    const k = filter.colour;
    for (let i = 0; i < data.length; i++) {
      if (data[i - (i % 4) + 3] === 0) continue;
      data[i] = (data[i] as number) * (k[(i % 4) * 2] as number) + (k[(i % 4) * 2 + 1] as number);
    }
  }
  if (filter.adjust) {
    const adjust = adjustment(filter.adjust);
    for (let i = 0; i < data.length; i += 4) {
      const [r, g, b] = adjust(data[i] as number, data[i + 1] as number, data[i + 2] as number);
      data[i] = r;
      data[i + 1] = g;
      data[i + 2] = b;
    }
  }
  if (filter.blur) {
    // Colours weighted by opacity, so that the edge does not darken.
    for (let i = 0; i < data.length; i += 4) {
      const a = (data[i + 3] as number) / 255;
      for (let c = 0; c < 3; c++) data[i + c] = (data[i + c] as number) * a;
    }
    blur(data, width, height, Math.max(1, Math.round((filter.blur * share) / 2)));
    for (let i = 0; i < data.length; i += 4) {
      const a = (data[i + 3] as number) / 255;
      if (a > 0) for (let c = 0; c < 3; c++) data[i + c] = (data[i + c] as number) / a;
    }
  }
  context.putImageData(image, 0, 0);
}
