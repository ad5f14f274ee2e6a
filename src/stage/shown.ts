import { VALUES, valueAt } from './keys.ts';
import type { Layer } from './layer.ts';
import type { SymbolData, SymbolSource } from './symbol.ts';
import { isOnFirstFrame, timelineOf } from './timeline.ts';

const SCALES = [VALUES.indexOf('scaleX'), VALUES.indexOf('scaleY')];

/** The pictures that these scenes may show, each with the largest scale that any keys give it. */
export function picturesIn(symbols: SymbolSource, scenes: readonly string[]): Map<string, number> {
  const largest = new Map<string, number>();
  const visit = (name: string, scale: number) => {
    if (scale <= (largest.get(name) ?? 0)) return;
    largest.set(name, scale);
    const data = symbols.symbol(name);
    for (const track of data ? timelineOf(data).tracks : []) {
      const { child } = track.layer;
      if (typeof child !== 'string') continue;
      const scales = track.at.flatMap((_, k) => SCALES.map((v) => Math.abs(valueAt(track, k, v))));
      visit(child, scale * Math.max(...scales));
    }
  };
  for (const scene of scenes) visit(scene, 1);
  return new Map([...largest].filter(([name]) => symbols.pictureSize(name)));
}

/**
 * The names in these scenes, symbols and pictures, from back to front, through the layers that
 * `layersOf` gives. One at a time: many a symbol is only worked out when its layers are asked for.
 */
function* namesBelow(
  symbols: SymbolSource,
  scenes: readonly string[],
  layersOf: (data: SymbolData, isScene: boolean) => readonly Layer[],
): Generator<string> {
  const seen = new Set<string>();
  function* visit(name: string): Generator<string> {
    seen.add(name);
    yield name;
    const data = symbols.symbol(name);
    for (const { child } of data ? layersOf(data, scenes.includes(name)) : []) {
      if (typeof child === 'string' && !seen.has(child)) yield* visit(child);
    }
  }
  for (const scene of scenes) yield* visit(scene);
}

/** All that these scenes may show. */
export const allIn = (symbols: SymbolSource, scenes: readonly string[]): Generator<string> =>
  namesBelow(symbols, scenes, ({ layers = [] }) => layers);

/** What is there before anything has moved. A scene itself may begin on any of its frames. */
export const firstIn = (symbols: SymbolSource, scenes: readonly string[]): Generator<string> =>
  namesBelow(symbols, scenes, (data, isScene) =>
    (data.layers ?? []).filter((layer) => isScene || isOnFirstFrame(layer, data)),
  );
