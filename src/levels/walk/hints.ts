import { actHintA } from '../../controller/hints.ts';
import type { Symbols } from '../../library/library.ts';
import { hintBubble, hintSheet } from '../shared/hint-sheet.ts';
import { PENS } from '../shared/hints.ts';

/** What Kirro asks for on the way. */
export const hints: Symbols = {
  hintkirroste02: hintBubble('hint01thinkingkirros02copy2', actHintA),
  hint01thinkingkirros02copy2: hintSheet({ picture: '_158a', at: [-130.7, -101.5], scale: 0.5 }, [
    { for: 'fr_clickUs', picture: '_185a', at: [-107, -91], scale: 0.25, cut: true },
    ...PENS,
    { for: 'fr_pimbo', picture: '_186a', at: [-90.7, -96], scale: 0.25 },
  ]),
};
