/*
 * Lays out Kirro's clips for this room as the frames of one container, each row giving a frame,
 * its label, the clip shown there and any caption or counter. Clips move her on by label:
 * `Kirro_going_write` ends by going to `writing`, and `KirroD2` to `lookAtPimbo3`. A label changed
 * here must therefore change in those clips too.
 */
import { container, KIRRO_LOOPS } from '../../../characters/container.ts';
import type { Symbols } from '../../../library/library.ts';
import { KIRRO_HIT_AREA, KIRRO_STANDS } from '../../shared/spots.ts';

/**
 * Frame numbers matter as well as labels. The row after `givePaper` is reached by stepping on, so
 * it must stay directly behind it, and the hit area covers frames 0 to 9 only. `loopCntA` is the
 * counter that the writing clip reads on its last frame.
 */
export const place: Symbols = {
  /** Kirro at the table, and the same beside Pimbo. */
  Kirroneartableall_new: container({
    loops: KIRRO_LOOPS,
    spot: { at: [222.8, 131.2] },
    captions: KIRRO_STANDS.captions,
    shadow: { child: 'shadoqw', at: [220.9, 271.2] },
    rows: [
      [0, 'normal', 'Kirronormal'],
      [1, 'tense', 'Kirrotense'],
      [2, 'sobbing', 'Kirrosobwithoutcam'],
      [3, 'clap', 'Kirroclap'],
      [4, 'laugh', 'KirroHappycopy'],
      [5, 'endLaugh', 'KirroHappy'],
      [6, 'talk', 'Kirro_talk'],
      // Pimbo comes out of the bath when Kirro has written for four passes.
      [7, 'goingToWrite', 'Kirro_going_write', { counts: 'loopCntA' }],
      [8, 'writing', { child: 'Kirro_write_paper_', name: 'kirro' }],
      [
        9,
        'givePaper',
        'Kirro_givepaper_pimbo',
        { says: { child: 'kirro_text_', at: [281.1, -31.3] } },
      ],
      // Reached by a step on from the label before, never by name.
      [10, 'give a paper', 'Kirro_paper_normal_'],
      [11, 'haveMade', 'KirroD2', { says: 'kirro_text__03' }],
      [12, 'letsCheckout', 'Kirrotalkletscheckout', { says: 'kirro_text__03Letscheckout' }],
      [13, 'ExpNormalPaper', 'KirroD2copy'],
      [15, '', 'Kirro_talk', { says: 'kirro_text_normal_01' }],
      [16, 'letsGo', 'Kirro_talkcopy', { says: 'kirro_text_normal_01copy' }],
      [
        17,
        'iNeed',
        'Kirro_talk',
        { says: { child: 'kirro_text_normal_01', at: [262.1, -40.6], scale: 1.1 } },
      ],
      [18, 'wearCamera', 'Kirrocamwear'],
      [19, 'lookAtPimbo', 'Kirronormalcopy9'],
      [20, 'blank'],
      [21, 'ExpNormalCamera', 'Kirronormalwithcam_withcone'],
      [22, 'lookAtPimbo2', 'Kirronormalcopy6'],
      [23, 'lookAtPimbo3', 'KirrolookatpimbowithpaperlookAtpimbo'],
      [24, 'lookAtFront', 'KirrolookatpimbowithpaperlookAtfront'],
    ],
    layers: [{ ...KIRRO_HIT_AREA, on: [0, 9] }],
  }),
};
