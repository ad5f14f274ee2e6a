import type { Layer } from '../stage/symbol.ts';

/** The parts of a figure at rest, from back to front. */
export type Figure = Readonly<Record<string, Layer>>;

/** What a clip changes in some parts: another child, a pose, keys, a name. */
export type Changes<F extends Figure> = { readonly [part in keyof F]?: Partial<Layer> };

/** A figure's layers with their changes; of two changes to the same thing the later one counts. */
export const layersOf = <F extends Figure>(figure: F, ...changes: readonly Changes<F>[]): Layer[] =>
  Object.entries(figure).map(([part, layer]) =>
    Object.assign({}, layer, ...changes.map((change) => change[part])),
  );
