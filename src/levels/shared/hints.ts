/*
 * Feeds tables of wishes through `hintSheet`, where each row becomes one frame, and names each
 * sheet as a string in a `hintBubble`, which pops it in and calls `actHintH` or `actHintA` on
 * frame 5. A row's `for` becomes a label, so a sheet can be sent to a frame by name. `idea` has no
 * label to go by: it takes a bare frame number, so row order matters. In
 * `hint01thinkingpimbos02copy`, `fr_kirro` is frame 0 and `FROM_HOME` fills 1 to 14, which puts
 * the two forest things on 15 and 16, as `thinkbubble` and `thinkbubblecopy2` expect. One more row
 * in `FROM_HOME` would shift both.
 */
import { stops } from '../../characters/scripts.ts';
import { actHintA, actHintH } from '../../controller/hints.ts';
import type { Symbols } from '../../library/library.ts';
import { picture, still } from '../../library/picture.ts';
import { mirrored } from '../../library/wrap.ts';
import type { SymbolData } from '../../stage/symbol.ts';
import { hintBubble, hintSheet, type Wish } from './hint-sheet.ts';

/** Grows out of a child's head while she thinks of what to make. */
export const idea = (frame: number, child = 'hint01thinkingpimbos02copy'): SymbolData => ({
  layers: [
    {
      child,
      frame,
      at: [108.9, 82.2],
      scale: 0.564,
      keys: { 9: { at: [106.3, 80.3], scale: 1.66 } },
    },
  ],
  scripts: { 9: stops },
});

/**
 * Holds picture and pose but no `for`, so that each row can spread it and add a label of its own.
 * The labels within one sheet have to differ, because `hintSheet` collects them as keys of one
 * object and a repeated one would keep just its last frame; hence `fr_pen` and `fr_pen2` for the
 * same drawing, frames 1 and 2 of Kirro's sheet. `as const` keeps the picture's name a literal and
 * `at` a fixed pair, as a `Wish` needs. A change here moves the pen in `PENS` and `FROM_HOME`, but
 * not in `hint01thinkingpimbos01`, which spells out its own numbers.
 */
const PEN = { picture: '_160a', at: [-112.4, -64.8], scale: 0.25 } as const;

/** Kirro asks for it twice at home, and her sheets on the walk still have it. */
export const PENS: readonly Wish[] = [
  { for: 'fr_pen', ...PEN },
  { for: 'fr_pen2', ...PEN },
];

/** The things of the morning, as Pimbo's sheets on the walk still have them. */
export const FROM_HOME: readonly Wish[] = [
  { for: 'fr_pen', ...PEN },
  { for: 'fr_paper', picture: '_13a', at: [-101.6, -92.2], scale: 0.318 },
  { for: 'fr_floor', picture: '_161a', at: [-83.4, -90.4], scale: 0.25, cut: true },
  { for: 'fr_bag', picture: '_19a', at: [-86.5, -90.8], scale: 0.202 },
  { for: 'fr_bag2', picture: '_19a', at: [-86.5, -90.8], scale: 0.202 },
  { for: 'fr_basket', picture: '_15a', at: [-97.8, -86.4], scale: 0.278 },
  {
    for: 'fr_cupboard',
    picture: '_163a',
    at: [-39.9, -94.2],
    scale: 0.25,
    ...mirrored,
    cut: true,
  },
  { for: 'fr_shirt', picture: '_187a', at: [-91.8, -94.2], scale: 0.25, cut: true },
  { for: 'fr_pant', picture: '_188a', at: [-87.2, -93.9], scale: 0.25, cut: true },
  { for: 'fr_comb', picture: '_23a', at: [-106.4, -27.6], scale: 0.309, skew: [173.8, -6.2] },
  { for: 'fr_hairClip', picture: '_17a', at: [-27.7, -79.9], scale: 0.306, turn: 106.2 },
  { for: 'fr_socks', picture: '_16a', at: [-93.6, -82.5], scale: 0.287 },
  { for: 'fr_shoes', picture: '_22a', at: [-93, -79.6], scale: 0.42 },
  { for: 'fr_doorbin', picture: '_28a', at: [-94.1, -78.5], scale: 0.312 },
];

/** What Pimbo and Kirro ask for at home, on the board and on the walk. */
export const hints: Symbols = {
  hintpimboste01: hintBubble('hint01thinkingpimbos01', actHintH),
  hint01thinkingpimbos01: hintSheet({ picture: '_158a', at: [-130.8, -101.7], scale: 0.5 }, [
    { for: 'fr_kirro', picture: '_161a', at: [-83.5, -90.7], scale: 0.25, cut: true },
    { for: 'fr_pen', picture: '_160a', at: [-112.6, -64.9], scale: 0.25 },
    { for: 'fr_paper', picture: '_13a', at: [-101.7, -91.7], scale: 0.317 },
    { for: 'fr_floor', picture: '_161a', at: [-83.5, -90.7], scale: 0.25, cut: true },
    { for: 'fr_bag', picture: '_19a', at: [-36.2, -90.8], scale: 0.202, ...mirrored },
    { for: 'fr_bag2', picture: '_19a', at: [-86.5, -90.8], scale: 0.202 },
    { for: 'fr_openBag', picture: '_19a', at: [-36.2, -92.6], scale: 0.202, ...mirrored },
    { for: 'fr_basket', picture: '_162a', at: [-103.2, -81.2], scale: 0.25 },
    { for: 'fr_cupboard', picture: '_163a', at: [-89.1, -94.2], scale: 0.25, cut: true },
    { for: 'fr_shirt', picture: '_164a', at: [-92, -94], scale: 0.25, cut: true },
    { for: 'fr_pant', picture: '_165a', at: [-87, -94.1], scale: 0.25, cut: true },
    { for: 'fr_comb', picture: '_23a', at: [-64.8, -21.8], scale: 0.214, turn: -116.1 },
    { for: 'fr_hairClip', picture: '_17a', at: [-96.2, -40.7], scale: 0.289, turn: -71.2 },
    { for: 'fr_socks', picture: '_16a', at: [-94.1, -84.9], scale: 0.316 },
    { for: 'fr_shoes', picture: '_22a', at: [-29.2, -79.5], scale: 0.415, ...mirrored },
    { for: 'fr_camera', picture: '_166a', at: [-99.3, -80.4], scale: 0.25 },
    { for: 'fr_giveBasket', picture: '_167a', at: [-106.5, -90.4], scale: 0.25 },
  ]),

  hintkirroste01copy: hintBubble('hint01thinkingkirros01copy', actHintA),
  hint01thinkingkirros01copy: hintSheet({ picture: '_158a', at: [-130.5, -101.5], scale: 0.5 }, [
    { for: 'fr_clickMe', picture: '_159a', at: [-79.5, -90], scale: 0.25, cut: true },
    ...PENS,
    { for: 'fr_pimbo', picture: '_159a', at: [-42.8, -90], scale: 0.25, ...mirrored, cut: true },
    { for: 'fr_camera', picture: '_35a', at: [-97.9, -77.8], scale: [0.221, 0.225] },
  ]),

  hintpimboste02: hintBubble('hint01thinkingpimbos02copy', actHintH, 1.08),
  hint01thinkingpimbos02copy: hintSheet({ picture: '_158a', at: [-131.1, -101.6], scale: 0.5 }, [
    { for: 'fr_kirro', picture: '_159a', at: [-79.5, -89.9], scale: 0.25, cut: true },
    ...FROM_HOME,
    // What they make in the forest; shown in think bubbles alone.
    { picture: '_189a', at: [-87, -93], scale: 0.25 },
    { symbol: 'forestcraftkir', at: [-65, -63], scale: 1.12, turn: -60 },
  ]),

  hintpimboste02_forest: hintBubble('hint01thinkingpimbos02_forest', actHintH),
  hint01thinkingpimbos02_forest: hintSheet(
    { picture: '_389a', at: [-130.6, -101.1], scale: 0.25 },
    [
      { for: 'fr_mapleTree', picture: '_403a', at: [-92.7, -96.3], scale: 0.25, cut: true },
      { for: 'fr_clickMe7', picture: '_403a', at: [-92.7, -96.3], scale: 0.25, cut: true },
      { for: 'fr_clickMe', picture: 'Bitmap132', at: [-100.2, -96.2], scale: 0.27, cut: true },
      { for: 'fr_clickMe2', picture: 'Bitmap132', at: [-100.2, -96.2], scale: 0.27, cut: true },
      { for: 'fr_kirro', picture: 'Bitmap132', at: [-100.2, -96.2], scale: 0.27, cut: true },
      { for: 'fr_keepMaple', picture: '_404a', at: [-93.4, -87.6], scale: 0.25, cut: true },
      { for: 'fr_clickBoth', picture: '_405a', at: [-112.5, -91.4], scale: 0.25, cut: true },
      {
        for: 'fr_pickStuffs',
        picture: '_405a',
        at: [-103, -98],
        scale: 0.19,
        cut: true,
        // It is their things that they want put down.
        beside: { child: 'luggageInMind' },
      },
      { for: 'fr_plumTree', picture: '_405a', at: [-112.5, -91.4], scale: 0.25, cut: true },
      { for: 'fr_twig', picture: '_300a', at: [-109, -71.7], scale: 0.227, cut: true },
      { for: 'fr_keepFruits', picture: '_406a', at: [-113.8, -83.6], scale: 0.25 },
      {
        for: 'fr_natureCheckList',
        symbol: 'paperwrite_001',
        at: [-56.7, -54.2],
        scale: [0.708, 0.891],
        skew: [-71.9, -77.7],
        pivot: [42.3, 32.2],
      },
      { for: 'fr_socks', picture: '_407a', at: [-94.4, -83.6], scale: 0.25 },
      { for: 'fr_shoes', picture: '_22a', at: [-92.2, -80], scale: 0.416 },
      { for: 'fr_doorbin', picture: '_28a', at: [-93.3, -78.7], scale: 0.306 },
    ],
  ),

  /** Her basket, her bag and Kirro's basket in a row, below the two faces. */
  luggageInMind: still(
    picture('_81a', 0.1, -76, -62),
    picture('DREGGGGG', 0.17, -108, -63, { turn: -4 }),
    { child: 'kirelbasketemptydall', at: [-42, -48], scale: 0.6 },
  ),

  thinkbubble: idea(15),
  thinkbubblecopy2: idea(16),
};
