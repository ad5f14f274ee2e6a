import type { Drawing, SymbolData } from '../../stage/symbol.ts';
import { rectangle, shape, touchable } from '../shape.ts';

const still = (child: Drawing): SymbolData => ({ graphic: true, layers: [{ child }] });

/** What needs no picture. */
export const shapes = {
  // Invisible; the first is a hit place, the others keep presses from what lies under them.
  hitarcopy: still(touchable(-17.6, -50.4, 17.7, 50.5)),
  Symbol54: still(touchable(-311.9, -95.5, 312, 95.6)),
  Symbol59: still(touchable(-160.4, -35.1, 160.5, 35.2)),

  // Darken the scene behind the level-up panel and behind the pictures of a butterfly's life.
  Symbol32copy: still(rectangle(-31.9, -16.7, 818.5, 487.2, '#000000')),
  darkpatch: still(rectangle(-453, -339.5, 442.9, 226.1, '#000000')),

  /** A white dot that flies from the comb. */
  r_fx: still(
    shape(
      'M-9.5 9.5Q-13.5 5.6 -13.5 0Q-13.5 -5.4 -9.5 -9.4Q-5.5 -13.3 0 -13.3Q5.6 -13.3 9.6 -9.4Q13.5 -5.4 13.5 0Q13.5 5.6 9.6 9.5Q5.6 13.4 0 13.4Q-5.5 13.4 -9.5 9.5Z',
      '#FFFFFF',
    ),
  ),

  // Nothing at all: a wave that never rises, and the shin that a clap hides.
  wave1: { frames: 0, graphic: true },
  B_leg3: { frames: 0 },
} satisfies Readonly<Record<string, SymbolData>>;
