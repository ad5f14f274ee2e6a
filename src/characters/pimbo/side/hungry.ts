import { GAZE, HAND, LIPS } from './rig.ts';

export const ON_TUMMY = { to: [14, 84], elbow: [52, 74], turn: 66 } as const;

export const HUNGRY = {
  near: ON_TUMMY,
  nearHand: HAND.flat,
  mouth: LIPS.sad,
  eyes: GAZE.down,
} as const;
export const RUBS = {
  head: -6,
  body: { height: 0.985 },
  near: { to: [10, 104], elbow: [48, 78], turn: 48 },
} as const;

/** One rub of her empty tummy. */
export const RUBBING = {
  frames: 15,
  keys: { 0: HUNGRY, 1: { eyes: 'still' }, 7: RUBS, 14: { ...HUNGRY, all: 'rest' } },
} as const;
