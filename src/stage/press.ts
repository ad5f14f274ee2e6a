import type { Clip } from './clip.ts';
import type { Drawing } from './layer.ts';
import { openingIn } from './mask.ts';
import { IDENTITY, type Matrix, multiplyInto, unapply } from './matrix.ts';
import { pathOf } from './outline.ts';

/** Whether an outline covers the point; even the faintest fill counts. */
function covers(clip: Clip, drawing: Drawing, x: number, y: number): boolean {
  const pen = clip.stage.pen;
  pen.setTransform(1, 0, 0, 1, 0, 0);
  return drawing.outlines.some((outline) => {
    const path = pathOf(outline);
    if (outline.fill && pen.isPointInPath(path, x, y)) return true;
    if (!outline.stroke) return false;
    pen.lineWidth = outline.width ?? 1;
    return pen.isPointInStroke(path, x, y);
  });
}

/**
 * The front-most thing that the clip draws at its own point (x, y). Pressing passes over what is
 * closed to presses and stops at what is whole; a drop asks for anything drawn at all.
 */
export function drawnAt(clip: Clip, x: number, y: number, pressing: boolean): Clip | undefined {
  const { picture, drawing } = clip.timeline;
  if (picture) return clip.stage.pictures.isDrawn(picture, x, y) ? clip : undefined;
  if (drawing) return covers(clip, drawing, x, y) ? clip : undefined;
  let found: Clip | undefined;
  for (const child of clip.children) {
    const { layer } = child;
    if (!child.visible || child.alpha <= 0 || layer?.mask) continue;
    if (pressing && !child.takesPresses) continue;
    if (child.bornIn === clip.stage.tick && clip === clip.stage.root) continue;
    const opening = openingIn(clip, layer?.within);
    if (opening) {
      clip.stage.pen.setTransform(1, 0, 0, 1, 0, 0);
      if (!clip.stage.pen.isPointInPath(opening.path, x, y)) continue;
    }
    const point = unapply(child.placeIn(IDENTITY), x, y);
    if (!point) continue;
    const hit = layer?.button
      ? buttonAt(child, point[0], point[1])
      : drawnAt(child, point[0], point[1], pressing);
    if (hit) found = pressing && child.whole ? child : hit;
  }
  return found;
}

const hitAreas = new WeakMap<Clip, Clip>();

/** A button is pressed where its last frame draws, whichever frame it shows. */
function buttonAt(button: Clip, x: number, y: number): Clip | undefined {
  let area = hitAreas.get(button);
  if (!area) {
    area = button.stage.build(button.symbol);
    if (!area) return undefined;
    area.goTo(3);
    hitAreas.set(button, area);
  }
  return drawnAt(area, x, y, false);
}

/** Takes the clip's points to the stage's. */
export function placeOf(clip: Clip): Matrix {
  const m = clip.matrix();
  const around: Matrix = [...IDENTITY];
  for (let up = clip.parent; up && up !== clip.stage.root; up = up.parent) {
    multiplyInto(m, up.matrix(around), m);
  }
  return m;
}

/** Whether the clip draws at the stage's point, whatever hides it or lies in front. */
export function drawsAt(clip: Clip, x: number, y: number): boolean {
  if (!clip.onDisplay) return false;
  const point = unapply(placeOf(clip), x, y);
  return point !== undefined && drawnAt(clip, point[0], point[1], false) !== undefined;
}
