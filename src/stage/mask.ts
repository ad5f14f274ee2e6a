import { type Box, join, pixelsOf } from './box.ts';
import type { Clip } from './clip.ts';
import { extentOfOutline } from './extent.ts';
import { isSame, type Matrix, multiply } from './matrix.ts';
import { pathOf } from './outline.ts';
import type { Outline } from './symbol.ts';

type Shape = readonly [outline: Outline, m: Readonly<Matrix>];

/** What a mask leaves open, in the points of the clip that holds it. */
interface Opening {
  shapes: Shape[];
  path: Path2D;
  extent: Box;
}

const openings = new WeakMap<Clip, Opening>();

function shapesOf(mask: Clip, m: Readonly<Matrix>, into: Shape[]): Shape[] {
  for (const outline of mask.timeline.drawing?.outlines ?? []) into.push([outline, m]);
  mask.eachChild((child) => {
    shapesOf(child, multiply(m, child.matrix()), into);
  });
  return into;
}

/** On the mask's present frame. It stays the same opening until a shape changes. */
function openingOf(mask: Clip): Opening | undefined {
  const shapes = shapesOf(mask, mask.matrix(), []);
  if (shapes.length === 0) return undefined;
  const known = openings.get(mask);
  const isKnown = ([outline, m]: Shape, i: number) =>
    known?.shapes[i]?.[0] === outline && isSame(known.shapes[i][1], m);
  if (known?.shapes.length === shapes.length && shapes.every(isKnown)) return known;
  const path = new Path2D();
  for (const [outline, [a, b, c, d, e, f]] of shapes) {
    path.addPath(pathOf(outline), { a, b, c, d, e, f });
  }
  const extent = shapes.map(([outline, m]) => pixelsOf(extentOfOutline(outline), m)).reduce(join);
  const opening = { shapes, path, extent };
  openings.set(mask, opening);
  return opening;
}

/** The opening through which the clip's children `within` this mask are seen. */
export function openingIn(clip: Clip, mask: string | undefined): Opening | undefined {
  let opening: Opening | undefined;
  if (mask) {
    clip.eachChild((child, track) => {
      if (track?.layer.mask === mask) opening = openingOf(child);
    });
  }
  return opening;
}
