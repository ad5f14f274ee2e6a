/*
 * Turns outlines' SVG path data into shared Path2D objects.
 */
import type { Outline } from './layer.ts';

/**
 * Keyed by object identity: a `path` changed later in place goes unnoticed.
 */
const paths = new WeakMap<Outline, Path2D>();

/** An outline's path, read once. */
export function pathOf(outline: Outline): Path2D {
  let path = paths.get(outline);
  if (!path) {
    path = new Path2D(outline.path);
    paths.set(outline, path);
  }
  return path;
}
