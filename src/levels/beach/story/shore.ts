/*
 * Lists, as data, what can be picked up and dropped from the landing to the name in the sand, and
 * which steps follow. The entries are tied together by strings alone: a pick's `take` and `to`
 * return as a drop's `thing` and `place`, and the bubble set by an `ask` returns in `asks` or
 * `wants`. One name may have two entries, so `kirro1` is told apart by `fr_clickMe` or `fr_pimbo`,
 * and `pimbo5` by the label `laugh` or `laugh2`. A drop often starts a laugh, whose happy end asks
 * for the next thing. Renaming one end of such a pair breaks the chain.
 */
import { isWanted } from '../../../controller/moment.ts';
import { PIMBO } from '../../../controller/reach.ts';
import {
  ask,
  bubbleAt,
  close,
  closeBubble,
  fadeIn,
  hand,
  hide,
  kirro,
  mirrorBubble,
  open,
  openWhole,
  pimbo,
  send,
  set,
  show,
  want,
} from '../../../controller/steps.ts';
import {
  answered,
  asked,
  bothAtEase,
  bringBack,
  carryBoth,
  carryChild,
  carryFrom,
  countAnew,
  kirroLaughs,
  LAUGHS,
  lift,
  pimboAt,
  pimboLaughs,
} from '../../shared/story.ts';
import type { Stretch } from '../../shared/stretch.ts';
import { on } from '../hand.ts';
import { kirroPut, pimboPut } from './putting.ts';
import { LUGGAGE } from './things.ts';

/** The landing, the rock that is a turtle, and a name in the sand at the water's edge. */
export const shore: Stretch = {
  hints: [
    { who: 'H', asks: 'fr_turtle2', does: [open('hitPlacePickBoth2')] },
    { who: 'H', asks: 'fr_shells', does: [open('hitPlacePickBoth4')] },
  ],
  picks: [
    carryFrom({
      name: 'hitPlacePickBoth',
      hand: on.boat,
      take: 'Dboth1',
      to: 'hitPlaceKeepBoth',
      handTo: on.shore,
      does: [closeBubble('H'), send('boat', 0)],
    }),
    carryChild({
      name: 'pimbo1',
      asks: 'fr_turtle',
      take: 'Dpimbo',
      to: 'hitPlaceKeepPimbo',
      handTo: on.turtle,
    }),
    { name: 'kirro1', who: 'A', asks: 'fr_clickMe', does: [kirro('takePhoto'), answered('A')] },
    carryChild({
      name: 'kirro1',
      who: 'A',
      asks: 'fr_pimbo',
      take: 'Dkirro',
      to: 'hitPlaceKeepKirro',
      handTo: on.besidePimbo,
    }),
    carryBoth({
      name: 'hitPlacePickBoth2',
      asks: 'fr_turtle2',
      take: 'Dboth',
      to: 'hitPlaceKeepBoth2',
      handTo: on.besideTheTurtle,
    }),
    carryBoth({
      name: 'hitPlaceKeepBoth2',
      who: 'A',
      wants: 'fr_waves',
      hand: on.bothAtTheTurtle,
      take: 'Dboth',
      to: 'hitPlaceKeepBoth3',
      handTo: on.waves,
    }),
    asked('twig', 'fr_twig', 'Dtwig'),
    carryBoth({
      name: 'hitPlacePickBoth4',
      asks: 'fr_shells',
      take: 'Dboth',
      to: 'hitPlaceKeepBoth4',
      handTo: on.beach,
      does: [hide('patchMC')],
    }),
  ],
  drops: [
    {
      thing: 'Dboth1',
      place: 'hitPlaceKeepBoth',
      hand: on.shore,
      does: [fadeIn(...LUGGAGE), pimboPut('pimbo1', 'thereIsRock'), kirroPut('kirro1', 'normal')],
    },
    {
      thing: 'Dpimbo',
      place: 'hitPlaceKeepPimbo',
      wants: 'fr_turtle',
      hand: on.turtle,
      does: [pimboPut('pimbo2', 'normal')],
    },
    {
      thing: 'Dkirro',
      place: 'hitPlaceKeepKirro',
      who: 'A',
      wants: 'fr_pimbo',
      hand: on.besidePimbo,
      // Kirro's clip draws both.
      does: [kirroPut('kirro2', 'dontScared'), lift(PIMBO)],
    },
    {
      thing: 'Dboth',
      place: 'hitPlaceKeepBoth2',
      wants: 'fr_turtle2',
      hand: on.besideTheTurtle,
      // Pimbo's clip draws the turtle.
      does: [
        pimboPut('pimbo4', 'touchRock'),
        kirroPut('kirro3', 'laughAtPimbo'),
        kirroLaughs('laughAtPimbo'),
        hide('turtle'),
      ],
    },
    {
      thing: 'Dboth',
      place: 'hitPlaceKeepBoth3',
      // `Dboth` is also the thing dropped at `hitPlaceKeepBoth2`, where `fr_turtle2` is wanted, so
      // this drop needs its own test. The cue `bothAskForWaves` sets the wish with `want`, and the
      // pick from `hitPlaceKeepBoth2` names the same `fr_waves`. The arrow matters: a bare call
      // would be worked out once, as the module loads, before a cue could set the wish. When the
      // test holds, the steps put the two into `pimbo5` and `kirro4` and start both laughs.
      // `pimbo5` is then what the twig is dropped on, and its laugh is what leads to `fr_twig`, so
      // the container must stay the same in all these entries.
      if: () => isWanted('A', 'fr_waves'),
      hand: on.waves,
      does: [
        send('turtle', 3),
        pimboPut('pimbo5', 'laugh'),
        kirroPut('kirro4', 'laugh'),
        pimboLaughs('laugh'),
        kirroLaughs('laugh'),
      ],
    },
    {
      thing: 'Dtwig',
      on: 'pimbo5',
      asks: 'fr_twig',
      does: [set({ loopCnt2: 0 }), pimbo('writeName'), close('twig')],
    },
  ],
  happyEnds: [
    {
      container: 'kirro1',
      label: 'laugh',
      quiet: ['kirroLaughSND'],
      // Clear of the moored boat, which would seem to be asked for.
      does: [kirro('normal'), countAnew, bubbleAt('A', 500, 122), ask('A', 'fr_clickMe')],
    },
    {
      container: 'pimbo5',
      label: 'laugh',
      quiet: LAUGHS,
      does: [
        bothAtEase,
        countAnew,
        mirrorBubble('H', false),
        bubbleAt('H', 612, 165),
        ask('H', 'fr_twig'),
      ],
    },
    {
      container: 'pimbo5',
      label: 'laugh2',
      quiet: ['laughSND'],
      does: [pimbo('normal'), countAnew, ask('H', 'fr_shells')],
    },
  ],
  cues: {
    pickBoth: [send('boat', 1), hand(on.boat), open('hitPlacePickBoth')],
    pimboAskForTurtle: [bothAtEase, bubbleAt('H', 375, 120), ask('H', 'fr_turtle')],
    turnDone: [lift(PIMBO), pimboAt('pimbo3', 'tense'), kirro('normal'), ask('A', 'fr_pimbo')],
    bothAskForTurtle: [
      mirrorBubble('H'),
      bubbleAt('H', 410, 170),
      bothAtEase,
      show(PIMBO),
      openWhole(PIMBO),
      ask('H', 'fr_turtle2'),
    ],
    bothAskForWaves: [
      bothAtEase,
      want('A', 'fr_waves'),
      hand(on.bothAtTheTurtle),
      bringBack('hitPlaceKeepBoth2'),
    ],
    laughPimbo: [pimboLaughs('laugh2'), kirro('normal')],
  },
};
