/*
 * Builds the page shown before a chapter as one symbol with a frame for each chapter. The table of
 * texts becomes layers tied to single frames, while the dark sheet, the panel, the start button
 * and the link bar name no frame and so serve them all.
 */
import { lettering } from '../captions/lettering.ts';
import { stops } from '../characters/scripts.ts';
import type { Symbols } from '../library/library.ts';
import { rectangle } from '../library/shape.ts';
import { mirrored } from '../library/wrap.ts';
import type { Layer } from '../stage/symbol.ts';
import { linkBar } from './link-bar.ts';
import { button } from './parts.ts';

/**
 * Used for the second and the third chapter alike, so a change here alters both pages.
 */
const WALK = [
  'Hello, countryside! There is a farm to visit',
  'and a forest to explore. Come along and help',
  'Pimbo and Kirro to gather bright red leaves,',
  'flowers and lots of other treasures. Then sit',
  'down with them at the craft table and make',
  'something beautiful with what you found!',
];

/** What is said before each chapter, and the height of its middle. */
const TOLD: readonly (readonly [lines: readonly string[], y: number])[] = [
  [
    [
      'Pimbo and Kirro are going on a nature walk!',
      'But first there is so much to do. Help them',
      'to get dressed and to pack their bags. Then',
      'write the checklist with them, full of lovely',
      'things that they can look for on their way.',
      'What do they wish for? Bring it to them!',
    ],
    298,
  ],
  [WALK, 306],
  [WALK, 306],
  [
    [
      'Look, one more signboard! It points the way',
      'to the riverside. Who may live by the water?',
      'Go and see, and help Pimbo and Kirro to find',
      'what is still missing on their checklist before',
      'the sun goes down!',
    ],
    291.5,
  ],
];

/**
 * Two layers for each entry, heading and body. The entry's index is both its frame and, plus one,
 * its level: the last entry, index 3, gives "Level 4" and its five lines around height 291.5, both
 * on frame 3. An entry put in between moves all later ones, and the frames of the background
 * pictures below must then be moved by hand.
 */
const text = TOLD.flatMap(([lines, y], frame): Layer[] => [
  {
    ...lettering(`Level ${frame + 1}`, { size: 14, fill: '#FFFFFF', weight: 1.4 }),
    on: frame,
    at: [404, 127.5],
    skew: [10, 0],
  },
  {
    ...lettering(lines.join(' / '), { size: 10.5, pitch: 25, width: 432 }),
    on: frame,
    at: [400.8, y],
  },
]);

/** The page before a chapter, to be read aloud. */
export const levelInstruction: Symbols = {
  LevelInstruction: {
    layers: [
      { child: '_1a', on: 0 },
      { child: '_2a', on: 1 },
      { child: '_3a', on: [2, 3] },
      { child: rectangle(-5.1, -5, 801.2, 484.3, 'rgba(0,0,0,0.447)') },
      { child: '_4a', at: [105.1, 70.9], scale: [1.041, 0.964] },
      { child: '_612a', at: [248.6, 102.8], scale: 0.5 },
      ...text,
      { child: 'Symbol45_1', name: 'BtnStart', at: [746.3, 431.5] },
      ...linkBar,
    ],
    scripts: { 0: stops },
  },
  Symbol45_1: button('bt000', [46.8, -46.3], 0.244, mirrored),
};
