import type { Symbols } from '../../library/library.ts';
import { handHint } from '../shared/hands.ts';
import { pointingFrom } from '../shared/scene-parts.ts';

/** Where the hand hint stands in the scene, and how large things are there as a rule. */
export const HAND = [-307.6, 50.3] as const;
export const USUAL = 0.988;

const at = pointingFrom(HAND, USUAL);

export const pointer: Symbols = {
  Step2hand1_Farm: handHint([
    { at: [2.7, 0.3] },
    null, // 1: Pimbo may be picked up at the gate
    at(569, 332), // 2: her place at the irises and tulips
    at(688, 332),
    at(482, 304, 'left', 30), // 4: the iris
    at(486, 304, 'left', 30), // 5: the tulip
    at(358, 308, 'left', 30), // 6: the daffodils
    at(756, 312, 'right'), // 7: the basket
    null,
    null,
    at(370, 230), // 10: Kirro at the gate
    at(302, 318), // 11: her place in the flower bed
    at(446, 348, 'right'), // 12: Pimbo's place at the daffodils
    at(254, 214, 'left', 50), // 13: their place at the sunflowers
    at(212, 190, 'left', 25), // 14: the sunflower
    at(454, 267), // 15: their place at the sugarcane
    at(490, 272, 'left', 20), // 16: Pimbo, who wants a piece
    at(256, 408), // 17: the big leaf
    at(640, 286, 'right'), // 18: the box
    at(545, 262, 'right', 35), // 19: the piece in her hand
    at(362, 282, 'right'), // 20: Kirro, to film
    at(531, 268, 'right', 20), // 21: Pimbo, to take out the checklist
    at(127, 334), // 22: the pupae
    at(179, 305), // 23: the place for Pimbo's things
    at(745, 340, 'right'), // 24: the place for Kirro's basket
    at(320, 396, 'right'), // 25: the butterfly
    at(563, 266, 'right', 35), // 26: Pimbo, to check the list
  ]),
};
