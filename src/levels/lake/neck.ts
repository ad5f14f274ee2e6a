import { lengthOf, minus, type Point, plus, times, turned } from '../../characters/geometry.ts';
import type { Drawing } from '../../stage/symbol.ts';

/** One end of the neck: where it is, and which way the neck leaves it. */
export interface End {
  at: Point;
  turn: number;
}

const LENGTH = 122;
const STEPS = 16;

/** Half its width, from the breast to the head. */
const widthAt = (t: number) => 14 - 15 * t + 8.4 * t * t;

const line = (points: readonly Point[]) =>
  `M${points.map(([x, y]) => `${x.toFixed(1)} ${y.toFixed(1)}`).join('L')}`;

/**
 * The flying heron's neck. It keeps its length: stretched it is nearly straight, and the nearer the
 * head comes to the breast, the more it folds. Painted bit by bit, so that the fold lies over itself.
 */
export function neck(breast: End, head: End): Drawing {
  const slack = Math.max(0, LENGTH - lengthOf(minus(head.at, breast.at)));
  const bend = LENGTH / 3 + slack * 0.3;
  const out = ({ at, turn }: End) => plus(at, turned([bend, 0], turn));
  const [a, b, c, d] = [breast.at, out(breast), out(head), head.at];

  const mid = (t: number): Point => {
    const s = 1 - t;
    return plus(
      plus(times(a, s ** 3), times(b, 3 * s * s * t)),
      plus(times(c, 3 * s * t * t), times(d, t ** 3)),
    );
  };
  const edge = (side: 1 | -1): Point[] =>
    Array.from({ length: STEPS + 1 }, (_, i) => {
      const t = i / STEPS;
      const along = minus(mid(t + 0.01), mid(t - 0.01));
      const across: Point = [-along[1], along[0]];
      return plus(mid(t), times(across, (side * widthAt(t)) / lengthOf(along)));
    });

  const [front, back] = [edge(1), edge(-1)];
  return {
    outlines: Array.from({ length: STEPS }, (_, i) => {
      const [from, to] = [Math.max(0, i - 1), i + 2];
      const sides = [front.slice(from, to), back.slice(from, to)] as const;
      const around = [...sides[0], ...back.slice(from, to).reverse()];
      const skin = { path: `${line(around)}Z`, fill: '#F4F7F8' };
      // Its base lies on the white breast.
      return i < 2 + slack / 22
        ? [skin]
        : [skin, { path: sides.map(line).join(''), stroke: '#42597F', width: 1.6 }];
    }).flat(),
  };
}
