import type { Symbols } from '../../library/library.ts';
import { picture } from '../../library/picture.ts';
import { touchable } from '../../library/shape.ts';
import { stoppedAsOne } from '../../library/whole.ts';
import type { Drawing } from '../../stage/symbol.ts';
import { PACKED_BASKET, showsWhatIsLeft } from '../shared/packed-basket.ts';

/** A strap hangs out at the side. */
const strap: Drawing = {
  outlines: [
    {
      path: 'M20.6 26.4L29.6 28.6Q31 29 30.6 30.4Q30.2 31.8 28.8 31.5L20.2 29.6Z',
      fill: {
        from: [0, 32, 0, 26],
        stops: [
          [0, '#B97F40'],
          [1, '#D9A25F'],
        ],
      },
      stroke: '#835527',
      width: 0.9,
    },
  ],
};

/** Bag and basket on the floor, which take what is packed. */
export const luggage: Symbols = {
  /** Closed, then open. */
  bag_ontable: {
    layers: [
      picture('Bitmap3', 0.5, -27.2, -43.5, { on: 0 }),
      { child: strap, on: 0 },
      picture('_81a', 0.25, -31.2, -41.9, { on: 0 }),
      picture('Bitmap6', 0.5, -28.7, -30.8, { on: 1 }),
      picture('_82a', 0.25, -31.7, -30.4, { on: 1 }),
    ],
    scripts: { 0: stoppedAsOne },
  },
  pimbo_basket_: {
    graphic: true,
    layers: [...PACKED_BASKET, { child: touchable(-50.4, -38.3, 47.1, 36.6) }],
    scripts: { 0: showsWhatIsLeft },
  },
};
