import { pointing } from '../shared/hands.ts';

/** All that the hand points at here. */
export const { on, hand } = pointing('Symbol51st3', 25, {
  pimbo: [1],
  besideKirro: [2, 387, 318],
  kirro: [3, 497, 362, 'below'],
  paper: [4, 387, 374, 'below'],
  pimboAtTheTable: [5],
  floor: [6, 317, 325],
  shelvedBasket: [7, 655, 298],
  basketsPlace: [8, 302, 425],
  shelvedBag: [9, 747, 296],
  bagsPlace: [10, 694, 412],
  openBag: [11, 732, 415],
  basket: [12, 285, 420],
  besidePimbo: [13, 417, 350],
  pens: [14, 638, 385],
});
