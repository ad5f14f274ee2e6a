/*
 * Gives each child a thought bubble and the sheet of pictures it can show. A bubble names its
 * sheet by symbol key, and a picture is found by its `for`, which has to match what the story
 * asks.
 */
import { actHintA, actHintH } from '../../controller/hints.ts';
import type { Symbols } from '../../library/library.ts';
import { mirrored } from '../../library/wrap.ts';
import { hintBubble, hintSheet } from '../shared/hint-sheet.ts';
import { FROM_HOME, PENS } from '../shared/hints.ts';

/**
 * Spread first in both entries, so that `fr_clickMe` can replace `at` and add a turn.
 */
const herself = { picture: '_159a', at: [-79.5, -90], scale: 0.25, cut: true } as const;

/**
 * The story of this level asks for `fr_pickus` and `fr_arrow`.
 */
export const hints: Symbols = {
  hintpimboste02copy: hintBubble('hint01thinkingpimbos02copy5', actHintH, 0.97),
  hint01thinkingpimbos02copy5: hintSheet({ picture: '_158a', at: [-131.1, -101.6], scale: 0.5 }, [
    { for: 'fr_pickus', picture: '_185a', at: [-24, -91], scale: 0.25, ...mirrored, cut: true },
    ...FROM_HOME,
  ]),

  hintkirroste02copy: hintBubble('hint01thinkingkirros02copy5', actHintA),
  hint01thinkingkirros02copy5: hintSheet({ picture: '_158a', at: [-130.3, -101.6], scale: 0.5 }, [
    { for: 'fr_clickMe', ...herself, at: [-45, -20], turn: 178.8 },
    { for: 'fr_arrow', ...herself },
    ...PENS,
    { for: 'fr_pimbo', picture: '_205a', at: [-90.7, -96], scale: 0.25 },
  ]),
};
