import { pointing } from '../shared/hands.ts';

/** All that the hand points at here. */
export const { on, hand } = pointing('Symbol51st3copy', 2, {
  basket: [1, 397, 425],
});
