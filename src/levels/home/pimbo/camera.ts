import { type Figure, layersOf } from '../../../characters/figure.ts';
import { leftArm, opposite, rightArm, type Turns } from '../../../characters/pimbo/front/arms.ts';
import { headBy, looking, type Pose, posed } from '../../../characters/pimbo/front/figure.ts';
import { LIPS } from '../../../characters/pimbo/front/mouths.ts';
import { DRESSED, dress } from '../../../characters/pimbo/front/outfit.ts';
import { swinging } from '../../../characters/pimbo/front/swing.ts';
import { state } from '../../../controller/state.ts';
import type { Symbols } from '../../../library/library.ts';
import { playInto } from '../../../sound/handles.ts';
import type { Key, Layer } from '../../../stage/symbol.ts';
import { PARTS } from './figure.ts';

/** She lifts her camera by its strap, ducks through, and lets it slide down to her chest. */

const { body, head, mouth, eyes, rightForearm, rightHand, leftForearm, leftHand, ...below } = PARTS;

/** In her hands, and from the neck down to her chest, behind her chin. */
const camera: Layer = { child: 'camera_frientware', at: [12.4, 72], skew: [0, 180] };
const FIGURE = {
  ...{ ...below, body },
  worn: { ...camera, at: [12.4, 27.9], on: [15, 24], keys: { 15: {}, 24: { at: [12.4, 66.3] } } },
  ...{ head, mouth, eyes, rightForearm },
  strap: { child: 'BELT1', at: [-36, 34.6], on: [0, 14], keys: { 10: { at: [-36, -13.9] } } },
  ...{ rightHand, leftForearm, leftHand },
  held: { ...camera, on: [0, 14], keys: { 10: { at: [12.4, 25.7] } } },
} satisfies Figure;

const HOLDS: Turns = { arm: 0, forearm: -156, hand: 12 };
const LIFTS: Turns = { arm: 50, forearm: -178, hand: 30, by: [15, -6] };
const ARMS = { 0: HOLDS, 10: LIFTS, 14: LIFTS, 24: { arm: 12, forearm: -120 }, 34: {} };

/** Hands that hold the strap, then the camera, and then hang. */
const grip = (way: Partial<Layer>): Partial<Layer> => ({
  ...way,
  frame: 10,
  keys: {
    ...way.keys,
    19: { ...(way.keys?.[19] as Key), frame: 16 },
    25: { ...(way.keys?.[25] as Key), frame: 0 },
  },
});
const left = swinging(leftArm, ARMS);
const right = swinging((turns) => rightArm(opposite(turns)), ARMS);

const bowed = (y: number, turn = 0): Pose => ({
  ...headBy(PARTS, 0, y, turn),
  body: { scale: [1.172, 1.07] },
});

export const wearsCamera: Symbols = {
  Baby_cam_ware_: {
    frames: 35,
    layers: layersOf(
      FIGURE,
      { ...DRESSED.parts, head: { frame: 13 }, rightForearm: {}, leftForearm: {} },
      posed(PARTS, {
        10: bowed(14, 2.2),
        14: looking(bowed(37, 2.2), { mode: 'held', frame: 4 }),
        24: looking(bowed(12), { mode: 'free' }),
        // From here on her hair is what she wears.
        25: { ...bowed(10.8), head: { ...bowed(10.8).head, mode: 'free' } },
        33: bowed(1.2),
        34: { mouth: { ...mouth, frame: LIPS.joy } },
      }),
      left,
      right,
      { leftHand: grip(left.leftHand), rightHand: grip(right.rightHand) },
    ),
    scripts: {
      0: dress,
      25: (clip) => {
        state.CCAMERA = true;
        state.SHIRT = false;
        clip.find('cloth')?.goTo('camera');
        for (const arm of ['a1', 'a2']) clip.find(arm)?.goTo('shirt');
      },
      34: (clip) => {
        clip.stop();
        state.isHappy = true;
        playInto('laughSND', 'laughSound', true);
        clip.container.goTo('laugh2');
      },
    },
  },
};
