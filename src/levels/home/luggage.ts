import { state } from '../../controller/state.ts';
import type { Symbols } from '../../library/library.ts';
import { picture } from '../../library/picture.ts';
import { touchable } from '../../library/shape.ts';
import { stoppedAsOne } from '../../library/whole.ts';
import type { Drawing } from '../../stage/symbol.ts';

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
  /** The packed things stick out between its back and its front. */
  pimbo_basket_: {
    graphic: true,
    layers: [
      picture('_45a', [0.243, 0.286], -38.3, 12.4),
      picture('_85a', 0.25, -41.5, -11.8),
      { child: 'binacolur', name: 'doorbin', at: [-13.4, -2.6], scale: 0.7, turn: 27 },
      {
        child: 'tfanglespang_basket',
        name: 'sponge',
        at: [3.5, -7.3],
        scale: [0.322, 0.287],
        skew: [7.8, 11.2],
      },
      {
        child: 'yellowcolourbottle_basket',
        name: 'glue',
        at: [27.7, 1.2],
        scale: [1, 0.756],
        turn: 49.2,
        pivot: [0, 0.2],
      },
      {
        child: 'Eyesbtn_basket',
        name: 'eyesButton',
        at: [10.5, 2.3],
        scale: [0.589, 0.646],
        skew: [19.6, 6.6],
      },
      { child: 'Symbol42copy', name: 'colorSpray', at: [-12.1, 6] },
      picture('_84a', 0.25, -41.6, 1.7),
      { child: touchable(-50.4, -38.3, 47.1, 36.6) },
    ],
    scripts: {
      0: (basket) => {
        basket.stop();
        // Eyes and sponge show only when they have been packed on this visit.
        for (const name of ['eyesButton', 'sponge']) {
          const thing = basket.find(name);
          if (thing) thing.visible = !state.removeBoth;
        }
      },
    },
  },
};
