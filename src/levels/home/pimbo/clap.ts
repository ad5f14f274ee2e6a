import { type Figure, layersOf } from '../../../characters/figure.ts';
import { leftArm, opposite, rightArm } from '../../../characters/pimbo/front/arms.ts';
import { headBy, ON_THE_WALK, type Pose, posed } from '../../../characters/pimbo/front/figure.ts';
import { LIPS } from '../../../characters/pimbo/front/mouths.ts';
import { DRESSED, dress } from '../../../characters/pimbo/front/outfit.ts';
import { APART, TOGETHER } from '../../../characters/pimbo/front/reactions.ts';
import { fitted, swinging, turnedOver } from '../../../characters/pimbo/front/swing.ts';
import type { Symbols } from '../../../library/library.ts';
import type { Key, Layer } from '../../../stage/symbol.ts';
import { PARTS } from './figure.ts';

/** She claps before her chest, twice in a second. */

const CLAP = { 0: APART, 5: TOGETHER, 10: APART };
const { leftHand, ...left } = swinging(leftArm, CLAP);
const { rightHand, ...right } = swinging((turns) => rightArm(opposite(turns)), CLAP);

/** The flat hand at the end of an arm turns in as it meets the other. */
function palm({ keys = {} }: Partial<Layer>, apart: number, together: number): Partial<Layer> {
  const on = (frame: number, turn: number): Key => {
    const { at = [0, 0] } = keys[frame] as Key;
    return { at, skew: [turn, turn] };
  };
  return { ...on(10, apart), keys: { 5: on(5, together), 10: 'rest' } };
}
const PALMS = {
  leftHand: palm(leftHand, 148, 168),
  rightHand: palm(rightHand, 152, 130),
};
const LEFT_PALM = { frame: 5, scale: 0.75, pivot: [14.5, -17.5] } as const;

const FACE = {
  mouth: { ...PARTS.mouth, child: 'Babymouth01', frame: LIPS.joy },
  eyes: { ...PARTS.eyes, child: 'Eyefrontblink' },
};

const clapping = (figure: Figure, together: Pose, names = {}) =>
  layersOf(
    figure,
    names,
    posed(figure, { 5: together, 10: {} }),
    fitted(figure, { ...left, ...right }),
    PALMS,
  );

const { leftLeg, rightLeg, rightFoot, leftFoot, leftForearm, rightForearm, head, body } = PARTS;
const AT_HOME = {
  ...{ leftLeg, rightLeg, rightFoot, leftFoot },
  rightArm: PARTS.rightArm,
  leftArm: PARTS.leftArm,
  ...{ body, leftForearm, rightForearm, head, ...FACE },
  leftHand: { child: 'c_finger_2', ...LEFT_PALM },
  rightHand: { child: 'c_finger', frame: 1, scale: 0.68, pivot: [2.7, -10.8] },
} satisfies Figure;

/** In the walking outfit the body is one picture, and the forearms are drawn the other way round. */
const OUTDOORS = {
  rightArm: ON_THE_WALK.rightArm,
  leftArm: ON_THE_WALK.leftArm,
  body: { child: 'Tween6', at: [1, 129.7] },
  leftForearm: { ...turnedOver(ON_THE_WALK.leftForearm), frame: 1 },
  rightForearm: { ...turnedOver(ON_THE_WALK.rightForearm), frame: 1 },
  head: { ...head, child: 'Babyface1', frame: 6 },
  ...FACE,
  leftHand: { child: 'c_finger', ...LEFT_PALM },
  rightHand: { child: 'c_finger', frame: 11, scale: 0.85, pivot: [3.4, -11.5] },
} satisfies Figure;

export const claps: Symbols = {
  Babyhappy_clap_001: {
    layers: clapping(
      AT_HOME,
      { ...headBy(AT_HOME, 0, -1.8, 3.4), body: { scale: [1.172, 1.06] } },
      DRESSED.parts,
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
