/*
 * Defines a basket that holds every find at once, and a glue bottle with a touchable rectangle
 * over its two pictures. Which finds are seen is settled by `pack`, the basket's script on frame
 * 0: it reads the progress and the level from `state` at that moment and switches the named layers
 * on or off. The keys in `pack` and the layers' `name`s must therefore agree.
 */
import { FARM_CRAFT, FOREST, FOREST_CRAFT } from '../../controller/level-numbers.ts';
import { state } from '../../controller/state.ts';
import type { Symbols } from '../../library/library.ts';
import { picture, still } from '../../library/picture.ts';
import { touchable } from '../../library/shape.ts';
import { stoppedAsOne } from '../../library/whole.ts';
import type { Script } from '../../stage/symbol.ts';
import { LYING } from './photos.ts';

/** The finds of the walks that are over. Flowers and plums leave no room for cone and leaves. */
const pack: Script = (basket) => {
  stoppedAsOne(basket);
  const { FOREST_PLAYED2: forest, FARM_PLAYED2: farm, currentLevel: level } = state;
  const there = {
    ...{ iris: farm, sunflower: farm, tulip: farm, daffodil: farm },
    ...{ plums: forest, leaves: forest && !farm, pine: forest && !farm, seeds: false },
    lotus: (forest || farm) && (level < FOREST || level > FARM_CRAFT),
    // On the farm the story shows and hides the photos.
    ...((level === FOREST_CRAFT || level === FARM_CRAFT) && {
      photo: false,
      photo2: level === FARM_CRAFT,
    }),
  };
  // With the forest played and the farm not, plums, leaves and pine show; once the farm is played
  // too, the four flowers join the plums, and leaves and pine go. Names absent from the table keep
  // the visibility they had, as both photos do outside the two craft levels.
  for (const [name, isThere] of Object.entries(there)) {
    const find = basket.find(name);
    // A name without a child in the basket is passed over, so a layer can be taken out without
    // breaking the loop.
    if (find) find.visible = isThere;
  }
};

/** What the children set down on the farm and at the craft tables. */
export const luggage: Symbols = {
  /** Kirro's basket. */
  kirelbasket12copy2: {
    ...still(
      picture('Bitmap117', 0.5, -24.3, -23.3),
      { child: 'Tulip_basketcopy5', name: 'tulip', at: [17.4, -0.9] },
      { child: 'Symbol48copy5', name: 'daffodil', at: [14.6, -7.4] },
      { child: 'Symbol52copy5', name: 'iris', at: [-11.1, -7.5], turn: 7.7 },
      { child: 'Symbol51copy5', name: 'sunflower', at: [-0.5, -15] },
      { child: 'Symbol72copy', name: 'pine', at: [-5.1, -11.7], turn: 20.5 },
      { child: 'Symbol62copy5', name: 'lotus', at: [-1.1, 0.3], pivot: [2.8, 2.5] },
      { child: 'Symbol66copy5', name: 'plums', at: [0.1, -1.1] },
      { child: 'photo_001copy4', name: 'photo2', at: [-0.4, -4], ...LYING },
      { child: 'mapplelivesinbasketcopy5', name: 'leaves', at: [6.6, -2.9] },
      { child: 'mapleseed_001copy5', name: 'seeds', at: [5.3, 2.2], scale: 0.715, turn: 24.5 },
      picture('tyuuuu', 0.3, -28.6, -23.7),
      { child: 'photo_dropcopy4', name: 'photo', at: [-0.4, -4] },
    ),
    scripts: { 0: pack },
  },
  /** The glue. */
  blue_: still(
    picture('_45a', [0.096, 0.111], -14.7, 33.6),
    picture('_25a', 0.4, -16.2, -39.5, { turn: -3.2 }),
    { child: touchable(-21.7, -43.1, 21.2, 44) },
  ),
};
