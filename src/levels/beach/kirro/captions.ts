/*
 * Builds the captions as symbols, each naming its line of one shared sheet. Most go through
 * `poppers` in one batch; `kirro_text_4th_leve_02` spreads a 28-frame pop into a symbol of 70
 * frames, stopped by a script on its last frame, 69.
 */
import { cloud } from '../../../captions/behind.ts';
import { popper, poppers } from '../../../captions/popper.ts';
import { stops } from '../../../characters/scripts.ts';
import type { Symbols } from '../../../library/library.ts';

const SHEET = 'texb_2ndlevel';

/** What Kirro says on the beach. */
export const captions: Symbols = {
  ...poppers(SHEET, {
    kirro_text_2ndlevel1: { line: 26, frames: 120 },
    kirro_text_4th_leve_01: { line: 18, frames: 70, scale: 2.02 },
    kirro_text_4th_leve_03: { line: 20, frames: 65 },
    kirro_text_4th_leve_04: { line: 21, frames: 65, repeats: true, behind: [cloud] },
  }),
  /** Three words are soon read. */
  kirro_text_4th_leve_02: {
    ...popper({ sheet: SHEET, line: 19, frames: 28, shrinks: 3, scale: 1.1 }),
    frames: 70,
    scripts: { 69: stops },
  },
};
