import { go } from '../level.ts';
import { showLevelup } from '../level-up.ts';
import { KIRRO, PIMBO } from '../reach.ts';
import type { LevelRules } from '../rules.ts';
import { askForNext, bothLaughAtEnd, loop } from '../shared-cues.ts';
import { state } from '../state.ts';
import {
  ask,
  asksFor,
  bubbleAt,
  hand,
  hold,
  kirro,
  mirrorBubble,
  named,
  open,
  openWhole,
  pimbo,
  pimboIs,
  play,
  quiet,
  send,
  set,
  show,
  sound,
  stepBack,
  stepOn,
  when,
  whole,
} from '../steps.ts';
import { call } from '../story.ts';
import { drops } from './home/drops.ts';
import { picks } from './home/picks.ts';
import { endPraise, praise } from './home/praise.ts';
import { BAG, BASKET, THINGS } from './home/things.ts';
import { firstVisit, returnVisit } from './home/visits.ts';

/** Level 1. Kirro writes the list, Pimbo comes out of the bath, they pack and she dresses. */
export const home: LevelRules = {
  delay: 30,
  setUp: [set({ removeBoth: true }), named(...THINGS), whole(...THINGS)],
  visits: [firstVisit, returnVisit],
  hints: [
    { who: 'H', action: 'fr_kirro', does: [hand(1), open(PIMBO)] },
    { who: 'H', action: 'fr_socks', does: [open('cupboard.socks')] },
    { who: 'H', action: 'fr_paper', does: [hand(4), open('paperMC')] },
    { who: 'H', action: 'fr_floor', does: [openWhole('pimbo2'), hand(5)] },
    {
      who: 'H',
      action: 'fr_basket',
      if: () => state.dragObject?.member !== 'Ddolchi',
      does: [hand(7), open('dolchi')],
    },
    {
      who: 'H',
      action: 'fr_bag',
      if: () => state.dragObject?.member !== 'Dbag',
      does: [hand(9), open('bag')],
    },
    { who: 'H', action: 'fr_cupboard', does: [open('cupboard.hitPlaceCupboard')] },
    { who: 'H', action: 'fr_shirt', does: [open('hitPlaceShirt')] },
    { who: 'H', action: 'fr_pant', does: [open('hitPlacePant')] },
    { who: 'H', action: 'fr_bag2', does: [openWhole('bag2', PIMBO)] },
    { who: 'H', action: 'fr_openBag', does: [openWhole('bag2')] },
    { who: 'H', action: 'fr_hairClip', does: [open('hairClip')] },
    { who: 'H', action: 'fr_comb', does: [open('comb')] },
    { who: 'H', action: 'fr_camera', does: [open('camera')] },
    { who: 'H', action: 'fr_giveBasket', does: [openWhole('basket2', PIMBO)] },
    { who: 'A', action: ['fr_pen', 'fr_pen2'], does: [open('stand'), hand(14)] },
    { who: 'A', action: 'fr_camera', does: [open('camera2')] },
  ],
  carried: [
    {
      thing: 'Ddolchi',
      if: () => asksFor('H', 'fr_basket'),
      does: [hand(8), open('hitPlaceBasket')],
    },
    { thing: 'Dpen', if: () => asksFor('A', ['fr_pen', 'fr_pen2']), does: [hand(0)] },
    { thing: 'Dbag', if: () => asksFor('H', 'fr_bag'), does: [hand(10), open('hitPlaceBag')] },
    { thing: Object.keys(BAG), if: () => state._nowPick, does: [hand(11)] },
    { thing: Object.keys(BASKET), if: () => state._nowPick, does: [hand(12)] },
  ],
  drops,
  picks,
  happyTicks: 80,
  happyEnds: [
    {
      container: 'pimbo3',
      label: 'clap10',
      quiet: ['clapSND'],
      does: [send('pimbo3', 'normal'), ask('H', 'fr_camera'), set({ loopCnt: 0 })],
    },
    {
      container: 'pimbo3',
      label: 'laugh2',
      quiet: ['laughSND'],
      does: [send('pimbo3', 'normal'), ask('H', 'fr_socks'), set({ loopCnt: 0 })],
    },
    {
      container: 'pimbo3',
      label: 'endLaugh',
      quiet: ['laughSND'],
      does: [set({ loopCnt: 0 }), showLevelup],
    },
  ],
  afterDelay: endPraise,
  cues: {
    pimboComeFromBathroom: [
      stepOn('door1'),
      sound('doorOpen', 'doorOpenSND'),
      pimbo('come'),
      show(PIMBO),
      sound('appearSound', 'appearSND'),
    ],
    pimboAskForKirro: [
      stepBack('door1'),
      pimboIs('pimbo1'),
      pimbo('normal'),
      bubbleAt('H', 360, 230),
      open('pimbo1'),
      ask('H', 'fr_kirro'),
    ],
    pimboAskForPaper: [
      bubbleAt('H', 330, 300),
      ask('H', 'fr_paper'),
      show('sponge'),
      stepOn(KIRRO),
      pimbo('normal'),
    ],
    randomOrder1: [bubbleAt('H', 354.4, 224), pimbo('normal'), askForNext('fr_openBag')],
    nowPickObjects: [
      call('pickingOn'),
      pimbo('normal2'),
      hold('H'),
      open('basket2', 'bag2'),
      set({ canPick: true }),
    ],
    pickingOn: [
      set({ _nowPick: true, canPick: true }),
      open('card', 'doorbin', 'eyes', 'stand', 'sponge', 'glue', 'water', 'biscuit', 'colorSpray'),
    ],
    pimboRandomPositiveExp: [praise],
    pimboAskForCupboard: [
      when(
        () => state.tickCntr >= 9,
        play('packingList'),
        pimbo('normal'),
        ask('H', 'fr_cupboard'),
      ),
    ],
    shoesPickOn: [open('shoes1')],
    pimboAskForComb: [pimbo('normal'), ask('H', 'fr_comb')],
    pimboAskForHairClip: [set({ WETHAIR: false }), pimbo('normal'), ask('H', 'fr_hairClip')],
    kirroAskForPimbo: [
      mirrorBubble('A'),
      bubbleAt('A', 575, 260),
      pimbo('normal'),
      hold('H'),
      kirro('normal'),
      show('table'),
      openWhole(KIRRO),
      ask('A', 'fr_pimbo'),
    ],
    showNatureCheckList: [
      set({ loopCnt: 0 }),
      kirro('ExpNormalPaper'),
      pimbo('normal'),
      set({ FIRST_TIME: true, SECOND_TIME: false }),
      set({ THIRD_TIME: false, FOURTH_TIME: false }),
      quiet('ingame1MSC'),
      go(10),
      loop('natureAmbienceSND', 'natureAmbienceSound'),
    ],
    kirroAskForCamera: [
      mirrorBubble('A'),
      bubbleAt('A', 449.7, 174.1),
      pimbo('normal'),
      kirro('normal'),
      hold('H'),
      ask('A', 'fr_camera'),
    ],
    pimboAskForBag: [
      bubbleAt('H', 262.05, 240.05),
      pimbo('normal'),
      ask('H', 'fr_bag2'),
      kirro('ExpNormalCamera'),
    ],
    endTheLevel: bothLaughAtEnd(false),
  },
};
