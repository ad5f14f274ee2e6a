import { cues, inTurn, plays, stops } from '../../characters/scripts.ts';
import { state } from '../../controller/state.ts';
import type { Symbols } from '../../library/library.ts';
import { picture } from '../../library/picture.ts';
import { rectangle } from '../../library/shape.ts';
import { stoppedAsOne } from '../../library/whole.ts';
import type { Layer } from '../../stage/symbol.ts';
import { THINGS, thingLabels } from './things.ts';

/**
 * Twelve tiles with a thing on each, in a row that is twice as long as its window. It slides up
 * from below the stage, dives to turn its page, and leaves when all tiles are empty.
 */

const swish = plays('swishSND', 'swishSound');

/** The tiles' places on the first page; the second page lies to the right of it. */
const ROW = [-230, -138, -45.9, 46.1, 138.2, 230.4];
const RIGHT = [325.2, 417.2, 509.3, 601.3, 693.4, 785.6];
const LEFT = [-785.2, -693.2, -601.1, -509.1, -417, -324.8];

const tile = (i: number): Layer => {
  const [first = 0, second = 0] = i < 6 ? [ROW[i], LEFT[i]] : [RIGHT[i - 6], ROW[i - 6]];
  return {
    child: 'shakeanimelo',
    name: `p${i + 1}`,
    at: [first, i === 0 ? 1.8 : 0],
    keys: { 1: { at: [second, -1.7], cut: true } },
    within: 'window',
  };
};

export const drawer: Symbols = {
  Symbol15: {
    labels: { end: 14, nextAni: 15, end2: 34, lastAni: 35 },
    layers: [
      {
        child: 'panal_down_checklest',
        name: 'pannel2',
        at: [-15.3, 146.4],
        alpha: 0.961,
        keys: {
          14: { at: [-15.3, 0], alpha: 1 },
          24: { at: [-15.3, 150] },
          25: { at: [-15.3, 144.5] },
          34: { at: [-15.3, 0] },
          44: { at: [-15.3, 133.1] },
        },
      },
    ],
    scripts: {
      0: stops,
      1: swish,
      14: inTurn(stops, cues('nowPickObjects')),
      15: () => {
        state.canPick = state._nowPick = false;
      },
      25: (drawer) => drawer.find('pannel2')?.goTo('second'),
      26: swish,
      34: inTurn(stops, cues('changeArray')),
      44: stops,
    },
  },
  panal_down_checklest: {
    labels: { first: 0, second: 1 },
    layers: [
      { child: rectangle(-280.1, -48.4, 281.8, 48.5, '#000'), mask: 'window' },
      ...THINGS.map((_, i) => tile(i)),
    ],
    scripts: { 0: stops, 1: stops },
  },
  /** While the player can't decide, a tile shakes. */
  shakeanimelo: {
    layers: [
      {
        child: 'ic1',
        name: 'p',
        at: [0, -1.7],
        keys: {
          3: { turn: 11.7 },
          6: 'rest',
          9: { turn: 11.7 },
          12: 'rest',
          15: { turn: 11.7 },
          18: 'rest',
        },
      },
    ],
    scripts: {
      0: stoppedAsOne,
      1: plays('shakeSND', 'shakeSound'),
      18: (tile) => tile.goTo(0),
    },
  },
  ic1: {
    labels: { ...thingLabels((n) => `obj${n}`), blank: 12 },
    layers: [
      picture('_600a', 0.25, -39.7, -37.4),
      ...THINGS.map(({ symbol, inDrawer }, on): Layer => ({ child: symbol, ...inDrawer, on })),
    ],
    scripts: { 0: stoppedAsOne },
  },
};
