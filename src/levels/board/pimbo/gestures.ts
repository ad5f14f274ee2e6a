import { layersOf } from '../../../characters/figure.ts';
import { mood } from '../../../characters/mood.ts';
import { leftArm, opposite, rightArm } from '../../../characters/pimbo/front/arms.ts';
import { blownKiss } from '../../../characters/pimbo/front/blown-kiss.ts';
import { explaining } from '../../../characters/pimbo/front/explaining.ts';
import { by, headBy, mouthing, posed } from '../../../characters/pimbo/front/figure.ts';
import { ON_LEGS, PIMBO_ON_LEGS } from '../../../characters/pimbo/front/legs.ts';
import { LIPS } from '../../../characters/pimbo/front/mouths.ts';
import { swinging, turnedOver } from '../../../characters/pimbo/front/swing.ts';
import { ARMS } from '../../../characters/pimbo/front/walk-acts.ts';
import { cue } from '../../../controller/story.ts';
import type { Symbols } from '../../../library/library.ts';

/** What she does in her walking outfit where the story does not come to it. */

const KISSING = {
  ...ON_LEGS,
  leftLeg: { ...ON_LEGS.leftLeg, name: 'l1' },
  rightLeg: { ...ON_LEGS.rightLeg, name: 'l2' },
  rightForearm: { ...turnedOver(ON_LEGS.rightForearm), frame: 1 },
  rightHand: { ...ON_LEGS.rightHand, child: 'c_finger_2' },
  leftForearm: { ...turnedOver(ON_LEGS.leftForearm), frame: 1 },
};

const ducked = headBy(ON_LEGS, 2, 5, 3.5);
const up = { ...headBy(ON_LEGS, 0, -6, 0.5), body: by(ON_LEGS.body, 0, -3) };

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
    ends: () => {},
  }),
  bodyBabyflankkiss_2nddress: blownKiss({
    figure: KISSING,
    frames: 32,
    beats: [7, 17, 25],
    ends: () => cue('pimboAskForComb'),
  }),
  Baby_hurryanime: {
    labels: { ani1: 13 },
    layers: layersOf(
      ON_LEGS,
      { leftHand: { frame: 9 }, rightHand: { frame: 9 } },
      posed(ON_LEGS, { 7: mouthing(ducked, { frame: LIPS.joy }), 13: up, 30: up, 39: {} }),
      swinging(leftArm, ARMS),
      swinging((turns) => rightArm(opposite(turns)), ARMS),
    ),
  },
  Baby_common_anime_2nddress: explaining({
    ...ON_LEGS,
    head: { ...ON_LEGS.head, frame: 10 },
  }),
};
