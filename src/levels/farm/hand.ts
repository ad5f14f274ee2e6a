import { pointing } from '../shared/hands.ts';

/** All that the hand points at here. */
export const { on, hand } = pointing('Step2hand1_Farm', 27, {
  pimboAtTheGate: [1],
  irises: [2, 545, 400],
  iris: [4, 499, 290, 'below'],
  tulip: [5, 497, 288, 'below'],
  daffodils: [6, 372, 312, 'below'],
  basket: [7, 742, 335],
  pimboInTheBed: [9],
  kirroAtTheGate: [10, 407, 215, 'below'],
  flowerBed: [11, 312, 320],
  daffodilBed: [12, 450, 350],
  sunflowers: [13, 290, 215],
  sunflower: [14, 226, 180, 'below'],
  caneField: [15, 457, 280],
  pimboAtTheCane: [16, 512, 270, 'below'],
  leaf: [17, 262, 420],
  box: [18, 607, 297],
  pimbosPiece: [19, 536, 256, 'below'],
  kirro: [20, 318, 270, 'below'],
  pimbo: [21, 512, 270, 'below'],
  pupae: [22, 141, 366],
  bagsPlace: [23, 187, 300],
  basketsPlace: [24, 725, 340],
  butterfly: [25, 300, 420],
  pimboWithList: [26, 512, 270, 'below'],
});
