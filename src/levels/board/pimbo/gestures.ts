/*
 * Five symbols come from handing the figure on legs to shared builders for a mood, a blown kiss, a
 * cheer and an explanation. `KISSING` is a changed copy with named legs, forearms turned over and
 * another right hand; the spreads leave `ON_LEGS` itself as it was for the other builders.
 */
import { mood } from '../../../characters/mood.ts';
import { blownKiss } from '../../../characters/pimbo/front/blown-kiss.ts';
import { cheer } from '../../../characters/pimbo/front/cheer.ts';
import { explaining } from '../../../characters/pimbo/front/explaining.ts';
import { turnedOver } from '../../../characters/pimbo/front/figure.ts';
import { ON_LEGS, PIMBO_ON_LEGS } from '../../../characters/pimbo/front/legs.ts';
import { cues } from '../../../characters/scripts.ts';
import type { Symbols } from '../../../library/library.ts';
import { moved } from '../../../library/places.ts';

/** What she does in her walking outfit where the story does not come to it. */

const KISSING = {
  ...ON_LEGS,
  leftLeg: { ...ON_LEGS.leftLeg, name: 'l1' },
  rightLeg: { ...ON_LEGS.rightLeg, name: 'l2' },
  rightForearm: { ...turnedOver(ON_LEGS.rightForearm), frame: 1 },
  rightHand: { ...ON_LEGS.rightHand, child: 'c_finger_2' },
  leftForearm: { ...turnedOver(ON_LEGS.leftForearm), frame: 1 },
};

/**
 * The thumbs-up is built by `blownKiss` too, on the same figure. It has 18 frames with its last
 * beat at 15, the kiss 32 with its last at 25, and only the kiss fires a cue at its end.
 */
export const gestures: Symbols = {
  Baby_normal_2nddress: mood(PIMBO_ON_LEGS, 'normal', {
    parts: {
      leftLeg: { name: 'l1' },
      rightLeg: { name: 'l2' },
      leftArm: { name: 'a1' },
      rightArm: { name: 'a2' },
      body: { name: 'cloth' },
    },
  }),
  Baby_normal_thumbsupanime_2nddress: blownKiss({
    figure: KISSING,
    frames: 18,
    beats: [4, 11, 15],
    ends: [],
  }),
  bodyBabyflankkiss_2nddress: blownKiss({
    figure: KISSING,
    frames: 32,
    beats: [7, 17, 25],
    ends: cues('pimboAskForComb'),
  }),
  Baby_hurryanime: cheer(ON_LEGS, { stretched: moved(ON_LEGS.body, 0, -3) }),
  Baby_common_anime_2nddress: explaining({
    ...ON_LEGS,
    head: { ...ON_LEGS.head, frame: 10 },
  }),
};
