import { pointing } from '../../shared/hands.ts';

/** All that the hand points at here. */
export const { on, hand } = pointing('Step2hand1FarmCraft', 6, {
  pimbosMat: [1, 290, 350],
  kirrosMat: [2, 522, 368],
  card: [3, 522, 368],
  baskets: [4, 738, 432],
  table: [5, 412, 395],
});
