import type { Layer, SymbolData } from '../stage/symbol.ts';
import { own, type PictureId } from './places.ts';

/** A picture by the place of its top left corner, as props are put together. */
export const picture = (
  child: PictureId,
  scale: NonNullable<Layer['scale']>,
  x: number,
  y: number,
  more: Partial<Layer> = {},
): Layer => ({ child, scale, at: [x, y], ...more });

/** A picture that lies as in its own group of the sheet. */
export const asDrawn = (child: PictureId, more: Partial<Layer> = {}): Layer => ({
  child,
  ...own(child),
  ...more,
});

/** Layers from back to front that never change. */
export const still = (...layers: readonly Layer[]): SymbolData => ({ graphic: true, layers });
