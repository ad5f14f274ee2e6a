import { pointing } from '../shared/hands.ts';

/** All that the hand points at here. */
export const { on, hand } = pointing('Step2_Beachhand1', 25, {
  boat: [1, 547, 160, 'below'],
  shore: [2, 427, 165],
  turtle: [3, 262, 235],
  besidePimbo: [4, 287, 215],
  besideTheTurtle: [5, 232, 240],
  waves: [6, 687, 300],
  beach: [7, 365, 230],
  shell: [8, 492, 374],
  pebble: [9, 505, 327],
  rock: [10, 208, 270],
  pimbosSeat: [11, 162, 270],
  kirrosSeat: [12, 307, 280],
  toysPlace: [13, 418, 312],
  bigShell: [14, 268, 285],
  bothAtTheTurtle: [15, 200, 205, 'below'],
  pimbo: [16, 152, 270, 'below'],
  glue: [17, 420, 425],
  gluesPlace: [18, 219, 260],
  bag: [19, 565, 410],
  openBag: [20, 567, 410],
  markersPlace: [21, 502, 330],
  pebblesPlace: [22, 326, 302],
});
