import type { Layer, Script, SymbolData } from '../stage/symbol.ts';

/** A press anywhere on the picture is a press on the button itself. */
export const asOne: Script = (clip) => {
  clip.whole = true;
};

/** A button that is one picture; it gives way about its origin. */
export const button = (
  picture: string,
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
