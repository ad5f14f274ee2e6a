import { stops } from '../../characters/scripts.ts';
import type { Symbols } from '../../library/library.ts';
import { picture } from '../../library/picture.ts';
import { showsWhatIsLeft } from '../shared/packed-basket.ts';

export const baskets: Symbols = {
  /** Kirro's: without the lotus, then with it. */
  kirelbasketwithlotuswithshadow: {
    labels: { photoAppear: 1, photoAppear2: 2, photoAppear3: 3, photoAppear4: 4 },
    layers: [
      picture('_373a', 0.25, -26.3, 8.3),
      picture('_374a', 0.25, -32.2, -42.4, { on: 0 }),
      picture('_375a', 0.25, -35, -42.4, { on: [1, 4] }),
    ],
    scripts: { 0: stops },
  },
  /** Pimbo's, with the things for the crafts. */
  pembobasketcopy3: {
    graphic: true,
    layers: [
      picture('_45a', [0.22, 0.16], -36, 20),
      picture('_85a', [0.201, 0.204], -33.4, -1.7),
      picture('Bitmap105', 0.333, -2.5, -19.5),
      { child: 'binacolur', name: 'doorbin', at: [-10.7, 4.4], scale: 0.567, turn: 27 },
      {
        child: 'tfanglespang_basket',
        name: 'sponge',
        at: [2.9, 0.7],
        scale: [0.261, 0.233],
        skew: [7.8, 11.2],
      },
      {
        child: 'yellowcolourbottle_basket',
        name: 'glue',
        at: [17.2, 17.7],
        scale: [1.02, 0.784],
        turn: 68.5,
        pivot: [0.4, 0.1],
      },
      {
        child: 'Eyesbtn_basket',
        name: 'eyesButton',
        at: [8.6, 8.4],
        scale: [0.477, 0.523],
        skew: [19.6, 6.6],
      },
      { child: 'Symbol42copy', name: 'colorSpray', at: [-9.8, 11.4], scale: 0.81 },
      picture('Bitmap104', 0.333, -20.8, -18.4),
      picture('Bitmap106', 0.333, -33.3, 9.6),
    ],
    scripts: { 0: showsWhatIsLeft },
  },
};
