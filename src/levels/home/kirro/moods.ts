import { AT_HOME, type Changes, inserted } from '../../../characters/kirro/figure.ts';
import { HAND } from '../../../characters/kirro/hands.ts';
import { laughing } from '../../../characters/kirro/happy.ts';
import { standing } from '../../../characters/kirro/standing.ts';
import { sobbing, tense } from '../../../characters/kirro/worried.ts';
import { swaying } from '../../../characters/sway.ts';
import { cue } from '../../../controller/story.ts';
import type { Symbols } from '../../../library/library.ts';

/** She waits at home as elsewhere, only longer. */
const waiting = { parts: AT_HOME, sway: swaying(12, 25) };

/** Her mouth runs ahead of the head. */
const mouth = -11;
const lookingAtPimbo = { parts: AT_HOME, eyes: 'Kirsyeyeside', mouth };

/** In her hand, at her side. */
const LIST: Changes = { rightHand: { frame: HAND.listUp } };

export const moods: Symbols = {
  Kirronormalcopy9: standing(lookingAtPimbo),
  KirrolookatpimbowithpaperlookAtpimbo: standing({ ...lookingAtPimbo, changes: LIST }),
  /** One breath, and they go to the checklist. */
  KirrolookatpimbowithpaperlookAtfront: {
    ...standing({ parts: AT_HOME, mouth, changes: LIST }),
    scripts: { 29: () => cue('showNatureCheckList') },
  },
  Kirronormalwithcam_withcone: standing({ parts: inserted(AT_HOME, 'camera', 'body'), mouth }),
  Kirrotense: tense(waiting),
  Kirrosobwithoutcam: sobbing({
    ...waiting,
    // Her hand twitches.
    peaks: { rightHand: { at: [45.6, 43.9], skew: [0.1, -1.3] } },
  }),
  KirroHappycopy: laughing({ parts: AT_HOME }),
};
