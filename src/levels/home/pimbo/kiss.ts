import { blownKiss } from '../../../characters/pimbo/blown-kiss.ts';
import { turnedOver } from '../../../characters/pimbo/swing.ts';
import { state } from '../../../controller/state.ts';
import { cue } from '../../../controller/story.ts';
import type { Symbols } from '../../../library/library.ts';
import { PIMBO } from './figure.ts';

const FIGURE = {
  ...PIMBO,
  leftLeg: { ...PIMBO.leftLeg, name: 'l1' },
  rightLeg: { ...PIMBO.rightLeg, name: 'l2' },
  leftArm: { ...PIMBO.leftArm, child: 'babyhand02copy' },
  body: { ...PIMBO.body, child: 'c_body_' },
  head: { ...PIMBO.head, name: 'head' },
  leftHand: { ...turnedOver(PIMBO.leftHand), child: 'hand' },
};

export const kisses: Symbols = {
  /** Her trousers are on. */
  bodyBabyflankkiss: blownKiss({
    figure: { ...FIGURE, rightArm: { ...PIMBO.rightArm, name: 'a2' } },
    frames: 47,
    beats: [7, 17, 25],
    sound: 13,
    ends: () => cue('pimboAskForComb'),
  }),
  /** Well packed! She is still in her bathrobe. */
  Baby_normal_thumbsupanime: blownKiss({
    figure: {
      ...FIGURE,
      rightArm: { ...PIMBO.rightArm, child: 'babyhand02copy' },
      leftHand: { ...FIGURE.leftHand, frame: 1 },
      rightHand: { ...turnedOver(PIMBO.rightHand), child: 'hand', frame: 1 },
      rightFingers: { ...PIMBO.rightFingers, child: 'c_finger_2' },
    },
    frames: 31,
    beats: [4, 11, 19],
    sound: 8,
    ends: () => state.currentBaby?.goTo('normal'),
  }),
};
