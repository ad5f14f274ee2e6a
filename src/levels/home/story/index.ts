/*
 * Gathers the rules of the level into one object and holds its hints and cues. An `ask` step opens
 * a request; the hint for the same speaker and request makes the right things pressable and points
 * the hand at them; the `carried` entries take over while something is on the pointer; and the
 * drop rules finish the move. Cues are lists of steps reached by name through `call`, so their
 * keys must match those calls. After the floor, the basket and the bag, randomOrder1 draws from
 * activityArray, and with both errands used up it asks for the bag to be opened.
 */
import { atRandom } from '../../../controller/chance.ts';
import { go } from '../../../controller/level.ts';
import { showLevelup } from '../../../controller/level-up.ts';
import { isCarried } from '../../../controller/moment.ts';
import { KIRRO, PIMBO } from '../../../controller/reach.ts';
import type { LevelRules } from '../../../controller/rules.ts';
import { state } from '../../../controller/state.ts';
import {
  ask,
  bubbleAt,
  hand,
  hold,
  kirro,
  loop,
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
} from '../../../controller/steps.ts';
import { call } from '../../../controller/story.ts';
import { bothAtEase, countAnew, kirroLaughs } from '../../shared/story.ts';
import { on } from '../hand.ts';
import { drops } from './drops.ts';
import { picks } from './picks.ts';
import { endPraise, praise } from './praise.ts';
import { BAG, BASKET, THINGS } from './things.ts';
import { firstVisit, returnVisit } from './visits.ts';

/** Level 1. Kirro writes the list, Pimbo comes out of the bath, they pack and she dresses. */
export const rules: LevelRules = {
  delay: 30,
  setUp: [set({ removeBoth: true }), named(...THINGS), whole(...THINGS)],
  visits: [firstVisit, returnVisit],
  hints: [
    { who: 'H', asks: 'fr_kirro', does: [hand(on.pimbo), open(PIMBO)] },
    { who: 'H', asks: 'fr_socks', does: [open('cupboard.socks')] },
    { who: 'H', asks: 'fr_paper', does: [hand(on.paper), open('paperMC')] },
    { who: 'H', asks: 'fr_floor', does: [openWhole('pimbo2'), hand(on.pimboAtTheTable)] },
    {
      who: 'H',
      asks: 'fr_basket',
      // The request fr_basket stays open while the basket is on the pointer, so this hint and the
      // `carried` entry for Ddolchi would both match. The condition leaves that time to the other
      // entry, which points at the basket's place and opens hitPlaceBasket. Without it the hand
      // would also be sent to the shelf and `dolchi` would be opened again during the carrying. It
      // is a function so that it is asked afresh whenever the hint is considered.
      if: () => !isCarried('Ddolchi'),
      does: [hand(on.shelvedBasket), open('dolchi')],
    },
    {
      who: 'H',
      asks: 'fr_bag',
      // The bag needs the same split between shelf and place. Say fr_bag is drawn first: the hint
      // points at the shelf; once Dbag is carried, the hand goes to the bag's place; the drop
      // shows `bag2` and calls randomOrder1, which asks for the basket next, and from then on
      // neither entry for fr_bag matches. If the bag is let go elsewhere, the request is still
      // open and nothing is carried, so the hint points at the shelf again.
      if: () => !isCarried('Dbag'),
      does: [hand(on.shelvedBag), open('bag')],
    },
    { who: 'H', asks: 'fr_cupboard', does: [open('cupboard.hitPlaceCupboard')] },
    { who: 'H', asks: 'fr_shirt', does: [open('hitPlaceShirt')] },
    { who: 'H', asks: 'fr_pant', does: [open('hitPlacePant')] },
    { who: 'H', asks: 'fr_bag2', does: [openWhole('bag2', PIMBO)] },
    { who: 'H', asks: 'fr_openBag', does: [openWhole('bag2')] },
    { who: 'H', asks: 'fr_hairClip', does: [open('hairClip')] },
    { who: 'H', asks: 'fr_comb', does: [open('comb')] },
    { who: 'H', asks: 'fr_camera', does: [open('camera')] },
    { who: 'H', asks: 'fr_giveBasket', does: [openWhole('basket2', PIMBO)] },
    { who: 'A', asks: ['fr_pen', 'fr_pen2'], does: [open('stand'), hand(on.pens)] },
    { who: 'A', asks: 'fr_camera', does: [open('camera2')] },
  ],
  carried: [
    {
      thing: 'Ddolchi',
      asks: 'fr_basket',
      does: [hand(on.basketsPlace), open('hitPlaceBasket')],
    },
    { thing: 'Dpen', who: 'A', asks: ['fr_pen', 'fr_pen2'], does: [hand(0)] },
    { thing: 'Dbag', asks: 'fr_bag', does: [hand(on.bagsPlace), open('hitPlaceBag')] },
    { thing: Object.keys(BAG), if: () => state._nowPick, does: [hand(on.openBag)] },
    { thing: Object.keys(BASKET), if: () => state._nowPick, does: [hand(on.basket)] },
  ],
  drops,
  picks,
  happyTicks: 80,
  happyEnds: [
    {
      container: 'pimbo3',
      label: 'clap10',
      quiet: ['clapSND'],
      does: [send('pimbo3', 'normal'), ask('H', 'fr_camera'), countAnew],
    },
    {
      container: 'pimbo3',
      label: 'laugh2',
      quiet: ['laughSND'],
      does: [send('pimbo3', 'normal'), ask('H', 'fr_socks'), countAnew],
    },
    {
      container: 'pimbo3',
      label: 'endLaugh',
      quiet: ['laughSND'],
      does: [countAnew, showLevelup],
    },
  ],
  afterDelay: [endPraise],
  music: [loop('ingame1MSC', 0.3)],
  chapterEnd: { first: 1, next: 2 },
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
    randomOrder1: [
      bubbleAt('H', 354.4, 224),
      pimbo('normal'),
      atRandom(
        'activityArray',
        { fr_bag: [ask('H', 'fr_bag')], fr_basket: [ask('H', 'fr_basket')] },
        [ask('H', 'fr_openBag')],
      ),
    ],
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
      countAnew,
      kirro('ExpNormalPaper'),
      pimbo('normal'),
      set({ FIRST_TIME: true, SECOND_TIME: false }),
      set({ THIRD_TIME: false, FOURTH_TIME: false }),
      quiet('ingame1MSC'),
      go(10),
      loop('natureAmbienceSND'),
    ],
    kirroAskForCamera: [
      mirrorBubble('A'),
      bubbleAt('A', 449.7, 174.1),
      bothAtEase,
      hold('H'),
      ask('A', 'fr_camera'),
    ],
    pimboAskForBag: [
      bubbleAt('H', 262.05, 240.05),
      pimbo('normal'),
      ask('H', 'fr_bag2'),
      kirro('ExpNormalCamera'),
    ],
    endTheLevel: [
      set({ isHappy: true }),
      pimbo('endLaugh'),
      sound('laughSound', 'laughSND'),
      kirroLaughs('endLaugh'),
    ],
  },
};
