/** [a, b, c, d, e, f]: x' = a x + c y + e, y' = b x + d y + f. */
export type Matrix = [number, number, number, number, number, number];

export const IDENTITY: Readonly<Matrix> = [1, 0, 0, 1, 0, 0];

/**
 * Writes the product into a matrix that is there already, which may be one of the two: hundreds of
 * new ones on every tick would be litter.
 */
export function multiplyInto(into: Matrix, m: Readonly<Matrix>, n: Readonly<Matrix>): Matrix {
  const a = m[0] * n[0] + m[2] * n[1];
  const b = m[1] * n[0] + m[3] * n[1];
  const c = m[0] * n[2] + m[2] * n[3];
  const d = m[1] * n[2] + m[3] * n[3];
  const e = m[0] * n[4] + m[2] * n[5] + m[4];
  const f = m[1] * n[4] + m[3] * n[5] + m[5];
  into[0] = a;
  into[1] = b;
  into[2] = c;
  into[3] = d;
  into[4] = e;
  into[5] = f;
  return into;
}

export const multiply = (m: Readonly<Matrix>, n: Readonly<Matrix>): Matrix =>
  multiplyInto([0, 0, 0, 0, 0, 0], m, n);

export function copyInto(into: Matrix, m: Readonly<Matrix>): void {
  for (let i = 0; i < 6; i++) into[i] = m[i] as number;
}

const determinant = (m: Readonly<Matrix>): number => m[0] * m[3] - m[1] * m[2];

/** Nothing is seen of what has no width or no height. */
export const isFlat = (m: Readonly<Matrix>): boolean => Math.abs(determinant(m)) < 1e-9;

/** Leads back; `m` must not be flat. */
export function invert(m: Readonly<Matrix>): Matrix {
  const [a, b, c, d, e, f] = m;
  const det = determinant(m);
  return [d / det, -b / det, -c / det, a / det, (c * f - d * e) / det, (b * e - a * f) / det];
}

export const isSame = (m: Readonly<Matrix>, n: Readonly<Matrix>): boolean =>
  m[0] === n[0] &&
  m[1] === n[1] &&
  m[2] === n[2] &&
  m[3] === n[3] &&
  m[4] === n[4] &&
  m[5] === n[5];

export function apply(m: Readonly<Matrix>, x: number, y: number): [number, number] {
  return [m[0] * x + m[2] * y + m[4], m[1] * x + m[3] * y + m[5]];
}

/** The local point that `m` takes to (x, y); nothing where `m` flattens everything. */
export function unapply(m: Readonly<Matrix>, x: number, y: number): [number, number] | undefined {
  const det = determinant(m);
  const dx = x - m[4];
  const dy = y - m[5];
  return isFlat(m) ? undefined : [(m[3] * dx - m[2] * dy) / det, (m[0] * dy - m[1] * dx) / det];
}

const RADIANS = Math.PI / 180;

/** What places a child in its parent. Angles in degrees, clockwise. */
export class Placement {
  x = 0;
  y = 0;
  scaleX = 1;
  scaleY = 1;
  skewX = 0;
  skewY = 0;
  /** The child's own point that lands on (x, y). */
  pivotX = 0;
  pivotY = 0;

  /** Hundreds of clips ask on every tick: each number handed on to a function would be litter. */
  matrix(into: Matrix = [0, 0, 0, 0, 0, 0]): Matrix {
    into[0] = this.scaleX;
    into[1] = 0;
    into[2] = 0;
    into[3] = this.scaleY;
    if (this.skewX !== 0 || this.skewY !== 0) {
      into[0] = Math.cos(this.skewY * RADIANS) * this.scaleX;
      into[1] = Math.sin(this.skewY * RADIANS) * this.scaleX;
      into[2] = -Math.sin(this.skewX * RADIANS) * this.scaleY;
      into[3] = Math.cos(this.skewX * RADIANS) * this.scaleY;
    }
    into[4] = this.x - into[0] * this.pivotX - into[2] * this.pivotY;
    into[5] = this.y - into[1] * this.pivotX - into[3] * this.pivotY;
    return into;
  }
}
