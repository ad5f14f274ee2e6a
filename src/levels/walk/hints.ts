import { actHintA } from '../../controller/hints.ts';
import type { Symbols } from '../../library/library.ts';
import { hintBubble, hintSheet } from '../shared/hint-sheet.ts';

const pen = { picture: '_160a', at: [-112.2, -64.8], scale: 0.25 } as const;

/** What Kirro asks for on the way. */
export const hints: Symbols = {
  hintkirroste02: hintBubble('hint01thinkingkirros02copy2', actHintA),
  hint01thinkingkirros02copy2: hintSheet({ picture: '_158a', at: [-130.7, -101.5], scale: 0.5 }, [
    { for: 'fr_clickUs', picture: '_185a', at: [-107, -91], scale: 0.25, cut: true },
    { for: 'fr_pen', ...pen },
    { for: 'fr_pen2', ...pen },
    { for: 'fr_pimbo', picture: '_186a', at: [-90.7, -96], scale: 0.25 },
  ]),
};
