import { actHintA } from '../../controller/hints.ts';
import type { Symbols } from '../../library/library.ts';
import { mirrored } from '../../library/wrap.ts';
import { handHint } from '../shared/hands.ts';
import { hintBubble, hintSheet } from '../shared/hint-sheet.ts';

/** The hand mirrored, and turned. */
const left = (x: number, y: number, turn: number) =>
  ({ at: [x, y], skew: [turn - 180, turn] }) as const;

const intoBasket = left(762, 270, 69.5);

const herself = { picture: '_399a', at: [-79.2, -89.8], scale: 0.228, cut: true } as const;

export const hints: Symbols = {
  Step2_foresehand1: handHint([
    left(2.7, 0.3, 19.7),
    left(1045.2, 311.2, 45.4), // Kirro to the pine
    { at: [899.3, 139], turn: 140.5 }, // Pimbo to the maple
    left(888, 321.7, 39.5), // Pimbo to the thistle
    left(1029.6, 277, 9.5), // the cone in her hand
    intoBasket,
    left(930, 346, 39.5), // the maple leaves
    intoBasket,
    left(681.5, 189.6, 54.5), // the log over the stream
    { at: [606.4, 137.1], turn: 125.5 },
    intoBasket,
    { at: [600.5, 172.8], turn: -144.5 },
    null,
    null,
    left(851.4, 178.9, 54.5), // both to the bridge
    left(499.6, 169.7, 9.5), // Pimbo, for her list
    left(770.8, 272, 69.5), // where the baskets go
    left(1022, 330, 62), // the chameleon
    left(499.6, 170.1, 19.3), // Pimbo, to check the list
  ]),

  hintkirroste02_forest: hintBubble('hint01thinkingkirros02_forest', actHintA, 1, 14),
  hint01thinkingkirros02_forest: hintSheet(
    { picture: '_389a', at: [-130.9, -101.3], scale: 0.25 },
    [
      { for: 'fr_pickMe', ...herself, at: [-42.5, -89.8], ...mirrored },
      { for: 'fr_clickMe8', ...herself },
      { for: 'fr_clickMe7', ...herself },
      { for: 'fr_keepPine', picture: '_253a', at: [-94.2, -62.2], scale: 0.173, turn: -54.7 },
      { for: 'fr_wood', picture: '_503a', at: [-114, -76], scale: 0.31 },
      { for: 'fr_pimbo', picture: '_205a', at: [-90.8, -96], scale: 0.25 },
      { for: 'fr_twig', picture: '_300a', at: [-108, -58], scale: 0.21, turn: -20 },
      { for: 'fr_sid', picture: 'Bitmap47', at: [-103.6, -81.9], scale: 0.25 },
    ],
  ),
};
