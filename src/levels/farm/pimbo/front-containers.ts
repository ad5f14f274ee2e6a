/*
 * Lays out Pimbo's states at the gate and in the flower bed, one to a frame, each with its label
 * and clip. Both containers come from one function that supplies the five common moods, so labels
 * such as normal and sobbing work alike at either spot. The further rows are mostly the same moods
 * with something in her hands, under labels of their own, and in the flower bed also what she does
 * there.
 */
import { container, PIMBO_LOOPS, type Row, toTheLeft } from '../../../characters/container.ts';
import type { Symbols } from '../../../library/library.ts';
import { asOne } from '../../../library/whole.ts';
import { PIMBO_STANDS } from '../../shared/spots.ts';

/**
 * Frames 0 to 4 are taken by the moods, so the rows passed in have to begin at 5: that is blank at
 * the gate and clap in the flower bed. PIMBO_STANDS is spread after `loops` but before `pressed`
 * and `rows`, so the last two hold whatever it contains, while a `loops` in it would win.
 */
const fromTheFront = (rows: readonly Row[]) =>
  container({
    loops: PIMBO_LOOPS,
    ...PIMBO_STANDS,
    pressed: [-46, -20, 46, 116],
    rows: [
      [0, 'normal', 'Baby_normalcopy4', { does: asOne }],
      [1, 'laugh', 'Baby_laugh_2nddress_cam'],
      [2, 'watch', 'Baby_watch_cam'],
      [3, 'tense', 'Baby_tense_cam'],
      [4, 'sobbing', 'Baby_sobing_cam'],
      ...rows,
    ],
  });

/** Pimbo at the two spots where she is seen from the front. */
export const frontContainers: Symbols = {
  /** At the gate. */
  pimba_step3_all_: fromTheFront([
    [5, 'blank'],
    [9, 'ExpNormalBag', 'Baby_normal_withbasket'],
    [10, 'ExpWatchBag', 'Baby_watch_withbasket'],
    [11, 'ExpTenseBag', 'Baby_tense_withbasket'],
    [12, 'ExpSobbingBag', 'Baby_sobingwithbasket'],
  ]),

  /** In the flower bed: first at the irises and tulips, then at the daffodils. */
  pimba_step3_fourground: fromTheFront([
    [5, 'clap', 'Babyhappy_clap_2nddress_cam'],
    [6, 'pluckIris', 'Baby_normal_colutfloor'],
    [7, 'pluckDaffodils', 'Baby_normal_colutfloor_01'],
    [8, 'pluckTulip', 'Baby_normal_colutfloor_02'],
    [9, 'takePhoto1', 'Baby_normal_takeapicture'],
    [10, 'takePhoto2', 'Baby_normal_takeapicturecopy'],
    [11, 'takePhoto3', 'Baby_normal_takeapicturecopy2'],
    [12, 'takePhoto4', 'Baby_normal_takeapicturecopy3'],
    [13, '', 'Baby_normal_withpicture_sobing'],
    [14, '', 'Baby_normal_withpicture_tense'],
    [15, 'ExpNormalCamera', 'Baby_normal_withpicturenormal'],
    [16, 'ExpNormalCamera2', 'Baby_normal_withpicturenormalcopy'],
    [17, '', 'Baby_normal_takeapicture'],
    [
      18,
      'whatsThis',
      'Baby_normal_talk_floor_',
      { says: { child: 'pembo_text__3nd_01', at: [106, -88] } },
    ],
    [19, 'blank'],
    [20, 'surprised', 'Baby_surprised'],
    [21, 'surprised2', 'Baby_surprisedcopy'],
    [
      22,
      'sisComeHere',
      'Baby_talk_anime_03copy2',
      { says: toTheLeft('pembo_text__3nd_01copy', -127, -95) },
    ],
    [
      23,
      'letsCapture',
      'Baby_talk_anime_03copy6',
      { says: toTheLeft('pembo_text__3nd_01copy2', -112, -118) },
    ],
    [24, 'lookAtPupa', 'Baby_normalcopy6'],
    [25, 'lookAtPupa2', 'Baby_normalcopy8'],
    [26, 'lookAtKirro', 'Baby_lookatkirro_farm'],
    [35, 'ExpNormalFlower', 'Baby_normal_flowercopy'],
    [36, 'ExpTenseFlower', 'Baby_tense_cam_flowre'],
    [37, 'ExpSobbingFlower', 'Baby_sobing_cam_flower'],
    [41, '', 'Baby_lookatflower'],
    [42, 'lookAtButterfly', 'Baby_lookatbutterfly', { counts: 'loopCnt1' }],
  ]),
};
