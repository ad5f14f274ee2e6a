import { pointing } from '../../shared/hands.ts';

/** All that the hand points at here. */
export const { on, hand } = pointing('Step2hand1ForestCraft', 7, {
  baskets: [3, 738, 436],
  table: [4, 402, 405],
  mat: [5, 530, 385],
  firstSeed: [6, 432, 464],
  secondSeed: [1, 476, 464],
  seedPair: [2, 452, 433],
});
