import {
  type Container,
  container,
  PIMBO_LOOPS,
  type Row,
  toTheLeft,
} from '../../../characters/container.ts';
import type { Symbols } from '../../../library/library.ts';
import { asOne } from '../../../library/whole.ts';
import { lookingAbout, onTheWay } from '../../shared/on-the-way.ts';
import { PIMBO_STANDS } from '../../shared/spots.ts';

const fromTheFront = (rows: readonly Row[], more?: Partial<Container>) =>
  container({ loops: PIMBO_LOOPS, ...PIMBO_STANDS, rows, ...more });

/** Kirro stands to her right, so her lines open to the left. */
const says = (popper: string, x = -112, y = -118) => ({ says: toTheLeft(popper, x, y) });

/** A clip that leaves the ground brings its own shadow. */
const IN_THE_AIR = { shadow: false } as const;

export const containers: Symbols = {
  /** On the path, where they arrive. Frames 7 to 17 are the signposts' and have no part in the story. */
  pimba_step2_all_forest: fromTheFront([
    [0, 'normal', 'Baby_normal_withoutbasket', { does: asOne }],
    [1, 'laugh', 'Baby_laugh_2nddress_cam'],
    [2, 'laugh55', 'Baby_laugh_2nddress_cam'],
    [3, 'laugh01', 'Baby_laugh_2nddress_cam'],
    [4, 'watch', 'Baby_watch_cam'],
    [5, 'tense', 'Baby_tense_cam'],
    [6, 'sobbing', 'Baby_sobing_cam'],
    ...onTheWay(7, 'wow', 'sisLook', 'whereToGo', 'mayBe', 'thereIsLake'),
    ...onTheWay(12, 'lookHereAndThere', 'hurray', 'blank'),
    ...lookingAbout(15),
    [17, '', 'Baby_normal_withbasket'],
    [32, 'ExpNormalBag', 'Baby_normal_withbasket'],
    [33, 'ExpTenseBag', 'Baby_tense_withbasket'],
    [34, 'ExpSobbingBag', 'Baby_sobingwithbasket'],
  ]),

  /** Under the maple, seen from the side. The scene mirrors her, so that she faces Kirro. */
  Mc_34_stand_all: container({
    loops: PIMBO_LOOPS,
    spot: { at: [0, -99] },
    shadow: { child: '_45a', at: [-67, 126], scale: [0.401, 0.465] },
    pressed: [-125, -310, 125, 160],
    rows: [
      [0, 'normal', 'Babystnd34normal'],
      [1, 'laugh', 'Babystnd34laugh'],
      [2, 'watch', 'Babystnd34watch'],
      [3, 'tense', 'Babystnd34tense'],
      [4, 'sobbing', 'Babystnd34sobing'],
      [5, 'happy', 'Babystnd34happyhart'],
      [6, 'clap', 'Babystnd34claping'],
      [7, 'normal ice look', 'Babystnd34normalicelook'],
      [8, 'think', 'Babystnd34normal_think'],
      [9, 'lookAtMapleTree', 'Baby_looktree'],
      [10, 'pluckLeaf', 'Baby_takemapalleaves'],
      [11, 'sayKirro', 'Baby_ecosound'],
      [12, 'shock', 'Baby_superices'],
      [13, 'clapWithLeaf', 'Babystnd34clapingwithleaf'],
      [14, 'ExpNormalLeaf', 'Babystnd34normalwithleaf'],
      [15, 'ExpWatchLeaf', 'Babystnd34watchwithleaf'],
      [16, 'ExpTenseLeaf', 'Babystnd34tensewithleaf'],
      [17, 'ExpSobbingLeaf', 'Babystnd34sobingwithleaf'],
      [18, 'laughWithLeaf', 'Babystnd34laughwithleaf'],
      [19, 'blank'],
      [23, 'lookAtKirro', 'Babystnd34lookkir_withlives'],
    ],
  }),

  /** Between the thistle and the young pine. */
  pimba_step2_nearbug: fromTheFront([
    [0, 'normal', 'Baby_normal_withoutbasket'],
    [1, 'watch', 'Baby_watch_whitoutbasket'],
    [2, 'tense', 'Baby_tense_2nddress_withoutbasket'],
    [3, 'sobbing', 'Baby_sobing_2nddress_withoutbasket'],
    [4, 'ExpNormalLeaf', 'Baby_normalwithmapleleaf'],
    [5, 'ExpWatchLeaf', 'Baby_watchmapleleaf'],
    [6, 'ExpTenseLeaf', 'Baby_tensemapleleaf'],
    [7, 'ExpSobbingLeaf', 'Baby_sobingmapleleaf'],
    [8, 'laughWithLeaf', 'Baby_laughmapleleaf'],
    [9, 'getShocked', 'Baby_shockedcopy'],
    [10, 'lookAtIns', 'Baby_normal_withoutbasketcopy'],
    [11, 'lookAtFlower', 'Baby_watchafloor'],
    [12, '', 'Baby_askfloor', says('pembo_text__2ndlevel_02')],
    [13, 'seeThis', 'Baby_talkl_mapleleaf', says('pembo_text__2ndlevel_03')],
    [14, '', 'Baby_talk_ok_chamalien', says('pembo_text__2ndlevel_04')],
    [15, 'thereIsStream', 'Baby_talk_anime_03copy', says('pembo_text__2ndlevel_05')],
    [16, 'ok', 'Baby_talk_anime_03copy3', says('pembo_text__2ndlevel_05copy4', -84, -104)],
    [17, 'ok2', 'Baby_talk_anime_03copy4', says('pembo_text__2ndlevel_05copy')],
    [18, 'blank'],
    [19, 'suchANice', 'Baby_talk_anime_withlives', says('pembo_text__2ndlevel_05copy2')],
    [20, 'lookAtKirro', 'Baby_lookatkirrowithmapleleaf'],
    [21, 'lookAtKirro2', 'Baby_lookatkirrowithmapleleafcopy'],
    [26, 'mapleEcho', 'Baby_talkl_mapleleaf_ecocopy'],
    [30, 'lookAtBack', 'Baby_normal_lookcham_back'],
  ]),

  /** Across the stream, under the plum tree. */
  pimba_step2_2ndpart: fromTheFront(
    [
      [0, 'normal', 'Baby_normalcopy4', { does: asOne }],
      [1, 'lookAtKirro', 'Baby_normalcopy9'],
      [2, 'laugh', 'Baby_laugh_2nddress_cam'],
      [3, 'lastLaugh', 'Baby_laugh_2nddress_cam'],
      [4, 'endLaugh', 'Baby_laughend_cam'],
      [5, 'watch', 'Baby_watch_cam'],
      [6, 'tense', 'Baby_tense_cam'],
      [7, 'sobbing', 'Baby_sobing_cam'],
      [8, 'thinking', 'Baby_thing_cam'],
      [9, 'tryToPluck', 'Baby_try_fruitsup', IN_THE_AIR],
      [10, 'tryWithTwig', 'Baby_try_twig_fruitsup', IN_THE_AIR],
      [11, 'lookAtTwig', 'Baby_lookattwig'],
      [12, 'sadWithTwig', 'Baby_sad_twig'],
      [13, '', 'Baby_lookatlongtree'],
      [14, '', 'Baby_talk_longtree', says('pembo_text__2ndlevel_4')],
      [15, 'showNatureCheckList', 'Baby_removechacklest'],
      [16, 'tryToCatch', 'Baby_ncatchfloor', IN_THE_AIR],
      [17, 'blank'],
      [21, 'windPimbo', 'Baby_protectingwind'],
      [22, 'ok', 'Baby_talk_anime_03copy5', says('pembo_text__2ndlevel_4copy2', -84)],
      [29, 'lookAtUp', 'Baby_normal_lookplumfruit'],
      [30, 'lookAtPlumTree', 'Baby_normal_lookplumfruitcopy'],
      [31, 'juicy', 'Baby_talk_anime_jusyplum', says('pembo_text__2ndlevel_jusyplum')],
      [32, 'momSays', 'Baby_talk_anime_03momsay', says('pembo_text__2ndlevel_momsay')],
      [33, 'letsCheck', 'Baby_talk_anime_03momsaycopy', says('pembo_text__2ndlevel_lastdigcopy')],
      [34, 'ExpNormalPaper', 'Baby_normalwithpaper'],
    ],
    {
      shadow: { child: 'shadoqw', at: [1.5, 116.5], scale: [0.92, 1.091] },
      pressed: [-80, -125, 72, 128],
    },
  ),
};
