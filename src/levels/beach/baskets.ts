import { stops } from '../../characters/scripts.ts';
import type { Symbols } from '../../library/library.ts';
import { picture } from '../../library/picture.ts';
import { ALL_PACKED, basketWithHandle, showsWhatIsLeft } from '../shared/packed-basket.ts';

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
    layers: basketWithHandle(['Bitmap105', 'Bitmap104', 'Bitmap106'], {
      ...ALL_PACKED,
      // It is asked for here, and so lies clear of the cans.
      glue: { child: ALL_PACKED.glue, at: [19, 12], scale: [1.02, 0.784], turn: 52 },
    }),
    scripts: { 0: showsWhatIsLeft },
  },
};
