import { wrapAll } from '../wrap.ts';

/** What hangs on the pointer while it is carried: the pointer is the origin. */
export const carried = wrapAll({
  // At home.
  Symbol5: ['_26a', 0.25, -33, -17.1], // pen
  Symbol6: ['_13a', 0.5, -61, -51.9], // packing list
  shirt_cubordcopy: ['_20a', 0.25, -29.6, -25.6],
  paints_cubordcopy: ['_21a', 0.25, -27.7, -23],
  combcopy: ['_23a', 0.25, -35.5, -20.6],
  Symbol12copy: ['_17a', 0.25, -25.7, -23.3], // hair clip
  cameracopy: ['_24a', 0.25, -34.3, -21],
  shucopy2: ['_22a', 0.25, -19, -13.3],
  'bagcopy2_1 bagcopy3': ['_19a', 0.25, -31.4, -41.7],
  pimbo_basket_copy: ['_33a', 0.25, -33.1, -18.5],
  pimbo_basket_copy2: ['_15a', 0.25, -33.4, -18.9],
  watr_bcopy: ['_30a', 0.25, -11.2, -30.6],
  Markercopy4: ['_32a', 0.25, -14, -23.9],
  cardpapercopy: ['_34a', 0.25, -68.9, -21.9],
  Eyesbtncopy: ['_14a', 0.25, -21.6, -17.1],
  Symbol9: ['_18a', 0.5, -39.6, -37.1], // sponge
  Symbol7copy2: ['_36a', 0.25, -30.3, -33.1], // spray cans
  yellowcolourbottlecopy: ['_25a', 0.25, -8, -25.2],
  scissorcopy: ['_27a', 0.25, -14.8, -31.7],

  // In the forest.
  Symbol21: ['_253a', 0.15, -14, -23], // pine cone
  Symbol22: ['_404a', 0.279, -34.7, -30.3], // maple leaves
  Symbol18: ['_503a', 0.25, -37.6, -9.3], // log
  Symbol19copy: ['_300a', 0.25, -56.6, -26], // twig
  Symbol24: ['_504a', 0.25, -24.4, -25.2], // plums
  Symbol25: ['_506a', 0.25, -25.9, -21.3], // maple seeds

  // At the craft table in the forest.
  blue_copy: ['_25a', 0.36, -24.2, -37.2], // glue
  buttoncopy: ['Bitmap9', 0.194, -20.1, -14], // eyes
  tranglespang_copy: ['_254a', 0.25], // sponge
  'buttoncopy2 buttoncopy4': ['_255a', 0.25, -6.7, -11.4], // maple seeds
  buttoncopy3: ['_256a', 0.25, -25.9, -18.7], // maple seed
  redcolor_copy: ['_259a', 0.25, -14.1, -45.4],
  greencolorcopy: ['_257a', 0.25, -14, -44.9],
  bluecolor_copy: ['_258a', 0.25, -14.2, -45.5],
  Symbol26: ['_248a', 0.441, -62.1, -31.2, { turn: -30.2 }], // twig
  Symbol27: ['_190a', 0.416, -86.7, 12.6, { turn: -53.3 }], // the finished butterfly

  // At the farm.
  Symbol46copy2: ['_418a', 0.25], // Pimbo's bag and basket
  Symbol71: ['_419a', 0.25], // Kirro's basket
  Symbol30: ['_411a', 0.5], // iris
  Symbol28: ['_417a', 0.25], // tulip
  Symbol29copy2: ['_415a', 0.25], // daffodils
  Symbol29copy: ['_414a', 0.25], // sunflower
  Symbol32: ['_416a', 0.25], // sugarcane
  Symbol33: ['_420a', 0.25], // a piece of it
  cherrytreleavescopy2: ['_412a', 0.193, 21.3, -19.1, { skew: [-8.5, 171.5] }], // leaf
  Symbol34: ['_413a', 0.25], // knife

  // At the craft table of the farm.
  Symbol35: ['Bitmap131', 0.5], // card paper
  Symbol35copy: ['paperrrdddd', 0.33], // card with its photos
  Symbol36: ['_239a', 0.3, -27.8, -17.5, { turn: 24.4 }], // pen
  Symbol37: ['_246a', 0.203], // photos: pupa,
  Symbol37copy: ['_247a', 0.25], // butterfly,
  Symbol37copy2: ['_244a', 0.25], // caterpillar,
  Symbol37copy3: ['_245a', 0.25], // egg

  // At the lake.
  Symbol46: ['_544a', 0.25, -51, -37.9], // Pimbo's bag and basket
  Symbol46copy3: ['_542a', 0.25, -61.7, -47.2], // everybody's
  Symbol38: ['_543a', 0.25, -39.6, -44.6], // lotus
  Symbol24copy: ['_293a', 0.25, -17.2, -24.7], // plum
  Symbol24copy2: ['_393a', 0.303], // biscuit, never carried

  // On the beach.
  Symbol41: ['_310a', 0.22], // pebble
  Symbol41copy: ['_294a', 0.25], // shell
  Symbol41copy2: ['_301a', 0.25], // bigger shell
  Symbol41copy3: ['_310a', 0.35], // flat pebble
  Symbol43ss: ['_299a', 0.25], // black stone
  Symbol69: ['_298a', 0.25], // markers
  Markercopy: ['_296a', 0.25], // red
  Markercopy3: ['_297a', 0.25], // black
  Markerblackcopy: ['_295a', 0.25], // white
});
