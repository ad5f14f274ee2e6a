import type { Symbols } from '../../library/library.ts';
import type { Layer, SymbolData } from '../../stage/symbol.ts';
import { poseSheet } from '../pose-sheet.ts';

/**
 * Frames of `jhandcopy`: what her hand does, or holds. Drawn as her hand on the viewer's right; the
 * other one is the same mirrored. The wrist is at (4, -9.3).
 */
export const HAND = {
  resting: 0,
  /** Round the handle of the basket. */
  carrying: 1,
  flat: 2,
  open: 3,
  none: 4,
  takingList: 5,
  list: 6,
  pine: 8,
  atChin: 9,
  twig: 10,
  blueSpray: 11,
  redSpray: 12,
  greenSpray: 13,
  glue: 14,
  refusing: 16,
  shell: 17,
  shells: 18,
  stones: 19,
  craft: 20,
  pen: 21,
  thumbUp: 22,
  pointing: 23,
  underCamera: 24,
  onCamera: 25,
  takingPhoto: 26,
  listAtSide: 27,
  sugarcane: 28,
  peeling: 29,
  pebbles: 30,
  seed: 31,
  bigSeed: 32,
  highFive: 33,
} as const;

/** Under every hand, so that the outside of a bent wrist is round and closed. */
const WRIST: Layer = {
  child: {
    outlines: [
      {
        path: 'M.5-9.3a3.5 3.1 0 0 1 7 0a3.5 3.1 0 0 1-7 0Z',
        fill: '#F6C39C',
        stroke: '#A65F3E',
        width: 1.45,
      },
    ],
  },
};

const onWrist = (sheet: SymbolData): SymbolData => ({
  ...sheet,
  layers: [WRIST, ...(sheet.layers ?? [])],
});

export const handClips: Symbols = {
  jhandcopy: onWrist(
    poseSheet(34, {
      [HAND.resting]: '_58a',
      [HAND.carrying]: '_184a',
      [HAND.flat]: '_61a',
      [HAND.open]: '_60a',
      [HAND.takingList]: '_67a',
      [HAND.list]: '_70a',
      [HAND.pine]: '_537a',
      [HAND.atChin]: '_272a',
      [HAND.twig]: '_533a',
      [HAND.blueSpray]: '_260a',
      [HAND.redSpray]: '_267a',
      [HAND.greenSpray]: '_268a',
      [HAND.glue]: '_269a',
      [HAND.refusing]: '_348a',
      [HAND.shell]: '_328a',
      [HAND.shells]: '_330a',
      [HAND.stones]: '_329a',
      [HAND.craft]: '_271a',
      [HAND.pen]: '_64a',
      [HAND.thumbUp]: '_235a',
      [HAND.pointing]: '_534a',
      [HAND.underCamera]: '_437a',
      [HAND.onCamera]: '_351a',
      [HAND.takingPhoto]: '_350a',
      [HAND.listAtSide]: '_71a',
      [HAND.sugarcane]: '_455a',
      [HAND.peeling]: '_453a',
      [HAND.pebbles]: '_331a',
      [HAND.seed]: '_273a',
      [HAND.bigSeed]: '_274a',
      [HAND.highFive]: '_332a',
    }),
  ),
};
