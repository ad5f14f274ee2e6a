import { picture, still } from '../../../library/picture.ts';
import { asOne } from '../../../library/whole.ts';
import type { Layer, Pose, SymbolData } from '../../../stage/symbol.ts';

/** One half of the table. While a child works at hers, her clip draws it in the scene's stead. */
export const tableHalf = (who: 'pimbo' | 'kirro', x: number, y: number, scale: number): Layer => ({
  child: `table_${who}`,
  name: `${who}Table`,
  at: [x, y],
  scale,
  pivot: [-0.1, 7.1],
});

/** Laid on its side. The bundles are drawn turned the other way, and so stand upright. */
export const lying = (across: number, down: number): Pose => ({
  scale: [across, down],
  skew: [-111.7, -112.2],
});

/** A picture that hangs on the pointer. */
export const carriedPicture = (...place: Parameters<typeof picture>): SymbolData => ({
  ...still(picture(...place)),
  scripts: { 0: asOne },
});
