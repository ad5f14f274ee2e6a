import { CAMERA, HAND, KIRRO_AT_HOME } from '../../../characters/kirro/rig.ts';
import { moods } from '../../../characters/mood.ts';
import { cues } from '../../../characters/scripts.ts';
import type { Symbols } from '../../../library/library.ts';

/** She waits at home as elsewhere, only longer. */
const beat = [12, 25] as const;

const TO_PIMBO = { eyes: 'Kirsyeyeside' };
/** In her hand, at her side. */
const LIST = { rightHand: HAND.listAtSide };

export const homeMoods: Symbols = moods(
  KIRRO_AT_HOME,
  {},
  {
    Kirronormalcopy9: ['normal', { stands: TO_PIMBO }],
    KirrolookatpimbowithpaperlookAtpimbo: ['normal', { stands: { ...TO_PIMBO, ...LIST } }],
    /** One breath, and they go to the checklist. */
    KirrolookatpimbowithpaperlookAtfront: [
      'normal',
      { stands: LIST, scripts: { 29: cues('showNatureCheckList') } },
    ],
    Kirronormalwithcam_withcone: ['normal', { things: [CAMERA] }],
    Kirrotense: ['tense', { beat }],
    // Her hand twitches.
    Kirrosobwithoutcam: ['sobbing', { beat, peak: { right: { reach: 0.96, hand: -10.5 } } }],
    KirroHappycopy: 'laugh',
  },
);
