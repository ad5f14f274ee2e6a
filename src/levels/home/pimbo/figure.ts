/*
 * Puts together the two figures that the clips at home are made from, one with empty hands and one
 * with the basket.
 */
import { AT_HOME } from '../../../characters/pimbo/front/figure.ts';
import { TURNING_HEAD } from '../../../characters/pimbo/front/places.ts';
import { BASKET_IN_HAND, FROM_THE_FRONT } from '../../../characters/pimbo/front/rig.ts';
import { madeOf } from '../../../characters/rig.ts';

/** Her parts at home, the head on its neck. */
export const PARTS = { ...AT_HOME, head: { ...AT_HOME.head, ...TURNING_HEAD } };
export const PIMBO = madeOf(FROM_THE_FRONT, PARTS);

/**
 * Taken out so that they can follow the basket and lie over it.
 */
const { rightHand, leftForearm, leftHand, ...below } = PARTS;
export const WITH_BASKET = madeOf(FROM_THE_FRONT, {
  ...below,
  basket: BASKET_IN_HAND,
  rightHand,
  leftForearm,
  leftHand,
});
