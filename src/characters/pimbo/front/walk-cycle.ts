/*
 * Builds her walk on the spot from two drawings of one stride. STEP is the whole figure with one
 * leg drawn up, and madeOf joins it to the front rig, which can then bend the arms and move the
 * head by angles. Legs, shoes, body and basket are moved by stride instead, with places of their
 * own on frame 12 and a return to STEP on 24. Both halves use the same two frames, so the upper
 * body keeps time with the feet.
 */
import type { Symbols } from '../../../library/library.ts';
import type { Pose } from '../../../stage/symbol.ts';
import { act } from '../../act.ts';
import { type Figure, madeOf } from '../../rig.ts';
import { ON_THE_WALK } from './figure.ts';
import { BODY, TURNING_HEAD } from './places.ts';
import { FROM_THE_FRONT } from './rig.ts';

/** A part on the other step, half-way through the loop. */
const stride = (pose: Pose) => ({ keys: { 12: pose, 24: 'rest' } }) as const;

/** The left leg is drawn up, the right one is on the ground. */
const STEP = {
  leftLeg: { child: 'legfull01_2nddress', at: [-21.6, 175.2], scale: [1, 0.852], skew: [3.2, 0] },
  rightLeg: {
    child: 'legfull01_2nddress',
    at: [28.2, 184.5],
    scale: [1, 1.056],
    skew: [-10.4, 180],
  },
  rightShoe: {
    child: 'B_leg3_withshooe_1',
    at: [49.6, 227],
    scale: [1.268, 1.577],
    skew: [-21.4, 152.1],
  },
  leftShoe: {
    child: 'B_leg3_withshooe_1',
    at: [-37.4, 213.9],
    scale: [1.23, 1.095],
    skew: [25.4, 18.9],
  },
  leftArm: ON_THE_WALK.leftArm,
  rightArm: ON_THE_WALK.rightArm,
  body: { child: 'c_body_withbagdress', ...BODY },
  head: { ...ON_THE_WALK.head, ...TURNING_HEAD },
  mouth: ON_THE_WALK.mouth,
  eyes: ON_THE_WALK.eyes,
  rightForearm: ON_THE_WALK.rightForearm,
  basket: ON_THE_WALK.basket,
  rightHand: ON_THE_WALK.rightHand,
  leftForearm: ON_THE_WALK.leftForearm,
  leftHand: ON_THE_WALK.leftHand,
} satisfies Figure;

/**
 * On frame 12 the legs change roles: the left shoe sinks from y 213.9 to 234.1 while the right one
 * rises from 227 to 214. Frame 24 is the first pose again, so the loop closes without a jump. The
 * basket has its own place on 12, given apart from the right arm that shortens to a reach of 0.85
 * there; change one and the other must be fitted to it.
 */
export const walkCycle: Symbols = {
  /** She walks on the spot; whoever shows her moves her across the scene. */
  Baby_normal_walk: act(madeOf(FROM_THE_FRONT, STEP), {
    frames: 25,
    backdrop: [{ child: '_45a', at: [-63.3, 221.9], scale: [0.418, 0.5] }],
    parts: {
      leftLeg: stride({ at: [-24.4, 182.1], scale: [1, 1.15], skew: [4.6, 0] }),
      rightLeg: stride({ at: [26, 171], scale: [1, 0.96], skew: [-2.9, 180] }),
      rightShoe: stride({ at: [40, 214], scale: [1.25, 1.21], skew: [-22.7, 158.8] }),
      leftShoe: stride({ at: [-42.2, 234.1], scale: [1.26, 1.43], skew: [21.4, 25.1] }),
      body: stride({ at: [-4.1, 40.6] }),
      basket: stride({ at: [60.3, 158.2], scale: 1.42, turn: -11.7 }),
    },
    keys: {
      12: {
        head: [4.6, -0.6, 2.6],
        left: { arm: 5, forearm: 4 },
        right: { arm: -4, forearm: -7, reach: 0.85 },
      },
      24: 'rest',
    },
  }),
};
