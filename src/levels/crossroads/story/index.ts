import { KIRRO, PIMBO } from '../../../controller/reach.ts';
import type { LevelRules } from '../../../controller/rules.ts';
import {
  ask,
  close,
  hand,
  hide,
  kirro,
  loop,
  open,
  openWhole,
  pimbo,
  remove,
  show,
  sound,
  together,
} from '../../../controller/steps.ts';
import {
  answered,
  bothAtEase,
  carryBoth,
  countAnew,
  kirroAt,
  kirroLaughs,
  LAUGHS,
  pimboAt,
  pimboLaughs,
} from '../../shared/story.ts';
import { on } from '../hand.ts';
import { choiceCues, choices, leaving, shakesAgain } from './choice.ts';
import { moves, toTheLake } from './moves.ts';
import { setUp, visits } from './visits.ts';

/** Level 3. Twice the player chooses a way; the third time Kirro uncovers the sign to the lake. */
export const rules: LevelRules = {
  delay: 2,
  setUp,
  visits,
  hints: [
    { who: 'H', asks: 'fr_pickus', does: [open('hitPlacePickBoth')] },
    { who: 'A', asks: 'fr_arrow', does: [openWhole(KIRRO)] },
  ],
  carried: [],
  drops: [
    {
      thing: 'Dboth',
      place: 'hitPlaceKeepBoth',
      wants: 'fr_pickus',
      hand: on.signpost,
      does: [pimboAt('pimbo2', 'mayBe'), kirroAt('kirro2', 'lookAtPimbo'), openWhole(PIMBO, KIRRO)],
    },
  ],
  picks: [
    ...choices,
    carryBoth({
      name: 'hitPlacePickBoth',
      asks: 'fr_pickus',
      take: 'Dboth',
      to: 'hitPlaceKeepBoth',
      handTo: on.signpost,
    }),
    {
      name: 'kirro2',
      who: 'A',
      asks: 'fr_arrow',
      does: [close('kirro2'), kirro('checking'), pimbo('lookAtKirro'), answered('A'), countAnew],
    },
    {
      name: 'hitPlaceLake',
      hand: on.toTheLake,
      does: [sound('clickSound'), hand(0), close('hitPlaceLake'), ...toTheLake],
    },
  ],
  afterDelay: [shakesAgain],
  happyTicks: 80,
  happyEnds: [
    {
      container: 'pimbo2',
      label: 'laugh55',
      quiet: LAUGHS,
      does: [bothAtEase, countAnew, hand(on.toTheLake), open('hitPlaceLake')],
    },
  ],
  afterHappy: [leaving],
  cues: {
    bothComeToPlace: [
      show(PIMBO, KIRRO),
      pimbo('normal'),
      kirro('userDecide'),
      together(hide, remove)('both'),
    ],
    kirroAskToClick: [bothAtEase, ask('A', 'fr_arrow')],
    bothLaugh: [pimboLaughs('laugh55'), kirroLaughs('laugh55')],
    ...choiceCues,
    ...moves,
  },
  music: [loop('ingame2MSC', 0.5), loop('natureAmbienceSND')],
};
