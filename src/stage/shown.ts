import type { SymbolSource } from './symbol.ts';
import { timelineOf } from './timeline.ts';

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
