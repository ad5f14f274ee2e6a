import type { Symbols } from '../library/library.ts';
import { poppers } from './popper.ts';

/** What Kirro says in more than one place, popping up beside her. */
export const kirroPoppers: Symbols = {
  ...poppers('texb_teacher', {
    kirro_text_: { line: 0, frames: 146, wait: 29, scale: 0.8 },
    kirro_text__03: { line: 2, frames: 90 },
    kirro_text__03Letscheckout: { line: 5, frames: 95, wait: 14, returns: true },
    kirro_text_normal_01copy: { line: 4, frames: 70, wait: 9 },
    kirro_text_normal_01: { line: 3, frames: 130, wait: 9, scale: 1.2 },
  }),
  ...poppers('texb_2ndlevel', {
    kirro_text_2ndlevel: { line: 1, frames: 70, scale: 1.2, at: [-66.4, 72] },
    kirro_text_2ndlevel_01: { line: 0, frames: 70 },
    kirro_text_2ndlevel_: { line: 23, frames: 70 },
    kirro_text_3rdlevel_08: { line: 22, frames: 73 },
  }),
};
