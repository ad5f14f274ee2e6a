import { wrapAll } from '../wrap.ts';

/** The craft tables of forest and farm. */
export const crafts = wrapAll({
  table_pimbo: ['_223a', 0.5, -280, -216],
  table_kirro: ['_236a', 0.5, -6, -216],
  cardpapercopy2: ['_241a', 0.5],

  // The butterfly of maple seeds and its spray.
  mappleseed_01: ['_266a', 0.25, -16.4, -8.2],
  mappleseed02: ['_255a', 0.287, -7.2, -15.8],
  mappleseed_03: ['_256a', 0.171, -12.2, -15.8, { turn: 27.4 }],
  mappleseed_03copy: ['_256a', 0.175, -11.7, -15.8, { turn: 28.8 }],
  upwingd: ['_265a', 0.25],
  stick1111: ['_270a', 0.25],
  forestcraftkir: ['_190a', 0.25],
  rsp: ['Bitmap21', 0.5],
  Gsp: ['Bitmap20', 0.5],
  bsp: ['Bitmap22', 0.5],

  // The owl made from a pine cone.
  'pinecopy5 pinecopy7': ['css', 0.3, -21.5, -34.3],

  // The card of a butterfly's life.
  sideaerow: ['_234a', 0.25],
  bwing_01copy4: ['flatyy', 0.3, -16.8, -0.1],
  leaf11copy4: ['try2', 0.5, -46.8, -55.6],
});
