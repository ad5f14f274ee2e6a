import { layersOf } from '../../../characters/figure.ts';
import { leftArm, opposite, rightArm } from '../../../characters/pimbo/arms.ts';
import { blownKiss } from '../../../characters/pimbo/blown-kiss.ts';
import { explaining } from '../../../characters/pimbo/explaining.ts';
import { by, headBy, mouthing, posed } from '../../../characters/pimbo/figure.ts';
import { JOY } from '../../../characters/pimbo/mouths.ts';
import { swinging, turnedOver } from '../../../characters/pimbo/swing.ts';
import { ARMS } from '../../../characters/pimbo/walk-acts.ts';
import { LEANING } from '../../../characters/pimbo/walk-moods.ts';
import { swaying } from '../../../characters/sway.ts';
import { cue } from '../../../controller/story.ts';
import type { Symbols } from '../../../library/library.ts';
import { PIMBO } from './figure.ts';

/** What she does in her walking outfit where the story does not come to it. */

const KISSING = {
  ...PIMBO,
  leftLeg: { ...PIMBO.leftLeg, name: 'l1' },
  rightLeg: { ...PIMBO.rightLeg, name: 'l2' },
  rightHand: { ...turnedOver(PIMBO.rightHand), frame: 1 },
  rightFingers: { ...PIMBO.rightFingers, child: 'c_finger_2' },
  leftHand: { ...turnedOver(PIMBO.leftHand), frame: 1 },
};

const ducked = headBy(PIMBO, 2, 5, 3.5);
const up = { ...headBy(PIMBO, 0, -6, 0.5), body: by(PIMBO.body, 0, -3) };

export const gestures: Symbols = {
  Baby_normal_2nddress: {
    layers: layersOf(
      PIMBO,
      {
        leftLeg: { name: 'l1' },
        rightLeg: { name: 'l2' },
        leftArm: { name: 'a1' },
        rightArm: { name: 'a2' },
        body: { name: 'cloth' },
      },
      swaying(
        12,
        24,
      )({
        ...LEANING,
        leftArm: by(PIMBO.leftArm, 0, -1),
        rightArm: by(PIMBO.rightArm, 0, -1),
        body: by(PIMBO.body, 0, -1),
      }),
    ),
  },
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
      PIMBO,
      { leftFingers: { frame: 9 }, rightFingers: { frame: 9 } },
      posed(PIMBO, { 7: mouthing(ducked, { frame: JOY }), 13: up, 30: up, 39: {} }),
      swinging(leftArm, ARMS),
      swinging((turns) => rightArm(opposite(turns)), ARMS),
    ),
  },
  Baby_common_anime_2nddress: explaining({
    ...PIMBO,
    head: { ...PIMBO.head, frame: 10 },
  }),
};
