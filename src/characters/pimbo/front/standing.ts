import type { Symbols } from '../../../library/library.ts';
import { mood, moods } from '../../mood.ts';
import { madeOf } from '../../rig.ts';
import { AT_HOME } from './figure.ts';
import { DRESSED } from './outfit.ts';
import { FROM_THE_FRONT, PIMBO_FRONT, PIMBO_FRONT_WITH_BASKET } from './rig.ts';

/** Seen from the front she stands, watches, grows tense, sobs and laughs. */
export const standing: Symbols = {
  Baby_normal: mood(madeOf(FROM_THE_FRONT, AT_HOME), 'normal', DRESSED),
  ...moods(
    PIMBO_FRONT_WITH_BASKET,
    {},
    {
      Baby_normal_withbasket: 'normal',
      Baby_lookkirelyl_withbasket: ['normal', { stands: { eyes: 'Pimbo1Eyesideblink_kirro' } }],
      Baby_watch_withbasket: 'watch',
      Baby_tense_withbasket: 'tense',
      Baby_sobingwithbasket: 'sobbing',
      Baby_laugh_2nddress_bag: 'laugh',
    },
  ),
  ...moods(
    PIMBO_FRONT,
    {},
    {
      Baby_normalcopy8: ['normal', { stands: { eyes: 'Pimbo1Eyedownside_01' } }],
      Baby_watch_whitoutbasket: 'watch',
      Baby_tense_cam: 'tense',
      Baby_tense_2nddress_withoutbasket: 'tense',
      Baby_sobing_cam: 'sobbing',
      Baby_sobing_2nddress_withoutbasket: 'sobbing',
      Baby_laugh_2nddress_cam: 'laugh',
    },
  ),
};
