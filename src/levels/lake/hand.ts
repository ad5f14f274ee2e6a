import { pointing } from '../shared/hands.ts';

/** All that the hand points at here. */
export const { on, hand } = pointing('Step2_Lakehand1', 18, {
  shallows: [1, 405, 385],
  besidePimbo: [2, 292, 320],
  lotus: [3, 424, 312, 'below'],
  basket: [4, 132, 338],
  plums: [5, 132, 338],
  bag: [6, 108, 306],
  waterfall: [7, 362, 290],
  boat: [8, 600, 290],
  frog: [13, 501, 417],
  hungryPimbo: [14, 402, 300, 'below'],
  openBag: [15, 115, 312],
  both: [16, 392, 285, 'below'],
  luggagesPlace: [17, 152, 345],
});
