import type { Layer, Script, SymbolData } from '../../stage/symbol.ts';

/**
 * A part of a face that follows the story by itself: it asks `now` on every tick, and shows the
 * look of that name. Each look has two frames, round which it goes for as long as it lasts.
 */
export function following<Name extends string>(
  now: () => Name,
  looks: Readonly<Record<Name, Layer>>,
): SymbolData {
  const names = Object.keys(looks) as Name[];
  const follows: Script = (clip) => {
    const first = 2 * names.indexOf(now());
    if (clip.frame !== first) clip.playFrom(first);
  };
  return {
    layers: names.map((name, i) => ({ ...looks[name], on: [2 * i, 2 * i + 1] })),
    scripts: { ...names.flatMap(() => [follows, follows]) },
  };
}
