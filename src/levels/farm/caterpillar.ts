import { inTurn, sends, stops } from '../../characters/scripts.ts';
import type { Symbols } from '../../library/library.ts';
import { picture, still } from '../../library/picture.ts';
import { shape } from '../../library/shape.ts';
import type { Drawing, SymbolData } from '../../stage/symbol.ts';

/** The middle of the eggs in the clip in which they hatch. */
export const EGGS = [14.6, -49.7] as const;
const MIDDLE = [20.5, 17.3] as const;

/** The frame on which the upper egg breaks, and the line along which it does, in the eggs' points. */
const CRACKS = 5;
const CRACK = 'L-3.6 -6L-1.4 -9L1 -6L3.4 -9L5.2 -6.4L7 -8';
const SHELL = { stroke: '#A88C45', width: 0.8 };

/** So much of the eggs as lies within an outline, with the broken edge. */
const broken = (outline: string): SymbolData =>
  still(
    { child: shape(outline, '#000'), mask: 'part' },
    { child: 'bt', within: 'part' },
    { child: { outlines: [{ path: `M-5.4 -7.3${CRACK}`, ...SHELL }] } },
  );

/** The far side of the open egg, seen from within. */
const HOLLOW: Drawing = {
  outlines: [
    { path: 'M-5 -5V-8L-3 -10.4L-1 -9L1 -11L3 -9.4L5 -10.4L6.4 -8V-5Z', fill: '#CDB063', ...SHELL },
  ],
};

export const caterpillar: Symbols = {
  catwalk: still(picture('_497a', 0.25, 7, 1.4), picture('_496a', 0.25, 0, -0.1)),
  /** One step: it draws its tail up and stretches again. */
  catteripllerbrith: {
    layers: [
      {
        child: 'catwalk',
        at: MIDDLE,
        pivot: [20.5, 29.6],
        keys: { 6: { scale: [1, 0.63], skew: [-22.6, 0] }, 12: 'rest' },
      },
    ],
  },
  openEggs: broken(`M-15 -8H-6.4${CRACK}H15V17H-15Z`),
  eggCap: broken(`M-8 -8H-6.4${CRACK}H9V-17H-8Z`),
  /**
   * The upper egg rocks and cracks. The caterpillar lifts its cap, shakes it off and climbs out; it
   * crawls up the big leaf and grows as it goes.
   */
  catterpillerwntry: {
    layers: [
      { child: HOLLOW, on: [CRACKS, 61], at: EGGS },
      {
        child: 'catteripllerbrith',
        on: [CRACKS, 61],
        mode: 'step',
        frame: 0,
        at: [14.4, -55],
        scale: 0.2,
        turn: -20,
        pivot: MIDDLE,
        keys: {
          [CRACKS]: {},
          11: { at: [14, -61], scale: 0.33, turn: -10, frame: 0, ease: 1 },
          16: { at: [15, -62], scale: 0.36, turn: 4 },
          23: { at: [30, -63], scale: 0.42, turn: 58 },
          36: { at: [64, -73], scale: 0.55, turn: 41.4, frame: 0 },
          61: { at: [98, -83], scale: [0.94, 0.99], turn: 44.9, mode: 'held', frame: 0 },
        },
      },
      {
        child: 'bt',
        on: [0, CRACKS - 1],
        at: [EGGS[0], EGGS[1] + 14],
        pivot: [0, 14],
        keys: { 1: { turn: -7 }, 3: { turn: 7, scale: [1.06, 0.92] }, [CRACKS]: 'rest' },
      },
      { child: 'openEggs', on: [CRACKS, 61], at: EGGS },
      {
        child: 'eggCap',
        on: [CRACKS, 61],
        at: [EGGS[0], EGGS[1] - 11],
        pivot: [0, -11],
        keys: {
          [CRACKS]: {},
          11: { at: [13, -71], turn: -16, ease: 1 },
          14: { at: [13, -71.5], turn: -24 },
          18: { at: [2, -77], turn: -90, ease: 1 },
          24: { at: [-7, -44], turn: -190, ease: -1 },
          27: { at: [-8, -47], turn: -160, ease: 1 },
          30: { at: [-8.5, -44], turn: -175, ease: -1 },
        },
      },
    ],
    scripts: {
      0: stops,
      11: inTurn(sends('pimbo4', 'surprised2'), sends('kirro2', 'lookAtButterfly')),
      61: stops,
    },
  },
  catterpllerall: {
    graphic: true,
    layers: [{ child: 'catterpillerwntry', name: 'cater2' }],
    scripts: { 0: stops },
  },
};
