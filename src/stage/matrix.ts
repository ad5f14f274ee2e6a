/** [a, b, c, d, e, f]: x' = a x + c y + e, y' = b x + d y + f. */
export type Matrix = [number, number, number, number, number, number];

export const IDENTITY: Readonly<Matrix> = [1, 0, 0, 1, 0, 0];

export function multiply(m: Readonly<Matrix>, n: Readonly<Matrix>): Matrix {
  return [
    m[0] * n[0] + m[2] * n[1],
    m[1] * n[0] + m[3] * n[1],
    m[0] * n[2] + m[2] * n[3],
    m[1] * n[2] + m[3] * n[3],
    m[0] * n[4] + m[2] * n[5] + m[4],
    m[1] * n[4] + m[3] * n[5] + m[5],
  ];
}

const determinant = ([a, b, c, d]: Readonly<Matrix>): number => a * d - b * c;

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
  return isFlat(m) ? undefined : apply(invert(m), x, y);
}

const RADIANS = Math.PI / 180;

/** What places a child in its parent. Angles in degrees, clockwise. */
export interface Placement {
  x: number;
  y: number;
  scaleX: number;
  scaleY: number;
  skewX: number;
  skewY: number;
  /** The child's own point that lands on (x, y). */
  pivotX: number;
  pivotY: number;
}

export function placementMatrix(p: Placement): Matrix {
  let a = p.scaleX;
  let b = 0;
  let c = 0;
  let d = p.scaleY;
  if (p.skewX !== 0 || p.skewY !== 0) {
    const kx = p.skewX * RADIANS;
    const ky = p.skewY * RADIANS;
    a = Math.cos(ky) * p.scaleX;
    b = Math.sin(ky) * p.scaleX;
    c = -Math.sin(kx) * p.scaleY;
    d = Math.cos(kx) * p.scaleY;
  }
  return [a, b, c, d, p.x - a * p.pivotX - c * p.pivotY, p.y - b * p.pivotX - d * p.pivotY];
}
