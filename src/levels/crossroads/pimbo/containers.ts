import { container, PIMBO_LOOPS, toTheLeft } from '../../../characters/container.ts';
import type { Symbols } from '../../../library/library.ts';
import { PIMBO_STANDS } from '../../shared/spots.ts';

/** High enough to leave the farm's sign in view while she speaks of it. */
const saysLeft = (popper: string) => ({ says: toTheLeft(popper, -84, -158) });

export const containers: Symbols = {
  /** Where the ways part. */
  pimba_step2_all_copy: container({
    loops: PIMBO_LOOPS,
    ...PIMBO_STANDS,
    rows: [
      [0, 'normal', 'Baby_normal_withbasket'],
      [1, 'laugh', 'Baby_laugh_2nddress_bag'],
      [2, 'laugh55', 'Baby_laugh_2nddress_bag'],
      [3, 'watch', 'Baby_watch_withbasket'],
      [4, 'tense', 'Baby_tense_withbasket'],
      [5, 'sobbing', 'Baby_sobingwithbasket'],
      [6, 'wow', 'Baby_normal_withbasketwow'],
      [7, 'sisLook', 'Baby_talkl_withbasketsisLook', saysLeft('pembo_text__2ndlevel')],
      [8, 'whereToGo', 'Baby_talkl_withbasketwheretogocopy', saysLeft('pembo_text__2ndlevel_01')],
      [9, 'mayBe', 'Baby_talkl_withbasketwheretogocopy2', saysLeft('pembo_text__2ndlevel_001')],
      [
        10,
        'thereIsLake',
        'Baby_talkl_withbasketthareisalake',
        { says: 'pembo_text__2ndlevel_0022' },
      ],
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
      [
        13,
        'goToFarm',
        'Baby_talkl_withbasketgotofarm',
        saysLeft('pembo_text__2ndlevel_01gotofarm'),
      ],
      [14, 'lookHereAndThere', 'Baby_lookcoveredaerow'],
      [15, 'hurray', 'Baby_hurryanimecopy'],
      [16, 'blank'],
      [17, 'lookAtPlumTree', 'Baby_normal_withbasketcopy3'],
      [23, 'lookAtMapleTree', 'Baby_lookatmapletree_withbasket'],
      [29, 'lookAtKirro', 'Baby_lookkirelyl_withbasket'],
    ],
  }),
  /** At the sign to the lake. */
  pimba_step2_all_: container({
    loops: PIMBO_LOOPS,
    ...PIMBO_STANDS,
    rows: [
      [0, 'normal', 'Baby_normal_withbasket'],
      [1, 'laugh', 'Baby_laugh_2nddress_bag'],
      [2, 'laugh55', 'Baby_laugh_2nddress_bag'],
      [3, 'laugh01', 'Baby_laugh_2nddress_bag'],
      [4, 'watch', 'Baby_watch_withbasket'],
      [5, 'tense', 'Baby_tense_withbasket'],
      [6, 'sobbing', 'Baby_sobingwithbasket'],
      [7, 'wow', 'Baby_normal_withbasketwow'],
      [8, 'sisLook', 'Baby_talkl_withbasketsisLook', saysLeft('pembo_text__2ndlevel')],
      [9, 'whereToGo', 'Baby_talkl_withbasketwheretogocopy', saysLeft('pembo_text__2ndlevel_01')],
      [
        10,
        'mayBe',
        'Baby_talkl_withbasketwheretogocopy2',
        { says: toTheLeft('pembo_text__2ndlevel_001', -154, -71, { scale: 0.808 }) },
      ],
      [
        11,
        'thereIsLake',
        'Baby_talkl_withbasketthareisalake',
        { says: 'pembo_text__2ndlevel_0022' },
      ],
      [12, 'lookHereAndThere', 'Baby_lookcoveredaerow'],
      [13, 'hurray', 'Baby_hurryanimewithbasketcopy'],
      [14, 'blank'],
      [15, 'lookAtPlumTree', 'Baby_normal_withbasketcopy3'],
      [21, 'lookAtMapleTree', 'Baby_lookatmapletree_withbasket'],
      [27, 'lookAtKirro', 'Baby_lookkirelyl_withbasket'],
    ],
  }),
};
