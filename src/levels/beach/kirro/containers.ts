/*
 * Pairs frame numbers with labels and clips, and where she speaks with a caption, for the three
 * places Kirro stands in. Clips elsewhere move her by label, as `goes('lookAtRight')` does, so a
 * label must stay even if its frame changes: 'laughAtPimbo' is frame 5 on the shore and 6 at the
 * rock. All three containers share one spot, so she does not shift when one replaces another.
 */
import { container, KIRRO_LOOPS, type Row, shadowOnly } from '../../../characters/container.ts';
import type { Symbols } from '../../../library/library.ts';
import { touchable } from '../../../library/shape.ts';
import { mirrored } from '../../../library/wrap.ts';

/**
 * Her shadow, the rings in the water, the finger area and the mirrored clip are offsets from this
 * point and move with it; the shadow lands at 220.3, 271.3. Captions that carry their own `at` are
 * plain numbers and have to be moved by hand.
 */
const [X, Y] = [221.3, 131.3];
/**
 * The gluing and sunset clips read `spot` as well, to turn places in the scene into places inside
 * her clip. A change here therefore also shifts the rock, the toy and the photo's shadow as those
 * clips draw them.
 */
export const standing = {
  loops: KIRRO_LOOPS,
  spot: { at: [X, Y] },
  captions: { at: [345, -30] },
} as const;

/**
 * Exported because the photo clip draws this shadow itself, to slide it along as she hops. That is
 * why the 'pose' row sets `shadow: false`; without it a second shadow would stay behind.
 */
export const shadow = { child: 'shadowOfTheHour', at: [X - 1, Y + 140], scale: 1.1 } as const;

/** While she waits, a finger beside her arms or between her legs finds her too. */
const FOR_A_FINGER = touchable(X - 62, Y - 100, X + 62, Y + 146);

/**
 * Takes up frames 0 to 3, so the rows added after it start at 4. The finger layers count on this
 * order too: `[0, 2]` covers normal, tense and sobbing and leaves out the clap.
 */
const USUAL: readonly Row[] = [
  [0, 'normal', 'kirroStandsBy'],
  [1, 'tense', 'Kirrotense_withcam'],
  [2, 'sobbing', 'Kirrosob'],
  [3, 'clap', 'Kirroclap_withbasket'],
];

/** Kirro on the shore, in the water, and at the big rock. No step of the story shows a frame without a label. */
export const containers: Symbols = {
  Kirro_step4: container({
    ...standing,
    shadow,
    layers: [{ child: FOR_A_FINGER, on: [0, 2] }],
    rows: [
      ...USUAL,
      [4, 'laugh', 'KirroHappycopy3'],
      [5, 'laughAtPimbo', 'KirroHappycopy2'],
      [6, 'talk', 'Kirro_talk'],
      [7, '', 'Kirro_talk_no', { says: 'kirro_text_3rdlevel_08' }],
      [
        8,
        'lookAtRight',
        'Kirro_talk_02copy11',
        { says: { child: 'kirro_text_4th_leve_01', at: [312, 162], scale: 0.9 } },
      ],
      [9, 'takePhoto', 'Kirro_talk_photo_cam_'],
      [
        10,
        'dontScared',
        'Kirronormal_withbasket_02scared',
        { says: { child: 'kirro_text_4th_leve_02', at: [358, 42] } },
      ],
      [11, '', 'Kirronormal_tuchtor'],
      [12, '', 'Kirronormalhandhold'],
      [13, '', 'KirroHappyholdhand'],
      [14, 'lookAtTurtle', 'Kirronormalcopy5'],
      [15, 'lookAtPimbo', 'Kirronormalcopy6'],
      [16, 'lookAtWaves', 'Kirronormal_waveslook'],
      ...shadowOnly(shadow, 17, 18, 19, 20),
      [21, '', 'KirroHappy_looktur'],
      ...shadowOnly(shadow, 22, 23, 24, 25, 26),
      [27, 'blank'],
    ],
  }),

  Kirro_step4_inwater: container({
    ...standing,
    shadow: { child: 'ringsInShallows', at: [X, Y + 128] },
    rows: [
      [0, 'normal', 'Kirronormalwithcamhandhold'],
      [1, 'sobing', 'Kirrosobhandhold', { keeps: ['kirroSobbingSND'] }],
      [2, 'clap', 'Kirroclap_withbasket'],
      [3, 'laugh', 'KirroHappyhandhold'],
      [4, 'talk', 'Kirro_talk'],
      [5, '', 'Kirro_talk_no', { says: 'kirro_text_3rdlevel_08' }],
      [6, '', 'Kirro_talk_02', { says: 'kirro_text_4th_leve_01' }],
      [7, '', 'Kirronormalhandhold'],
      [8, '', 'KirroHappyholdhand'],
      [
        9,
        'hug',
        'Kirrotalkhandhold',
        { says: { child: 'kirro_text_4th_leve_03', at: [328, 5], scale: 0.8 } },
      ],
      [10, '', 'Kirro_talk_003', { says: 'kirro_text_4th_leve_04' }],
      [
        11,
        '',
        { child: 'Kirronormal_withbasket_02copy3', at: [X - 4, Y + 3], ...mirrored },
        { says: 'kirro_text_4th_leve_03' },
      ],
      [14, 'lookAtPeb', 'Kirrolookatpabless'],
      [15, 'lookAtPeb2', 'Kirronormallookatpabless'],
      [20, 'blank'],
    ],
  }),

  Kirro_step4_STONE: container({
    ...standing,
    shadow,
    layers: [
      {
        child: FOR_A_FINGER,
        on: [
          [0, 2],
          [15, 17],
        ],
      },
    ],
    rows: [
      ...USUAL,
      [4, 'laugh', 'KirroHappy'],
      [5, 'endLaugh', 'KirroHappy'],
      [6, 'laughAtPimbo', 'KirroHappycopy2'],
      [
        7,
        'sunDown',
        'Kirro_talkcopy10',
        { says: { child: 'kirro_text_3rdlevel_08', at: [372, 78], scale: 0.84 } },
      ],
      [8, '', 'Kirro_talk_02', { says: 'kirro_text_2ndlevel' }],
      [9, '', 'Kirronormal_lookfarmar'],
      [10, 'dropGlue', 'KirrocreatSHEELTOY_glue'],
      [11, 'keepShells', 'KirrocreatSHEELTOY_SHEELDROP_01'],
      [12, 'dropGlue2', 'KirrocreatSHEELTOY_glue_01'],
      [13, 'keepBlackStone', 'KirrocreatSHEELTOY_eyestoneDROP_01'],
      [
        14,
        'beachCreatures',
        'Kirro_talk_02copy10',
        { says: { child: 'kirro_text_2ndlevel1', at: [348, 46] } },
      ],
      [15, 'ExpNormalPebbles', 'Kirronormalwithpebbles'],
      [16, 'ExpTensePebbles', 'KirronormalwithpebblesTENSE'],
      [17, 'ExpSobbingPebbles', 'KirronormalwithpebblesSOB'],
      [18, 'laugh555', 'KirroHappysunset'],
      [19, 'pose', { child: 'Kirronormalwithcamphotopose', name: 'kirro' }, { shadow: false }],
      [20, 'hifi', { child: 'Kirronormalhifi', name: 'kirro_1' }, { shadow: false }],
      [23, 'lookAtCraft', 'Kirronormalwithcam_lookZWcraft', { shadow: false }],
      [26, 'blank'],
    ],
  }),
};
