/*
 * Builds two quiet clips: a normal mood with head and eyes turned to Kirro, and an explaining one.
 */
import { mood } from '../../../characters/mood.ts';
import { explaining } from '../../../characters/pimbo/front/explaining.ts';
import type { Symbols } from '../../../library/library.ts';
import { PARTS, PIMBO } from './figure.ts';

/**
 * Her head is tilted by -4.5 at rest and by -1.7 at the peak. The second figure takes head frame
 * 10, the wet hair of the combing clip.
 */
export const gestures: Symbols = {
  /** Kirro speaks, or hands her something. */
  Babylookatkirro: mood(PIMBO, 'normal', {
    parts: { leftLeg: { name: 'l1' }, rightLeg: { name: 'l2' }, head: { name: 'head' } },
    stands: { head: [0, 0, -4.5], eyes: 'Pimbo1Eyesideblink_kirro' },
    peak: { head: [0, -1, -1.7] },
  }),
  /** Just bathed; the story does not come to it. */
  Baby_common_anime_: explaining({
    ...PARTS,
    leftArm: { ...PARTS.leftArm, frame: 0 },
    rightArm: { ...PARTS.rightArm, frame: 0 },
    leftFoot: { ...PARTS.leftFoot, frame: 0 },
    rightFoot: { ...PARTS.rightFoot, frame: 0 },
    head: { ...PARTS.head, frame: 10 },
  }),
};
