/*
 * Names the bubbles shown beside Kirro's clips at the lake, each with the line of the text sheet
 * it shows and the frames it lasts. The rows in place.ts attach them by these names.
 */
import { bubble } from '../../../captions/behind.ts';
import { poppers } from '../../../captions/popper.ts';
import type { Symbols } from '../../../library/library.ts';

/** The bubble comes out of this point, and goes back into it. */
const outOf = (x: number, y: number) => ({ from: { at: [x, y] }, returns: true }) as const;

/**
 * Lengths follow the clip that plays alongside: 110 frames for the 110 of Kirro_talk_wait, 151 for
 * the 150 of Kirronormal_withbasket_02. When a clip changes length, look at its bubble too.
 */
export const captions: Symbols = poppers('texb_2ndlevel', {
  kirro_text_4thlevel_01: {
    line: 13,
    frames: 110,
    scale: 1.43,
    at: [-71.6, 10],
    ...outOf(-160.7, -43.6),
  },
  kirro_text_4thlevel_02: { line: 14, frames: 70 },
  kirro_text_4thlevel_03: { line: 14, frames: 70, repeats: true, behind: [bubble] },
  kirro_text_4thlevel_0frogbad: { line: 31, frames: 86 },
  kirro_text_4thlevel_05: {
    line: 17,
    frames: 151,
    scale: 0.9,
    at: [-64.6, 25.8],
    ...outOf(-158.5, -0.3),
  },
  kirro_text_4thlevel_05copy: { line: 15, frames: 64 },
  kirro_text_seefish: { line: 29, frames: 75, at: [-71.3, 19], ...outOf(-146, -42.3) },
  kirro_text_4thlevel_30Niceclick: { line: 32, frames: 75, wait: 5, scale: 1.5 },
  kirro_text_4thlevel_30lookbirdandsay: {
    line: 34,
    frames: 80,
    wait: 8,
    scale: 1.5,
    ...outOf(-190.6, -57.8),
  },
});
