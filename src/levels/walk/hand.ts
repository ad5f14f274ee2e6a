import { pointing } from '../shared/hands.ts';

/** All that the hand points at here. */
export const { on, hand } = pointing('Step2hand1', 7, {
  binoculars: [2, 395, 378],
});
