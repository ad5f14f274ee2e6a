/*
 * Pimbo's container at the board: each row ties a label to the clip she shows and, where she
 * speaks, to a balloon. The story and the clips steer her by sending labels, and some labels
 * differ only in what follows them. `laugh`, `laugh2`, `laugh3` and `laugh4` all show one picture,
 * yet each leads to its own happy end in the story, so they can't be merged.
 */
import { container, toTheLeft } from '../../../characters/container.ts';
import type { Symbols } from '../../../library/library.ts';

/**
 * Three balloons share this place; the one for `collectAll` has slightly different numbers of its
 * own.
 */
const saysLeft = (popper: string) => toTheLeft(popper, -8, -121.4);

/**
 * The story reaches into the `sayObjectName` row by the names `sayObjectNameBaby` and `bubble`, to
 * restart the clip and to choose what the balloon shows.
 */
export const place: Symbols = {
  /** Pimbo beside the board. */
  pimba_checklist_all_: container({
    loops: [],
    spot: { at: [0.8, -14.8], scale: 0.538 },
    captions: { at: [77.2, -106.3], scale: 0.7 },
    shadow: { child: '_45a', at: [-35.8, 105.3], scale: [0.246, 0.296] },
    rows: [
      [0, 'normal', 'Baby_normalwithcam'],
      [1, 'normal555', 'Baby_normalwithcam'],
      [2, 'normalLast', 'Baby_normalwithcamcopy'],
      [3, 'laugh', 'Baby_laugh_2nddress_cam'],
      [4, 'laugh2', 'Baby_laugh_2nddress_cam'],
      [5, 'laugh3', 'Baby_laugh_2nddress_cam'],
      [6, 'laugh4', 'Baby_laugh_2nddress_cam'],
      [8, 'clap', { child: 'Babyhappy_clap_2nddress_cam', name: 'baby' }],
      [9, 'thumbsup', { child: 'Baby_normal_thumbsupanime_2nddress', name: 'baby_1' }],
      [10, 'lookAtKirro', 'Babylookatkirro_2nddress'],
      [11, 'kiss', 'bodyBabyflankkiss_2nddress'],
      [14, 'normal2', 'Baby_normal_2nddress'],
      [15, 'comeon', 'Baby_talk_comeon_2nddress', { says: 'pembo_text__cammon' }],
      [16, 'focus', 'Baby_talk_focus_2nddress', { says: 'pembo_text__focus' }],
      [19, 'hurray', 'Baby_hurryanime'],
      [20, '', 'Baby_common_anime_2nddress'],
      [
        21,
        'imGoing',
        'Baby_talk_anime_imgoing_2nddress',
        { says: saysLeft('pembo_text__imgoing') },
      ],
      [22, 'collectObjects', 'Baby_talk_anime_02_2nddresscopy', { says: 'pembo_text__ok' }],
      [23, 'kirroNeed', 'Baby_talk_anime_02_2nddresscopy3', { says: 'pembo_text_brambol_' }],
      [
        24,
        'sayObjectName',
        { child: 'Baby_talk_anime_02_2nddresscopy2', name: 'sayObjectNameBaby' },
        { says: { ...saysLeft('pembo_text_asObjectnamecopy'), name: 'bubble' } },
      ],
      [25, 'ok', 'Baby_talk_anime_02_2nddress', { says: saysLeft('pembo_text__cammoncopy') }],
      [
        26,
        'collectAll',
        'Baby_talk_anime_02_2nddresscopy4',
        { says: toTheLeft('pembo_text_brambol_copy2', -10.6, -123.4) },
      ],
    ],
  }),
};
