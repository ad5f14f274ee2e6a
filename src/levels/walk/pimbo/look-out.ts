/*
 * Builds the clips of Pimbo that belong to the look through the binoculars: her moods once they
 * are out, the look itself, the surprise after it and the talk that follows. Rows of her container
 * name these clips, so a key changed here must be changed there too. The talk closes with the cue
 * `bothLaugh`, which hands control back to the story.
 */
import { act } from '../../../characters/act.ts';
import { mood, moods } from '../../../characters/mood.ts';
import { WOW } from '../../../characters/pimbo/front/reactions.ts';
import {
  FROM_THE_FRONT,
  LIPS,
  PIMBO_FRONT_WITH_BASKET,
} from '../../../characters/pimbo/front/rig.ts';
import { atTheSignpost } from '../../../characters/pimbo/front/signpost-talks.ts';
import { madeOf } from '../../../characters/rig.ts';
import { cues, plays } from '../../../characters/scripts.ts';
import type { Symbols } from '../../../library/library.ts';
import { picture, still } from '../../../library/picture.ts';
import { mirrored } from '../../../library/wrap.ts';

/** Her own hands and basket are left out: those that hold the binoculars are pictures apart. */
const { basket, leftHand, rightHand, ...armsFree } = PIMBO_FRONT_WITH_BASKET.parts;

/**
 * In the surprise, `...WOW` and `...WOW.keys` come first so that the entries after them win: the
 * left arm holds at frame 18, its hand rests at 22, and at 24 all is at rest. `scripts` is
 * replaced, not merged, so the sound at frame 6 is all that this table holds. During the look both
 * forearms are drawn in front, and one picture, `_181a`, serves twice, mirrored the second time.
 */
export const lookOut: Symbols = {
  /** The binoculars are out of her basket. */
  ...moods(
    PIMBO_FRONT_WITH_BASKET,
    { things: [{ child: 'binocular', in: 'left', scale: 0.8 }] },
    {
      Baby_normal_withbasketcopy5: 'normal',
      Baby_tense_withbasketcopy: 'tense',
      Baby_sobingwithbasketcopy: 'sobbing',
    },
  ),
  Baby_lookatkirro_withbasket: mood(PIMBO_FRONT_WITH_BASKET, 'normal', {
    stands: { head: -5.7, eyes: 'Pimbo1Eyesideblink_kirro' },
    peak: { head: -3.2 },
  }),
  /** She holds them to her eyes; the basket stands beside her. */
  Baby_normal_watchbino: act(madeOf(FROM_THE_FRONT, armsFree), {
    frames: 25,
    front: ['leftForearm', 'rightForearm'],
    keys: {
      0: { left: { to: [-70, -22], elbow: [-96, 26] }, right: { to: [64, -24], elbow: [92, 26] } },
    },
    things: [
      { child: 'shadoqw', at: [69.4, 289.5], scale: [1.275, 1] },
      { child: 'pembobasketcopy', name: 'basket', at: [71.2, 245.5], scale: 1.604 },
      { child: 'binocular', at: [-3.1, -74], scale: 2.16 },
      picture('_181a', 0.25, -78, -44),
      picture('_181a', 0.25, 72, -46, mirrored),
    ],
    scripts: { 24: [] },
  }),
  pembobasketcopy: { ...still(picture('_179a', 0.25, -37.5, -19.7)), scripts: { 0: () => {} } },
  Baby_wow_exp_withbasket: act(PIMBO_FRONT_WITH_BASKET, {
    ...WOW,
    // Her hand sinks in time for the line that follows.
    keys: {
      ...WOW.keys,
      18: { left: 'hold', mouth: LIPS.awe },
      22: { leftHand: 'rest' },
      24: { all: 'rest', mouth: 'rest' },
    },
    scripts: { 6: plays('wowSND', 'wowSound') },
  }),
  Baby_talkl_withbasketwheretogocopy3: atTheSignpost({
    frames: 63,
    voice: ['talkSND', 'talkSound', true],
    ends: cues('bothLaugh'),
  }),
};
