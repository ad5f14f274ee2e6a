import type { Layer, SymbolData, SymbolSource } from './symbol.ts';
import { isOnFirstFrame, timelineOf } from './timeline.ts';

/** The pictures that these scenes may show, each with the largest scale that any keys give it. */
export function picturesIn(symbols: SymbolSource, scenes: readonly string[]): Map<string, number> {
  const largest = new Map<string, number>();
  const visit = (name: string, scale: number) => {
    if (scale <= (largest.get(name) ?? 0)) return;
    largest.set(name, scale);
    const data = symbols.symbol(name);
    for (const { layer, poses } of data ? timelineOf(data).tracks : []) {
      if (typeof layer.child !== 'string') continue;
      const scales = poses.flatMap(([, , x = 1, y = 1]) => [Math.abs(x), Math.abs(y)]);
      visit(layer.child, scale * Math.max(...scales));
    }
  };
  for (const scene of scenes) visit(scene, 1);
  return new Map([...largest].filter(([name]) => symbols.pictureSize(name)));
}

/** All pictures in a symbol and in those of its layers that `layersOf` gives, from back to front. */
function picturesBelow(
  symbols: SymbolSource,
  scenes: readonly string[],
  layersOf: (data: SymbolData, isScene: boolean) => readonly Layer[],
): string[] {
  const seen = new Set<string>();
  const visit = (name: string) => {
    if (seen.has(name)) return;
    seen.add(name);
    const data = symbols.symbol(name);
    for (const { child } of data ? layersOf(data, scenes.includes(name)) : []) {
      if (typeof child === 'string') visit(child);
    }
  };
  scenes.forEach(visit);
  return [...seen].filter((name) => symbols.pictureSize(name));
}

/** The same pictures as `picturesIn` gives, quick enough for a tick. */
export const allPicturesIn = (symbols: SymbolSource, scenes: readonly string[]): string[] =>
  picturesBelow(symbols, scenes, ({ layers = [] }) => layers);

/** Those that are there before anything has moved. A scene itself may begin on any of its frames. */
export const firstPicturesIn = (symbols: SymbolSource, scenes: readonly string[]): string[] =>
  picturesBelow(symbols, scenes, (data, isScene) =>
    (data.layers ?? []).filter((layer) => isScene || isOnFirstFrame(layer, data)),
  );
