import type { Cues } from '../../../../controller/rules.ts';
import {
  all,
  ask,
  bubbleAt,
  fadeIn,
  hold,
  kirro,
  pimbo,
  type Step,
  send,
  show,
  stepOn,
} from '../../../../controller/steps.ts';
import { bothAtEase, countAnew, kirroLaughs, pimboLaughs } from '../../../shared/story.ts';

/** A child's clip is over: the scene shows her table again, and the craft as far as it has got. */
const owlBack: Step = show('pimboTable', 'pimboCraft');
const owlGrown: Step = all(stepOn('pimboCraft'), owlBack);
const butterflyAt = (stage: number): Step =>
  all(kirro('normal'), send('kirroCraft', stage), show('kirroTable', 'kirroCraft'));

/** In the order of the story. */
export const cues: Cues = {
  pimboAskForPine: [bothAtEase, ask('H', 'fr_pine')],
  pimboKeptPine: [pimbo('normal'), owlBack, ask('H', 'fr_glue')],
  pimboGlueDone: [
    bubbleAt('A', 510, 160),
    bothAtEase,
    owlGrown,
    fadeIn('glue'),
    ask('A', 'fr_seed1'),
  ],
  eyesStickDone: [pimbo('lookAtCraft'), kirro('normal'), owlGrown, ask('A', 'fr_glue')],
  kirroGlueDone: [butterflyAt(9), fadeIn('glue'), ask('A', 'fr_seed2')],
  kirroStickDone: [butterflyAt(10), pimbo('normal'), ask('H', 'fr_sponge')],

  // The owl is finished; from here on Pimbo watches.
  pimboHurrayDone: [
    pimbo('lookAtCraft'),
    kirro('normal'),
    hold('H'),
    countAnew,
    ask('A', 'fr_glue2'),
  ],
  kirroGlueDone2: [butterflyAt(11), fadeIn('glue'), ask('A', 'fr_seed3')],
  kirroStickDone2: [butterflyAt(0), ask('A', 'fr_blueSpray')],
  blueSprayDone: [butterflyAt(1), fadeIn('blueSpray'), ask('A', 'fr_redSpray')],
  redSprayDone: [butterflyAt(2), fadeIn('redSpray'), ask('A', 'fr_greenSpray')],
  greenSprayDone: [butterflyAt(3), fadeIn('greenSpray'), ask('A', 'fr_glue3')],
  kirroGlueDone3: [butterflyAt(4), fadeIn('glue'), ask('A', 'fr_twig')],
  bothHappy: [butterflyAt(6), pimboLaughs('laugh'), kirroLaughs('laugh')],
};
