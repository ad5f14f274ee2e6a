import { eyes } from '../../../characters/kirro/eyes.ts';
import { KIRRO, KIRRO_WITH_BASKET } from '../../../characters/kirro/rig.ts';
import { looking } from '../../../characters/kirro/standing.ts';
import { mood, moods } from '../../../characters/mood.ts';
import type { Symbols } from '../../../library/library.ts';

/** Each basket hangs so that its handle is in her hand. */
const carrying = (child: string, y: number) =>
  ({ parts: { basket: { child, at: [39.9, y] } } }) as const;

/** Kirro stands by and watches, and waits with her basket. */
export const standing: Symbols = {
  Kirsyeye_new: eyes([16.7, 5.7, -17.9, 5.9]),
  Kirsyeye_down33: eyes([18.4, 9.2, -16.2, 9.4]),
  Kirsyeyeupwaterfall: eyes([12.5, 3.6, -22.2, 3]),

  ...moods(
    KIRRO,
    {},
    {
      Kirronormal_withcamcopy2: looking('Kirsyeye_down33', -4.4),
      Kirronormal_lookbird: looking('Kirsyeyeside', -5),
      Kirro_lookwaterfall: looking('Kirsyeyeupwaterfall', -4.7),
      Kirronormal_withcamlookfountant: looking('Kirsyeyeupwaterfall'),
      Kirrosobnor: 'sobbing',
    },
  ),

  // She arrives with flowers and plums, and leaves with the lotus as well.
  ...moods(KIRRO_WITH_BASKET, carrying('kirelbasketwithlotuswithshadowcopy', 86), {
    Kirronormal_withbasketcopy10: 'normal',
    Kirrotense_withbasketcopy: 'tense',
    Kirrosob_withbasketcopy: 'sobbing',
  }),
  Kirronormal_withbasketcopy11: mood(
    KIRRO_WITH_BASKET,
    'normal',
    carrying('kirelbasketwithlotuswithshadowcopy2', 80.6),
  ),
};
