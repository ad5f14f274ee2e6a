/*
 * Runs the level as a chain of cues and presses. The first pair walks in and its last frame cues
 * `bothComeToPlace`, which fills the standing containers and removes the pair. Later Pimbo wants
 * the binoculars; the press that takes them sets `isDoorbin`, and this flag lets `lookEnds` count
 * its 150 ticks before it clears the view and calls `pimboSaysWow`. When Kirro asks to go, her
 * hint opens `hitPlaceBoth`, and a press there swaps the standing children for the second pair.
 */
import { removeDragObject } from '../../../controller/carry.ts';
import { KIRRO, PIMBO } from '../../../controller/reach.ts';
import type { LevelRules, Visit } from '../../../controller/rules.ts';
import {
  after,
  ask,
  blank,
  bubbleAt,
  disable,
  hand,
  hide,
  hold,
  kirro,
  kirroIs,
  loop,
  named,
  open,
  pimbo,
  pimboIs,
  remove,
  set,
  show,
  together,
  want,
} from '../../../controller/steps.ts';
import { call } from '../../../controller/story.ts';
import { answered, bothAtEase, putAway } from '../../shared/story.ts';
import { setOff, waitAfar } from '../../shared/walking-pair.ts';
import { on } from '../hand.ts';
import { moves } from './moves.ts';

/** What lies under the binoculars' openings. */
const FAR_VIEW = ['zoomView', 'blackPatch'];

/**
 * `pimbo1` and `kirro1` are blanked but not hidden, so a label alone brings the children in when
 * the first pair arrives. `both2` is hidden outright and needs its `show` later. `kirroIs` and
 * `pimboIs` come in the set-up because later steps such as `pimbo('wow')` name no container.
 */
const visit: Visit = {
  setUp: [
    together(named, hide, disable)('both2', ...FAR_VIEW),
    together(named, disable)('hitPlaceTakeDoorbin', 'hitPlaceBoth'),
    kirroIs('kirro1'),
    pimboIs('pimbo1'),
  ],
  firstTick: [together(named, blank, disable)('pimbo1', 'kirro1'), waitAfar],
  firstAction: [setOff('both', 'baby')],
};

/** No press ends the look: it lasts its time. */
const lookEnds = after(
  { ticks: 150, while: 'isDoorbin', counts: 'doorbinCntr' },
  removeDragObject,
  hide('dView'),
  together(hide, remove)(...FAR_VIEW),
  call('pimboSaysWow'),
);

/** Level 2. They come over the meadow, and the binoculars (`doorbin`) find a signboard. */
export const rules: LevelRules = {
  delay: 15,
  visits: [visit],
  hints: [{ who: 'A', asks: 'fr_clickUs', does: [open('hitPlaceBoth')] }],
  carried: [],
  drops: [],
  picks: [
    {
      name: 'hitPlaceTakeDoorbin',
      wants: 'fr_doorbin',
      hand: on.binoculars,
      before: [putAway('hitPlaceTakeDoorbin'), set({ isDoorbin: true })],
      take: 'dView',
      does: [show(...FAR_VIEW), hand(0), pimbo('ExpNormalDoorbin'), hold('H')],
    },
    {
      name: 'hitPlaceBoth',
      who: 'A',
      asks: 'fr_clickUs',
      does: [
        putAway('hitPlaceBoth'),
        blank(PIMBO, KIRRO),
        show('both2'),
        setOff('both2', 'pimbo'),
        answered('A'),
      ],
    },
  ],
  beforeTick: [lookEnds],
  happyTicks: 80,
  happyEnds: [],
  cues: {
    bothComeToPlace: [
      pimbo('lookHereAndThere'),
      kirro('lookHereAndThere'),
      together(hide, remove)('both'),
    ],
    userAskForDoorbin: [
      pimbo('normal'),
      want('H', 'fr_doorbin'),
      hand(on.binoculars),
      open('hitPlaceTakeDoorbin'),
    ],
    pimboSaysWow: [pimbo('wow')],
    kirroAskToGo: [bubbleAt('A', 554, 175), bothAtEase, ask('A', 'fr_clickUs')],
    ...moves,
  },
  music: [loop('ingame2MSC', 0.5), loop('natureAmbienceSND')],
};
