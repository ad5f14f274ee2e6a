/*
 * Runs the craft work as a chain of wishes. A child asks for something, the matching hint opens
 * it, a pick turns it into a carried thing whose name starts with D, and a drop hands it over and
 * starts a clip. The cues ending in Done then put the scene's own parts back and lead to the next
 * wish. Painting and gluing alternate by chance in two rounds, red marker or small shells first,
 * then black marker or second glue; the black stone and the white marker follow in fixed order.
 */
import { atRandom } from '../../../controller/chance.ts';
import { SCENE } from '../../../controller/reach.ts';
import type { Carried, Drop } from '../../../controller/rules.ts';
import {
  all,
  ask,
  bubbleAt,
  close,
  disable,
  fadeIn,
  fadeOut,
  hand,
  hide,
  kirro,
  mirrorBubble,
  open,
  openWhole,
  pimbo,
  play,
  type Step,
  type Steps,
  send,
  set,
  show,
  sound,
  stepOn,
} from '../../../controller/steps.ts';
import { call } from '../../../controller/story.ts';
import { answered, asked, bothAtEase, carryFrom, kirroLaughs } from '../../shared/story.ts';
import type { Stretch } from '../../shared/stretch.ts';
import { on } from '../hand.ts';
import { CRAFTS, MARKERS, MATERIALS, TOOLS } from './things.ts';

// A child at work draws her part of the rock and her craft herself: the scene's are hidden until
// her clip is done, and come back as she has left them.

const TOY = 'biggerShells2';
/**
 * Both halves come back together in toyAt, whichever of them the clip before it had hidden.
 */
const ROCK = ['kirroRock', 'pimboRock'];
/**
 * Kirro needs the glue twice. One hint and one pick serve both wishes, but the drops tell them
 * apart, since the first starts `dropGlue` and the second `dropGlue2`.
 */
const GLUE = ['fr_glue', 'fr_glue2'];

/**
 * For `redMarker` this makes a drop of `DredMarker` that answers `fr_redMarker`, on Pimbo or on
 * the pebble itself. The rock and pebble are hidden before the clip starts, or they would be seen
 * twice. Its counterpart is `painted`.
 */
const paints = (marker: string, label: string): Drop => ({
  thing: `D${marker}`,
  on: 'pimbo8',
  or: 'finalPebble',
  asks: `fr_${marker}`,
  does: [hide('pimboRock', 'finalPebble'), pimbo(label), close(marker)],
});
/**
 * Undoes the hiding in `paints` and moves the pebble one frame on. The frame is relative, so this
 * must run once for each colour, and the colours must come in the order red, black, white.
 */
const painted = (marker: string): Step =>
  all(show('pimboRock', 'finalPebble'), fadeIn(marker), stepOn('finalPebble'));

/**
 * Hides Kirro's half of the rock and the toy before the steps in `does`, because the clip they
 * start draws both. `toyAt` brings them back when the clip is done.
 */
const kirroGets = (thing: string, asks: string, does: Steps): Drop => ({
  thing,
  on: 'kirro6',
  or: TOY,
  who: 'A',
  asks,
  does: [hide('kirroRock', TOY), ...does],
});
/**
 * The frame is set before the toy is shown, so that the stage from before the clip is not seen
 * again. It is given outright, not stepped: 1 after the first glue, 4 after the small shells, 6
 * after the second glue and 14 after the black stone.
 */
const toyAt = (frame: number): Step => all(kirro('normal'), send(TOY, frame), show(TOY, ...ROCK));
/**
 * Ends whatever pose Kirro was in before the wish appears. It returns a list, so it can stand as a
 * whole branch of `atRandom` or be spread among other steps.
 */
const kirroAsks = (action: string): Steps => [kirro('normal'), ask('A', action)];

/**
 * The pebble and the big shell are picked through `asked`, which is given no place to put them, so
 * their places on the rock are opened here. Things taken with `carryFrom` name theirs in `to` and
 * `handTo`.
 */
export const carried: readonly Carried[] = [
  { thing: 'Dpebble', does: [hand(on.pebblesPlace), open('hitPlaceKeepPebble')] },
  {
    thing: 'DbiggerShells',
    who: 'A',
    asks: 'fr_biggerShells',
    does: [hand(on.toysPlace), open('hitPlaceKeepBiggerShells')],
  },
];

/** On the big rock Pimbo paints a bird on her pebble, and Kirro glues a toy of shells. */
export const crafts: Stretch = {
  hints: [
    { who: 'A', asks: 'fr_biggerShells', does: [hand(on.bigShell), open('biggerShells')] },
    { who: 'A', asks: GLUE, does: [open('glue')] },
    { who: 'A', asks: 'fr_blackStone', does: [open('blackStone')] },
    ...['pebble', ...MARKERS].map((thing) => ({
      who: 'H' as const,
      asks: `fr_${thing}`,
      does: [open(thing)],
    })),
  ],
  picks: [
    carryFrom({
      name: 'hitPlaceTakeGlue',
      hand: on.glue,
      take: 'Dglue2',
      to: 'hitPlaceKeepGlue',
      handTo: on.gluesPlace,
      does: [hide('basket.glue')],
    }),
    { name: 'bag', hand: on.bag, does: [stepOn('bag'), hand(on.openBag)] },
    {
      name: 'bag',
      hand: on.openBag,
      before: [close('bag'), hand(on.markersPlace), open('hitPlaceKeepMarkers')],
      take: 'Dmarkers',
      stays: true,
    },
    asked('biggerShells', 'fr_biggerShells', 'DbiggerShells', 'A'),
    asked('glue', GLUE, 'Dglue', 'A'),
    asked('blackStone', 'fr_blackStone', 'DblackStone', 'A'),
    ...['pebble', ...MARKERS].map((thing) => asked(thing, `fr_${thing}`, `D${thing}`)),
    {
      name: 'kirro6',
      who: 'A',
      asks: 'fr_shells5',
      does: [hide(...ROCK, TOY, 'shells5'), disable('shells5'), kirro('keepShells'), answered('A')],
    },
  ],
  drops: [
    {
      thing: 'Dglue2',
      place: 'hitPlaceKeepGlue',
      hand: on.gluesPlace,
      does: [show('glue'), hand(on.bag), openWhole('bag')],
    },
    {
      thing: 'Dmarkers',
      place: 'hitPlaceKeepMarkers',
      hand: on.markersPlace,
      does: [show(...MARKERS), call('kirroAskForBiggerShells')],
    },
    {
      thing: 'DbiggerShells',
      place: 'hitPlaceKeepBiggerShells',
      who: 'A',
      wants: 'fr_biggerShells',
      hand: on.toysPlace,
      does: [show(TOY), ...kirroAsks('fr_glue')],
    },
    {
      thing: 'Dpebble',
      place: 'hitPlaceKeepPebble',
      wants: 'fr_pebble',
      hand: on.pebblesPlace,
      does: [show('finalPebble'), pimbo('think')],
    },
    paints('redMarker', 'redDoing'),
    paints('blackMarker', 'doingBlack'),
    paints('whiteMarker', 'doingWhite'),
    kirroGets('Dglue', 'fr_glue', [kirro('dropGlue')]),
    kirroGets('Dglue', 'fr_glue2', [close('glue'), kirro('dropGlue2')]),
    kirroGets('DblackStone', 'fr_blackStone', [
      hide('pimboRock', 'shells5'),
      kirro('keepBlackStone'),
    ]),
  ],
  happyEnds: [
    {
      container: 'kirro6',
      label: 'laughAtPimbo',
      quiet: ['kirroLaughSND'],
      does: [call('kirroAskToPackAll')],
    },
  ],
  cues: {
    keepGlue: [hand(on.glue), open('hitPlaceTakeGlue'), set({ canPick: true })],
    kirroAskForBiggerShells: [bubbleAt('A', 530, 180.25), ask('A', 'fr_biggerShells')],
    kirroGlueDone: [
      toyAt(1),
      fadeIn('glue'),
      mirrorBubble('H', false),
      bubbleAt('H', 250, 170),
      ask('H', 'fr_pebble'),
    ],
    randomOrder2: [
      atRandom('activityArray2', { 1: [ask('H', 'fr_redMarker')], 2: kirroAsks('fr_shells5') }, [
        call('randomOrder3'),
      ]),
    ],
    pimboRedDone: [painted('redMarker'), pimbo('normal'), call('randomOrder2')],
    kirroKeepShellsDone: [toyAt(4), send('shells5', 2), show('shells5'), call('randomOrder2')],
    randomOrder3: [
      atRandom(
        'activityArray3',
        { 1: [ask('H', 'fr_blackMarker')], 2: kirroAsks('fr_glue2') },
        kirroAsks('fr_blackStone'),
      ),
    ],
    pimboBlackDone: [painted('blackMarker'), pimbo('normal'), call('randomOrder3')],
    kirroGlueDone2: [toyAt(6), fadeIn('glue'), call('randomOrder3')],
    kirroKeepBlackStoneDone: [toyAt(14), ask('H', 'fr_whiteMarker')],
    pimboWhiteDone: [
      painted('whiteMarker'),
      pimbo('hurray'),
      sound('hurraySound', 'hurraySND'),
      kirroLaughs('laughAtPimbo'),
      set({ isHappy: true }),
    ],
    kirroAskToPackAll: [
      set({ canPick: false }),
      close(...TOOLS),
      bothAtEase,
      send('bag', 0),
      hide(...MATERIALS, 'shells5'),
      fadeOut(...TOOLS, ...CRAFTS),
      fadeIn('basket.glue', 'packedBird', 'packedToy'),
      play(SCENE),
    ],
  },
};
