import { moods } from '../../../characters/mood.ts';
import { GAZE, HAND, PIMBO_SIDE } from '../../../characters/pimbo/side/rig.ts';
import { cues } from '../../../characters/scripts.ts';
import { talk } from '../../../characters/talk.ts';
import type { Symbols } from '../../../library/library.ts';

/** Where her fist closes round the stalk, in the lotus and before her body. */
export const GRIP = [0, 19] as const;
export const HELD = { at: [-18, 113], turn: -20, pivot: GRIP } as const;

/** Her near arm is bent across her body, the stalk in its hand. */
export const WITH_LOTUS = {
  stands: { near: { to: [-4, 106], elbow: [36, 79], turn: 54 }, nearHand: HAND.gripping },
  things: [{ child: 'Tween42', in: 'near', ...HELD, under: 'nearArm' }],
} as const;

const DREAMY = { head: [-6.8, -1.1, -4] } as const;

export const lotus: Symbols = {
  /** She beams at Kirro, points at the lotus, and looks down at it as she names it. */
  Babystnd34TALK_001copy2: talk(PIMBO_SIDE, {
    frames: 100,
    voice: ['justTryingSND', 'justTryingSound'],
    gesture: { far: { arm: 25, forearm: -8, hand: -8 }, farHand: HAND.pointing },
    keys: {
      0: { eyes: GAZE.right },
      38: { head: 'hold', eyes: GAZE.downLeft },
      44: { head: [-7, 8, -9], ease: 1 },
    },
    ends: cues('pimboAskForLotus2'),
  }),
  ...moods(PIMBO_SIDE, WITH_LOTUS, {
    Baby_normal_lotus: ['normal', { beat: [11, 22], peak: DREAMY }],
    Baby_tense_lotus: ['tense', { beat: [11, 22], peak: DREAMY }],
    Baby_sob_lotus: 'sobbing',
    Baby_laughl_lotuscopy: ['laugh', { beat: [7, 14], peak: DREAMY }],
  }),
};
