/*
 * Says what happens when a carried thing is let go over its target. An entry matches by the thing,
 * the target and the open request or an `if`, and then its `does` steps run in order. The first
 * entries put the children and the luggage in place, the generated ones pack bag and basket, and
 * the rest hand things over. The story moves on from here: steps ask for the next thing directly,
 * call a cue, or start a pose. Packing shares the counter tickCntr with the praise and with the
 * cue for the cupboard.
 */
import type { Drop } from '../../../controller/rules.ts';
import { state } from '../../../controller/state.ts';
import {
  ask,
  bubbleAt,
  close,
  count,
  hand,
  hide,
  kirro,
  mirrorBubble,
  pimbo,
  playFrom,
  release,
  type Steps,
  send,
  set,
  show,
  sound,
  stepBack,
  stepOn,
  when,
} from '../../../controller/steps.ts';
import { call } from '../../../controller/story.ts';
import { kirroAt, pimboAt } from '../../shared/story.ts';
import { on } from '../hand.ts';
import { BAG, BASKET } from './things.ts';

/**
 * Has to come after `tick`, because the praise is chosen by tickCntr: the first thing packed must
 * already be counted as 1 to earn its laugh. The normal pose goes first, as it would otherwise
 * wipe out the pose that the praise sets.
 */
const packed: Steps = [pimbo('normal'), call('pimboRandomPositiveExp')];
/**
 * Bag and basket both count into tickCntr, so four and five things add up to the nine that
 * pimboAskForCupboard waits for. `name` is the tick's clip on the pad of the list, not the name of
 * the thing.
 */
const tick = (name: string): Steps => [
  stepOn(`packingList.pad.${name}`),
  sound('tickSound', 'tickSND'),
  count('tickCntr'),
];

/**
 * A thing may have several entries, told apart by the request: Dpen starts the writing for both
 * fr_pen and fr_pen2, but only the second also prepares Pimbo's wish to go to the floor. Clothing
 * flags are swapped as she dresses, so that one replaces the other: the hair clip clears COMB and
 * the shoes clear SOCKS. Shirt and socks ask for the next piece at once, while pant and comb only
 * start a pose.
 */
export const drops: readonly Drop[] = [
  {
    thing: 'Dpimbo',
    hand: on.besideKirro,
    wants: 'fr_kirro',
    place: 'hitPlaceKeepPimbo',
    does: [pimboAt('pimbo2', 'normal'), bubbleAt('A', 526.2, 236.4), hand(on.kirro)],
  },
  {
    thing: 'Dpimbo',
    hand: on.floor,
    wants: 'fr_floor',
    place: 'hitPlaceKeepPimbo2',
    does: [pimboAt('pimbo3', 'normal'), mirrorBubble('H'), call('randomOrder1')],
  },
  {
    thing: 'Ddolchi',
    hand: on.basketsPlace,
    wants: 'fr_basket',
    place: 'hitPlaceBasket',
    or: 'pimbo3',
    does: [pimbo('normal'), call('randomOrder1'), show('basket2')],
  },
  {
    thing: 'Dbag',
    hand: on.bagsPlace,
    wants: 'fr_bag',
    place: 'hitPlaceBag',
    or: 'pimbo3',
    does: [pimbo('normal'), show('bag2'), call('randomOrder1')],
  },
  ...Object.entries(BAG).map(
    ([thing, name]): Drop => ({
      thing,
      hand: on.openBag,
      into: 'bag2',
      // Packing has no request to match, so this flag alone holds it back until the pickingOn cue
      // has set it. It is a function because it must be read at the time of the drop, not when the
      // list is built. bagCntr counts the bag alone: with three things in the basket already, the
      // fourth in the bag closes it at a tickCntr of 7.
      if: () => state._nowPick,
      does: [
        when(() => thing === 'DallMarker', close('stand')),
        ...tick(name),
        count('bagCntr'),
        // The fourth thing fills the bag: it closes.
        when(() => state.bagCntr >= 4, stepBack('bag2')),
        ...packed,
      ],
    }),
  ),
  ...Object.entries(BASKET).map(
    ([thing, [shown, name]]): Drop => ({
      thing,
      hand: on.basket,
      into: 'basket2',
      // The same condition as for the bag, but the basket has no counter of its own and does not
      // close. The things inside it are left out at the start of the first visit and shown one by
      // one here, under names that can differ from the table's: Deyes shows `basket2.eyesButton`
      // and ticks `eyesButtonT`.
      if: () => state._nowPick,
      does: [show(`basket2.${shown}`), ...tick(name), ...packed],
    }),
  ),
  {
    thing: 'Dkirro',
    hand: on.besidePimbo,
    who: 'A',
    wants: 'fr_pimbo',
    place: 'hitPlaceKeepKirro',
    does: [kirroAt('kirro2', 'haveMade'), bubbleAt('A', 365.55, 189.4), set({ canPick: false })],
  },

  {
    thing: 'Dpaper',
    on: 'pimbo2',
    asks: 'fr_paper',
    does: [
      pimbo('normal'),
      playFrom('packingList', 1),
      close('shoes1'),
      bubbleAt('A', 450, 250),
      ask('A', 'fr_pen2'),
    ],
  },
  {
    thing: 'Dshirt',
    on: 'pimbo3',
    asks: 'fr_shirt',
    does: [set({ SHIRT: true, BATHROBE: false }), pimbo('normal555'), ask('H', 'fr_pant')],
  },
  {
    thing: 'Dpant',
    on: 'pimbo3',
    asks: 'fr_pant',
    does: [set({ PANT: true, BATHROBE: false }), pimbo('kiss')],
  },
  {
    thing: 'Dcomb',
    on: 'pimbo3',
    asks: 'fr_comb',
    does: [close('comb'), set({ COMB: true }), pimbo('comb')],
  },
  {
    thing: 'DhairClip',
    on: 'pimbo3',
    asks: 'fr_hairClip',
    does: [
      set({ HAIRCLIP: true, COMB: false }),
      pimbo('clap10'),
      sound('clapSound', 'clapSND'),
      set({ isHappy: true }),
    ],
  },
  { thing: 'Dcamera', on: 'pimbo3', asks: 'fr_camera', does: [pimbo('wearCamera')] },
  {
    thing: 'Dsocks',
    on: 'pimbo3',
    asks: 'fr_socks',
    does: [
      send('cupboard', 0),
      sound('doorClose', 'doorCloseSND'),
      set({ SOCKS: true }),
      pimbo('normal555'),
      ask('H', 'fr_shoes'),
    ],
  },
  {
    thing: 'Dshoes1',
    on: 'pimbo3',
    asks: 'fr_shoes',
    before: [close('stand')],
    does: [
      set({ SHOES: true, SOCKS: false }),
      pimbo('jump'),
      show('paper2'),
      send('paper2.alphaMC', 9),
      kirro('normal'),
      show('table'),
      send('stand', 2),
      close('stand'),
    ],
  },
  {
    thing: 'Dbag2',
    on: 'pimbo3',
    asks: 'fr_bag2',
    does: [
      set({ BAG: true, CCAMERA: false, BATHROBE: false, SHIRT: false }),
      pimbo('normal555'),
      kirro('ExpNormalCamera'),
      ask('H', 'fr_giveBasket'),
    ],
  },
  {
    thing: 'Dbasket2',
    on: 'pimbo3',
    asks: 'fr_giveBasket',
    does: [
      set({ canPick: false, BAG: true, CCAMERA: false }),
      pimbo('hurray'),
      kirro('lookAtPimbo2'),
    ],
  },

  {
    thing: 'Dpen',
    on: 'kirro1.hitMC',
    or: 'paper2',
    who: 'A',
    asks: 'fr_pen',
    before: [close('stand')],
    does: [hide('paper2', 'table'), kirro('goingToWrite')],
  },
  {
    thing: 'Dpen',
    on: 'kirro1.hitMC',
    or: 'paper2',
    who: 'A',
    asks: 'fr_pen2',
    before: [close('stand')],
    does: [
      set({ loopCntL: 0 }),
      hide('paper2', 'table'),
      kirro('goingToWrite'),
      // Past the count at which Pimbo comes out of the bath: she is here already.
      set({ loopCntA: 5 }),
      release('H'),
      bubbleAt('H', 340, 265),
      set({ nextActionH: 'fr_floor', showBubbleH: true }),
    ],
  },
  {
    thing: 'Dcamera2',
    on: 'kirro2.hitMC',
    who: 'A',
    asks: 'fr_camera',
    does: [kirro('wearCamera')],
  },
];
