import { KIRRO, PIMBO, reach } from '../../reach.ts';
import type { Pick } from '../../rules.ts';
import { state } from '../../state.ts';
import {
  ask,
  blank,
  close,
  closeBubble,
  hand,
  hide,
  hold,
  kirro,
  open,
  openWhole,
  pimbo,
  send,
  set,
  show,
  sound,
  stepOn,
} from '../../steps.ts';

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

export const picks: readonly Pick[] = [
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
