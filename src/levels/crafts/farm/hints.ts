import { actHintA, actHintH } from '../../../controller/hints.ts';
import type { Symbols } from '../../../library/library.ts';
import { amid, hintBubble, hintSheet } from '../../shared/hint-sheet.ts';
import { BATHED, CLOUD, FROM_HOME, glue, KIRRO, TWIG } from '../shared/wishes.ts';

/** Kirro's cloud lies a little higher than Pimbo's. */
const HIGHER = { at: [-64, -64] } as const;

/** What is asked for at the farm's table. */
export const hints: Symbols = {
  hintpimboste02_FarmCraft: hintBubble('hint01thinkingpimbos02copy4', actHintH, 1.1, 6),
  hint01thinkingpimbos02copy4: hintSheet(CLOUD, [
    { for: 'fr_kirro', ...KIRRO },
    { for: 'fr_cardPaper', ...amid('_250a', 0.24, { scale: [0.24, 0.3] }) },
    { for: 'fr_glue', ...glue() },
    { for: 'fr_floor', ...BATHED },
    { for: 'fr_eyes', ...amid('Bitmap9', 0.3) },
    { for: 'fr_sponge', ...amid('_251a', 0.37) },
    ...FROM_HOME,
  ]),

  hintkirroste02_FarmCraft: hintBubble('hint01thinkingkirros02copy4', actHintA, 1.1, 6),
  hint01thinkingkirros02copy4: hintSheet({ ...CLOUD, at: [-129.1, -104.6] }, [
    { for: 'fr_clickMe', ...KIRRO },
    { for: 'fr_butterflyEggPhoto', ...amid('_245a', 0.25, HIGHER) },
    { for: 'fr_caterPhoto', ...amid('_244a', 0.25, HIGHER) },
    { for: 'fr_pupaPhoto', ...amid('_246a', 0.203, HIGHER) },
    { for: 'fr_butterflyPhoto', ...amid('_247a', 0.25, HIGHER) },
    { for: 'fr_cardPaper', ...amid('_243a', 0.24, { ...HIGHER, scale: [0.24, 0.3] }) },
    { for: 'fr_pen', ...amid('_239a', 0.38, { ...HIGHER, turn: 23.2 }) },
    { for: 'fr_glue', ...glue({ turn: -3 }) },
    { for: 'fr_twig', ...TWIG },
    { for: 'fr_craft', ...amid('_249a', 0.26, { turn: -52.5 }) },
  ]),
};
