/*
 * Leads the children from their arrival on the beach to the checklist. Setting both down calls
 * `randomOrder1`, which has one child ask for a find; handing it over calls the same cue again, so
 * the other child gets a turn before Pimbo looks at the rock. After that the children are carried
 * one at a time to the rock and to their seats, and each drop puts the child down in a new
 * container that the next pick takes up. Pressing Pimbo in the last one shows the checklist.
 */
import { atRandom } from '../../../controller/chance.ts';
import { PIMBO, type Who } from '../../../controller/reach.ts';
import type { Hint, Pick } from '../../../controller/rules.ts';
import {
  ask,
  bubbleAt,
  close,
  every,
  hand,
  hide,
  kirro,
  mirrorBubble,
  open,
  pimbo,
  quiet,
  set,
  show,
  sound,
  stepOn,
} from '../../../controller/steps.ts';
import { call } from '../../../controller/story.ts';
import { answered, bothAtEase, carryChild } from '../../shared/story.ts';
import type { Stretch } from '../../shared/stretch.ts';
import { on } from '../hand.ts';
import { kirroPut, pimboPut } from './putting.ts';

/** Each child asks for one find, which glows and chimes until it is taken. */
const FINDS: readonly { who: Who; asks: string; name: string; hand: number }[] = [
  { who: 'H', asks: 'fr_shells2', name: 'shells', hand: on.pebble },
  { who: 'A', asks: 'fr_pebbles', name: 'pebbles', hand: on.shell },
];

/**
 * One step for two uses: a hint plays it at once, and `keepChiming` repeats it.
 */
const chime = sound('highlight2Sound', 'highlight2SND');
/**
 * Has to run on every tick, since it counts ticks in `glowCntr` and chimes at each 150 while
 * `canGlow` is set. The hints set that flag and the picks clear it.
 */
export const keepChiming = every({ ticks: 150, while: 'canGlow', counts: 'glowCntr' }, chime);

/**
 * Chimes straight away, as the repeat would otherwise leave the find silent for its first 150
 * ticks. The find's `hand` is renamed here because `hand` is also the step that points.
 */
const glows = FINDS.map(
  ({ who, asks, name, hand: pointing }): Hint => ({
    who,
    asks,
    does: [open(name), hand(pointing), stepOn(name), chime, set({ canGlow: true })],
  }),
);

/**
 * Undoes the hint before the find is carried off. `quiet` ends a chime that is still sounding,
 * while clearing `canGlow` prevents further ones; with `glowCntr` back at 0 the next find waits
 * its full interval. For `shells` the carried thing is `Dshells`, the name its drop expects.
 */
const taken = FINDS.map(
  (find): Pick => ({
    ...find,
    before: [
      quiet('highlight2SND'),
      set({ canGlow: false, glowCntr: 0 }),
      hand(0),
      close(find.name),
    ],
    take: `D${find.name}`,
  }),
);

/** Shells and pebbles, the snail on the big rock, and the checklist. */
export const finds: Stretch = {
  hints: glows,
  picks: [
    ...taken,
    carryChild({
      name: 'pimbo6',
      asks: 'fr_rock',
      take: 'Dpimbo2',
      to: 'hitPlaceKeepPimbo5',
      handTo: on.rock,
    }),
    carryChild({
      name: 'kirro5',
      who: 'A',
      asks: 'fr_seat',
      take: 'Dkirro2',
      to: 'hitPlaceKeepKirro6',
      handTo: on.kirrosSeat,
    }),
    carryChild({
      name: 'pimbo7',
      asks: 'fr_seat',
      take: 'Dpimbo',
      to: 'hitPlaceKeepPimbo6',
      handTo: on.pimbosSeat,
    }),
    { name: 'pimbo8', hand: on.pimbo, does: [pimbo('showChecklist'), close(PIMBO), answered('H')] },
  ],
  drops: [
    {
      thing: 'Dboth',
      place: 'hitPlaceKeepBoth4',
      wants: 'fr_shells',
      hand: on.beach,
      does: [pimboPut('pimbo6', 'normal'), kirroPut('kirro5', 'normal'), call('randomOrder1')],
    },
    {
      thing: 'Dshells',
      on: 'pimbo6',
      asks: 'fr_shells2',
      does: [pimbo('ExpNormalShells'), call('randomOrder1')],
    },
    {
      thing: 'Dpebbles',
      on: 'kirro5',
      who: 'A',
      asks: 'fr_pebbles',
      does: [kirro('ExpNormalPebbles'), call('randomOrder1')],
    },
    {
      thing: 'Dpimbo2',
      place: 'hitPlaceKeepPimbo5',
      wants: 'fr_rock',
      hand: on.rock,
      // Her clip draws the snail and the rock. Her pebble stays there for the crafts.
      does: [pimboPut('pimbo7', 'getScare'), hide('snail', 'pimboRock', 'rock'), show('pebble')],
    },
    {
      thing: 'Dkirro2',
      place: 'hitPlaceKeepKirro6',
      who: 'A',
      wants: 'fr_seat',
      hand: on.kirrosSeat,
      does: [kirroPut('kirro6', 'beachCreatures'), show('shells5.peb_4')],
    },
    {
      thing: 'Dpimbo',
      place: 'hitPlaceKeepPimbo6',
      wants: 'fr_seat',
      hand: on.pimbosSeat,
      does: [pimboPut('pimbo8', 'normal'), hand(on.pimbo)],
    },
  ],
  happyEnds: [],
  cues: {
    randomOrder1: [
      bubbleAt('H', 240, 173.85),
      bubbleAt('A', 515, 122),
      atRandom('activityArray', { 1: [ask('H', 'fr_shells2')], 2: [ask('A', 'fr_pebbles')] }, [
        pimbo('lookAtRock'),
      ]),
    ],
    pimboAskForRock: [pimbo('ExpNormalShells'), ask('H', 'fr_rock')],
    kirroAskToCome: [kirro('ExpNormalPebbles'), ask('A', 'fr_seat')],
    pimboAskToPick: [
      mirrorBubble('H', false),
      bubbleAt('H', 160, 165),
      bothAtEase,
      ask('H', 'fr_seat'),
    ],
  },
};
