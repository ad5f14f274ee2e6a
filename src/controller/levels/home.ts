import { go } from '../level.ts';
import { showLevelup } from '../level-up.ts';
import { KIRRO, PIMBO, reach } from '../reach.ts';
import type { Drop, LevelRules, Pick, Visit } from '../rules.ts';
import { askForNext, bothLaughAtEnd, loop } from '../shared-cues.ts';
import { state } from '../state.ts';
import {
  ask,
  asksFor,
  blank,
  bubbleAt,
  close,
  closeBubble,
  count,
  disable,
  hand,
  hide,
  hold,
  kirro,
  kirroIs,
  mirrorBubble,
  named,
  open,
  openWhole,
  pimbo,
  pimboIs,
  play,
  playFrom,
  quiet,
  release,
  type Step,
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

/** Level 1. Kirro writes the list, Pimbo comes out of the bath, they pack and she dresses. */

/** What goes into the bag and into the basket: the thing on the pointer, and its tick on the list. */
const BAG = { Dbiscuit: 'biscuitT', Dwater: 'waterT', DallMarker: 'markerT', Dcard: 'cardPaperT' };
const BASKET = {
  Ddoorbin: ['doorbin', 'doorbinT'],
  Dglue: ['glue', 'glueT'],
  Deyes: ['eyesButton', 'eyesButtonT'],
  Dsponge: ['sponge', 'spongeT'],
  DcolorSpray: ['colorSpray', 'colorSprayT'],
} as const;
const PACKED = ['doorbin', 'colorSpray', 'glue', 'sponge', 'eyesButton'];
const inside = (basket: string) => PACKED.map((thing) => `${basket}.${thing}`);

/** They lie on shelf and table from the start and wait until the story wants them. */
const PROPS = [
  'card',
  'eyes',
  'doorbin',
  'sponge',
  'comb',
  'hairClip',
  'camera',
  'camera2',
  'glue',
  'water',
  'biscuit',
  'colorSpray',
];
const PLACES = [
  'stand',
  'door1',
  'hitPlaceKeepPimbo',
  'paperMC',
  'hitPlaceKeepPimbo2',
  'hitPlaceBasket',
  'hitPlaceBag',
  'hitPlaceKeepKirro',
  'cupboard.hitPlaceCupboard',
  'hitPlaceShirt',
  'hitPlacePant',
];
const THINGS = [
  ...['stand', 'paperMC', 'dolchi', 'bag', 'bag2', 'basket2', 'shoes1', ...PROPS],
  ...['Dpen', 'Dpaper', 'Ddolchi', 'Dbag', ...Object.keys(BAG), ...Object.keys(BASKET)],
  ...['Dcamera2', 'Dcamera', 'Dshirt', 'Dpant', 'Dcomb', 'DhairClip', 'Dsocks', 'Dshoes1'],
  ...['Dbag2', 'Dbasket2'],
];

const firstVisit: Visit = {
  if: () => !state.AGAIN_IN_LEVEL1,
  setUp: [
    close('bag', 'dolchi'),
    hide('bag2', 'basket2', ...inside('dolchi'), ...inside('basket2')),
    disable('bag2', 'basket2', ...inside('dolchi'), ...inside('basket2')),
    set({ activityArray: ['fr_bag', 'fr_basket'] }),
    named(...PLACES, ...PROPS),
    disable(...PLACES, ...PROPS),
    named('cupboard.shirt', 'cupboard.pant', 'cupboard.socks'),
    kirroIs('kirro1'),
    pimboIs('pimbo1'),
  ],
  // She is still in the bath.
  firstTick: [
    named('pimbo1', 'pimbo2', 'pimbo3', 'kirro2'),
    blank('pimbo1', 'pimbo2', 'pimbo3', 'kirro2'),
    disable('pimbo1', 'pimbo2', 'pimbo3', 'kirro2'),
    kirro('normal'),
  ],
  firstAction: [
    named('kirro1', 'kirro1.hitMC'),
    openWhole('kirro1.hitMC'),
    ask('A', 'fr_pen'),
    bubbleAt('A', 450, 288.8),
  ],
};

const returnVisit: Visit = {
  setUp: [
    set({
      BATHROBE: false,
      SHIRT: true,
      CCAMERA: true,
      HAIRCLIP: true,
      SHOES: true,
      PANT: true,
      WETHAIR: false,
    }),
    named('pimbo1', 'pimbo2', 'kirro1'),
    blank('pimbo1', 'pimbo2', 'kirro1'),
    hide('pimbo1', 'pimbo2', 'kirro1'),
    disable('pimbo1', 'pimbo2', 'kirro1'),
    ...[hide, disable].map((away) =>
      away(
        ...['shoes1', 'dolchi', 'glue', 'biscuit', 'water', 'sponge', 'bag', 'colorSpray'],
        ...['camera', 'doorbin', 'eyes', 'card', 'hairClip'],
      ),
    ),
    show('bag2', 'basket2'),
    disable('bag2', 'basket2'),
    named(...PLACES, 'comb'),
    disable(...PLACES, 'comb'),
    kirroIs('kirro2'),
    pimboIs('pimbo3'),
  ],
  firstTick: [
    send('stand', 2),
    blank('pimbo1', 'pimbo2', 'kirro1'),
    show('pimbo1', 'pimbo2', 'kirro1'),
    disable('pimbo1', 'pimbo2', 'kirro1'),
    kirro('normal'),
    pimbo('normal'),
  ],
  firstAction: [kirro('letsGo')],
};

const packed: readonly Step[] = [pimbo('normal'), call('pimboRandomPositiveExp')];
const tick = (name: string): readonly Step[] => [
  stepOn(`packingList.pad.${name}`),
  sound('tickSound', 'tickSND'),
  count('tickCntr'),
];

const drops: readonly Drop[] = [
  {
    thing: 'Dpimbo',
    hand: 2,
    action: 'fr_kirro',
    place: 'hitPlaceKeepPimbo',
    does: [
      pimboIs('pimbo2'),
      show('pimbo2'),
      pimbo('normal'),
      bubbleAt('A', 526.2, 236.4),
      hand(3),
    ],
  },
  {
    thing: 'Dpimbo',
    hand: 6,
    action: 'fr_floor',
    place: 'hitPlaceKeepPimbo2',
    does: [
      pimboIs('pimbo3'),
      show('pimbo3'),
      pimbo('normal'),
      mirrorBubble('H'),
      call('randomOrder1'),
    ],
  },
  {
    thing: 'Ddolchi',
    hand: 8,
    action: 'fr_basket',
    place: 'hitPlaceBasket',
    does: [pimbo('normal'), call('randomOrder1'), show('basket2')],
  },
  {
    thing: 'Dbag',
    hand: 10,
    action: 'fr_bag',
    place: 'hitPlaceBag',
    does: [pimbo('normal'), show('bag2'), call('randomOrder1')],
  },
  ...Object.entries(BAG).map(
    ([thing, name]): Drop => ({
      thing,
      hand: 11,
      into: 'bag2',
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
      hand: 12,
      into: 'basket2',
      if: () => state._nowPick,
      does: [show(`basket2.${shown}`), ...tick(name), ...packed],
    }),
  ),
  {
    thing: 'Dkirro',
    hand: 13,
    who: 'A',
    action: 'fr_pimbo',
    place: 'hitPlaceKeepKirro',
    does: [
      kirroIs('kirro2'),
      show('kirro2'),
      kirro('haveMade'),
      bubbleAt('A', 365.55, 189.4),
      set({ canPick: false }),
    ],
  },

  {
    thing: 'Dpaper',
    on: 'pimbo2',
    action: 'fr_paper',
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
    action: 'fr_shirt',
    does: [set({ SHIRT: true, BATHROBE: false }), pimbo('normal555'), ask('H', 'fr_pant')],
  },
  {
    thing: 'Dpant',
    on: 'pimbo3',
    action: 'fr_pant',
    does: [set({ PANT: true, BATHROBE: false }), pimbo('kiss')],
  },
  {
    thing: 'Dcomb',
    on: 'pimbo3',
    action: 'fr_comb',
    does: [close('comb'), set({ COMB: true }), pimbo('comb')],
  },
  {
    thing: 'DhairClip',
    on: 'pimbo3',
    action: 'fr_hairClip',
    does: [
      set({ HAIRCLIP: true, COMB: false }),
      pimbo('clap10'),
      sound('clapSound', 'clapSND'),
      set({ isHappy: true }),
    ],
  },
  { thing: 'Dcamera', on: 'pimbo3', action: 'fr_camera', does: [pimbo('wearCamera')] },
  {
    thing: 'Dsocks',
    on: 'pimbo3',
    action: 'fr_socks',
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
    action: 'fr_shoes',
    before: [close('stand')],
    does: [
      set({ SHOES: true, SOCKS: false }),
      pimbo('jump'),
      show('paper2'),
      send('paper2', 9),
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
    action: 'fr_bag2',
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
    action: 'fr_giveBasket',
    does: [
      set({ canPick: false, BAG: true, CCAMERA: false }),
      pimbo('hurray'),
      kirro('lookAtPimbo2'),
    ],
  },

  {
    thing: 'Dpen',
    on: 'kirro1',
    who: 'A',
    action: 'fr_pen',
    before: [close('stand')],
    does: [hide('paper2', 'table'), kirro('goingToWrite')],
  },
  {
    thing: 'Dpen',
    on: 'kirro1',
    who: 'A',
    action: 'fr_pen2',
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
    on: 'kirro2',
    who: 'A',
    action: 'fr_camera',
    does: [kirro('wearCamera')],
  },
];

/** Things that Pimbo, or Kirro, asks for by name. */
const asked = (name: string, action: string, take: string, who: 'H' | 'A' = 'H'): Pick => ({
  name,
  who,
  action,
  take,
});

const carryPimbo = (name: string, action: string, at: number, place: string): Pick => ({
  name,
  action,
  hand: at,
  before: [open(place), hand(at + 1), closeBubble('H')],
  take: 'Dpimbo',
  does: [blank(name), close(name), hold('H')],
});

const fromCupboard = (name: string, action: string, piece: string, take: string): Pick => ({
  name,
  action,
  if: () => reach('cupboard')?.frame === 1,
  before: [stepOn(`cupboard.${piece}`), close(name)],
  take,
  stays: true,
  does: [openWhole(PIMBO)],
});

const picks: readonly Pick[] = [
  ...['biscuit', 'water', 'card', 'glue', 'doorbin', 'colorSpray', 'eyes', 'sponge'].map(
    (name): Pick => ({
      name,
      if: () => state._nowPick && reach('packingList')?.frame === 17,
      take: `D${name}`,
    }),
  ),
  {
    name: 'stand',
    if: () => state._nowPick && reach('stand')?.frame === 1,
    take: 'DallMarker',
    stays: true,
    does: [send('stand', 3)],
  },
  {
    name: 'stand',
    who: 'A',
    action: ['fr_pen', 'fr_pen2'],
    if: () => reach('stand')?.frame === 0,
    take: 'Dpen',
    stays: true,
    does: [send('stand', 1)],
  },
  asked('dolchi', 'fr_basket', 'Ddolchi'),
  asked('bag', 'fr_bag', 'Dbag'),
  asked('comb', 'fr_comb', 'Dcomb'),
  asked('hairClip', 'fr_hairClip', 'DhairClip'),
  asked('camera', 'fr_camera', 'Dcamera'),
  asked('socks', 'fr_socks', 'Dsocks'),
  asked('shoes1', 'fr_shoes', 'Dshoes1'),
  asked('camera2', 'fr_camera', 'Dcamera2', 'A'),
  asked('basket2', 'fr_giveBasket', 'Dbasket2'),
  {
    name: 'bag2',
    action: 'fr_openBag',
    does: [
      set({ canPick: false }),
      sound('clickSound'),
      stepOn('bag2'),
      close('bag2'),
      closeBubble('H'),
      hand(0),
      hold('H'),
      pimbo('collectObjects'),
    ],
  },
  asked('bag2', 'fr_bag2', 'Dbag2'),
  carryPimbo('pimbo1', 'fr_kirro', 1, 'hitPlaceKeepPimbo'),
  carryPimbo('pimbo2', 'fr_floor', 5, 'hitPlaceKeepPimbo2'),
  {
    name: 'kirro1',
    who: 'A',
    action: 'fr_pimbo',
    before: [open('hitPlaceKeepKirro'), hand(13), closeBubble('A')],
    take: 'Dkirro',
    does: [blank(KIRRO), close(KIRRO), hold('A'), send('paper2.alphaMC', 0)],
  },
  {
    name: 'paperMC',
    action: 'fr_paper',
    hand: 4,
    before: [close('paperMC'), hand(0)],
    take: 'Dpaper',
    does: [kirro('normal'), show('table'), hold('A')],
  },
  fromCupboard('hitPlaceShirt', 'fr_shirt', 'shirt', 'Dshirt'),
  fromCupboard('hitPlacePant', 'fr_pant', 'pant', 'Dpant'),
  {
    name: 'hitMC',
    hand: 3,
    does: [
      sound('clickSound'),
      close('kirro1.hitMC'),
      hand(0),
      closeBubble('A'),
      hide('sponge'),
      kirro('givePaper'),
      pimbo('lookAtKirro'),
      send('stand', 0),
    ],
  },
  {
    name: 'hitPlaceCupboard',
    action: 'fr_cupboard',
    if: () => reach('cupboard')?.frame === 0,
    does: [
      stepOn('cupboard'),
      sound('doorOpen', 'doorOpenSND'),
      closeBubble('H'),
      hand(0),
      pimbo('normal'),
      ask('H', 'fr_shirt'),
    ],
  },
];

/** How Pimbo takes the n-th thing that is packed. */
const PRAISE: Readonly<Record<number, 'laugh' | 'clap' | 'thumbsup'>> = {
  1: 'laugh',
  3: 'clap',
  5: 'thumbsup',
  7: 'laugh',
  8: 'thumbsup',
  9: 'clap',
};

const praise: Step = () => {
  state.happyCnt = 0;
  const how = PRAISE[state.tickCntr] ?? 'normal';
  pimbo(how)();
  if (how === 'thumbsup') playFrom(`${PIMBO}.babyThumbsup`, 0)();
  if (how !== 'laugh' && how !== 'clap') return;
  state.isHappy1 = true;
  sound(`${how}Sound`, `${how}SND`)();
};

const PRAISE_TICKS = 40;

const endPraise: Step = () => {
  if (!state.isHappy1 || ++state.happyCnt < PRAISE_TICKS) return;
  if (!['laugh', 'clap'].includes(state.currentBaby?.label ?? '')) return;
  quiet('clapSND', 'laughSND')();
  Object.assign(state, { isHappy1: false, happyCnt: 0, loopCnt: 0 });
  pimbo('normal')();
  hold('H')();
  call('pimboAskForCupboard')();
};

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
