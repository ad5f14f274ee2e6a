/*
 * Builds Pimbo's two containers, for the parting of the ways and for the sign to the lake. Shared
 * rows come from `onTheWay`, which numbers its labels upward from the given frame, and the rows
 * written out here fill the gaps between. The two lists differ, so `watch` is frame 3 in the first
 * and 4 in the second: address them by label, not by number.
 */
import { container, PIMBO_LOOPS, type Row, toTheLeft } from '../../../characters/container.ts';
import type { Symbols } from '../../../library/library.ts';
import { lookingAbout, onTheWay } from '../../shared/on-the-way.ts';
import { PIMBO_STANDS } from '../../shared/spots.ts';

const standing = (rows: readonly Row[]) => container({ loops: PIMBO_LOOPS, ...PIMBO_STANDS, rows });

/** High enough to leave the farm's sign in view while she speaks of it. */
const saysLeft = (popper: string) => ({ says: toTheLeft(popper, -84, -158) });

/**
 * Adding a label to a run shifts those after it, so the later start numbers must move too. In the
 * second container `hurray` ends by going to `thereIsLake`, which therefore has to stay there.
 */
export const containers: Symbols = {
  /** Where the ways part. */
  pimba_step2_all_copy: standing([
    ...onTheWay(0, 'normal', 'laugh', 'laugh55', 'watch', 'tense', 'sobbing'),
    ...onTheWay(6, 'wow', 'sisLook', 'whereToGo', 'mayBe', 'thereIsLake'),
    [
      11,
      'farmOrForest',
      'Baby_talkl_withbasketfarmorforest',
      saysLeft('pembo_text__2ndlevel_01farmorforest'),
    ],
    [
      12,
      'goToForest',
      'Baby_talkl_withbasketgotoforest',
      saysLeft('pembo_text__2ndlevel_01gotoforest'),
    ],
    [13, 'goToFarm', 'Baby_talkl_withbasketgotofarm', saysLeft('pembo_text__2ndlevel_01gotofarm')],
    ...onTheWay(14, 'lookHereAndThere', 'hurray', 'blank'),
    ...lookingAbout(17),
  ]),
  /** At the sign to the lake. */
  pimba_step2_all_: standing([
    ...onTheWay(0, 'normal', 'laugh', 'laugh55', 'laugh01', 'watch', 'tense', 'sobbing'),
    ...onTheWay(7, 'wow', 'sisLook', 'whereToGo'),
    [
      10,
      'mayBe',
      'Baby_talkl_withbasketwheretogocopy2',
      { says: toTheLeft('pembo_text__2ndlevel_001', -164, -81, { scale: 0.808 }) },
    ],
    ...onTheWay(11, 'thereIsLake', 'lookHereAndThere'),
    [13, 'hurray', 'Baby_hurryanimewithbasketcopy'],
    [14, 'blank'],
    ...lookingAbout(15),
  ]),
};
