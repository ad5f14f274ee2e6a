import type { Symbols } from '../../library/library.ts';
import { handHint } from '../shared/hands.ts';

const AT_BASKET = { at: [416.1, 299.1], skew: [-147.3, 32.7] } as const;

/** The hand that shows where to press. */
export const pointer: Symbols = {
  Step2_Lakehand1: handHint([
    { at: [2.7, 0.3], skew: [-160.3, 19.7] },
    { at: [722, 338], turn: 137 }, // 1: the shallows
    { at: [611.1, 270.7], turn: 140.5 }, // 2: beside her
    { at: [772, 266], turn: 165 }, // 3: the lotus in her hand
    AT_BASKET, // 4: to lay it there
    AT_BASKET, // 5: to take a plum
    { at: [430, 258], turn: 140.5 }, // 6: the bag
    { at: [661.6, 260], skew: [-140.5, 39.5] }, // 7: the view of the waterfall
    { at: [884, 229.2], skew: [-110.5, 69.5] }, // 8: the boat
    // No step of the story shows the next four.
    { at: [630.9, 258.5], skew: [-125.5, 54.5] },
    { at: [606.4, 137.1], turn: 125.5 },
    { at: [665.3, 163.5], turn: 125.5 },
    { at: [600.5, 172.8], turn: 215.5 },
    { at: [842.7, 358.8], turn: 155.5 }, // 13: the frog
    { at: [746.6, 269.5], turn: 193.5 }, // 14: Pimbo, who gets the plum
    { at: [422.1, 251.6], turn: 126.6 }, // 15: the open bag
    { at: [753.6, 236.2], turn: 148.6 }, // 16: both children
    { at: [440.6, 301.2], skew: [-140, 39.9] }, // 17: where the luggage goes
  ]),
};
