import type { Layer, SymbolData } from '../stage/symbol.ts';

/** A picture by the place of its top left corner, as props are put together. */
export const picture = (
  child: string,
  scale: NonNullable<Layer['scale']>,
  x: number,
  y: number,
  more: Partial<Layer> = {},
): Layer => ({ child, scale, at: [x, y], ...more });

/** Layers from back to front that never change. */
export const still = (...layers: readonly Layer[]): SymbolData => ({ graphic: true, layers });
