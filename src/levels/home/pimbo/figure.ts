import type { Changes } from '../../../characters/figure.ts';
import { AT_HOME, by, type Pose } from '../../../characters/pimbo/figure.ts';
import { BASKET } from '../../../characters/pimbo/places.ts';
import { TURNING_HEAD } from '../../../characters/pimbo/walk-moods.ts';

/** Her figure at home, the head on its neck. */
export const PIMBO = { ...AT_HOME, head: { ...AT_HOME.head, ...TURNING_HEAD } };

/** The basket hangs from her right hand, behind its fingers. */
const { rightFingers, leftHand, leftFingers, ...below } = PIMBO;
export const WITH_BASKET = {
  ...below,
  basket: { child: 'pembobasket', ...BASKET },
  rightFingers,
  leftHand,
  leftFingers,
};

/** Her clothes under the names by which `dress` finds them. */
export const NAMED: Changes<typeof PIMBO> = {
  leftLeg: { name: 'l1' },
  rightLeg: { name: 'l2' },
  rightFoot: { name: 'p2' },
  leftFoot: { name: 'p1' },
  leftArm: { name: 'a1' },
  rightArm: { name: 'a2' },
  body: { name: 'cloth' },
  head: { name: 'head' },
  rightHand: { name: 'b2' },
  leftHand: { name: 'b1' },
};

/** Parts of her that rise from their rest, each by some points. */
export const raised = (heights: Partial<Record<keyof typeof PIMBO, number>>): Pose =>
  Object.fromEntries(
    Object.entries(heights).map(([part, height]) => [
      part,
      by(PIMBO[part as keyof typeof PIMBO], 0, -height),
    ]),
  );

/** As far as her chest moves when she breathes in. */
export const CHEST = raised({ leftArm: 1.1, rightArm: 1, body: 0.8 });

/** Both hands, as far as the sleeves. */
export const handsRaised = (height: number): Pose =>
  raised({ leftHand: height, leftFingers: height, rightHand: height, rightFingers: height });
