/*
 * Paints the sky, land, sea, palms and stones behind the beach, and turns them from day to
 * evening. Frame 0 is the day; going to EVENING adds the layers marked with it, which fade in over
 * the day's own, while the unmarked ones stand on both frames.
 */
import { hides, stops, variants } from '../../characters/scripts.ts';
import type { Symbols } from '../../library/library.ts';
import { picture } from '../../library/picture.ts';
import type { Layer } from '../../stage/symbol.ts';
import { EVENING, fadingIn } from './evening.ts';

/**
 * One pose serves a stone and its dusk copy, so that the copy covers it exactly.
 */
const BOULDERS = [
  { at: [39.1, 41.2], scale: 0.286, pivot: [221.6, 133.2] },
  { at: [-81.2, 92.6], scale: 0.612, pivot: [221.6, 133.3] },
] as const;

const farStone = (x: number, y: number): Layer => ({
  child: 'stone_new',
  at: [x, y],
  scale: 0.541,
  pivot: [32.4, 15.8],
  alpha: 0.461,
});

/**
 * The night palms must land on the day's. Vertically, -34.6 - 92.5 + 90.7 - 94.2 gives -130.6,
 * just as -36.4 - 94.2 does for the day, so a change to one set of numbers needs a change to the
 * other.
 */
export const backdrop: Symbols = {
  /** Day, then evening. */
  BACKGROUND: {
    layers: [
      { child: 'SKY', name: 'sky', frame: 0, at: [430.7, -24.8] },
      picture('_384a', 0.5, -26.2, -1.8, { name: 'land' }),
      { child: 'newsunset', on: EVENING, at: [430.8, -25.3], pivot: [423.4, 95.6] },
      { child: 'longwaves', name: 'waves', at: [660.2, 196.6] },
      { child: 'treebackground', at: [205.7, -36.4], scale: [1.131, 1], pivot: [181.8, 94.2] },
      {
        child: 'treeblack',
        on: EVENING,
        at: [205.7, -34.6],
        scale: [1.131, 1],
        pivot: [181.8, 92.5],
      },
      ...BOULDERS.flatMap((pose) => [
        { child: 'stone', ...pose },
        { child: 'stoneAtDusk', on: EVENING, ...pose },
      ]),
      farStone(315, 56.5),
      farStone(435, 46.4),
      { child: 'stonedeep', at: [340.5, 20.8], pivot: [45.4, 15.1], alpha: 0.34 },
    ],
    scripts: { 0: stops },
  },
  // Once it has faded in, it covers the day's sky and land, and no copies of these are kept.
  ...variants(fadingIn({ child: 'sunset' }), {
    newsunset: { 75: [hides('bg.sky'), hides('bg.land')] },
  }),
  treeblack: fadingIn({ child: 'treebackgroundnight', at: [181.8, 90.7], pivot: [181.8, 94.2] }),
};
