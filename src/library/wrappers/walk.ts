import { wrapAll } from '../wrap.ts';

/** The look-out and the crossroads. */
export const walkWrappers = wrapAll({
  // Seen through the binoculars.
  biniiview: ['Bitmap95', 1, -1270.3, -742.5],
  Symbol67: ['Bitmap2_1', 1.1, -484, -290.4],
  Symbol73: ['Bitmap101_1', 1, -425, -260],
  fog: ['_169a', 0.988, -57.5, 26.2],

  // The signs to the farm and to the forest.
  farmaerowanime: ['_192a', 0.25, -51.3, -24.4],
  aerowbasefarm: ['_193a', 0.25, -35.4, -67.2],
  beach_001aerowanime: ['_194a', 0.25, -48.2, -53.7],
  beachbase: ['_195a', 0.5, -47.9, -86.2],

  // What covers the sign to the lake.
  roptree: ['_201a', 0.661, -92.6, -139.9],
  grass11: ['_196a', 0.5, -75.6, -11.5],
  treeleavesnfnzsc: ['_197a', 0.5, -32.1, 2.2, { turn: -48 }],
  treeleavesnfnzsccopy3: ['_198a', 0.25, -16, -15.6],

  // The writing on the checklist, and the camera's light.
  wei_d: ['Bitmap1_1', 0.5, -25.4, -14.3],
  Symbol3: ['_315a', 1.265, -172.7, -150.5],
});
