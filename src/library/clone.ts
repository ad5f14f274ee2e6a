import type { Clip } from '../stage/clip.ts';
import { VALUES } from '../stage/keys.ts';

/** Another instance of a one-frame symbol, looking as this one does now. The game itself asks for none. */
export function mc_symbol_clone(source: Clip): Clip | undefined {
  const clone = source.stage.build(source.symbol);
  if (!clone) return undefined;
  for (const value of VALUES) clone[value] = source[value];
  const { visible, frame, playing } = source;
  return Object.assign(clone, { visible, frame, playing });
}
