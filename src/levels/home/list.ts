/*
 * Draws the packing list with its check marks, and the button that brings it back. Both clips wait
 * on frame 0, play in when started from frame 1, and stop at their `end` label. Played on from
 * there, the list slides out and cues the shoes, while the button flies off and starts the list
 * again. So the list's way out leads the story on, and the button's way out leads back to the
 * list.
 */
import { cues, plays, stops } from '../../characters/scripts.ts';
import type { Symbols } from '../../library/library.ts';
import { picture } from '../../library/picture.ts';
import type { Layer, Pose } from '../../stage/symbol.ts';

/** Each thing on the card with its check mark, row by row. */
const ITEMS: readonly (readonly [mark: string, at: [number, number], thing: Layer])[] = [
  ['biscuitT', [-53.4, -73.9], picture('_31a', 0.209, -82.7, -75.7)],
  ['doorbinT', [12.6, -73.9], picture('_28a', 0.316, -34.1, -60.7)],
  ['waterT', [73.4, -73.9], picture('_30a', 0.263, 50.1, -83.3)],
  ['colorSprayT', [-53.6, -4.3], picture('_38a', 0.25, -86.1, 1)],
  ['eyesButtonT', [12.6, -4.3], picture('_39a', 0.25, -23, 14.6)],
  ['glueT', [73.4, -4.3], picture('_25a', [0.361, 0.282], 47.9, -1.1)],
  ['spongeT', [-53.6, 79.7], picture('_41a', 0.25, -87.9, 98.9)],
  ['markerT', [9.9, 79.7], picture('_40a', 0.25, -27.1, 80.3)],
  ['cardPaperT', [73.4, 76.5], picture('_34a', 0.145, 61.9, 68.4, { turn: 76.5 })],
];

/** The card stretches as it travels and squashes as it lands. */
const card = (x: number, width: number): Pose => ({ at: [x, 37.9], scale: [width, 1.2] });

/**
 * One sound for three moves: the list coming in, the list going out and the button dropping in.
 */
const slides = plays('checklistAppearSND', 'checklistAppearSound');

/**
 * The same pivot serves the button and its hopping clip. That clip places the button at its own
 * pivot, so swapping one for the other on frames 24 and 41 moves nothing; the hop itself is 21
 * units up and back within six frames.
 */
const BUTTON = { child: 'checklistbutton_new_squir', pivot: [0, -165.3] } as const;

/**
 * The names in `ITEMS` become the names of the marks, by which a single one can be found and set
 * to its checked frame. The marks are listed after all the things, so they lie on top.
 */
export const list: Symbols = {
  /** The packing list: in from the left, there until all is packed, and out again. */
  chack_list_anime: {
    labels: { end: 17 },
    layers: [
      {
        child: 'checklist_001',
        name: 'pad',
        ...card(-485.8, 1.2),
        keys: {
          5: card(-216.1, 2.02),
          11: { ...card(19.1, 0.96), ease: 1 },
          16: { ...card(9.5, 1.2), ease: 1 },
          18: {},
          23: card(-57.4, 1.15),
          29: card(-216.1, 2.02),
          34: 'rest',
        },
      },
    ],
    scripts: {
      0: stops,
      3: slides,
      17: stops,
      23: slides,
      34: cues('shoesPickOn'),
    },
  },
  checklist_001: {
    graphic: true,
    layers: [
      {
        child: 'instructionpopup',
        at: [9.9, 27.4],
        scale: [0.559, 0.656],
        turn: 90,
        pivot: [-0.2, 0.1],
      },
      ...ITEMS.map(([, , thing]) => thing),
      ...ITEMS.map(([name, at]) => ({ child: 'Mc_RightClip', name, at, scale: 1.999 })),
    ],
  },
  /** A check mark: not yet, done. */
  Mc_RightClip: {
    layers: [picture('_42a', 0.25, -12.1, -2.4, { on: 1 })],
    scripts: { 0: stops },
  },

  /** Drops in, hops, and brings the list back as it leaves. The home keeps it on its empty frame. */
  buttonapperdd: {
    frames: 55,
    labels: { end: 18, ani1: 24, ani2: 41 },
    layers: [
      {
        child: 'chechlilstbuttonspeedanime',
        at: [6, -78],
        pivot: [0, -165.3],
        on: [24, 40],
        keys: { 24: { mode: 'step', frame: 0 } },
      },
      {
        ...BUTTON,
        name: 'icon',
        at: [6, -219],
        on: [
          [1, 23],
          [41, 53],
        ],
        keys: {
          1: {},
          9: { at: [6, -68] },
          13: { at: [6, -98] },
          18: { at: [6, -78] },
          41: {},
          45: { at: [6, -40.8] },
          53: { at: [6, -248.5] },
        },
      },
    ],
    scripts: {
      0: stops,
      2: slides,
      18: stops,
      25: plays('shakeSND', 'shakeSound'),
      40: stops,
      // The last of the 55 frames. The icon is drawn only up to 53, so the clip rests here with
      // nothing to see.
      54: (clip) => {
        clip.stop();
        // From 1, because the list's frame 0 would stop it at once. If the container has no
        // `packingList`, nothing happens.
        clip.container.find('packingList')?.playFrom(1);
      },
    },
  },
  chechlilstbuttonspeedanime: {
    layers: [{ ...BUTTON, at: [0, -165.3], keys: { 3: { at: [0, -186.3] }, 6: 'rest' } }],
  },
};
