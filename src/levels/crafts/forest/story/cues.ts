import type { Cues } from '../../../../controller/rules.ts';
import {
  all,
  ask,
  bubbleAt,
  hold,
  kirro,
  pimbo,
  type Step,
  send,
  show,
  stepOn,
} from '../../../../controller/steps.ts';
import { flyHome } from '../../../shared/flying-home.ts';
import { bothAtEase, countAnew, kirroLaughs, pimboLaughs } from '../../../shared/story.ts';

/** A child's clip is over: the scene shows her table again, and the craft as far as it has got. */
const owlBack: Step = show('pimboTable', 'pimboCraft');
const owlGrown: Step = all(stepOn('pimboCraft'), owlBack);
const butterflyAt = (stage: number): Step =>
  all(kirro('normal'), send('kirroCraft', stage), show('kirroTable', 'kirroCraft'));

/** The tools as they are in a hand that has done its work. */
const PIMBOS_GLUE = { x: 244, y: 340, size: 1, turn: -177 };
const KIRROS_GLUE = { x: 533, y: 326, size: 0.8, turn: -144 };
const KIRROS_SPRAY = { x: 515, y: 337, size: 1, turn: 70 };

/** In the order of the story. */
export const cues: Cues = {
  pimboAskForPine: [bothAtEase, ask('H', 'fr_pine')],
  pimboKeptPine: [pimbo('normal'), owlBack, ask('H', 'fr_glue')],
  pimboGlueDone: [
    bubbleAt('A', 510, 160),
    bothAtEase,
    owlGrown,
    flyHome(PIMBOS_GLUE, 'glue'),
    ask('A', 'fr_seed1'),
  ],
  eyesStickDone: [pimbo('lookAtCraft'), kirro('normal'), owlGrown, ask('A', 'fr_glue')],
  kirroGlueDone: [butterflyAt(9), flyHome(KIRROS_GLUE, 'glue'), ask('A', 'fr_seed2')],
  kirroStickDone: [butterflyAt(10), pimbo('normal'), ask('H', 'fr_sponge')],

  // The owl is finished; from here on Pimbo watches.
  pimboHurrayDone: [
    pimbo('lookAtCraft'),
    kirro('normal'),
    hold('H'),
    countAnew,
    ask('A', 'fr_glue2'),
  ],
  kirroGlueDone2: [butterflyAt(11), flyHome(KIRROS_GLUE, 'glue'), ask('A', 'fr_seed3')],
  kirroStickDone2: [butterflyAt(0), ask('A', 'fr_blueSpray')],
  blueSprayDone: [butterflyAt(1), flyHome(KIRROS_SPRAY, 'blueSpray'), ask('A', 'fr_redSpray')],
  redSprayDone: [butterflyAt(2), flyHome(KIRROS_SPRAY, 'redSpray'), ask('A', 'fr_greenSpray')],
  greenSprayDone: [butterflyAt(3), flyHome(KIRROS_SPRAY, 'greenSpray'), ask('A', 'fr_glue3')],
  kirroGlueDone3: [butterflyAt(4), flyHome(KIRROS_GLUE, 'glue'), ask('A', 'fr_twig')],
  bothHappy: [butterflyAt(6), pimboLaughs('laugh'), kirroLaughs('laugh')],
};
