/*
 * Holds the steps that run when a clip reaches a cue or another step calls one, such as `plumFelt`
 * when the plums lie still. Many cues put the children in a pose, place a bubble and ask a
 * question, which the hints, picks and drops then take up. Others start a laugh, and the happy end
 * for that container and label carries on: `kirroLaugh` sends Kirro to `laugh101`, whose end in
 * `kirro4` calls `kirroAskForTwig`. So a label changed here has to change there too.
 */
import { PIMBO } from '../../../controller/reach.ts';
import type { Cues } from '../../../controller/rules.ts';
import {
  all,
  ask,
  bubbleAt,
  hand,
  hold,
  kirro,
  mirrorBubble,
  openWhole,
  pimbo,
  playFrom,
  remove,
  set,
  show,
  sound,
} from '../../../controller/steps.ts';
import {
  bothAtEase,
  countAnew,
  kirroAt,
  kirroLaughs,
  pimboAt,
  pimboClaps,
  pimboLaughs,
} from '../../shared/story.ts';
import { on } from '../hand.ts';
import { offer } from './hints.ts';

/**
 * Makes one step of two, so it can stand in a cue's list like any other. Both clips need the
 * label. No container is named: the children meant are those last put in place by steps such as
 * `pimboAt` and `kirroAt`, so a cue run at the wrong stop would move the wrong clip.
 */
const both = (label: string) => all(pimbo(label), kirro(label));

/** In the order of the walk. */
export const cues: Cues = {
  kirroAskForPineTree: [
    countAnew,
    kirro('normal'),
    mirrorBubble('A'),
    bubbleAt('A', 650, 164),
    ask('A', 'fr_pickMe'),
  ],
  pimboAskForMapleTree: [pimbo('normal'), ask('H', 'fr_mapleTree')],

  // Under the maple.
  laughPimbo: [pimboLaughs('laugh')],
  // Never: the ladybird moves in step with Kirro, and so its clip runs no scripts.
  bugEnter: [show('insect1')],
  bothHappy: [pimboClaps('clapWithLeaf')],

  // At the thistle.
  kirroAskToKeepPine: [pimbo('ExpNormalLeaf'), ask('A', 'fr_keepPine')],
  seeMaple: [bubbleAt('H', 480, 240), ask('H', 'fr_clickMe7'), pimbo('ExpNormalLeaf')],
  bothHappy2: [pimboLaughs('laughWithLeaf'), kirroLaughs('laugh')],
  /** The "insect" is the chameleon. */
  clickOnInsect: [both('lookAtIns'), hand(on.chameleon), offer('hitPlaceInsect')],
  kirroAskForWood: [kirro('normal'), ask('A', 'fr_wood')],

  // Under the plum tree.
  bridgeCrossed: [
    remove('bothCross'),
    pimboAt('pimbo5', 'lookAtPlumTree'),
    kirroAt('kirro4', 'normal'),
  ],
  // Never: here nothing sends Pimbo to the clip that calls it.
  bothAskForPlumTree: [
    bothAtEase,
    bubbleAt('H', 136.6, 195.85),
    ask('H', 'fr_plumTree'),
    countAnew,
  ],
  pimboTrying: [pimbo('tryToPluck'), kirro('lookAtPimbo')],
  pimboAskForTwig: [pimbo('normal'), bubbleAt('H', 161.25, 206.1), ask('H', 'fr_twig'), countAnew],
  kirroLaugh: [
    pimbo('sadWithTwig'),
    sound('tensedSound', 'tensedSND'),
    kirroLaughs('laugh101'),
    set({ isHappy: true }),
  ],
  kirroAskForTwig: [
    mirrorBubble('A', false),
    bubbleAt('A', 280, 150),
    ask('A', 'fr_twig'),
    countAnew,
  ],
  fruitsFall: [bothAtEase, playFrom('tossed', 1), hold('A'), countAnew],
  plumFelt: [pimbo('juicy'), kirro('lookAtPimbo')],
  pimboAskToKeepFruits: [bothAtEase, ask('H', 'fr_keepFruits')],
  clickOnKirro: [bothAtEase, ask('A', 'fr_clickMe7')],
  mapleSeedF: [bothAtEase, ask('A', 'fr_sid')],
  clickOnPimbo: [
    pimbo('ExpNormalPaper'),
    kirro('normal'),
    openWhole(PIMBO),
    hand(on.pimboWithList),
  ],
};
