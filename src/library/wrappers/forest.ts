import { mirrored, wrapAll } from '../wrap.ts';

/** The forest. */
export const forestWrappers = wrapAll({
  // What is gathered there.
  pine: ['_253a', 0.217, -20.8, -33.6, { turn: 0.5 }],
  plum: ['_293a', 0.475, 31.6, -47.7, { skew: [-3, 177] }],
  Symbol101: ['Bitmap1copy', 1, -63.5, -25.5], // shadow of the twig
  Symbol102: ['Bitmap2', 1, -45.5, -29], // maple seeds
  mapalsidcopysvasv: ['Bitmap47', 0.221, 34.7, -22.2, mirrored], // maple seeds in flight

  // Flowers, petals and leaves in the wind.
  tf_: ['_514a', 0.5, 0, 14.3], // flower
  uy: ['_510a', 0.5, -52.9, -51.3], // petal
  POM: ['_511a', 0.5, -100.5, -94.9], // flower head
  whitecir: ['Bitmap48', 0.5, -3, -3],
  treeleavescopy: ['_527a', 0.25, -34.7, -24.6],

  // The echo: its waves and its words.
  wa: ['Bitmap84', 1, 7.6, -10.1], // waves
  pemboecotext: ['Bitmap86', 1, 0, 0],
  mapleleafecotext: ['Bitmap85', 1, -56.5, -2.6],

  // The chameleon.
  'chamabody chamabodycopy': ['_524a', 0.5, 0, 0],
  'chamaleg_02 chamaleg_02copy': ['_525a', 0.5, 0, 0],
  'cham_leg01 cham_leg01copy': ['_526a', 0.495, 5, -10.7, { turn: 23.4 }],

  // The beetle, in flight and on foot.
  bugwing1: ['_516a', 0.5, 0, -0.4],
  bugwing2: ['_517a', 0.5, 1.8, -0.8],
  bughead_00: ['_520a', 0.25, -10.1, -10.3],
  bug_body_00: ['_519a', 0.25, -15.1, -14.2],
  bugleganime: ['_521a', 0.25, 73.7, 11.1],
});
