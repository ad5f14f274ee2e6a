/*
 * Builds two clips from the same gesture, a blown kiss and a thumbs-up, which differ in parts,
 * length, beats and in what happens at the end.
 */
import { blownKiss } from '../../../characters/pimbo/front/blown-kiss.ts';
import { turnedOver } from '../../../characters/pimbo/front/figure.ts';
import { cues } from '../../../characters/scripts.ts';
import { state } from '../../../controller/state.ts';
import type { Symbols } from '../../../library/library.ts';
import { PARTS } from './figure.ts';

/**
 * The left forearm is the `hand` from the costume, whose first frame chooses between the sleeve
 * and the bare arm by the state of the bathrobe.
 */
const FIGURE = {
  ...PARTS,
  leftLeg: { ...PARTS.leftLeg, name: 'l1' },
  rightLeg: { ...PARTS.rightLeg, name: 'l2' },
  leftArm: { ...PARTS.leftArm, child: 'babyhand02copy' },
  body: { ...PARTS.body, child: 'c_body_' },
  head: { ...PARTS.head, name: 'head' },
  leftForearm: { ...turnedOver(PARTS.leftForearm), child: 'hand' },
};

export const kisses: Symbols = {
  /** Her trousers are on. */
  bodyBabyflankkiss: blownKiss({
    figure: { ...FIGURE, rightArm: { ...PARTS.rightArm, name: 'a2' } },
    frames: 47,
    beats: [7, 17, 25],
    sound: 13,
    ends: cues('pimboAskForComb'),
  }),
  /** Well packed! She is still in her bathrobe. */
  Baby_normal_thumbsupanime: blownKiss({
    figure: {
      ...FIGURE,
      rightArm: { ...PARTS.rightArm, child: 'babyhand02copy' },
      leftForearm: { ...FIGURE.leftForearm, frame: 1 },
      rightForearm: { ...turnedOver(PARTS.rightForearm), child: 'hand', frame: 1 },
      rightHand: { ...PARTS.rightHand, child: 'c_finger_2' },
    },
    frames: 31,
    beats: [4, 11, 19],
    sound: 8,
    // Looked up when the clip ends, so it reaches whichever container is current then, and does
    // nothing if there is none.
    ends: () => state.currentBaby?.goTo('normal'),
  }),
};
