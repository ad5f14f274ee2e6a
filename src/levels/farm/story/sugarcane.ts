/*
 * Runs the cane field as a chain of requests: a pick takes what a figure asks for, a drop starts
 * the next clip, and cues or happy ends ask for the next thing. The pieces for Pimbo, Kirro and
 * the farmer all travel as `Dsugarcane`, so `who` and `asks` tell the rows apart. Once Pimbo has
 * turned sad, the leaf dropped at the box leads to `fr_sugarcane4`, then `fr_knife`, and later
 * `fr_eat`. The `laugh3` happy end hands over to the leaving stretch by setting `fr_checklist`,
 * which the first pick there wants, so that name must stay the same in both.
 */
import { KIRRO, PIMBO } from '../../../controller/reach.ts';
import type { Pick } from '../../../controller/rules.ts';
import {
  ask,
  bubbleAt,
  close,
  farmer,
  hand,
  hide,
  hold,
  kirro,
  mirrorBubble,
  open,
  pimbo,
  playFrom,
  quiet,
  show,
  sound,
  stepOn,
  want,
} from '../../../controller/steps.ts';
import {
  asked,
  bothAtEase,
  bringBack,
  carryBoth,
  countAnew,
  kirroAt,
  kirroLaughs,
  LAUGHS,
  pimboAt,
  pimboClaps,
  pimboLaughs,
  putAway,
} from '../../shared/story.ts';
import type { Stretch } from '../../shared/stretch.ts';
import { on } from '../hand.ts';

/**
 * Four picks and the leaf's drop share this name, and `PLACES` in visits.ts builds the same string
 * to disable it at the start, so a rename must reach both. `fromTheBox` puts the box away and
 * opens the receiver; hints and the leaf pick bring the box back. It spreads `row` last, so a
 * row's own value wins: for `fr_eat`, `take` ends as `Dsugar` instead of `Dsugarcane`, and a row
 * with its own `before` would lose both of those steps. When M, A and H ask for `fr_sugarcane`,
 * the receivers are Pimbo, Kirro and Pimbo again.
 */
const BOX = 'hitPlaceSugarcaneBox';
/** The piece that Pimbo holds and cannot eat. */
const HER_PIECE = 'hitPlaceTakeSugarcane';
/** The farmer wants it twice: to show how it is eaten, and to peel it. */
const GIVE_IT_TO_ME = ['fr_sugarcane2', 'fr_sugarcane4'];

/** Something comes out of the box for one of the children. */
const fromTheBox = (to: string, row: Omit<Pick, 'name'>): Pick => ({
  name: BOX,
  take: 'Dsugarcane',
  before: [putAway(BOX), open(to)],
  ...row,
});

/** At the cane field: the farmer shows how it is eaten, Kirro can, and Pimbo gets hers peeled. */
export const sugarcane: Stretch = {
  hints: [
    { who: 'H', asks: 'fr_pickBoth2', does: [open('hitPlacePickBoth2')] },
    { who: 'M', asks: 'fr_sugarcane', does: [open(BOX)] },
    { who: 'M', asks: GIVE_IT_TO_ME, does: [bringBack(HER_PIECE), hand(on.pimbosPiece)] },
    { who: 'A', asks: 'fr_sugarcane', does: [bringBack(BOX)] },
    { who: 'H', asks: ['fr_sugarcane', 'fr_eat'], does: [bringBack(BOX)] },
    { who: 'M', asks: 'fr_leaf', does: [open('leaf'), hand(on.leaf)] },
  ],

  picks: [
    carryBoth({
      name: 'hitPlacePickBoth2',
      asks: 'fr_pickBoth2',
      take: 'Dboth2',
      to: 'hitPlaceKeepBoth2',
      handTo: on.caneField,
      does: [hold('H')],
    }),
    fromTheBox(PIMBO, { who: 'M', asks: 'fr_sugarcane', does: [hand(on.pimboAtTheCane)] }),
    fromTheBox(KIRRO, { who: 'A', asks: 'fr_sugarcane' }),
    fromTheBox(PIMBO, { asks: 'fr_sugarcane' }),
    fromTheBox(PIMBO, { asks: 'fr_eat', take: 'Dsugar', does: [hide('box.s1')] }),
    {
      name: HER_PIECE,
      who: 'M',
      asks: GIVE_IT_TO_ME,
      hand: on.pimbosPiece,
      take: 'Dsugarcane',
      does: [putAway(HER_PIECE), pimbo('lookAtMan2'), open('man'), hand(0)],
    },
    {
      name: 'leaf',
      who: 'M',
      asks: 'fr_leaf',
      hand: on.leaf,
      take: 'Dleaf',
      does: [hand(on.box), close('leaf'), bringBack(BOX)],
    },
    asked('knife', 'fr_knife', 'Dknife', 'M'),
  ],

  drops: [
    {
      thing: 'Dboth2',
      place: 'hitPlaceKeepBoth2',
      wants: 'fr_pickBoth2',
      hand: on.caneField,
      does: [
        pimboAt('pimbo6', 'tryToTake'),
        kirroAt('kirro4', 'lookAtMan'),
        // Her clip brings its own.
        hide('stalk'),
        mirrorBubble('H', false),
        bubbleAt('H', 550, 170),
        bubbleAt('A', 365, 155),
        sound('pullSound', 'pullSND', true),
      ],
    },
    {
      thing: 'Dsugarcane',
      on: 'pimbo6',
      who: 'M',
      wants: 'fr_sugarcane',
      hand: on.pimboAtTheCane,
      does: [close(PIMBO), pimbo('howToEat'), farmer('ExpNormalKnife')],
    },
    {
      thing: 'Dsugarcane',
      on: 'man',
      who: 'M',
      asks: 'fr_sugarcane2',
      does: [farmer('eat'), show('knife'), open('knife')],
    },
    {
      thing: 'Dsugarcane',
      on: 'kirro4',
      who: 'A',
      asks: 'fr_sugarcane',
      does: [close(KIRRO), kirro('eat'), pimbo('lookAtKirro')],
    },
    { thing: 'Dsugarcane', on: 'pimbo6', asks: 'fr_sugarcane', does: [close(PIMBO), pimbo('eat')] },
    {
      thing: 'Dleaf',
      place: BOX,
      who: 'M',
      wants: 'fr_leaf',
      hand: on.box,
      does: [stepOn('box'), farmer('normal'), ask('M', 'fr_sugarcane4')],
    },
    {
      thing: 'Dsugarcane',
      on: 'man',
      who: 'M',
      asks: 'fr_sugarcane4',
      does: [farmer('ExpNormalSugar'), ask('M', 'fr_knife')],
    },
    { thing: 'Dknife', on: 'man', who: 'M', asks: 'fr_knife', does: [hide('box'), farmer('cut')] },
    { thing: 'Dsugar', on: 'pimbo6', asks: 'fr_eat', does: [close(PIMBO), pimbo('yummy')] },
  ],

  happyEnds: [
    {
      container: 'pimbo6',
      label: 'clap',
      quiet: ['clapSND'],
      does: [bothAtEase, countAnew, bubbleAt('H', 535, 180), ask('A', 'fr_sugarcane')],
    },
    {
      container: 'pimbo6',
      label: 'clap2',
      quiet: ['clapSND'],
      does: [pimbo('think'), countAnew],
    },
    {
      container: 'pimbo6',
      label: 'laugh3',
      quiet: [...LAUGHS, 'manLaughSND'],
      does: [
        bothAtEase,
        farmer('ExpNormalKnife'),
        countAnew,
        want('H', 'fr_checklist'),
        hand(on.pimbo),
        open(PIMBO),
      ],
    },
  ],

  cues: {
    bothAskForSugarcane: [pimbo('normal'), ask('H', 'fr_pickBoth2')],
    manAskForSugarcane: [
      farmer('ExpNormalKnife'),
      pimbo('normal'),
      show('stalk'),
      playFrom('stalk', 1),
      quiet('pullSND'),
      countAnew,
      ask('M', 'fr_sugarcane'),
    ],
    manAskForSugarcane2: [farmer('ExpNormalKnife'), countAnew, ask('M', 'fr_sugarcane2')],
    kirroEatingDone: [kirro('normal'), pimboClaps('clap2'), quiet('pullSND')],
    pimboAskForSugarcane: [pimbo('normal'), ask('H', 'fr_sugarcane')],
    pimboGotSad: [kirro('lookAtMan'), pimbo('sad'), sound('tensedSound', 'tensedSND'), countAnew],
    manAskForLeaf: [farmer('normal'), ask('M', 'fr_leaf')],
    pimboAskToEat: [
      stepOn('box'),
      show('box'),
      farmer('ExpNormalKnife'),
      pimbo('normal'),
      ask('H', 'fr_eat'),
    ],
    allLaugh: [
      farmer('laugh'),
      pimboLaughs('laugh3'),
      kirroLaughs('laugh3'),
      sound('manLaugh', 'manLaughSND'),
      hold('H'),
    ],
  },
};
