/*
 * Sets out Pimbo's container for this level, frames 0 to 18, by weaving the shared rows of
 * `onTheWay` with rows written out here.
 */
import { container, PIMBO_LOOPS } from '../../../characters/container.ts';
import type { Symbols } from '../../../library/library.ts';
import { onTheWay } from '../../shared/on-the-way.ts';
import { PIMBO_STANDS } from '../../shared/spots.ts';

/**
 * `onTheWay` counts on from its first number, so that number must follow the row above: five
 * labels from 2 take frames 2 to 6, and the next row is 7. `wow` and `thereIsLake` are written out
 * because their clips differ from the shared ones.
 */
export const inTheMeadow: Symbols = {
  pimba_step2_walkl_: container({
    loops: PIMBO_LOOPS,
    ...PIMBO_STANDS,
    rows: [
      ...onTheWay(0, 'normal'),
      [1, 'lookAtKirro', 'Baby_lookatkirro_withbasket'],
      ...onTheWay(2, 'laugh', 'laugh55', 'watch', 'tense', 'sobbing'),
      [7, 'ExpNormalDoorbin', 'Baby_normal_withbasketcopy5'],
      [8, 'ExpTenseDoorbin', 'Baby_tense_withbasketcopy'],
      [9, 'ExpSobbingDoorbin', 'Baby_sobingwithbasketcopy'],
      // A look through the binoculars, not the waiting one that has a sound.
      [10, 'watchWithDoorbin', 'Baby_normal_watchbino', { keeps: [] }],
      [11, 'wow', 'Baby_wow_exp_withbasket'],
      ...onTheWay(12, 'sisLook', 'whereToGo', 'mayBe'),
      [
        15,
        'thereIsLake',
        'Baby_talkl_withbasketwheretogocopy3',
        { says: 'pembo_text__2ndlevel_0022' },
      ],
      ...onTheWay(16, 'lookHereAndThere', 'hurray', 'blank'),
    ],
  }),
};
