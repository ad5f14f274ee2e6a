import type { PictureId } from '../library/places.ts';
import { asOne } from '../library/whole.ts';
import type { Layer, SymbolData } from '../stage/symbol.ts';

/** A button that is one picture; it gives way about its origin. */
export const button = (
  picture: PictureId,
  at: readonly [number, number],
  scale: number,
  more: Partial<Layer> & Pick<SymbolData, 'bounds'> = {},
): SymbolData => {
  const { bounds, ...layer } = more;
  return {
    graphic: true,
    ...(bounds && { bounds }),
    layers: [{ child: picture, at, scale, ...layer }],
    scripts: { 0: asOne },
  };
};
