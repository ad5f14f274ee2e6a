import { IDENTITY, type Matrix, multiply } from '../../src/stage/matrix.ts';

export const translate = (x: number, y = 0): Matrix => [1, 0, 0, 1, x, y];
export const scale = (x: number, y = x): Matrix => [x, 0, 0, y, 0, 0];

const radians = (degrees: number) => (degrees * Math.PI) / 180;

function rotate(degrees: number, x = 0, y = 0): Matrix {
  const [cos, sin] = [Math.cos(radians(degrees)), Math.sin(radians(degrees))];
  return multiply(multiply(translate(x, y), [cos, sin, -sin, cos, 0, 0]), translate(-x, -y));
}

const OPERATIONS: Record<string, (...numbers: number[]) => Matrix> = {
  matrix: (...numbers) => numbers as Matrix,
  translate: (x = 0, y) => translate(x, y),
  scale: (x = 1, y) => scale(x, y),
  rotate: (degrees = 0, x, y) => rotate(degrees, x, y),
  skewX: (degrees = 0) => [1, 0, Math.tan(radians(degrees)), 1, 0, 0],
  skewY: (degrees = 0) => [1, Math.tan(radians(degrees)), 0, 1, 0, 0],
};

export const numbersIn = (text: string) =>
  (text.match(/[-+]?(?:\d+\.?\d*|\.\d+)(?:e[-+]?\d+)?/gi) ?? []).map(Number);

/** Reads a `transform` attribute. */
export function parseTransform(text = ''): Matrix {
  let matrix: Matrix = [...IDENTITY];
  for (const [, name = '', numbers = ''] of text.matchAll(/(\w+)\s*\(([^)]*)\)/g)) {
    const operation = OPERATIONS[name];
    if (!operation) throw new Error(`SVG knows no transform "${name}".`);
    matrix = multiply(matrix, operation(...numbersIn(numbers)));
  }
  return matrix;
}
