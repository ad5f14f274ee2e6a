import { pointing } from '../shared/hands.ts';

/** All that the hand points at here. */
export const { on, hand } = pointing('Step2_foresehand1', 19, {
  pine: [1, 697, 370],
  maple: [2, 527, 215],
  thistle: [3, 547, 390],
  cone: [4, 704, 347, 'below'],
  basketForCone: [5, 405, 352],
  leaves: [6, 606, 425],
  basketForLeaves: [7, 405, 352],
  stream: [8, 335, 270],
  basketForPlums: [10, 412, 350],
  bridge: [14, 500, 270],
  pimbo: [15, 180, 235, 'below'],
  luggagesPlace: [16, 425, 345],
  chameleon: [17, 675, 422],
  pimboWithList: [18, 180, 235, 'below'],
});
