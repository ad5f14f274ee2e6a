import { container, PIMBO_LOOPS, toTheLeft } from '../../../characters/container.ts';
import type { Symbols } from '../../../library/library.ts';
import { PIMBO_STANDS } from '../../shared/spots.ts';

const saysLeft = (popper: string) => ({ says: toTheLeft(popper, -82.4, -93.1) });

export const inTheMeadow: Symbols = {
  pimba_step2_walkl_: container({
    loops: PIMBO_LOOPS,
    ...PIMBO_STANDS,
    rows: [
      [0, 'normal', 'Baby_normal_withbasket'],
      [1, 'lookAtKirro', 'Baby_lookatkirro_withbasket'],
      [2, 'laugh', 'Baby_laugh_2nddress_bag'],
      [3, 'laugh55', 'Baby_laugh_2nddress_bag'],
      [4, 'watch', 'Baby_watch_withbasket'],
      [5, 'tense', 'Baby_tense_withbasket'],
      [6, 'sobbing', 'Baby_sobingwithbasket'],
      [7, 'ExpNormalDoorbin', 'Baby_normal_withbasketcopy5'],
      [8, 'ExpTenseDoorbin', 'Baby_tense_withbasketcopy'],
      [9, 'ExpSobbingDoorbin', 'Baby_sobingwithbasketcopy'],
      [10, 'watchWithDoorbin', 'Baby_normal_watchbino'],
      [11, 'wow', 'Baby_wow_exp_withbasket'],
      [12, 'sisLook', 'Baby_talkl_withbasketsisLook', saysLeft('pembo_text__2ndlevel')],
      [13, 'whereToGo', 'Baby_talkl_withbasketwheretogocopy', saysLeft('pembo_text__2ndlevel_01')],
      [14, 'mayBe', 'Baby_talkl_withbasketwheretogocopy2', saysLeft('pembo_text__2ndlevel_001')],
      [
        15,
        'thereIsLake',
        'Baby_talkl_withbasketwheretogocopy3',
        { says: 'pembo_text__2ndlevel_0022' },
      ],
      [16, 'lookHereAndThere', 'Baby_lookcoveredaerow'],
      [17, 'hurray', 'Baby_hurryanimecopy'],
      [18, 'blank'],
    ],
  }),
};
