import { eyes } from '../../../characters/kirro/eyes.ts';
import { KIRRO, KIRRO_WITH_BASKET } from '../../../characters/kirro/rig.ts';
import { looking } from '../../../characters/kirro/standing.ts';
import { mood, moods } from '../../../characters/mood.ts';
import { stops } from '../../../characters/scripts.ts';
import type { Symbols } from '../../../library/library.ts';
import { picture } from '../../../library/picture.ts';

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
  kirelbasketwithlotuswithshadowcopy: {
    labels: { photoAppear: 1, photoAppear2: 2, photoAppear3: 3, photoAppear4: 4 },
    layers: [
      picture('_584a', 0.25, -22.7, -23.4),
      picture('_583a', 0.25, -32.3, -42.7),
      {
        child: 'Symbol39copy7',
        name: 'lotus1',
        on: [1, 4],
        at: [-15.7, -6.6],
        scale: 0.572,
        turn: -9.5,
        pivot: [6.4, 0.1],
      },
      picture('_504a', 0.161, -12.8, -16.4),
      picture('_582a', 0.25, -28.2, -23.6),
    ],
    scripts: { 0: stops },
  },
};
