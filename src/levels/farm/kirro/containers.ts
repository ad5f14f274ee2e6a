/*
 * Lays out what Kirro can do at each of four spots, one state to a frame: a row gives the frame,
 * the label by which it is reached, the clip shown and sometimes a caption. Clips move her on by
 * label: Kirro_talk_recordcam_wowexp goes to takeVideos on its last frame, and Kirro_talk_02copy
 * ends by going to lookAtMan, so a label can't be renamed here alone. Three spots take their moods
 * from one helper: moodsFrom(2) fills frames 0 and 2 to 5 and leaves 1 for a look, while
 * moodsFrom(1) fills 0 to 4, so the next row there is 5.
 */
import {
  container,
  KIRRO_LOOPS,
  type Row,
  shadowOnly,
  toTheLeft,
} from '../../../characters/container.ts';
import type { Symbols } from '../../../library/library.ts';
import { KIRRO_STANDS, KIRRO_WHOLE } from '../../shared/spots.ts';

/**
 * What the four containers have in common; each spreads it first, so that a property written after
 * it wins. At the cane field `spot` and `shadow` are replaced in this way. Spreading goes only one
 * level deep, which is why `captions` here and `shadow` there spread the old object again before
 * they set `at`: without that, the other properties of the nested object would be lost. The
 * caption place 305.4, 21.6 is the shared one, and rows that need another give their own `at`,
 * such as 305.4, 7.2 at the sunflowers or 352, 84.1 at the cane field.
 */
const KIRRO = {
  ...KIRRO_STANDS,
  loops: KIRRO_LOOPS,
  pressed: KIRRO_WHOLE,
  captions: { ...KIRRO_STANDS.captions, at: [305.4, 21.6] },
} as const;

/** Her moods without the basket: at ease on frame 0, the others from `first` on. */
const moodsFrom = (
  first: number,
  clapping = 'Kirroclap_withbasket',
  normal = 'Kirronormalwithcam',
): Row[] => [
  [0, 'normal', normal],
  [first, 'tense', 'Kirrotense_withcam'],
  [first + 1, 'sobbing', 'Kirrosob'],
  [first + 2, 'clap', clapping],
  [first + 3, 'laugh', 'KirroHappy'],
];

/** Kirro at the farm's four spots. */
export const containers: Symbols = {
  /** At the gate. It has the labels of the crossroads as well, which the farm never sends. */
  Kirro_step2_farmcopy: container({
    ...KIRRO,
    rows: [
      [0, 'normal', 'Kirronormal_withoutbasket'],
      [1, 'lookAtShake', 'Kirronormal_withbasket'],
      [2, 'lookAtPineTree', 'Kirronormal_withbasket'],
      [3, 'lookHereAndThere', 'Kirronormal_withbasket'],
      [4, 'sobbing', 'Kirrosob_withoutbasket'],
      [5, 'tense', 'Kirrotense_withoutbasket'],
      [6, 'clap', 'Kirroclap_withbasket'],
      [7, 'laugh', 'KirroHappy'],
      [8, 'talk', 'Kirro_talk'],
      [9, 'letsGo', 'Kirro_talk_withbasketletsGo', { says: 'kirro_text_2ndlevel_01' }],
      [10, 'userDecide', 'Kirro_talk_withbasketuserdecide', { says: 'kirro_text_2ndlevel' }],
      [11, '', 'Kirro_talk_withbasket', { says: toTheLeft('kirro_text_2ndlevel_', 105.3, 34.1) }],
      [12, '', 'Kirroclineaerow_withbasket'],
      [13, 'lookAtPlumTree', 'Kirronormal_withbasket'],
      [14, 'capturingPhoto', 'Kirro_talk_recordcam_start'],
      [15, 'blank'],
      [21, 'ExpNormalBasket', 'Kirronormal_withbasketfarm'],
      [22, 'ExpTenseBasket', 'Kirrotense_withbasketfarm'],
      [23, 'ExpSobbingBasket', 'Kirrosob_withbasketfarm'],
      [24, 'lookAtPimbo', 'Kirro_lookpimbofarm'],
    ],
  }),

  /** In the flower bed. The pupae are to her left, the eggs before her, Pimbo to her right. */
  Kirro_step2_fourgroundcopy: container({
    ...KIRRO,
    rows: [
      ...moodsFrom(2, 'Kirroclap_withcam', 'kirroLetsHerCameraGo'),
      [1, 'lookAtCater', 'Kirronormalwithcamcopy3'],
      [6, 'talk', 'Kirro_talk'],
      [7, 'lookAtEgg', 'Kirrolookbutterflyege'],
      [9, '', 'Kirro_talk_watch_02', { says: 'kirro_text_2ndlevel' }],
      [10, 'takeVideos', 'Kirro_talk_recordcam_'],
      [11, 'takeVideos2', 'Kirro_talk_recordcam_catterpiller'],
      [12, '', 'Kirro_talk_recordcam_'],
      [
        13,
        'towardsBee',
        'Kirro_talk_recordcam_02',
        { says: toTheLeft('kirro_text_3rdlevel_03copy2', 134, -5) },
      ],
      [14, '', undefined, { says: 'kirro_text_3rdlevel_03' }],
      [
        15,
        'itsEgg',
        'Kirro_talk_002egg',
        { says: toTheLeft('kirro_text_3rdlevel_03copy3', 105.3, 34.1) },
      ],
      [
        16,
        'itsEgg2',
        'Kirro_talk_002',
        { says: toTheLeft('kirro_text_3rdlevel_03copy', 105.3, 34.1) },
      ],
      [17, 'blank'],
      [20, 'wow', 'Kirro_talk_recordcam_wowexp'],
      [21, 'lookAtButterfly', 'Kirronormalwithcamlookbutterfly'],
      [22, '', 'Kirronormalwithcamlookpimbo'],
    ],
  }),

  /** At the sunflowers, where she only watches. */
  Kirro_step3_allcopy: container({
    ...KIRRO,
    frames: 15,
    rows: [
      ...moodsFrom(2),
      [1, 'lookAtSunflower', 'Kirronormalwithcamcopy'],
      [
        6,
        'seePimbo',
        'Kirro_talkcopy4',
        { says: { child: 'kirro_text_3rdlevel_08copy', at: [305.4, 7.2] } },
      ],
      [7, '', 'Kirro_talk_no', { says: { child: 'kirro_text_3rdlevel_08', at: [305.4, 7.2] } }],
      [8, '', 'Kirro_talk_02', { says: { child: 'kirro_text_2ndlevel', at: [305.4, 7.2] } }],
      [9, '', 'Kirronormal_lookfarmar'],
      [10, '', 'Kirroeatsugarcan'],
      [11, '', 'Kirroeatsugarcan'],
      ...shadowOnly(KIRRO.shadow, 12),
      [13, 'blank'],
    ],
  }),

  /** At the cane field. The scene mirrors her, so that she faces Pimbo and the farmer. */
  Kirro_step3_all: container({
    ...KIRRO,
    // A step back from Pimbo, whose ponytail would hide her face.
    spot: { at: [239.3, 131.3] },
    shadow: { ...KIRRO.shadow, at: [237.2, 271.1] },
    frames: 27,
    rows: [
      ...moodsFrom(1),
      [5, 'laugh3', 'KirroHappy'],
      [6, 'endLaugh', 'KirroHappy'],
      [
        7,
        'youAreTooYoung',
        'Kirro_talkcopy6',
        { says: { child: 'kirro_text_3rdlevel_08copy3', at: [352, 84.1] } },
      ],
      [8, 'no', 'Kirro_talk_no'],
      [
        9,
        'letsMakeCraft',
        'Kirro_talk_02copy',
        { says: { child: 'kirro_text_2ndlevelcopy', at: [347, 84.1] } },
      ],
      [10, 'lookAtMan', 'Kirronormal_lookfarmar'],
      [11, 'eat', 'Kirroeatsugarcan'],
      ...shadowOnly(KIRRO.shadow, 12),
      [13, 'blank'],
    ],
  }),
};
