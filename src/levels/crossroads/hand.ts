import { pointing } from '../shared/hands.ts';

/** All that the hand points at here. */
export const { on, hand } = pointing('Step2hand1copy', 3, {
  signpost: [1, 565, 255],
  toTheLake: [2, 582, 152],
});
