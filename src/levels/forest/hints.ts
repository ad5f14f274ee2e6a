import { actHintA } from '../../controller/hints.ts';
import type { Symbols } from '../../library/library.ts';
import { mirrored } from '../../library/wrap.ts';
import { hintBubble, hintSheet } from '../shared/hint-sheet.ts';

const herself = { picture: '_399a', at: [-79.2, -89.8], scale: 0.228, cut: true } as const;

export const hints: Symbols = {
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
