import type { Symbols } from '../../../library/library.ts';
import { drawn, inside } from '../../../library/places.ts';
import { rectangle } from '../../../library/shape.ts';
import { PARTS } from './figure.ts';
import { STRAP } from './looks.ts';
import { GAZE, HAND, LIPS } from './rig.ts';

/** The near hand on her tummy, and the far one that holds the camera out of its way. */
export const ON_TUMMY = {
  near: { to: [26, 92], elbow: [55, 76], turn: 66 },
  far: { to: [-60, 72], elbow: [-78, 60], turn: -72 },
} as const;
export const RUBBED = { ...ON_TUMMY, near: { to: [12, 106], elbow: [50, 80], turn: 58 } } as const;

/** What goes with them. */
export const WITHOUT_CAMERA = { body: 'bodyWithoutCamera' } as const;
export const HELD_CAMERA = { child: 'cam', at: [-70, 9], in: 'camera', over: 'body' } as const;

export const HUNGRY = {
  ...ON_TUMMY,
  nearHand: HAND.flat,
  farHand: HAND.flat,
  shows: WITHOUT_CAMERA,
  camera: [-16.3, -25.1],
  mouth: LIPS.sad,
  eyes: GAZE.downcast,
} as const;

/** For a clip that is `HUNGRY` from its first frame. */
export const ON_AN_EMPTY_TUMMY = {
  front: ['farForearm', 'farHand', 'nearForearm', 'nearHand'],
  things: [HELD_CAMERA, { ...STRAP, at: [-3.7, -3.5] }],
} as const;

/** One rub of her empty tummy. */
export const RUBBING = {
  ...ON_AN_EMPTY_TUMMY,
  frames: 15,
  keys: {
    0: HUNGRY,
    1: { eyes: 'still' },
    7: { ...RUBBED, head: -6, body: { height: 0.985 } },
    14: { ...HUNGRY, all: 'rest' },
  },
} as const;

const onBody = inside(PARTS.body);

export const hungry: Symbols = {
  /** Her own legs, and the shirt of the body that takes a photo. */
  bodyWithoutCamera: {
    layers: [
      { child: rectangle(-80, 112, 80, 260, '#000'), ...onBody, mask: 'legs' },
      { child: PARTS.body.child, within: 'legs' },
      { child: rectangle(-80, -20, 80, 118, '#000'), ...onBody, mask: 'shirt' },
      { child: '_572a', ...inside(PARTS.body, drawn('_572a')), within: 'shirt' },
    ],
  },
};
