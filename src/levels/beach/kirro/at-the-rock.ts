import { poppers } from '../../../captions/popper.ts';
import { container } from '../../../characters/container.ts';
import { HAND, KIRRO } from '../../../characters/kirro/rig.ts';
import { moods } from '../../../characters/mood.ts';
import { cues, sends } from '../../../characters/scripts.ts';
import { talk } from '../../../characters/talk.ts';
import type { Symbols } from '../../../library/library.ts';
import { shadow, standing } from './containers.ts';
import { feelsWith } from './sympathy.ts';

/** Kirro beside the big rock and behind it, and what she does there on the first visit. */
export const atTheRock: Symbols = {
  Kirro_step4_STONE: container({
    ...standing,
    shadow,
    rows: [
      [0, 'normal', 'kirroStandsBy'],
      [1, 'tense', 'Kirrotense_withcam'],
      [2, 'sobbing', 'Kirrosob'],
      [3, 'clap', 'Kirroclap_withbasket'],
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
  ...poppers('texb_2ndlevel', { kirro_text_2ndlevel1: { line: 26, frames: 120 } }),

  ...moods(
    KIRRO,
    { stands: { left: { arm: 4, forearm: 34, hand: 6 }, leftHand: HAND.pebbles } },
    {
      Kirronormalwithpebbles: ['normal', { parts: feelsWith('left') }],
      KirronormalwithpebblesTENSE: 'tense',
      KirronormalwithpebblesSOB: 'sobbing',
    },
  ),

  /** She comforts Pimbo: many creatures live on the beach. */
  Kirro_talk_02copy10: talk(KIRRO, {
    frames: 120,
    voice: ['weCanSeeSND', 'weCanSeeSound'],
    eyes: 'Kirsyeyeside',
    // One hand on Pimbo's shoulder; the other shows the sea.
    gesture: {
      head: 3.5,
      body: { height: 1.02, lean: -1.6 },
      left: { to: [-84, 10], turn: 85 },
      right: { arm: -10, forearm: -52, hand: -18 },
      leftHand: HAND.open,
      rightHand: HAND.open,
    },
    back: 110,
    nods: [34, 62, 90],
    scripts: { 7: sends('pimbo7', 'lookSad') },
    ends: cues('pimboAskToPick'),
  }),
};
