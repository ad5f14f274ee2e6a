import { type Box, join, pixelsOf } from './box.ts';
import type { Clip } from './clip.ts';
import { extentOfOutline } from './extent.ts';
import type { Outline } from './layer.ts';
import { IDENTITY, isSame, type Matrix } from './matrix.ts';
import { pathOf } from './outline.ts';

type Shape = readonly [outline: Outline, m: Readonly<Matrix>];

/** What a mask leaves open, in the points of the clip that holds it. */
interface Opening {
  shapes: Shape[];
  path: Path2D;
  extent: Box;
}

const openings = new WeakMap<Clip, Opening>();

function eachShape(
  mask: Clip,
  m: Readonly<Matrix>,
  visit: (outline: Outline, m: Readonly<Matrix>) => void,
): void {
  for (const outline of mask.timeline.drawing?.outlines ?? []) visit(outline, m);
  for (const child of mask.children) eachShape(child, child.placeIn(m), visit);
}

/** On the mask's present frame. It stays the same opening until a shape changes. */
function openingOf(mask: Clip): Opening | undefined {
  const m = mask.placeIn(IDENTITY);
  const known = openings.get(mask);
  let count = 0;
  let isKnown = true;
  eachShape(mask, m, (outline, m) => {
    const shape = known?.shapes[count];
    count++;
    isKnown &&= shape !== undefined && shape[0] === outline && isSame(shape[1], m);
  });
  if (known && isKnown && count === known.shapes.length) return known;
  if (count === 0) return undefined;
  const shapes: Shape[] = [];
  eachShape(mask, m, (outline, m) => void shapes.push([outline, [...m]]));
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
  const child = mask && clip.children.findLast(({ layer }) => layer?.mask === mask);
  return child ? openingOf(child) : undefined;
}
