/*
 * Gathers her clips into three containers, one for each place where she can be. A row ties a frame
 * number and a label to the clip shown there, with the caption or the exceptions it needs. The
 * clips steer the container by these labels when they end: the entrance goes on to `gotReady`, the
 * camera clip to `laugh2`, the question what to pack to `lookAtKirro`. A label that is renamed
 * here has to be renamed in those clips too.
 */
import { container, PIMBO_LOOPS, toTheLeft } from '../../../characters/container.ts';
import type { Symbols } from '../../../library/library.ts';
import { asOne } from '../../../library/whole.ts';
import { PIMBO_STANDS } from '../../shared/spots.ts';

/** Pimbo by the bathroom, at the table and on the floor: one of the three is in play. */

/** A line that she mumbles ends with the clip that began it, too. */
const LOOPS = [...PIMBO_LOOPS, 'talkSND'] as const;

/**
 * The spot sets place and size of the figure for a whole container, and a row overrides it where a
 * clip brings its own. `come` is placed at 0 with scale 1, because the entrance moves and scales
 * the girl itself, ending near the common spot at 0.33 against 0.327. It also has a shadow of its
 * own, as the jump has, so both rows switch off the common one; otherwise two would lie on the
 * floor. The numbers leave gaps, 8 and 14 for instance, so a row's frame is not its position in
 * the list.
 */
export const containers: Symbols = {
  pimbo_all_nearbathroom: container({
    loops: LOOPS,
    spot: { at: [-2.9, -0.5], scale: 0.327, pivot: [-4.2, 24.8] },
    captions: { ...PIMBO_STANDS.captions, scale: 0.616 },
    shadow: { child: 'shadow_0', at: [-0.8, 70.2], pivot: [19.6, 6] },
    rows: [
      [0, 'normal', 'Baby_normal', { does: asOne }],
      [1, 'watch', 'Baby_watch'],
      [2, 'tense', 'Baby_tense'],
      [3, 'sobbing', 'Baby_sobing'],
      [
        4,
        'gotReady',
        'Baby_talk_anime_Ihavegotready',
        { says: toTheLeft('pembo_text__ihavegotready', -74, -60.3) },
      ],
      [
        5,
        'come',
        { child: 'pimbo_come_bath_', at: [0, 0], scale: 1, pivot: [0, 0] },
        { shadow: false },
      ],
      [6, 'blank'],
    ],
  }),

  pimboneaartableall: container({
    loops: LOOPS,
    spot: { at: [-2.5, -14.2], scale: 0.538, pivot: [0, -0.2] },
    rows: [
      [0, 'normal', 'Baby_normal'],
      [1, 'watch', 'Baby_watch'],
      [2, 'tense', 'Baby_tense'],
      [3, 'sobbing', 'Baby_sobing'],
      [4, 'lookAtKirro', 'Babylookatkirro'],
      [5, 'blank'],
    ],
  }),

  pimba_floor_all_: container({
    frames: 42,
    loops: LOOPS,
    spot: { at: [-1.4, -1.5], scale: 0.538, pivot: [-4.1, 24.7] },
    captions: PIMBO_STANDS.captions,
    shadow: { child: 'shadow_0', at: [2, 115.4], scale: [1.645, 1.676], pivot: [19.6, 6.2] },
    rows: [
      [0, 'normal', 'Baby_normal'],
      [1, 'normal555', 'Baby_normalcopy3'],
      [2, 'laugh', 'Baby_laugh'],
      [3, 'laugh2', 'Baby_laugh'],
      [4, 'endLaugh', 'Baby_endlaugh'],
      [5, 'watch', 'Baby_watch'],
      [6, 'tense', 'Baby_tense'],
      [7, 'sobbing', 'Baby_sobing'],
      [9, 'clap', { child: 'Babyhappy_clap_001', name: 'baby' }],
      [10, 'clap10', { child: 'Babyhappy_clap_001', name: 'baby' }],
      [11, 'thumbsup', { child: 'Baby_normal_thumbsupanime', name: 'babyThumbsup' }],
      [12, 'lookAtKirro', 'Babylookatkirro'],
      [13, 'kiss', 'bodyBabyflankkiss'],
      [16, 'normal2', 'Baby_normal'],
      [17, 'comeon', 'Baby_talk_comeon', { says: 'pembo_text__cammon' }],
      [18, 'focus', 'Baby_talk_focus', { says: 'pembo_text__focus' }],
      [21, 'comb', 'Baby_comb'],
      [22, 'wearCamera', 'Baby_cam_ware_'],
      [23, 'jump', 'Baby_happy_jump', { shadow: false }],
      [24, '', 'Baby_hurryanimecopy3'],
      [25, 'hurray', 'Baby_hurryanimewithbasket'],
      [26, '', 'Baby_common_anime_'],
      [
        27,
        'imGoing',
        'Baby_talk_anime_imgoing',
        { says: toTheLeft('pembo_text__imgoing', -74, -100) },
      ],
      [28, 'collectObjects', 'Baby_talk_anime_02', { says: 'pembo_text__ok' }],
      [29, 'kirroNeed', 'Baby_talk_anime_02copy', { says: 'pembo_text_brambol_' }],
      [
        30,
        'sayObjectName',
        'Baby_talk_anime_02copy2',
        { says: { child: 'pembo_text_asObjectname', name: 'bubble' } },
      ],
      [
        31,
        'ok',
        'Baby_talk_anime_ok',
        { says: toTheLeft('pembo_text__cammoncopy', -74.5, -111.7) },
      ],
      [
        32,
        'whatWe',
        'Baby_talk_anime_Whatwe',
        { says: toTheLeft('pembo_text__Whatwe', -74.5, -111.7) },
      ],
      [33, 'blank'],
      [35, '', { child: 'Babyhappy_clap_2nddress', name: 'baby_1' }],
    ],
  }),
};
