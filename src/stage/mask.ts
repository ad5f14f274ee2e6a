import type { Clip } from './clip.ts';
import { isSame, type Matrix, multiply } from './matrix.ts';
import { pathOf } from './outline.ts';
import type { Outline } from './symbol.ts';

type Shape = readonly [outline: Outline, m: Readonly<Matrix>];

interface Opening {
  shapes: Shape[];
  path: Path2D | undefined;
}

const openings = new WeakMap<Clip, Opening>();

function shapesOf(mask: Clip, m: Readonly<Matrix>, into: Shape[]): Shape[] {
  for (const outline of mask.timeline.drawing?.outlines ?? []) into.push([outline, m]);
  mask.eachChild((child) => {
    shapesOf(child, multiply(m, child.matrix()), into);
  });
  return into;
}

/** What a mask leaves open on its present frame. It stays the same path until a shape changes. */
function openingOf(mask: Clip): Path2D | undefined {
  const shapes = shapesOf(mask, mask.matrix(), []);
  const known = openings.get(mask);
  const isKnown = ([outline, m]: Shape, i: number) =>
    known?.shapes[i]?.[0] === outline && isSame(known.shapes[i][1], m);
  if (known?.shapes.length === shapes.length && shapes.every(isKnown)) return known.path;
  const path = shapes.length > 0 ? new Path2D() : undefined;
  for (const [outline, [a, b, c, d, e, f]] of shapes) {
    path?.addPath(pathOf(outline), { a, b, c, d, e, f });
  }
  openings.set(mask, { shapes, path });
  return path;
}

/** The opening through which the clip's children `within` this mask are seen. */
export function openingIn(clip: Clip, mask: string | undefined): Path2D | undefined {
  let path: Path2D | undefined;
  if (mask) {
    clip.eachChild((child, track) => {
      if (track?.layer.mask === mask) path = openingOf(child);
    });
  }
  return path;
}
