/*
 * Makes Kirro's captions for the farm, each from a numbered line of a text sheet. Her containers
 * name them in `says`, so the keys here must match the names there.
 */
import { cloud } from '../../../captions/behind.ts';
import { poppers } from '../../../captions/popper.ts';
import type { Symbols } from '../../../library/library.ts';

/** The sheet has the lines about eggs and caterpillar on their heads; her container mirrors them. */
const TURNED_OVER = {
  scale: 0.77,
  at: [-65.3, -33.8],
  from: { at: [-57.1, 26.1], scale: [0.148, 0.189], skew: [180, 0] },
} as const;

/**
 * Lengths follow the clips they accompany: 95 frames as in Kirro_talk_002egg, 120 as in
 * Kirro_talk_002, 110 as in Kirro_talk_recordcam_02. Change such a pair together.
 */
export const captions: Symbols = {
  ...poppers('texb_2ndlevel', {
    kirro_text_3rdlevel_03copy3: {
      line: 37,
      frames: 95,
      ...TURNED_OVER,
      to: { at: [-76.5, 11], scale: [0.21, 0.22] },
    },
    kirro_text_3rdlevel_03copy: {
      line: 8,
      frames: 120,
      ...TURNED_OVER,
      returns: true,
    },
    kirro_text_3rdlevel_03copy2: {
      line: 24,
      frames: 110,
      wait: 23,
      scale: 0.75,
      at: [-44.4, 30.8],
    },
    kirro_text_3rdlevel_03: { line: 9, frames: 70, repeats: true, behind: [cloud] },
    kirro_text_3rdlevel_08copy: { line: 9, frames: 75 },
    kirro_text_3rdlevel_08copy3: { line: 10, frames: 65, scale: 1.2 },
  }),
  ...poppers('texb_2ndlevelcopy', {
    kirro_text_2ndlevelcopy: { line: 25, frames: 100, scale: 1.43, at: [-39, 46], repeats: true },
  }),
};
