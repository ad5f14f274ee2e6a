import { PIMBO } from '../../../controller/reach.ts';
import {
  ask,
  bubbleAt,
  close,
  closeBubble,
  farmer,
  hand,
  hold,
  mirrorBubble,
  open,
  pimbo,
  pimboIs,
  release,
  show,
} from '../../../controller/steps.ts';
import {
  answered,
  bothAtEase,
  carryBoth,
  carryFrom,
  countAnew,
  kirroAt,
  pimboClaps,
  pimboLaughs,
} from '../../shared/story.ts';
import type { Stretch } from '../../shared/stretch.ts';
import { on } from '../hand.ts';

/** Far back at the sunflowers: Pimbo plucks one and grows hungry, while the farmer comes to work. */
export const sunflower: Stretch = {
  hints: [
    { who: 'H', asks: 'fr_pickBoth', does: [open('hitPlacePickBoth')] },
    { who: 'H', asks: 'fr_clickMe3', does: [open(PIMBO)] },
    {
      who: 'H',
      asks: 'fr_keepSunflower',
      does: [open('hitPlaceTakeSunflower'), hand(on.sunflower)],
    },
  ],

  picks: [
    carryBoth({
      name: 'hitPlacePickBoth',
      asks: 'fr_pickBoth',
      take: 'Dboth',
      to: 'hitPlaceKeepBoth',
      handTo: on.sunflowers,
      does: [hold('H')],
    }),
    {
      name: 'pimbo5',
      asks: 'fr_clickMe3',
      does: [close(PIMBO), pimbo('pluckSunflower'), answered('H')],
    },
    carryFrom({
      name: 'hitPlaceTakeSunflower',
      asks: 'fr_keepSunflower',
      hand: on.sunflower,
      take: 'Dsunflower',
      to: 'hitPlaceBasket',
      handTo: on.basket,
      does: [closeBubble('H'), pimbo('normal'), release('H')],
    }),
  ],

  drops: [
    {
      thing: 'Dboth',
      place: 'hitPlaceKeepBoth',
      wants: 'fr_pickBoth',
      hand: on.sunflowers,
      does: [
        pimboIs('pimbo5'),
        show(PIMBO),
        pimboClaps('clap'),
        kirroAt('kirro3', 'lookAtSunflower'),
        // Over the sunflowers, clear of Kirro and of the link bar.
        mirrorBubble('H'),
        bubbleAt('H', 232, 164),
        farmer('come'),
      ],
    },
    {
      thing: 'Dsunflower',
      place: 'hitPlaceBasket',
      stays: true,
      wants: 'fr_keepSunflower',
      hand: on.basket,
      does: [show('basket.sunflower'), pimboLaughs('laugh22')],
    },
  ],

  happyEnds: [
    {
      container: 'pimbo5',
      label: 'clap',
      quiet: ['clapSND'],
      does: [pimbo('normal'), countAnew, ask('H', 'fr_clickMe3')],
    },
    {
      container: 'pimbo5',
      label: 'laugh22',
      quiet: ['laughSND'],
      does: [pimbo('hungry'), countAnew],
    },
  ],

  cues: {
    askForSunfield: [bothAtEase, ask('H', 'fr_pickBoth')],
    pimboAskToKeepSunflower: [pimbo('ExpNormalSunflower'), ask('H', 'fr_keepSunflower')],
  },
};
