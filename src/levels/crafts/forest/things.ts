/*
 * Builds the things ready to be picked on the forest's craft table, the pictures of them that hang
 * on the pointer, and the packed basket. Most are still symbols whose pictures and touch area act
 * as one. The basket reuses the shared packed layers but swaps the child of `doorbin`, keeping
 * that layer's name, for binoculars that hold on frame 0 until set going, then tilt and slide from
 * frame 1 to 7 and stop there.
 */
import { stops } from '../../../characters/scripts.ts';
import type { Symbols } from '../../../library/library.ts';
import { asDrawn, picture, still } from '../../../library/picture.ts';
import type { PictureId } from '../../../library/places.ts';
import { touchable } from '../../../library/shape.ts';
import { asOne } from '../../../library/whole.ts';
import type { SymbolData } from '../../../stage/symbol.ts';
import { PACKED_BASKET, showsWhatIsLeft } from '../../shared/packed-basket.ts';
import { carriedPicture } from '../shared/scenery.ts';

/**
 * The three cans differ only in the picture `can`. Backing, placing and touch area are shared, so
 * a new picture must fit the same outline or the area will no longer match it.
 */
const sprayCan = (can: PictureId): SymbolData => ({
  ...still(picture('_45a', [0.136, 0.152], -18.5, 35.1), picture(can, 0.25, -14.2, -45.5), {
    child: touchable(-19.8, -47.6, 19.9, 48),
  }),
  scripts: { 0: asOne },
});

/** What lies ready on the forest's table, and the basket that it comes from. */
export const things: Symbols = {
  pine_copy: {
    ...still(asDrawn('_279a'), picture('_253a', 0.324, -31.6, -52.5)),
    scripts: { 0: asOne },
  },
  /** The googly eyes. */
  button: still(asDrawn('_282a'), asDrawn('_281a'), { child: touchable(-35.6, -23.5, 35.6, 22.9) }),
  tranglespang_: still(asDrawn('_280a'), asDrawn('_254a'), {
    child: touchable(-31.2, -20.1, 26.6, 19.4),
  }),
  redcolor_: sprayCan('_259a'),
  greencolor: sprayCan('_257a'),
  bluecolor_: sprayCan('_258a'),

  pimbo_basket_copy4: {
    ...still(
      ...PACKED_BASKET.map((layer) =>
        layer.name === 'doorbin' ? { ...layer, child: 'sinkingBinoculars' } : layer,
      ),
    ),
    scripts: { 0: showsWhatIsLeft },
  },
  /** They lean on the cans, and sink into the basket when those are taken out. */
  sinkingBinoculars: {
    layers: [{ child: 'binacolur', keys: { 1: {}, 7: { at: [11, -2], turn: -46, ease: -0.5 } } }],
    scripts: { 0: stops, 7: stops },
  },
  allobj_copy2: carriedPicture('_252a', 0.5, -29.1, -63.9),
  pine_copy3: carriedPicture('_253a', 0.25, -24.9, -37.7),
};
