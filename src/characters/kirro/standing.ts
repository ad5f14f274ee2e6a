import type { Symbols } from '../../library/library.ts';
import { moods } from '../mood.ts';
import { CAMERA, KIRRO, KIRRO_AT_HOME, KIRRO_WITH_BASKET } from './rig.ts';

/** Where she looks, and how far her head leans with each breath. */
export const looking = (eyes: string, tilt = -5.4) =>
  ['normal', { stands: { eyes }, peak: { head: tilt } }] as const;

/** Kirro stands and breathes, waits and cries, laughs and claps; her eyes blink on their own. */
export const standingClips: Symbols = {
  ...moods(
    KIRRO_AT_HOME,
    {},
    {
      Kirronormal: looking('Kirsyeye', -2.9),
      Kirronormalcopy6: ['normal', { stands: { eyes: 'Kirsyeyeside' }, things: [CAMERA] }],
      Kirroclap: 'clap',
    },
  ),
  ...moods(
    KIRRO,
    {},
    {
      Kirronormal_withoutbasket: 'normal',
      Kirronormal_withcam: 'normal',
      Kirronormalwithcam: looking('Kirsyeye', -3.7),
      Kirronormalwithcamcopy: looking('Kirsyeyeside'),
      Kirronormal_lookpimbocopy: looking('Kirsyeyeside'),
      Kirronormal_lookfarmar: looking('Kirsyeyeside', -3.9),
      Kirronormal_withbasketcopy5: looking('Kirsyeyeup'),
      Kirronormal_withcamlookatfrog: looking('Kirsyeyedownfrog', -3.9),
      Kirrotense_withoutbasket: 'tense',
      Kirrotense_withcam: ['tense', { peak: { head: 3 } }],
      Kirrosob_withoutbasket: 'sobbing',
      Kirrosob: ['sobbing', { peak: { head: 4 } }],
      KirroHappy: 'laugh',
      KirroHappycopy2: [
        'laugh',
        { stands: { eyes: 'Kirsyeyeside' }, peak: { body: { height: 0.99 } } },
      ],
      Kirroclapwithcam: 'clap',
      Kirroclap_withcam: 'clap',
      Kirroclap_withbasket: ['clap', { peak: { head: 4.5 } }],
    },
  ),
  ...moods(
    KIRRO_WITH_BASKET,
    {},
    {
      Kirronormal_withbasket: 'normal',
      Kirronormal_withbasketcopy4: looking('Kirsyeyeside'),
      Kirronormal_withbasketfarm: [
        'normal',
        { parts: { basket: { child: 'kirelbasketemptycopy3' } } },
      ],
      Kirrotense_withbasket: 'tense',
      Kirrosob_withbasket: 'sobbing',
    },
  ),
};
