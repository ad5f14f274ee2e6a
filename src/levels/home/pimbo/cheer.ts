/*
 * Builds two cheering clips, one with the basket on her arm and one with both hands free. The
 * walking figure is taken apart and put together again, because the order of the parts matters:
 * the basket has to come between the right forearm and the hands. Both clips share their scripts
 * and differ in the frame on which the cheer sounds.
 */
import { afterPasses } from '../../../characters/passes.ts';
import { cheer } from '../../../characters/pimbo/front/cheer.ts';
import { ON_THE_WALK } from '../../../characters/pimbo/front/figure.ts';
import { cues, goes, plays, type Scripts, sends } from '../../../characters/scripts.ts';
import type { Symbols } from '../../../library/library.ts';
import { hinged, moved } from '../../../library/places.ts';
import { PARTS } from './figure.ts';

const { leftArm, rightArm, bodyAndLegs, basket, ...above } = ON_THE_WALK;
/**
 * What is left in `hands` follows the basket in the first clip; the second takes `above` whole.
 */
const { head, mouth, eyes, rightForearm, ...hands } = above;

/** The basket swings with her from its handle. */
const HANDLE = hinged(basket, [-2, -19]);
/**
 * A positive rise goes up, since y grows downwards: swung(3, -3) lifts the handle by 3 and turns
 * the basket by -3 about it.
 */
const swung = (rise: number, turn: number) => moved(HANDLE, 0, -rise, turn);

/**
 * The frame must not be 30: the fixed entry comes later and would replace the sound and the
 * message to Kirro.
 */
const hurrayOn = (frame: number): Scripts => ({
  [frame]: [plays('hurraySND', 'hurraySound'), sends('kirro2', 'lookAtPimbo2')],
  30: afterPasses(2, 'loopCnt', undefined, { from: 'ani1' }),
});

/** All is packed: she cheers. */
export const cheers: Symbols = {
  Baby_hurryanimewithbasket: cheer(
    {
      leftArm,
      rightArm,
      body: { child: 'Tween5', at: [0.6, 262.2], pivot: [0, 132.4] },
      ...{ head, mouth, eyes, rightForearm },
      basket: {
        ...basket,
        ...HANDLE,
        keys: { 7: swung(0, 2), 13: swung(3, -3), 22: swung(3, 2), 30: swung(3, -3), 39: 'rest' },
      },
      ...hands,
    },
    {
      stretched: { scale: [1, 1.012] },
      oneHand: true,
      beams: true,
      scripts: hurrayOn(7),
      ends: cues('endTheLevel'),
    },
  ),
  /** With both hands; the story does not come to it. */
  Baby_hurryanimecopy3: cheer(
    {
      leftLeg: { ...PARTS.leftLeg, child: 'legfull01_2nddress_1' },
      rightLeg: { ...PARTS.rightLeg, child: 'legfull01_2nddress_1' },
      rightFoot: { ...PARTS.rightFoot, child: 'B_leg3_withshooe' },
      leftFoot: { ...PARTS.leftFoot, child: 'B_leg3_withshooe' },
      leftArm,
      rightArm,
      body: { ...PARTS.body, child: 'c_body_withbagdress_1' },
      ...above,
    },
    {
      stretched: { at: [-4.1, 39.2], scale: [1.172, 1.077] },
      beams: true,
      scripts: hurrayOn(9),
      ends: goes('imGoing'),
    },
  ),
};
