import type { Clip } from '../stage/clip.ts';
import type { Layer, SymbolData } from '../stage/symbol.ts';
import type { Symbols } from './library.ts';
import { picture, still } from './picture.ts';
import { touchable } from './shape.ts';
import { asOne, stoppedAsOne } from './whole.ts';

/** Things that the children own or find, as scenes, baskets and hands of several levels show them. */

const waits = { 0: (clip: Clip) => clip.stop() };

/** The window of a printed photo. */
export const PRINT: Layer = {
  child: { outlines: [{ path: 'M-20.1 6H20.2V49.5H-20.1Z', fill: '#000' }] },
  mask: 'print',
};

/** The owl by stages: a bare cone, eyes, wings, nose. In Kirro's basket it stays a cone. */
const owl = (cone: string): SymbolData => ({
  layers: [
    picture('Bitmap116', 0.5, -22.6, 22.1),
    {
      child: cone,
      at: [2.9, 35.7],
      scale: [1.321, 1.368],
      skew: [-1.6, -2.2],
      pivot: [-4.5, 33.5],
    },
    picture('Bitmap113', 0.5, -11.7, -31.5, { on: 1 }),
    picture('Bitmap114', 0.5, -17.7, -43, { on: [2, 3] }),
    picture('Bitmap115', 0.33, -8.9, -10.9, { on: 3 }),
  ],
  scripts: waits,
});

export const props: Symbols = {
  /** Closed, then open. */
  bag_1: {
    layers: [
      picture('Bitmap3', 0.5, -27.2, -43.5, { on: 0 }),
      picture('_81a', 0.25, -31.2, -41.9, { on: 0 }),
      picture('Bitmap6', 0.5, -29.5, -28.7, { skew: [0, -1.9], on: 1 }),
      picture('_82a', 0.25, -31.7, -30.4, { on: 1 }),
    ],
    scripts: {
      0: stoppedAsOne,
    },
  },
  biscuitboxcopy: {
    ...still(picture('_31a', 0.25, -18, -33.7)),
    scripts: {
      0: asOne,
    },
  },
  /** The binoculars, lying and standing: on the pointer, then in Pimbo's basket. */
  binacolurcopy: {
    layers: [
      picture('_28a', 0.25, -32.6, -12.2, { on: 0 }),
      picture('_29a', 0.25, -64, -43.3, { on: 1 }),
    ],
    scripts: waits,
  },
  binacolurcopy3: {
    layers: [
      picture('Bitmap98_1', 0.5, -34.7, -13.3, { on: 0 }),
      picture('p3', 0.3, -40, -16.1, { on: 0 }),
      picture('p4', 0.3, -64.4, -43.6, { on: 1 }),
    ],
    scripts: waits,
  },
  // Also in Pimbo's basket: glue and sponge.
  yellowcolourbottle_basketcopy5: {
    frames: 2,
    layers: [picture('Bitmap96', 0.5, -3.2, -9.4), picture('p1', 0.3, -11.6, -24.2)],
  },
  tfanglespang_basketcopy5: still(
    picture('Bitmap97', 0.5, -57.2, -45.2),
    picture('p2', 0.5, -53.5, -53.4),
  ),

  /** The twig on the ground. A press beside it or between its forks takes it too. */
  Symbol19: still(
    { child: 'Symbol101', at: [0.1, 1.9], scale: [0.569, 0.509], skew: [0.7, 1.7], alpha: 0.5 },
    picture('_300a', 0.189, -35.3, -14.1),
    { child: touchable(-40, -20, 40, 20) },
  ),

  /** The checklist; its writing fades in when someone plays it from frame 1. */
  paperwrite_001: still(picture('_66a', 0.25, -0.1, 0.1), {
    child: 'writeanime',
    name: 'alphaMC',
    at: [46.9, 33.2],
  }),
  writeanime: {
    layers: [{ child: 'wei_d', alpha: 0, keys: { 9: { alpha: 1 } } }],
    scripts: { ...waits, 9: (writing) => writing.stop() },
  },

  // In Kirro's basket: maple seeds and the pine cone.
  mapleseed_001copy7: still(picture('ghthyfdh', 0.2, -24.7, -18.7)),
  mapleseed_001copy5: still(
    picture('Bitmap112', 0.5, -22.9, -15.8),
    picture('ghthyfdh', 0.2, -24.7, -18.7),
  ),
  owlcreatedcopy7: owl('pinecopy7'),
  owlcreatedcopy5: owl('pinecopy5'),

  // The camera's light, and the photo of the waterfall that comes out.
  Symbol4: still({
    child: 'Symbol3',
    at: [-0.2, 0.3],
    scale: 2.341,
    pivot: [-0.1, 0.1],
    alpha: 0.469,
  }),
  photo_waterfall: still(
    PRINT,
    picture('_335a', 0.25, -25.5, -0.2),
    picture('_334a', 0.25, -38.6, -14.8, { within: 'print' }),
  ),
};
