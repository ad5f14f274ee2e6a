import { lettering } from '../../captions/lettering.ts';
import type { Point } from '../../characters/geometry.ts';
import type { Symbols } from '../../library/library.ts';
import { still } from '../../library/picture.ts';
import type { Layer, SymbolData } from '../../stage/symbol.ts';

/** A word that is called into the forest, and comes back fainter and fainter. */

/** The word throbs before rings of sound, which spread from its middle. */
const throbbing = (word: string, middle: Point, [small, wide]: readonly [number, number]) =>
  ({
    layers: [
      {
        child: 'wa',
        pivot: [101.6, 26.9],
        scale: small,
        alpha: 0.031,
        keys: {
          3: { scale: (small + wide) / 2, alpha: 0.8 },
          8: { scale: wide, alpha: 0.031 },
        },
      },
      { child: word, pivot: middle, keys: { 4: { scale: 0.94, alpha: 0.8 }, 8: 'rest' } },
    ],
  }) satisfies SymbolData;

/** Both girls call with the same marks; the name stands over them, in the captions' ink and rim. */
const calling = (name: string) =>
  still(
    { child: 'pimboecotext' },
    { ...lettering(name, { size: 17, fill: '#FFFBEF', weight: 6 }), at: [0, -10], turn: -3 },
    { ...lettering(name, { size: 17, fill: '#3B2A4A', weight: 0.6 }), at: [0, -10], turn: -3 },
  );

type Stop = readonly [frame: number, ...at: Point];

/**
 * The word leaves the caller's mouth, swells beside her head, and drifts away among the trees.
 * `size` makes up for how near or far she stands.
 */
export function echo(
  word: string,
  [called, swollen, gone]: readonly [Stop, Stop, Stop],
  size = 1,
): Layer {
  const at = ([, x, y]: Stop) => [x, y] as const;
  return {
    child: word,
    on: [called[0], gone[0]],
    at: at(called),
    scale: 0.491 * size,
    pivot: [16.3, 8.8],
    keys: {
      [called[0]]: {},
      [swollen[0]]: { at: at(swollen), scale: 1.58 * size, alpha: 0.91, ease: 0.6 },
      [gone[0]]: { at: at(gone), scale: 1.02 * size, alpha: 0.141, ease: -0.7 },
    },
  };
}

export const echoes: Symbols = {
  pimboecotext: throbbing('pemboecotext', [72, -2], [0.98, 1.4]),
  echoOfPimbo: calling('Pimbo'),
  echoOfKirro: calling('Kirro'),
  pimboecotext_01: throbbing('mapleleafecotext', [15, 32], [1.1, 1.7]),
};
