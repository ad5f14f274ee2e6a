import { cues, inTurn, plays, stops } from '../../characters/scripts.ts';
import type { Symbols } from '../../library/library.ts';
import { picture, still } from '../../library/picture.ts';
import { PRINT } from '../../library/props.ts';
import type { Layer, SymbolData } from '../../stage/symbol.ts';

/** A card with one stage of the butterfly's life on each frame: pupa, butterfly, caterpillar, egg. */
const photo = (card: Layer, ...seen: readonly Layer[]): SymbolData => ({
  layers: [PRINT, card, ...seen.map((layer) => ({ ...layer, within: 'print' }))],
  scripts: { 0: stops },
});

const wing = (x: number, skew: number): Layer => ({
  child: 'bwing_01copy4',
  at: [x, 0],
  scale: [0.413, 0.456],
  skew: [-2.4, skew],
  pivot: [0.1, 31.2],
});

/** Where the photo lies in Kirro's basket, but for its place. */
export const LYING = { scale: 0.498, turn: -19, pivot: [0, 27.8] } as const;

/** The strap of Kirro's camera, and the photos of the farm: on the craft table, and small in her basket. */
export const photos: Symbols = {
  camera_frient_002: {
    frames: 6,
    layers: [picture('_352a', 0.25, -28.4, -60.6), picture('_353a', 0.25, -66.6, -63.8)],
  },
  photo_001: photo(
    picture('_228a', 0.25, -25.7, 0.1),
    picture('_229a', 0.25, -45.1, -8.3, { on: 0 }),
    picture('_230a', 0.25, -54.4, -4.3, { on: 1 }),
    picture('_231a', 0.25, -29.5, 1.7, { on: 2 }),
    picture('_232a', 0.25, -26.1, 1.6, { on: 3 }),
  ),
  /** The butterfly alone. It is never seen: the photo's is in its picture. */
  Symbol1: still(
    picture('Bitmap111', [0.207, 0.228], -5.6, -11.6, { skew: [-2.4, 0] }),
    wing(6.4, 0),
    wing(-6.4, 180),
  ),
  /** Played from frame 1, a photo goes up and falls to where the basket has its own. */
  photo_dropcopy4: {
    layers: [
      {
        child: 'photo_001copy4',
        name: 'photo',
        ...LYING,
        alpha: 0,
        keys: { 1: { alpha: 1 }, 6: { at: [0, -21], ease: 0.3 }, 9: { at: [0, 0], ease: -0.7 } },
      },
    ],
    scripts: {
      0: stops,
      1: plays('photoDropSND', 'photoDropSound'),
      9: inTurn(stops, cues('dropPhoto')),
    },
  },
};
