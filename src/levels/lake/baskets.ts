/*
 * Builds the children's baskets at the lake out of layered pictures. Two of them come from one
 * builder, which stops on frame 0 without the lotus and has it on frames 1 to 4, so the same four
 * photoAppear labels work on the bank and in the hand. Only the surrounding pictures and the lotus
 * pose differ, and the pose is spread last so that it settles the final placing.
 */
import { stops } from '../../characters/scripts.ts';
import type { Symbols } from '../../library/library.ts';
import { picture, still } from '../../library/picture.ts';
import { stoppedAsOne } from '../../library/whole.ts';
import { mirrored } from '../../library/wrap.ts';
import type { Layer, Pose, SymbolData } from '../../stage/symbol.ts';

/** Kirro's basket of flowers and plums; from frame 1 the lotus stands between them. */
const kirros = (behind: readonly Layer[], lotus: Pose, before: readonly Layer[]): SymbolData => ({
  labels: { photoAppear: 1, photoAppear2: 2, photoAppear3: 3, photoAppear4: 4 },
  layers: [
    ...behind,
    {
      child: 'Symbol39copy7',
      name: 'lotus1',
      on: [1, 4],
      scale: 0.572,
      pivot: [6.4, 0.1],
      ...lotus,
    },
    ...before,
  ],
  scripts: { 0: stops },
});

/**
 * Order matters in each list: in Pimbo's basket the last two pictures come after the named things,
 * so that these sit inside and not on top. On the pointer's basket, scripts follows the spread,
 * and so replaces any that still might bring.
 */
export const baskets: Symbols = {
  /** Pimbo's basket on the bank. */
  pembobasketcopy2: still(
    picture('Bitmap128', 1, -33.5, 17.1),
    picture('_85a', 0.202, -33.5, -1.5),
    picture('Bitmap130', 0.5, -2.7, -19.4),
    { child: 'binacolurcopy3', name: 'doorbin', at: [-10.8, 5.8], scale: 0.563, turn: 27 },
    {
      child: 'yellowcolourbottle_basketcopy4',
      name: 'glue',
      at: [16.9, 8],
      scale: [0.805, 0.608],
      turn: 34.2,
    },
    { child: 'Symbol42copy', name: 'colorSpray', at: [-9.8, 12.6], scale: 0.803 },
    picture('Bitmap129', 0.5, -20.7, -18.5),
    picture('Bitmap127', 0.33, -33.1, 9.5),
  ),
  /** Kirro's, on the bank. */
  kirelbasketwithlotuswithshadow_1: kirros(
    [picture('Bitmap117', 0.5, -24.3, -23.3), picture('Bitmap124', 0.333, -32.3, -42.6)],
    { at: [-17, -14], turn: 8 },
    [picture('Bitmap125', 0.33, -12.6, -16.3), picture('tyuuuu', 0.3, -28.6, -23.7)],
  ),
  /** In her hand, as she arrives. */
  kirelbasketwithlotuswithshadowcopy: kirros(
    [picture('_584a', 0.25, -22.7, -23.4), picture('_583a', 0.25, -32.3, -42.7)],
    { at: [-15.7, -6.6], turn: -9.5 },
    [picture('_504a', 0.161, -12.8, -16.4), picture('_582a', 0.25, -28.2, -23.6)],
  ),
  /** On the pointer. */
  kirelbasketcopy: {
    ...still(picture('_375a', 0.303, 33.7, -44.7, mirrored)),
    scripts: { 0: stoppedAsOne },
  },
};
