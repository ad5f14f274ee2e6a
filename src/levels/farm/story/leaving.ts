/*
 * Sends the children away from the farm, with Pimbo as the thing to tap each time. On the first
 * visit the sugarcane stretch sets `fr_checklist`; a tap shows the list, `clickOnPimbo` then wants
 * `fr_checklist2`, and the `ExpNormalPaper` happy end calls `addNextStep`, which goes to 10. After
 * the return, `finalClick` asks `fr_clickUs100`, and that tap calls `addNextStep2`, which goes to
 * 7.
 */
import { PIMBO } from '../../../controller/reach.ts';
import {
  ask,
  bubbleAt,
  close,
  hand,
  hold,
  mirrorBubble,
  open,
  pimbo,
  set,
  want,
} from '../../../controller/steps.ts';
import { call } from '../../../controller/story.ts';
import {
  answered,
  bothAtEase,
  countAnew,
  kirroLaughs,
  LAUGHS,
  pimboLaughs,
} from '../../shared/story.ts';
import type { Stretch } from '../../shared/stretch.ts';
import { on } from '../hand.ts';

/**
 * All three picks spread these steps first, so Pimbo is closed and H answered before anything new
 * starts. That is why `clickOnPimbo` has to open her again for the second tap.
 */
const tapped = [close(PIMBO), answered('H')];

/** They leave twice: with the checklist for the board, and after their return for the craft table. */
export const leaving: Stretch = {
  hints: [{ who: 'H', asks: 'fr_clickUs100', does: [open(PIMBO)] }],

  picks: [
    {
      name: 'pimbo6',
      wants: 'fr_checklist',
      hand: on.pimbo,
      does: [...tapped, pimbo('showChecklist')],
    },
    {
      name: 'pimbo6',
      wants: 'fr_checklist2',
      hand: on.pimboWithList,
      does: [...tapped, set({ canPick: false }), pimbo('letsCheck')],
    },
    {
      name: 'pimbo6',
      asks: 'fr_clickUs100',
      does: [...tapped, set({ canPick: false }), call('addNextStep2')],
    },
  ],

  drops: [],

  happyEnds: [
    { container: 'pimbo6', label: 'ExpNormalPaper', quiet: [], does: [call('addNextStep')] },
    // Never: no clip calls `finalLaugh`.
    {
      container: 'pimbo6',
      label: 'endLaugh',
      quiet: LAUGHS,
      does: [bothAtEase, countAnew, hold('H', 'A'), call('addNextStep2')],
    },
  ],

  cues: {
    clickOnPimbo: [
      pimbo('ExpNormalPaper'),
      hand(on.pimboWithList),
      want('H', 'fr_checklist2'),
      open(PIMBO),
    ],
    finalClick: [mirrorBubble('H'), bubbleAt('H', 500, 150), bothAtEase, ask('H', 'fr_clickUs100')],
    // Never: no clip calls it.
    finalLaugh: [pimboLaughs('endLaugh'), kirroLaughs('endLaugh')],
  },
};
