/*
 * Pairs each child's hint bubble with the sheet of pictures it can show. The name handed to a
 * bubble is also the key of the sheet below it, so the two must be renamed together. Each row ties
 * a name in for to one picture and its place. A name may stand in both sheets with different
 * pictures: fr_stuff is _590a for Pimbo and _591a for Kirro.
 */
import { actHintA, actHintH } from '../../controller/hints.ts';
import type { Symbols } from '../../library/library.ts';
import { mirrored } from '../../library/wrap.ts';
import { hintBubble, hintSheet } from '../shared/hint-sheet.ts';

/**
 * Rows spread this and may then override it: fr_goBehind keeps the picture but shrinks it from
 * 0.244 to 0.169 and shifts it left, which leaves room for the second figure beside it.
 */
const PIMBO = { picture: 'Bitmap134', at: [-98.3, -95.3], scale: 0.244, cut: true } as const;
/**
 * Three rows share this pose, so moving it moves them all. The row fr_clickMe2 has the same
 * picture unmirrored, with its own x.
 */
const PIMBO_TURNED = {
  picture: '_390a',
  at: [-28.9, -95.5],
  scale: 0.25,
  ...mirrored,
  cut: true,
} as const;
/**
 * Used in both sheets. The small figure in fr_goBehind repeats the picture and scale but has its
 * own place, so a change here does not reach it.
 */
const KIRRO = {
  picture: '_399a',
  at: [-42.3, -89.9],
  scale: 0.23,
  ...mirrored,
  cut: true,
} as const;
/**
 * Both children's plum rows and Kirro's fr_giveFruit look the same through this.
 */
const PLUM = { picture: '_293a', at: [-87, -84], scale: 0.32 } as const;

/** What Pimbo and Kirro ask for at the lake. */
export const hints: Symbols = {
  hintpimboste02_Lake: hintBubble('hint01thinkingpimbos02_forestcopy', actHintH),
  hint01thinkingpimbos02_forestcopy: hintSheet(
    { picture: '_389a', at: [-130.3, -101.2], scale: 0.25 },
    [
      {
        for: 'fr_pickMe',
        picture: '_403a',
        at: [-34.6, -95.3],
        scale: 0.25,
        ...mirrored,
        cut: true,
      },
      { for: 'fr_clickMe', ...PIMBO },
      { for: 'fr_clickMe100', ...PIMBO_TURNED },
      { for: 'fr_camera', ...PIMBO_TURNED },
      { for: 'fr_clickMe2', picture: '_390a', at: [-99.5, -95.1], scale: 0.25, cut: true },
      { for: 'fr_turn', ...PIMBO },
      { for: 'fr_clickMe10', ...PIMBO_TURNED },
      { for: 'fr_kirro', ...KIRRO },
      {
        for: 'fr_keepLotus',
        picture: '_561a',
        at: [-34, -101],
        scale: 0.36,
        skew: [-12, 168],
        cut: true,
      },
      { for: 'fr_clickBoth', picture: '_587a', at: [-105.7, -92], scale: 0.25, cut: true },
      { for: 'fr_plumFruit', ...PLUM },
      { for: 'fr_water', picture: '_30a', at: [-76.3, -83.9], scale: 0.237 },
      { for: 'fr_biscuit', picture: '_31a', at: [-80.1, -87], scale: 0.21 },
      {
        for: 'fr_goBehind',
        ...PIMBO,
        at: [-107.4, -85.6],
        scale: 0.169,
        beside: { child: '_399a', at: [-26.9, -89.1], scale: 0.23, ...mirrored },
      },
      { for: 'fr_pickBag', picture: '_589a', at: [-113.3, -92], scale: 0.25, cut: true },
      { for: 'fr_boat', picture: 'Bitmap59', at: [-111.2, -81.7], scale: 0.25, cut: true },
      { for: 'fr_shoes', picture: '_22a', at: [-95.1, -82.3], scale: 0.45 },
      { for: 'fr_doorbin', picture: '_28a', at: [-92.9, -77], scale: 0.3 },
      { for: 'fr_openBag', picture: '_19a', at: [-86.3, -89.8], scale: 0.188 },
      { for: 'fr_stuff', picture: '_590a', at: [-101.1, -93.7], scale: 0.25 },
    ],
  ),

  hintkirroste02_Lake: hintBubble('hint01thinkingkirros02_forestcopy', actHintA),
  hint01thinkingkirros02_forestcopy: hintSheet(
    { picture: '_389a', at: [-130.7, -101.6], scale: 0.25 },
    [
      { for: 'fr_pickMe', ...KIRRO },
      { for: 'fr_keepPine', picture: '_253a', at: [-78.8, -88.3], scale: 0.18 },
      { for: 'fr_plumFruit', ...PLUM },
      { for: 'fr_giveFruit', ...PLUM },
      { for: 'fr_water', picture: '_30a', at: [-76.1, -83.6], scale: 0.228 },
      { for: 'fr_pimbo', picture: '_205a', at: [-90.3, -95.8], scale: 0.25 },
      { for: 'fr_twig', picture: '_261a', at: [-105.7, -83.2], scale: 0.214, turn: 13.5 },
      { for: 'fr_sid', picture: 'Bitmap60', at: [-103.5, -81.9], scale: 0.25 },
      { for: 'fr_stuff', picture: '_591a', at: [-105.2, -94.1], scale: 0.25 },
    ],
  ),
};
