import { type Figure, layersOf } from '../../../characters/figure.ts';
import { leftArm, opposite, rightArm } from '../../../characters/pimbo/arms.ts';
import { headBy, ON_THE_WALK, type Pose, posed } from '../../../characters/pimbo/figure.ts';
import { JOY } from '../../../characters/pimbo/mouths.ts';
import { dress } from '../../../characters/pimbo/outfit.ts';
import { fitted, swinging, turnedOver } from '../../../characters/pimbo/swing.ts';
import type { Symbols } from '../../../library/library.ts';
import type { Key, Layer } from '../../../stage/symbol.ts';
import { NAMED, PIMBO } from './figure.ts';

/** She claps before her chest, twice in a second. */

const APART = { arm: -24, reach: 0.84, forearm: -102 };
const TOGETHER = { arm: -28, reach: 0.82, forearm: -96, forearmReach: 1.08 };
const CLAP = { 0: APART, 5: TOGETHER, 10: APART };
const { leftFingers, ...left } = swinging(leftArm, CLAP);
const { rightFingers, ...right } = swinging((turns) => rightArm(opposite(turns)), CLAP);

/** The flat hand at the end of an arm turns in as it meets the other. */
function palm({ keys = {} }: Partial<Layer>, apart: number, together: number): Partial<Layer> {
  const on = (frame: number, turn: number): Key => {
    const { at = [0, 0] } = keys[frame] as Key;
    return { at, skew: [turn, turn] };
  };
  return { ...on(10, apart), keys: { 5: on(5, together), 10: 'rest' } };
}
const PALMS = {
  leftFingers: palm(leftFingers, 148, 168),
  rightFingers: palm(rightFingers, 152, 130),
};
const LEFT_PALM = { frame: 5, scale: 0.75, pivot: [14.5, -17.5] } as const;

const FACE = {
  mouth: { ...PIMBO.mouth, child: 'Babymouth01', frame: JOY },
  eyes: { ...PIMBO.eyes, child: 'Eyefrontblink' },
};

const clapping = (figure: Figure, together: Pose, names = {}) =>
  layersOf(
    figure,
    names,
    posed(figure, { 5: together, 10: {} }),
    fitted(figure, { ...left, ...right }),
    PALMS,
  );

const { leftLeg, rightLeg, rightFoot, leftFoot, leftHand, rightHand, head, body } = PIMBO;
const AT_HOME = {
  ...{ leftLeg, rightLeg, rightFoot, leftFoot },
  rightArm: PIMBO.rightArm,
  leftArm: PIMBO.leftArm,
  ...{ body, leftHand, rightHand, head, ...FACE },
  leftFingers: { child: 'c_finger_2', ...LEFT_PALM },
  rightFingers: { child: 'c_finger', frame: 1, scale: 0.68, pivot: [2.7, -10.8] },
} satisfies Figure;

/** In the walking outfit the body is one picture, and the forearms are drawn the other way round. */
const OUTDOORS = {
  rightArm: ON_THE_WALK.rightArm,
  leftArm: ON_THE_WALK.leftArm,
  body: { child: 'Tween6', at: [1, 129.7] },
  leftHand: { ...turnedOver(ON_THE_WALK.leftHand), frame: 1 },
  rightHand: { ...turnedOver(ON_THE_WALK.rightHand), frame: 1 },
  head: { ...head, child: 'Babyface1', frame: 6 },
  ...FACE,
  leftFingers: { child: 'c_finger', ...LEFT_PALM },
  rightFingers: { child: 'c_finger', frame: 11, scale: 0.85, pivot: [3.4, -11.5] },
} satisfies Figure;

export const claps: Symbols = {
  Babyhappy_clap_001: {
    layers: clapping(
      AT_HOME,
      { ...headBy(AT_HOME, 0, -1.8, 3.4), body: { scale: [1.172, 1.06] } },
      NAMED,
    ),
    scripts: { 0: dress, 1: dress },
  },
  /** The story does not come to it. */
  Babyhappy_clap_2nddress: {
    layers: clapping(OUTDOORS, {
      ...headBy(OUTDOORS, 0, 3.2, 0),
      body: { at: [1, 127.4], scale: [1, 1.02] },
    }),
    scripts: {
      0: (clip) => {
        clip.takesPresses = false;
      },
    },
  },
};
