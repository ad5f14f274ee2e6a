import { cloud } from '../../../captions/behind.ts';
import { popper, poppers } from '../../../captions/popper.ts';
import { container, KIRRO_LOOPS, shadowOnly } from '../../../characters/container.ts';
import { eyes } from '../../../characters/kirro/eyes.ts';
import { stops } from '../../../characters/scripts.ts';
import type { Symbols } from '../../../library/library.ts';
import { mirrored } from '../../../library/wrap.ts';

const SHEET = 'texb_2ndlevel';
const [X, Y] = [221.3, 131.3];
export const standing = {
  loops: KIRRO_LOOPS,
  spot: { at: [X, Y] },
  captions: { at: [345, -30] },
} as const;

export const shadow = { child: 'shadowOfTheHour', at: [X - 1, Y + 140], scale: 1.1 } as const;

/** Kirro on the walk along the shore. No step of the story shows a frame without a label. */
export const containers: Symbols = {
  Kirro_step4: container({
    ...standing,
    shadow,
    rows: [
      [0, 'normal', 'kirroStandsBy'],
      [1, 'tense', 'Kirrotense_withcam'],
      [2, 'sobbing', 'Kirrosob'],
      [3, 'clap', 'Kirroclap_withbasket'],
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
        { says: { child: 'kirro_text_4th_leve_03', at: [328, 10], scale: 0.855 } },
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

  ...poppers(SHEET, {
    kirro_text_4th_leve_01: { line: 18, frames: 70, scale: 2.02 },
    kirro_text_4th_leve_03: { line: 20, frames: 65 },
    kirro_text_4th_leve_04: { line: 21, frames: 65, repeats: true, behind: [cloud] },
  }),
  /** Three words are soon read. */
  kirro_text_4th_leve_02: {
    ...popper({ sheet: SHEET, line: 19, frames: 28, shrinks: 3, scale: 1.1 }),
    frames: 70,
    scripts: { 69: stops },
  },

  /** To the right: at the waves. */
  Kirsyeyeside_02: eyes([21.6, 6.6, -13, 6.8]),
};
