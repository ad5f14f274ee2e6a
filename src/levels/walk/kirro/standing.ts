/*
 * Gives the story the container in which Kirro stands once the walk down the lane is over. Its
 * rows tie a frame and a label to a clip, and one of those clips, the one for `talk`, is made here
 * as well.
 */
import { container, KIRRO_LOOPS } from '../../../characters/container.ts';
import { KIRRO_WITH_BASKET } from '../../../characters/kirro/rig.ts';
import { mood } from '../../../characters/mood.ts';
import type { Symbols } from '../../../library/library.ts';
import { KIRRO_STANDS } from '../../shared/spots.ts';

/**
 * `normal` and `lookHereAndThere` show the same clip, yet both labels are needed, since the story
 * sends her to either by name. `blank` has no clip, which leaves the container empty while a
 * walking pair is on stage.
 */
export const standing: Symbols = {
  Kirro_step2_walkcopytttttttt: container({
    loops: KIRRO_LOOPS,
    ...KIRRO_STANDS,
    rows: [
      [0, 'normal', 'Kirronormal_withbasket'],
      [1, 'tense', 'Kirrotense_withbasket'],
      [2, 'sobbing', 'Kirrosob_withbasket'],
      [3, 'lookAtPimbo', 'Kirronormal_withbasketcopy4'],
      [4, 'lookHereAndThere', 'Kirronormal_withbasket'],
      [5, 'talk', 'Kirro_lookatpimbo_walk'],
      [
        6,
        'letsGo',
        'Kirro_talk_withbasketletsGo',
        { says: { child: 'kirro_text_2ndlevel_01', at: [332.1, 60.6] } },
      ],
      [7, 'blank'],
    ],
  }),
  Kirro_lookatpimbo_walk: mood(KIRRO_WITH_BASKET, 'normal', {
    beat: [13, 26],
    stands: { eyes: 'Kirsyeyedown' },
  }),
};
