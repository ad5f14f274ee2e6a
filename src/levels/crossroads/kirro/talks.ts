/*
 * Makes the clips in which Kirro asks the way. Her question at the parting turns `pimbo1` to her
 * on frame 13, and at its end hands over to `farmOrForest`, whose own end makes the arrows shake.
 */
import { KIRRO_WITH_BASKET } from '../../../characters/kirro/rig.ts';
import { mood } from '../../../characters/mood.ts';
import { cues, goes, sends } from '../../../characters/scripts.ts';
import { talk } from '../../../characters/talk.ts';
import type { Symbols } from '../../../library/library.ts';

/** She ponders, her free hand under her chin; the basket lifts a little. */
const ASKING = {
  frames: 75,
  front: ['leftForearm', 'leftHand'],
  gesture: {
    left: { to: [-16, -20], elbow: [-40, 8], turn: 205 },
    right: { arm: -5.5, forearm: 9.5 },
  },
} as const;

/**
 * One clip under two names, one for each container. Its closing cue makes the story ask for
 * `fr_arrow`, which pressing `kirro2` answers.
 */
const letMeCheck = talk(KIRRO_WITH_BASKET, {
  ...ASKING,
  eyes: 'Kirsyeyeside',
  scripts: { 7: sends('pimbo2', 'lookAtKirro') },
  ends: cues('kirroAskToClick'),
});

export const talks: Symbols = {
  /** Where shall we go first? */
  Kirro_talk_withbasket_01copy3: talk(KIRRO_WITH_BASKET, {
    ...ASKING,
    voice: ['goFirstSND', 'goFirstSound'],
    scripts: { 13: sends('pimbo1', 'lookAtKirro') },
    ends: [sends('pimbo1', 'farmOrForest'), goes('normal')],
  }),
  Kirro_talk_withbasket_01copy2: letMeCheck,
  Kirro_talk_withbasketletsGocopy: letMeCheck,
  KirroHappywithbasket: mood(KIRRO_WITH_BASKET, 'laugh'),
};
