import { stops } from '../../../characters/scripts.ts';
import type { Symbols } from '../../../library/library.ts';
import { asDrawn, picture } from '../../../library/picture.ts';
import type { PictureId } from '../../../library/places.ts';
import type { Layer } from '../../../stage/symbol.ts';

/** A piece of the face, from its first frame to its last. */
const piece = (child: PictureId, first: number, last: number) =>
  asDrawn(child, { on: [first, last] });

/** Where the glue lands, in this order: for one eye, for the other, for the beak. */
export const SPOTS = [
  [13.1, -25.1],
  [-7, -25.1],
  [2.6, -8],
] as const;

const cone: Layer = { child: 'pine', at: [2.9, 35.7], scale: [1.321, 1.368], pivot: [0.1, 33.5] };

/** Pimbo's owl: a pine cone, three spots of glue, eyes, a beak of sponge. */
export const owl: Symbols = {
  /** On the table, a step a frame. */
  owlcreated: {
    bounds: [-22.6, -57.3, 59.7, 97.5],
    layers: [
      picture('_45a', [0.193, 0.235], -25, 22),
      cone,
      piece('Bitmap23', 1, 1),
      piece('Bitmap24', 1, 1),
      piece('Bitmap25', 1, 3),
      piece('Bitmap26', 2, 3),
      piece('Bitmap27', 3, 3),
    ],
    scripts: { 0: stops },
  },
  /** In her hand, where the spots come one by one. */
  owlcreated_01: {
    bounds: [-22.4, -57, 59.6, 92.8],
    layers: [
      cone,
      piece('Bitmap23', 1, 3),
      piece('Bitmap24', 2, 3),
      piece('Bitmap25', 3, 11),
      piece('Bitmap26', 4, 11),
      piece('Bitmap27', 5, 11),
    ],
    scripts: { 0: stops },
  },
};
