/*
 * Gathers Kirro's clips at the lake into one container, where each row ties a frame number and a
 * label to a clip, and if need be to a caption. Other characters' clips and her own pick a row by
 * its label: Baby_waterentry sends 'wait', and row 8 then plays Kirro_talk_wait with its bubble.
 * What happens next is up to the clip, which cues the story or moves on when it is done.
 */
import { container, KIRRO_LOOPS, shadowOnly } from '../../../characters/container.ts';
import type { Symbols } from '../../../library/library.ts';
import { asOne } from '../../../library/whole.ts';
import { mirrored } from '../../../library/wrap.ts';
import { KIRRO_STANDS } from '../../shared/spots.ts';

/**
 * Labels are plain strings repeated in the clips that send them, so rename both sides together.
 * Rows 10, 13 and 31 have an empty label, and the numbers have gaps, such as 29 and 30; keep each
 * number where it is when adding rows. One clip may serve two rows, as KirroHappy does for 'laugh'
 * and 'laugh12'. A caption given as a bare name brings no placement of its own, while the object
 * form sets one for that row.
 */
export const place: Symbols = {
  /** Kirro on the path, at the water and near the waterfall. The scene mirrors all three. */
  Kirro_step4_all: container({
    loops: KIRRO_LOOPS,
    ...KIRRO_STANDS,
    rows: [
      [0, 'normal', 'Kirronormal_withcam', { does: asOne }],
      [1, 'tense', 'Kirrotense_withcam'],
      [2, 'sobbing', 'Kirrosobnor'],
      [3, 'clap', 'Kirroclap_withbasket'],
      [4, 'laugh', 'KirroHappy'],
      [5, 'laugh12', 'KirroHappy'],
      [6, 'lookAtPimbo', 'Kirronormal_lookpimbo'],
      [7, 'talk', 'Kirro_talk'],
      [
        8,
        'wait',
        'Kirro_talk_wait',
        { says: { child: 'kirro_text_4thlevel_01', at: [328.5, 104.9] } },
      ],
      [
        9,
        'dontGo',
        'Kirro_talk_02copy4',
        { says: { child: 'kirro_text_4thlevel_02', at: [339, 40.8] } },
      ],
      [10, '', 'Kirro_talk_02copy4', { says: 'kirro_text_4thlevel_03' }],
      // The line is Pimbo's, and stands the right way round on its sheet.
      [
        11,
        'frogIsBad',
        'Kirronormal_frogbad',
        {
          says: {
            child: 'kirro_text_4thlevel_0frogbad',
            at: [22, 2],
            scale: 0.791,
            ...mirrored,
          },
        },
      ],
      [
        12,
        'foodChain',
        'Kirronormal_withbasket_02',
        { says: { child: 'kirro_text_4thlevel_05', at: [310, 46], scale: 0.85 } },
      ],
      [13, '', 'Kirronormal_withbasket_02copy4', { says: 'kirro_text_4thlevel_05' }],
      [14, 'lookAtLotus', 'Kirronormal_withcam'],
      [15, 'seeThere', 'Kirro_talk_02copy6', { says: 'kirro_text_4thlevel_05copy' }],
      [16, 'eat', 'Kirroeatl_plum'],
      [17, 'drink', 'Kirro_drinkwater'],
      [18, 'blank'],
      ...shadowOnly(KIRRO_STANDS.shadow, 19, 20, 21, 22),
      [
        23,
        'seeFish',
        'Kirro_lookfish_copy',
        { says: { child: 'kirro_text_seefish', at: [353.9, 62.1] } },
      ],
      [
        24,
        'niceClick',
        'Kirro_lookphotocopy',
        { says: { child: 'kirro_text_4thlevel_30Niceclick', at: [325.6, 44.6], scale: 0.791 } },
      ],
      [25, 'think', 'Kirrothinkingcopy'],
      [26, 'ExpNormalStuff', 'Kirronormal_withbasketcopy11'],
      [27, 'lookAtDown', 'Kirronormal_withcamcopy2'],
      [28, 'lookAtFrog', 'Kirronormal_withcamlookatfrog'],
      [31, '', 'Kirronormal_withcamlookfountant'],
      [35, 'ExpNormalBasket', 'Kirronormal_withbasketcopy10'],
      [36, 'ExpTenseBasket', 'Kirrotense_withbasketcopy'],
      [37, 'ExpSobbingBasket', 'Kirrosob_withbasketcopy'],
      [38, 'lookAtHeron', 'Kirronormal_lookbird'],
      [
        39,
        'blueHeron',
        'Kirro_lookbirdandsay',
        { says: { child: 'kirro_text_4thlevel_30lookbirdandsay', at: [307.2, 44], scale: 0.68 } },
      ],
      [40, 'lookAtWaterfall', 'Kirro_lookwaterfall'],
    ],
  }),
};
