/*
 * Draws the two bubbles of the forest's craft table and a picture for each thing that can be asked
 * for. Each bubble wraps a sheet and is given its own script, `actHintH` for Pimbo and `actHintA`
 * for Kirro. A sheet's rows are keyed by `for`, so a key must match the request word for word.
 */
import { actHintA, actHintH } from '../../../controller/hints.ts';
import type { Symbols } from '../../../library/library.ts';
import type { PictureId } from '../../../library/places.ts';
import { mirrored } from '../../../library/wrap.ts';
import { amid, hintBubble, hintSheet } from '../../shared/hint-sheet.ts';
import { BATHED, CLOUD, FROM_HOME, glue, KIRRO, TWIG } from '../shared/wishes.ts';

/**
 * Serves both the first and the second seed, so a change here alters two requests in both bubbles.
 */
const seed = { child: 'mappleseed02', name: 'seed2', at: [-66, -61], scale: 1.652 } as const;

/**
 * Spread into both sheets; only the third seed has a picture of its own.
 */
const SEEDS = [
  { for: 'fr_seed1', beside: seed },
  { for: 'fr_seed2', beside: seed },
  { for: 'fr_seed3', ...amid('_256a', 0.35) },
];

/**
 * The three sprays share size and place, so they differ by picture alone.
 */
const spray = (picture: PictureId) => amid(picture, 0.18, { at: [-66, -66] });

/** What is asked for at the forest's table. */
export const hints: Symbols = {
  hintpimboste02_ForestCraft: hintBubble('hint01thinkingpimbos02copy2', actHintH, 1.1),
  hint01thinkingpimbos02copy2: hintSheet(CLOUD, [
    { for: 'fr_kirro', ...KIRRO },
    { for: 'fr_pine', ...amid('_253a', 0.235, { turn: 104.3 }) },
    { for: 'fr_glue', ...glue(mirrored) },
    { for: 'fr_floor', ...BATHED },
    { for: 'fr_eyes', ...amid('_281a', 0.34, mirrored) },
    { for: 'fr_sponge', ...amid('_254a', 0.37, mirrored) },
    ...FROM_HOME,
    ...SEEDS,
  ]),

  hintkirroste02_ForestCraft: hintBubble('hint01thinkingkirros02copy', actHintA, 1.1),
  hint01thinkingkirros02copy: hintSheet(CLOUD, [
    { for: 'fr_clickMe', ...KIRRO },
    { for: 'fr_blueSpray', ...spray('_258a') },
    { for: 'fr_redSpray', ...spray('_259a') },
    { for: 'fr_greenSpray', ...spray('_257a') },
    ...['fr_glue', 'fr_glue2', 'fr_glue3'].map((key) => ({ for: key, ...glue({ turn: -3.7 }) })),
    { for: 'fr_twig', ...TWIG },
    { for: 'fr_craft', ...amid('_190a', 0.26, { at: [-65, -64], turn: -52.5 }) },
    ...SEEDS,
  ]),
};
