/** A Fourier transform of one fixed size (a power of two), in place. */
export class Fourier {
  private readonly cos: Float64Array;
  private readonly sin: Float64Array;
  private readonly order: Uint32Array;

  constructor(readonly size: number) {
    const half = size / 2;
    this.cos = Float64Array.from({ length: half }, (_, i) => Math.cos((2 * Math.PI * i) / size));
    this.sin = Float64Array.from({ length: half }, (_, i) => Math.sin((2 * Math.PI * i) / size));
    this.order = new Uint32Array(size);
    for (let i = 1; i < size; i++) {
      this.order[i] = (this.order[i >> 1] >> 1) | (i & 1 ? half : 0);
    }
  }

  forward(re: Float64Array, im: Float64Array): void {
    this.turn(re, im);
  }

  /** The way back, scaled so that forward and back give the start again. */
  inverse(re: Float64Array, im: Float64Array): void {
    this.turn(im, re);
    for (let i = 0; i < this.size; i++) {
      re[i] /= this.size;
      im[i] /= this.size;
    }
  }

  private turn(re: Float64Array, im: Float64Array): void {
    const { size, cos, sin, order } = this;
    for (let i = 0; i < size; i++) {
      const j = order[i];
      if (j > i) {
        [re[i], re[j]] = [re[j], re[i]];
        [im[i], im[j]] = [im[j], im[i]];
      }
    }
    for (let width = 1; width < size; width *= 2) {
      const stride = size / (2 * width);
      for (let start = 0; start < size; start += 2 * width) {
        for (let k = 0; k < width; k++) {
          const a = start + k;
          const b = a + width;
          const c = cos[k * stride];
          const s = sin[k * stride];
          const x = re[b] * c + im[b] * s;
          const y = im[b] * c - re[b] * s;
          re[b] = re[a] - x;
          im[b] = im[a] - y;
          re[a] += x;
          im[a] += y;
        }
      }
    }
  }
}
