import { PIMBO } from '../../../controller/reach.ts';
import type { Cues } from '../../../controller/rules.ts';
import { expectNext } from '../../../controller/screen.ts';
import {
  all,
  ask,
  close,
  hand,
  hide,
  hold,
  kirro,
  open,
  openWhole,
  pimbo,
  playFrom,
  type Step,
  show,
  stepBack,
  stepOn,
} from '../../../controller/steps.ts';
import {
  bothAtEase,
  countAnew,
  kirroLaughs,
  lift,
  pimboAt,
  pimboClaps,
  pimboLaughs,
} from '../../shared/story.ts';
import { on } from '../hand.ts';

/** While Kirro holds her, Pimbo is a part of Kirro's clip; afterwards she stands by herself again. */
const held = (label: string): Step => all(lift(PIMBO), kirro(label));
const letGo = (label: string): Step => all(show(PIMBO), openWhole(PIMBO), pimbo(label));

/** In the order of the story. */
export const cues: Cues = {
  // Down to the water, and the lotus.
  pimboAskForLotus: [pimbo('normal'), ask('H', 'fr_pickMe')],
  kirroAskForPimbo: [kirro('normal'), ask('A', 'fr_pickMe')],
  pimboAskForLotus2: [pimbo('normal'), ask('H', 'fr_clickMe'), openWhole(PIMBO)],
  pimboAskToKeepLotus: [pimbo('ExpNormalLotus'), kirro('normal'), ask('H', 'fr_keepLotus')],
  pimboAskToTurn: [bothAtEase, ask('H', 'fr_turn')],

  // The food chain: grasshopper, frog, heron.
  pimboTurn: [lift(PIMBO), pimboAt('pimbo3', 'turn')],
  turnDone: [pimbo('normal11'), playFrom('insect1', 1)],
  clapPimbo: [countAnew, kirro('lookAtDown'), pimboClaps('clap')],
  clickOnFrog: [pimbo('lookAtFrog'), kirro('lookAtFrog'), stepOn('frog'), hand(on.frog), hold('H')],
  pimboGotScared: [held('frogIsBad')],
  bothInNormal: [letGo('normal55'), kirro('normal')],
  birdCome: [playFrom('bird', 1), show('bird'), hide('frog'), close('frog')],
  pimboGotScared2: [held('foodChain')],
  okPimbo: [countAnew, kirro('lookAtPimbo'), letGo('ok')],
  clickOnPimbo: [bothAtEase, ask('H', 'fr_clickMe100')],

  // The picnic.
  hungryPimbo: [countAnew, kirro('normal'), letGo('hungry')],
  kirroAskToGiveFruits: [hold('H'), kirro('normal'), ask('A', 'fr_giveFruit')],
  pimboAskToOpenBag: [pimbo('normal'), ask('H', 'fr_openBag')],
  kirroAskForWater: [countAnew, bothAtEase, ask('A', 'fr_water')],
  pimboAskToClick2: [kirro('normal'), ask('H', 'fr_clickMe10')],

  // The fish and the waterfall.
  turnDone2: [playFrom('fish.fish2', 1), lift(PIMBO), pimboAt('pimbo2', 'normal'), open(PIMBO)],
  pimboAskForBiscuit: [bothAtEase, ask('H', 'fr_biscuit')],
  clapPimbo3: [
    show('biscuit'),
    stepBack('bag'),
    stepOn('fish'),
    countAnew,
    kirroLaughs('laugh'),
    pimboClaps('clap3'),
  ],
  pimboAskToClick: [pimbo('normal'), ask('H', 'fr_clickMe')],
  pimboAskForBag: [bothAtEase, ask('H', 'fr_stuff'), expectNext],

  // Never: no step leads to the clips that call these two.
  clapPimbo2: [countAnew, pimboClaps('clap2')],
  laughPimbo: [countAnew, pimboLaughs('laugh5')],
};
